/*
 * Draws the Home card with a page of cosmetics reviews, and a button that turns to the next page
 * and starts over after the last. The reviews come in as one list, `toReviewPages` splits it, and
 * the card remembers only which page is wanted. The parent reports through the `focus` handle
 * whether the card is being read; that flag and the screen being shown together decide whether the
 * videos play. Pressing a tile opens the review and logs it.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { RefreshButton } from '@/components/HomeBlock';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { toCosmetics, toCosmeticsLog } from '@/entities/cosmetic/homeCosmetics';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useIsShown } from '@/store/hooks/useIsShown';
import navigation from '@/store/navigation';
import { getNickname, isNewUserInDay } from '@/store/session';
import { t } from '@/store/texts';
import { getVideoOutputUrl, makeReviewImageUrl } from '@/store/urls/media';
import { color, font, unit2x } from '@/theme';
import { DirectVideoPlayer } from '@/video-player/direct/DirectVideoPlayer';
import type { HomeReviewEntry } from '../contents/personal';
import { textEllipsis, toReviewPages } from './pages';
import { sectionStyles } from './parts';

/**
 * The button takes 34 units, the difference between 394 and 360. The card sets its own height from
 * this too, so both follow the same `isShowMoreButton`.
 */
export const getHomeReviewCardHeight = (isShowMoreButton: boolean) => unit2x(isShowMoreButton ? 394 : 360);

const HomeReviewHeader = () => (
  <RichText
    role="heading"
    numberOfLines={2}
    text={t(isNewUserInDay() ? 'homeReview/card/newUser/title' : 'homeReview/card/title', getNickname())}
    style={[sectionStyles.title, sectionStyles.head]}
  />
);

function HomeReviewItem({
  content: { goods, review },
  focusCard,
}: {
  content: HomeReviewEntry;
  focusCard: boolean;
}) {
  // Only the first video counts. Without one the tile shows the first thumbnail, and without that
  // the address is made from an empty name.
  const [video] = review.video;
  // `brand_id` and `review_id` stand after the spread, so they win over fields of the same name
  // from `toCosmeticsLog`.
  const open = useDebouncedPress(() => {
    navigation.push('RozozaReviewDetail', { shopId: goods.shopId, goodsNo: goods.goodsNo, id: review.id });
    logEvent('Home_click_cosmetics', {
      type: 'review',
      ...toCosmeticsLog(toCosmetics(goods)),
      brand_id: String(goods.goodsBrandId ?? ''),
      review_id: review.id,
    });
  });
  return (
    <Pressable role="button" onPress={open} style={styles.tile}>
      <View style={styles.media}>
        {video ? (
          <DirectVideoPlayer
            uri={getVideoOutputUrl(video)}
            resizeMode="cover"
            isRepeat={false}
            pauseVideo={!focusCard}
            style={styles.video}
          />
        ) : (
          <CachedImage
            source={{ uri: makeReviewImageUrl(review.thumbnails[0] ?? '') }}
            style={StyleSheet.absoluteFill}
          />
        )}
        <CachedImage source={goods.goodsThumbnailUrl} style={styles.cosmetic} />
      </View>
      <Text numberOfLines={1} style={[styles.words, font.baseB24]}>
        {textEllipsis(goods.goodsBrand ?? '', 12)}
      </Text>
      <Text numberOfLines={2} style={styles.words}>
        {review.note}
      </Text>
    </Pressable>
  );
}

export interface HomeReviewHandle {
  /** Whether the card stands where people read; only there its videos play. */
  focus: (flag: boolean) => void;
}

interface HomeReviewProps {
  ref?: Ref<HomeReviewHandle>;
  homeReviews: readonly HomeReviewEntry[];
  isShowMoreButton: boolean;
}

export const HomeReview = memo(function HomeReview({ ref, homeReviews, isShowMoreButton }: HomeReviewProps) {
  const isFocused = useIsShown();
  const [isRead, setRead] = useState(false);
  // The state setter itself is the handle's `focus`. It never changes, so the handle needs no
  // dependencies, and a call from the parent renders this card without new props.
  useImperativeHandle(ref, () => ({ focus: setRead }), []);

  const pages = toReviewPages(homeReviews);
  const [wanted, setWanted] = useState(0);
  // The list can shrink while a later page is wanted: with `wanted` 2 and only two pages left,
  // page 0 shows. The button counts on from this corrected page, so three pages run 0, 1, 2, 0,
  // and a single page stays at 0.
  const page = wanted < pages.length ? wanted : 0;

  // An empty list has no page 0, so the card keeps its header and height with no tiles. The side
  // is part of a tile's key, so a review standing on both sides of a page would still get two
  // different keys.
  return (
    <View style={{ height: getHomeReviewCardHeight(isShowMoreButton) }}>
      <HomeReviewHeader />
      <View style={styles.tiles}>
        {pages[page]?.map((entry, side) => (
          <HomeReviewItem
            key={`${side}_${entry.review.id}`}
            content={entry}
            focusCard={isRead && isFocused}
          />
        ))}
      </View>
      {isShowMoreButton && (
        <RefreshButton
          label={t('review/more')}
          onRefresh={() => setWanted(page + 1 < pages.length ? page + 1 : 0)}
          style={styles.more}
        />
      )}
    </View>
  );
});

/**
 * Shared by the frame, the video and the tile's width, so that a video fills its frame exactly.
 */
const media = { width: unit2x(144), height: unit2x(180) };

/**
 * The media area takes no touches, so a press on the picture or the video reaches the tile and
 * opens the review.
 */
const styles = StyleSheet.create({
  tiles: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: unit2x(15) },
  tile: { width: media.width },
  media: {
    ...media,
    marginBottom: unit2x(8),
    borderRadius: unit2x(5),
    overflow: 'hidden',
    pointerEvents: 'none',
    backgroundColor: color.gray_10,
  },
  video: { ...media, backgroundColor: color.black },
  cosmetic: {
    position: 'absolute',
    left: unit2x(6),
    bottom: unit2x(6),
    width: unit2x(40),
    height: unit2x(40),
    borderRadius: unit2x(4),
    backgroundColor: color.white,
  },
  words: { ...font.baseR24, lineHeight: unit2x(17), color: color.gray_800 },
  more: { width: unit2x(140), alignSelf: 'center', marginBottom: unit2x(18) },
});
