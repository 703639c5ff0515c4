import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BG_COLORS, INIT_BG_COLOR, REP_OPTION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { makeGoodsRepImage } from '@/store/urls/media';
import { shuffled } from '@/store/utils/lists';
import { attachWebCache } from '@/store/webCache';
import { color, font, layout, unit2x } from '@/theme';
import { OptionHeart } from '@/entities/cosmetic/options/OptionHeart';
import { getCosmeticOptionUseYn, getOptionChasuImage } from '../model/options';
import type { TabKey } from '../model/tabs';
import type { Detail } from '../page/useNewCosmetics';
import { fadeIn } from './fadeIn';
import { FastImageWithColorPlaceholder } from './FastImageWithColorPlaceholder';
import { NewCosmeticsHeaderReviewItem } from './NewCosmeticsHeaderReviewItem';
import { NewCosmeticsHeaderVideoItem } from './NewCosmeticsHeaderVideoItem';
import { useHeaderItems } from './useHeaderItems';

export interface NewCosmeticsHeaderProps {
  detail: Detail;
  selectOptionChasu: number;
  isLikeOption: boolean;
  handleClickLikeOption: (chasu: number) => void;
  handleClickHeaderItem: (tab: TabKey, content?: { reviewId: number }) => void;
}

const SIDE = unit2x(15);
/** The video starts once its card ends within this much of the scrolled place. */
const PLAYS_WITHIN = unit2x(350);

/** The chosen option's picture, and to its right what people have shown of it. */
export function NewCosmeticsHeader({
  detail,
  selectOptionChasu: chasu,
  isLikeOption,
  ...on
}: NewCosmeticsHeaderProps) {
  const { cosmetics, options } = detail;
  const isWhole = chasu === REP_OPTION && options.length > 0;
  const { reviews, video, isLoading } = useHeaderItems(cosmetics, isWhole ? null : chasu);
  const [bgColor] = useState(
    () => shuffled(BG_COLORS[detail.isPossibleCosmeticMatching ? 'skin' : 'color'])[0] ?? INIT_BG_COLOR,
  );
  const [playingOption, setPlayingOption] = useState<number>();
  if (playingOption !== undefined && playingOption !== chasu) setPlayingOption(undefined);

  const picture = isWhole ? cosmetics.goodsImg : getOptionChasuImage(chasu, options)[1][0];
  const hasReview = reviews.length > 0;
  return (
    <Animated.View style={fadeIn}>
      <ScrollView
        key={chasu}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.items}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
          if (contentOffset.x + PLAYS_WITHIN < contentSize.width - SIDE) setPlayingOption(undefined);
          else if (hasReview) setPlayingOption(chasu);
        }}
      >
        <NewCosmeticsMainImage
          imageUrl={makeGoodsRepImage(cosmetics.shopId, cosmetics.goodsNo, picture || '0.jpg')}
          tagName={getCosmeticOptionUseYn(cosmetics, chasu, options).tagNameKey}
          isEmptyExtraContent={!hasReview && !video}
        >
          {chasu !== REP_OPTION && (
            <OptionHeart
              isOn={isLikeOption}
              onPress={() => on.handleClickLikeOption(chasu)}
              style={styles.heart}
            />
          )}
        </NewCosmeticsMainImage>
        {hasReview && (
          <NewCosmeticsHeaderReviewItem
            reviews={reviews}
            onClickReviewItem={(reviewId) => on.handleClickHeaderItem('rozozaReview', { reviewId })}
          />
        )}
        {video && (
          <NewCosmeticsHeaderVideoItem
            bgColor={bgColor}
            videoInfo={video}
            hasReview={hasReview}
            isPlaying={playingOption === chasu}
            onPlay={() => setPlayingOption(chasu)}
            onClickMore={() => on.handleClickHeaderItem('youtubeReview')}
          />
        )}
      </ScrollView>
      {isLoading && <View style={styles.cover} />}
    </Animated.View>
  );
}

interface MainImageProps {
  imageUrl: string;
  tagName?: string;
  isEmptyExtraContent: boolean;
  children: React.ReactNode;
}

/** The narrow card is taller than its picture, whose outermost rows are drawn out to fill it without a seam. */
const EDGES = ['top', 'bottom'] as const;

const NewCosmeticsMainImage = ({ imageUrl, tagName, isEmptyExtraContent, children }: MainImageProps) => (
  <View style={[styles.main, layout.center, { width: unit2x(isEmptyExtraContent ? 330 : 200) }]}>
    {!isEmptyExtraContent &&
      EDGES.map((edge) => (
        <View key={edge} style={[styles.band, { [edge]: 0 }]}>
          <Image source={{ uri: imageUrl }} resizeMode="stretch" style={[styles.stretched, { [edge]: 0 }]} />
        </View>
      ))}
    <FastImageWithColorPlaceholder
      role="img"
      aria-label={t('cosmetics/picture')}
      source={attachWebCache({ uri: imageUrl })}
      contentFit="contain"
      style={isEmptyExtraContent ? styles.widePicture : styles.picture}
    />
    <View style={styles.frame} />
    {tagName && <Text style={styles.tag}>{t(tagName)}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  items: { gap: unit2x(10), paddingHorizontal: SIDE, height: unit2x(320) },
  cover: {
    ...StyleSheet.absoluteFill,
    left: SIDE,
    right: SIDE,
    borderRadius: unit2x(8),
    backgroundColor: color.gray_50,
  },
  main: { borderRadius: unit2x(8), overflow: 'hidden' },
  band: { position: 'absolute', width: unit2x(200), height: unit2x(61), overflow: 'hidden' },
  stretched: { position: 'absolute', width: unit2x(200), height: unit2x(2000) },
  widePicture: { width: unit2x(330), height: unit2x(330) },
  picture: { width: unit2x(200), height: unit2x(200) },
  frame: {
    ...StyleSheet.absoluteFill,
    borderRadius: unit2x(8),
    borderWidth: 1,
    borderColor: color.alpha_5,
  },
  tag: {
    ...font.baseB24,
    position: 'absolute',
    top: unit2x(10),
    left: unit2x(10),
    paddingHorizontal: unit2x(7),
    paddingVertical: unit2x(4),
    borderRadius: unit2x(4),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: color.gray_850,
  },
  heart: { position: 'absolute', right: unit2x(15), bottom: unit2x(15) },
});
