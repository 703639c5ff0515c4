/*
 * Draws the pieces that the ranking rows and the cards of the Pick have in common: the picture,
 * the matching flag, and the texts with option and rating. None of them holds state, and presses
 * go straight to the caller's handlers. The condition for the rating is exported as well, so that
 * a card can make up for a missing rating by the same rule that leaves it out.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import type { OptionSwatch } from '@/entities/cosmetic/record';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { attachWebCache } from '@/store/webCache';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { UNITY_SORT_GROUP } from '../constants';
import type { RankItem } from '../ranking/converters';

/**
 * Widens the touch area of the small flag on all four sides. It is the same for every flag, so it
 * is made once.
 */
const touchAround = getHitslop(10, 10, 10, 10);

interface GoodsPictureProps {
  uri: string;
  /**
   * Goes to the picture and to the veil. The veil is absolute and empty, so without this width and
   * height it would cover nothing, and without the radius its corners would stick out.
   */
  style: { width: number; height: number; borderRadius: number };
  /** Fills the frame, where that isn't as square as the picture. */
  isFilled?: boolean;
  priority?: 'low' | 'normal';
}

/** A ranked picture, under the faint veil that sets white packages off from the page. */
export const GoodsPicture = ({ uri, style, isFilled = false, priority = 'low' }: GoodsPictureProps) => (
  <View>
    <CachedImage
      source={attachWebCache({ uri, priority })}
      contentFit={isFilled ? 'cover' : 'contain'}
      style={style}
    />
    <View style={[styles.veil, style]} />
  </View>
);

/** Shows that the cosmetic can be matched with one's skin, and starts the matching. */
export const MatchingFlag = memo(function MatchingFlag({
  size,
  onPress,
}: {
  /**
   * Width and height of the flag, already scaled by the caller with unit2x.
   */
  size: number;
  onPress: () => void;
}) {
  // The flag is absolute, 8 from the top and left of its parent, so the parent has to begin at the
  // corner of the picture.
  return (
    <Pressable
      role="button"
      aria-label={t('rank/cosmeticMatching')}
      hitSlop={touchAround}
      onPress={onPress}
      style={styles.flag}
    >
      <CachedImage source={images.cosmetic_matching_flag} style={{ width: size, height: size }} />
    </Pressable>
  );
});

/** A round chip: the colour as a picture, the colour itself, or white. */
function OptionImage({ option }: { option: OptionSwatch }) {
  // A colour wins over a picture if the option has both. It comes without its "#": "ff8800" is
  // drawn as "#ff8800".
  if (option.color) return <View style={[styles.chip, { backgroundColor: `#${option.color}` }]} />;
  // An option with neither gets the white picture. The ring is a separate view on top, so its
  // border takes no room from the picture and still sets a white chip off from a white page.
  const source = option.image ? attachWebCache(option.image) : images.image_default_white;
  return (
    <View>
      <CachedImage source={source} style={styles.chip} />
      <View style={[StyleSheet.absoluteFill, styles.chip, styles.ring]} />
    </View>
  );
}

/**
 * A rate of 0 stands for no rating. With a rate of 4.5 the block shows in the category ranking
 * "C", but not in the new goods "E". The result is a real boolean, so a rate of 0 can't end up as
 * a bare number among the views, which React Native refuses to draw outside a Text.
 */
export const hasStarBlock = ({ starRate }: RankItem, rankType: string) =>
  starRate !== 0 && !UNITY_SORT_GROUP.includes(rankType);

interface CosmeticTextsProps {
  item: RankItem;
  /** Some rankings show no ratings. */
  rankType: string;
  onPressReviews: () => void;
  /**
   * The row passes flex: 1 here, so that long names are cut instead of pushing the heart out. The
   * card has a fixed width and passes nothing.
   */
  style?: StyleProp<ViewStyle>;
}

/** Brand, name, option and rating; a press on the rating leads to the reviews. */
export function CosmeticTexts({ item, rankType, onPressReviews, style }: CosmeticTextsProps) {
  const { brandName, goodsName, option, starRate, reviewCount } = item;
  return (
    <View style={[styles.texts, style]}>
      <Text numberOfLines={1} style={styles.brand}>
        {brandName}
      </Text>
      <Text numberOfLines={1} style={styles.name}>
        {goodsName}
      </Text>
      {option && (
        <View style={styles.line}>
          <OptionImage option={option} />
          <Text numberOfLines={1} style={styles.option}>
            {option.name}
          </Text>
        </View>
      )}
      {hasStarBlock(item, rankType) && (
        <Pressable
          role="button"
          aria-label={t('rank/reviews', { starRate, reviewCount })}
          hitSlop={getHitslop(7, 0, 10, 0)}
          onPress={onPressReviews}
          style={[styles.line, styles.stars]}
        >
          <CachedImage source={images.ic_28_star_yellow} style={styles.star} />
          <Text style={styles.rate}>{starRate}</Text>
          <Text style={styles.reviews}>{t('rank/reviewCountUnit', toCommaNumber(reviewCount))}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The last two digits of the veil's colour are its alpha: 07 is 7 of 255, just under 3%. The stars
 * align to the start so that their touch area is only as wide as their content; a press further
 * right on that line opens the cosmetic, not its reviews.
 */
const styles = StyleSheet.create({
  veil: { position: 'absolute', backgroundColor: '#11111107' },
  flag: { position: 'absolute', top: unit2x(8), left: unit2x(8) },
  texts: { rowGap: unit2x(4) },
  brand: { ...font.baseB26, color: color.black3 },
  name: { ...font.baseR26, color: color.gray_800 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4) },
  chip: { width: unit2x(12), height: unit2x(12), borderRadius: unit2x(6) },
  ring: { borderWidth: 1, borderColor: color.alpha_5 },
  option: { ...font.baseR24, flexShrink: 1, color: color.gray_400 },
  stars: { alignSelf: 'flex-start' },
  star: { width: unit2x(10), height: unit2x(10) },
  rate: { ...font.baseB24, color: color.black3 },
  reviews: { ...font.baseR24, color: color.gray_400 },
});
