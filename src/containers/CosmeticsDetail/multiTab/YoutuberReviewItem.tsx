/*
 * Draws one row of a video list: a still at the left, the title with `memNm` beneath it in the
 * middle, and the useful mark at the right edge. The row holds no selection state: the parent
 * passes `isSelectedVideo`, which switches the background, the corner badge, the kind of title and
 * the link to the full video. Pressing the still or the names reports to the parent through
 * `onClickItem`, while the marks and the link take their state and handlers from
 * `useVideoActions`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Marquee } from '@/components/Marquee';
import { CachedImage } from '@/components/Pictures';
import { Icon } from '@/components/Pictures/Icon';
import { t } from '@/store/texts';
import { bg, c, color, font, layout, line2x, unit2x } from '@/theme';
import type { Subject } from '../model/logs';
import { stillOf, type GoodsVideoRow } from '../videos/useNewCosmeticsVideo';
import { useVideoActions } from '../videos/useVideoActions';
import { VideoMark } from '../videos/VideoMark';
import { PLACE } from './model';

/**
 * The height is the still plus the row's vertical padding: 8 + 86 + 8 = 102. Changing one of these
 * numbers means changing the others, or the still no longer fills the row exactly.
 */
export const ROW_HEIGHT = unit2x(102);

interface YoutuberReviewItemProps {
  row: GoodsVideoRow;
  subject: Subject;
  isSelectedVideo: boolean;
  /**
   * Runs for the still and for the names alike, also when the row is already selected, so the
   * parent decides what a second press means.
   */
  onClickItem: () => void;
}

/**
 * A selected title runs in a `Marquee` on one line, and its bold font comes after `styles.title`
 * in the array so that it wins over the regular one. Other rows cut the title at two lines. The
 * useful count is drawn through `helpfulCount > 0`, which gives `false` at zero; a bare 0 outside
 * a `Text` would throw in React Native.
 */
export function YoutuberReviewItem({ row, subject, isSelectedVideo, onClickItem }: YoutuberReviewItemProps) {
  const actions = useVideoActions(row, subject, PLACE);
  const title = row.video.movNm;
  return (
    <View role="article" style={[styles.row, isSelectedVideo && bg.gray_900]}>
      <Pressable role="radio" aria-label={title} aria-checked={isSelectedVideo} onPress={onClickItem}>
        <CachedImage source={{ uri: stillOf(row) }} style={styles.still} />
        {isSelectedVideo ? (
          <>
            <Text style={[styles.corner, styles.label]}>{t('timejump')}</Text>
            <View style={styles.border} />
          </>
        ) : (
          <Icon name="time_bt_circle_m" size={26} style={styles.corner} />
        )}
      </Pressable>
      <View style={styles.middle}>
        <Pressable role="button" onPress={onClickItem} style={styles.names}>
          {isSelectedVideo ? (
            <Marquee style={[styles.title, font.baseB26]}>{title}</Marquee>
          ) : (
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          )}
          <Text numberOfLines={1} style={[font.baseR24, c.gray6]}>
            {row.memNm}
          </Text>
        </Pressable>
        <View style={styles.actions}>
          <VideoMark kind="scrap" size={20} isOn={actions.isZZimed} onPress={actions.onClickZZim} />
          {isSelectedVideo && (
            <Pressable
              role="link"
              hitSlop={layout.hitSlop}
              onPress={actions.onClickFullVideo}
              style={styles.full}
            >
              <Icon name="ic_etc_full_dark" size={14} />
              <Text style={[font.baseR24, c.gray_c]}>
                {t('cosmeticsDetail/youtuberReview/showFullVideo')}
              </Text>
            </Pressable>
          )}
        </View>
      </View>
      <VideoMark
        kind="useful"
        size={24}
        isOn={actions.isHelpful}
        count={actions.helpfulCount}
        onPress={actions.onClickHelpfulIcon}
        style={styles.useful}
      >
        {actions.helpfulCount > 0 && <Text style={[font.baseR24, c.gray_c]}>{actions.helpfulCount}</Text>}
      </VideoMark>
    </View>
  );
}

/**
 * The still and the middle have fixed widths, so a long title cannot push the useful mark, which
 * `marginLeft: 'auto'` holds at the right. The border lies over the still without taking room and
 * repeats its radius of 6 to follow the corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    paddingVertical: unit2x(8),
    paddingLeft: unit2x(15),
    paddingRight: unit2x(8),
  },
  still: { width: unit2x(156), height: unit2x(86), borderRadius: unit2x(6), backgroundColor: color.gray_800 },
  border: {
    ...StyleSheet.absoluteFill,
    borderRadius: unit2x(6),
    borderWidth: unit2x(2),
    borderColor: color.white,
  },
  corner: { position: 'absolute', right: unit2x(6), bottom: unit2x(6) },
  label: {
    ...font.baseB24,
    ...line2x(22),
    paddingHorizontal: unit2x(8),
    overflow: 'hidden',
    borderRadius: unit2x(11),
    color: color.white,
    backgroundColor: color.primary_pink,
  },
  middle: { width: unit2x(130), justifyContent: 'space-between', marginLeft: unit2x(10) },
  names: { gap: unit2x(3) },
  title: { ...font.baseR26, ...line2x(18), color: color.white },
  actions: { flexDirection: 'row', alignItems: 'center', gap: unit2x(12) },
  full: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  useful: {
    minWidth: unit2x(36),
    marginLeft: 'auto',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: unit2x(2),
  },
});
