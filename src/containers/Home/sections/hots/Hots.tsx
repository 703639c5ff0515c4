/*
 * Draws a horizontal row of cards with pictures, words and short video previews. The usePreviews
 * hook names the card whose turn it is and scrolls the row through a callback, while the row
 * passes its gestures and the end of a video back to it. Cards that are ads are wrapped in a
 * watcher, and a press on one is reported as an ad click before the usual event and the move to
 * the detail screen.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { AdWatcher, countAdClick } from '@/components/AdTracking';
import { Cover } from '@/components/Parallax';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { VideoView } from '@/platform/video';
import { HOME } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useIsShown } from '@/store/hooks/useIsShown';
import navigation from '@/store/navigation';
import { color, font, softTextShadow, unit2x } from '@/theme';
import { getGoodsInfoForLog, toContentLog, type HotContentItem } from '../../contents/hots';
import { usePreviews } from './usePreviews';

export const HOTS_HEIGHT = unit2x(270);

function open(item: HotContentItem, index: number) {
  // Both the flag and an id are needed, the same test that decides on the watcher in HotCard. An
  // ad without an id is logged below as an ordinary press, with is_ad still set.
  if (item.isAd && item.adId) {
    const { goodsId, goodsName } = getGoodsInfoForLog(item);
    countAdClick(item.adId, HOME);
    logEvent('click_display_ad', {
      ad_id: item.adId,
      ad_name: item.info,
      goods_id: goodsId,
      goods_name: goodsName,
      brand_id: item.brandId,
      brand_name: item.brandName,
      place: 'Home',
      type: 'hotContents',
      order: index + 1,
    });
  }
  // Sent for ads as well, after their own two reports. is_ad follows the spread, so the item's
  // flag wins over a field of that name in it.
  logEvent('Home_click_hotcontents', { ...toContentLog(item), is_ad: item.isAd });
  navigation.push('HotsDetail', { initialId: item.id });
}

interface HotCardProps {
  item: HotContentItem;
  isPlaying: boolean;
  onEnd: () => void;
  onPress: () => void;
}

/**
 * The layers rest on drawing order: picture, then video, then the pressable words on top, so a
 * press works during playback too. The picture stays mounted under the video and shows again as
 * soon as the player is removed. A card without previewVideo mounts no player and so does not call
 * onEnd.
 */
function HotCard({ item, isPlaying, onEnd, onPress }: HotCardProps) {
  const { thumbnail, previewVideo, title, subTitle, isAd, adId } = item;
  const card = (
    <View style={styles.card}>
      <CachedImage source={thumbnail} style={StyleSheet.absoluteFill} />
      {isPlaying && previewVideo && (
        <VideoView
          source={previewVideo}
          muted
          volume={0}
          resizeMode="cover"
          onEnd={onEnd}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Pressable role="button" onPress={onPress} style={styles.words}>
        <Cover />
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
      </Pressable>
    </View>
  );
  // The same card either way; the watcher is added around it only when there is an id to report.
  return isAd && adId ? (
    <AdWatcher adId={adId} location={HOME}>
      {card}
    </AdWatcher>
  ) : (
    card
  );
}

export const Hots = memo(function Hots({
  hots,
  isVisible,
}: {
  hots: readonly HotContentItem[];
  isVisible: boolean;
}) {
  // Checked for each card next to the playing index, so when the screen is not shown no card has a
  // player, whatever index the hook holds.
  const isFocused = useIsShown();
  const list = useRef<ScrollView>(null);
  // The list is reached through its ref at the moment of the call, and the optional chaining makes
  // a scroll before mounting or after unmounting do nothing.
  const { playing, gestures, onEnd } = usePreviews(hots.length, isVisible, (x) =>
    list.current?.scrollTo({ x }),
  );
  // One debounced handler for the whole row. Each card adds its item and its zero-based index,
  // which the ad report turns into an order from 1.
  const press = useDebouncedPress(open);
  return (
    <ScrollView
      {...gestures}
      ref={list}
      horizontal
      scrollEventThrottle={50}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    >
      {hots.map((item, index) => (
        <HotCard
          key={item.id}
          item={item}
          isPlaying={isFocused && index === playing}
          onEnd={onEnd}
          onPress={() => press(item, index)}
        />
      ))}
    </ScrollView>
  );
});

/**
 * overflow 'hidden' clips the picture and the video, which fill the card, to its rounded corners.
 */
const styles = StyleSheet.create({
  cards: { columnGap: unit2x(8), paddingHorizontal: unit2x(15) },
  card: {
    width: unit2x(176),
    height: HOTS_HEIGHT,
    borderRadius: unit2x(10),
    overflow: 'hidden',
    // Its words are white, also before the picture comes.
    backgroundColor: color.gray_700,
  },
  words: { flex: 1, justifyContent: 'flex-end', padding: unit2x(15), rowGap: unit2x(4) },
  title: { ...font.baseB36, ...softTextShadow(5), lineHeight: unit2x(23), color: color.white },
  subTitle: { ...font.baseM28, color: color.white },
});
