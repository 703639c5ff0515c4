/*
 * Draws one video of a channel: its still, a strip of the cosmetics seen in it, and a caption.
 * Still and caption open the video from its start, while a cosmetic opens it at the second where
 * that cosmetic appears. The cosmetics come packed in `goodsList` and are parsed on each render;
 * without any, the strip is left out.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ChannelVideo } from '@/api/endpoints/channels';
import { logEvent } from '@/api/logging/analytics';
import { useFadein } from '@/components/Animation';
import { CachedImage } from '@/components/Pictures';
import { RowStrip } from '@/components/RecyclingList/RowStrip';
import { GoodsImage } from '@/entities/cosmetic/GoodsImage';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { getYoutubeThumbnailVideoOnly } from '@/store/urls/content';
import { parseList } from '@/store/utils/parse';
import { replaceAll, unitNumber } from '@/store/utils/text';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { formatTime } from '@/video-player/controls/time';
import { creatorLog, goodsKey, useBCInfo } from '../model';
import { goVideoDetail } from '../navigate';

/**
 * One appearance of a cosmetic. `sec` is the place in the video that a press jumps to.
 */
type Scene = { shopId: number; goodsNo: number; chasu: number; sec: number };

/** A video of the channel, with its cosmetics as ways to their seconds. */
export function BCVideo({ item, index }: { item: ChannelVideo; index: number }) {
  const { memId, movId } = item;
  const [opacity] = useFadein(index);
  // The creator's fields with the video's own: `mov_id` is the two ids written one after the
  // other, so 12 and 'ab' give '12ab'.
  const about = { ...creatorLog(useBCInfo()), mov_id: `${memId}${movId}` };
  const scenes = parseList<Scene>(item.goodsList);

  // Shared by the still and the caption, so a press on both in quick succession goes through one
  // debounced handler.
  const open = useDebouncedPress(() => {
    goVideoDetail(memId, movId);
    logEvent('click_bc_video', about);
  });
  // One handler serves the whole strip and gets the second as its argument, since a hook cannot be
  // called inside the `map` below.
  const clickTimeJumpVideo = useDebouncedPress((sec: number) => {
    goVideoDetail(memId, movId, sec);
    logEvent('click_bc_timejump', { ...about, ce_name: 'click_bc_timejump' });
  });

  // The still is hidden from screen readers and from the tab order, as the caption is a link to
  // the same video and would otherwise be met twice. The key of a scene includes its second,
  // because one cosmetic can appear at several and its own key would then repeat.
  return (
    <Animated.View role="article" style={{ opacity }}>
      <Pressable aria-hidden tabIndex={-1} onPress={open}>
        <CachedImage source={{ uri: getYoutubeThumbnailVideoOnly(item.movUrl) }} style={styles.still} />
      </Pressable>
      {scenes.length > 0 && (
        <RowStrip owner={movId} contentContainerStyle={styles.strip}>
          {scenes.map((scene) => (
            <Pressable
              key={`${goodsKey(scene)}_${scene.sec}`}
              role="link"
              aria-label={t('BC/jump', formatTime(scene.sec))}
              onPress={() => clickTimeJumpVideo(scene.sec)}
            >
              <GoodsImage shopId={scene.shopId} goodsNo={scene.goodsNo} imgStyle={styles.goods} />
            </Pressable>
          ))}
        </RowStrip>
      )}
      <Pressable role="link" style={styles.caption} onPress={open}>
        <Text numberOfLines={2} style={styles.title}>
          {item.movNm}
        </Text>
        <Text style={styles.note}>
          {t('viewCount')} {unitNumber(item.youcnt)} • {replaceAll(item.regYmd, '-', '.')}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

/**
 * A still of 202 units is close to 16:9 at a width of 360: 360 × 9 / 16 = 202.5. Its grey
 * background fills the space until the picture has loaded.
 */
const styles = StyleSheet.create({
  still: { height: unit2x(202), backgroundColor: color.gray_50 },
  strip: { paddingTop: unit2x(10), paddingHorizontal: unit2x(12), gap: unit2x(6) },
  goods: { ...layout.thumbBorder, width: unit2x(52), height: unit2x(52), borderRadius: unit2x(8) },
  caption: {
    paddingTop: unit2x(10),
    paddingHorizontal: unit2x(12),
    paddingBottom: unit2x(26),
    gap: unit2x(3),
  },
  title: { ...font.baseM30, ...line2x(21), color: color.black3 },
  note: { ...font.baseR24, color: color.gray_400 },
});
