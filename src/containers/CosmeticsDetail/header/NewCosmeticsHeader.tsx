/*
 * Draws the header row of a cosmetic as a sideways scroller: the option's picture first, then the
 * reviews and the video that useHeaderItems loads for that option. Whether the video plays is
 * decided here, because two things drive it: the scroll position and the play button inside the
 * video card. The card gets the outcome back as isPlaying. A change of option rebuilds the
 * scroller and ends the playing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BG_COLORS, INIT_BG_COLOR, REP_OPTION } from '@/store/constants/cosmetics';
import { makeGoodsRepImage } from '@/store/urls/media';
import { getRandomItem } from '@/store/utils/lists';
import { color, unit2x } from '@/theme';
import { getCosmeticOptionUseYn, getOptionChasuImage } from '../model/options';
import type { OnClickHeaderContent } from '../model/tabs';
import type { Detail } from '../page/useNewCosmetics';
import { fadeIn } from './fadeIn';
import { NewCosmeticsHeaderReviewItem } from './NewCosmeticsHeaderReviewItem';
import { NewCosmeticsHeaderVideoItem } from './NewCosmeticsHeaderVideoItem';
import { NewCosmeticsMainImage } from './NewCosmeticsMainImage';
import { useHeaderItems } from './useHeaderItems';

interface NewCosmeticsHeaderProps {
  detail: Detail;
  /**
   * Equals REP_OPTION while no single option is picked.
   */
  selectOptionChasu: number;
  isLikeOption: boolean;
  onClickLikeOption: (chasu: number) => void;
  onClickHeaderContent: OnClickHeaderContent;
}

/**
 * Used by the row's padding, by the loading cover and by the scroll test, which takes it off the
 * content width to find where the last card ends.
 */
const SIDE = unit2x(15);
/** The video starts once its card ends within this much of the scrolled place. */
const PLAYS_WITHIN = unit2x(350);

/** The chosen option's picture, and to its right what people have shown of it. */
export function NewCosmeticsHeader({
  detail,
  selectOptionChasu: chasu,
  isLikeOption,
  onClickLikeOption,
  onClickHeaderContent,
}: NewCosmeticsHeaderProps) {
  const { cosmetics, options } = detail;
  // With options to choose from and none chosen, null goes to useHeaderItems and nothing is
  // loaded. A cosmetic without options is not "whole" in this sense: its reviews and video are
  // still asked for.
  const isWhole = chasu === REP_OPTION && options.length > 0;
  const { items, isLoading } = useHeaderItems(cosmetics, isWhole ? null : chasu);
  // Drawn in the initializer, so the random colour stays the same through later renders.
  const [bgColor] = useState(
    () =>
      getRandomItem(BG_COLORS[detail.cosmeticOptionStates.isPossibleCosmeticMatching ? 'skin' : 'color']) ??
      INIT_BG_COLOR,
  );
  // Holds the option whose video plays, not a mere flag, so a video started for one option does
  // not count as playing for another.
  const [playingOption, setPlayingOption] = useState<number>();
  // Setting state while rendering makes React render again at once; the comparison keeps this from
  // looping. Without the reset, going from option 2 to 3 and back to 2 would start the video
  // unasked.
  if (playingOption !== undefined && playingOption !== chasu) setPlayingOption(undefined);

  const picture = isWhole ? cosmetics.goodsImg : getOptionChasuImage(chasu, options)[1][0];
  const goodsImageUrl = makeGoodsRepImage(cosmetics.shopId, cosmetics.goodsNo, picture);
  const cosmeticTypeTag = getCosmeticOptionUseYn(cosmetics, chasu, options);
  const hasReview = items.some(({ type }) => type === 'review');
  // The key gives a new option a fresh scroller at its start and a main image that counts as not
  // loaded. While loading, items is empty and the main image takes its wide form; the cover hides
  // this until the final width is known.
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
          // Example in unscaled units: with a content width of 830 the last card ends at 815, so
          // the video stops while x is below 465 and starts from 465 on. Without reviews,
          // scrolling can stop the video but not start it.
          if (contentOffset.x + PLAYS_WITHIN < contentSize.width - SIDE) setPlayingOption(undefined);
          else if (hasReview) setPlayingOption(chasu);
        }}
      >
        <NewCosmeticsMainImage
          imageUrl={goodsImageUrl}
          optionId={chasu}
          likeStatus={isLikeOption}
          tagName={cosmeticTypeTag.tagNameKey}
          isEmptyExtraContent={items.length === 0}
          onClickLikeOption={onClickLikeOption}
        />
        {items.map(({ type, data }) =>
          type === 'review' ? (
            <NewCosmeticsHeaderReviewItem
              key={type}
              reviews={data}
              onClickHeaderContent={onClickHeaderContent}
            />
          ) : (
            <NewCosmeticsHeaderVideoItem
              key={type}
              bgColor={bgColor}
              videoInfo={data}
              hasReview={hasReview}
              isPlaying={playingOption === chasu}
              onPlay={() => setPlayingOption(chasu)}
              onClickHeaderContent={onClickHeaderContent}
            />
          ),
        )}
      </ScrollView>
      {isLoading && <View style={styles.cover} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  items: { gap: unit2x(10), paddingHorizontal: SIDE, height: unit2x(320) },
  cover: {
    ...StyleSheet.absoluteFill,
    left: SIDE,
    right: SIDE,
    borderRadius: unit2x(8),
    backgroundColor: color.gray_50,
  },
});
