/*
 * Shows an option's pictures in a carousel, with a status tag, a page count and a note laid over
 * them. The heart appears here only for `REP_OPTION`. The page number is kept together with the
 * option it belongs to, so that switching options starts both the carousel and the count from the
 * first picture.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { Icon } from '@/components/Pictures/Icon';
import { LikeMotion, useLikeMotionBudget } from '@/entities/cosmetic/options/LikeMotion';
import { OptionHeart } from '@/entities/cosmetic/options/OptionHeart';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { makeGoodsRepImage } from '@/store/urls/media';
import { attachWebCache } from '@/store/webCache';
import { color, font, layout, unit2x } from '@/theme';

export interface LikeButtonProps {
  cosmeticLikeStatus: boolean;
  /** A new number draws the heart anew, without a motion. */
  refreshCount?: number;
  onClickLikeButton: () => void;
}

type MovingLikeProps = LikeButtonProps & { isPlayLikeMotion?: boolean };

/**
 * The heart with its white round button. The inviting motion plays only while the cosmetic is not
 * yet liked, and its `budget` comes from a shared hook. Since `refreshCount` is the key, a new
 * number mounts a fresh heart.
 */
export function CosmeticLikeButton({
  cosmeticLikeStatus,
  refreshCount,
  onClickLikeButton,
  isPlayLikeMotion,
}: MovingLikeProps) {
  const budget = useLikeMotionBudget();
  return (
    <OptionHeart
      key={refreshCount}
      size={20}
      isOn={cosmeticLikeStatus}
      onPress={onClickLikeButton}
      style={[styles.like, layout.center]}
    >
      {isPlayLikeMotion && !cosmeticLikeStatus && <LikeMotion {...budget} style={styles.motion} />}
    </OptionHeart>
  );
}

/**
 * The like status is optional here under another name, `isCosmeticLike`, and counts as not liked
 * when left out.
 */
interface CosmeticImagesProps extends GoodsKey, Omit<MovingLikeProps, 'cosmeticLikeStatus'> {
  isCosmeticLike?: boolean;
  cosmeticImages: readonly string[];
  /** The cosmetic's status letter. */
  cosmeticType?: string | null;
  cosmeticOption: number;
  /**
   * The representative picture note shows when this and `isEmptyOption` are both false, that is,
   * when a real option has no picture of its own.
   */
  hasOptionImage: boolean;
  isEmptyOption: boolean;
}

/**
 * The tags differ in width, so each letter carries its own; all are 20 high. 'N' gives
 * `cosmetic_tag_N` at 37 by 20, while null or a letter not listed draws no tag.
 */
const TAGS = [
  { letter: 'D', width: 32 },
  { letter: 'N', width: 37 },
  { letter: 'R', width: 41 },
] as const;

/** The pictures of an option, a page each. */
export function CosmeticImages({
  shopId,
  goodsNo,
  cosmeticImages,
  cosmeticType,
  cosmeticOption,
  isCosmeticLike = false,
  ...props
}: CosmeticImagesProps) {
  // `page` counts from 1, whereas the carousel reports an index from 0.
  const [{ page, option }, setPlace] = useState({ page: 1, option: cosmeticOption });
  // Setting state while rendering makes React render again at once, before anything is painted. On
  // page 3 of one option, a switch to another with 4 pictures shows 1/4 without a flash of 3/4.
  // The comparison stops the loop, as the options match on the next pass; the carousel restarts
  // through its key.
  if (option !== cosmeticOption) setPlace({ page: 1, option: cosmeticOption });
  const tag = TAGS.find(({ letter }) => letter === cosmeticType);
  return (
    <View>
      <Carousel
        key={cosmeticOption}
        data={cosmeticImages}
        width={unit2x(360)}
        height={unit2x(240)}
        onSnapToItem={(index) => setPlace({ page: index + 1, option })}
        renderItem={({ item }) => (
          <CachedImage
            source={attachWebCache({
              uri: makeGoodsRepImage(shopId, goodsNo, item),
              priority: 'high' as const,
            })}
            style={styles.picture}
          />
        )}
      />
      <View style={styles.notes}>
        {tag && <Icon name={`cosmetic_tag_${tag.letter}`} size={[tag.width, 20]} />}
        {!props.hasOptionImage && !props.isEmptyOption && (
          <Text style={styles.note}>{t('representativeImage')}</Text>
        )}
      </View>
      {cosmeticImages.length !== 1 && (
        <Text style={[styles.note, styles.pages]}>{`${page}/${cosmeticImages.length}`}</Text>
      )}
      {cosmeticOption === REP_OPTION && <CosmeticLikeButton {...props} cosmeticLikeStatus={isCosmeticLike} />}
    </View>
  );
}

/**
 * The motion is 40 wide over a button of 36, so a left offset of -2 centres it across; the radius
 * of 18 is half the button's size and makes it a circle.
 */
const styles = StyleSheet.create({
  picture: { width: unit2x(240), height: unit2x(240), alignSelf: 'center' },
  notes: { position: 'absolute', top: unit2x(15), left: unit2x(15), gap: unit2x(10) },
  note: { ...font.baseR24, color: color.gray_400 },
  pages: { position: 'absolute', left: unit2x(14), bottom: unit2x(12) },
  like: {
    position: 'absolute',
    right: unit2x(12),
    bottom: unit2x(12),
    width: unit2x(36),
    height: unit2x(36),
    borderRadius: unit2x(18),
    backgroundColor: color.white,
    boxShadow: '0 1px 6px rgba(0,0,0,0.15)',
  },
  motion: { top: unit2x(-1), left: unit2x(-2), width: unit2x(40), height: unit2x(40) },
});
