/*
 * Loads the videos related to one video and lists them as a horizontal row of cards. A tap opens a
 * further detail screen, which can show its own related videos in turn. Nothing is drawn until
 * there is at least one video, so the heading never stands alone.
 */
import { useQuery } from '@tanstack/react-query';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getYoutubeThumbnailVideoOnly } from '@/store/urls/content';
import { color, font, line2x, unit2x } from '@/theme';
import type { VideoId } from './model';
import { loadRelatedVideos } from './requests';

export function RelatedVideos({ memId, movId }: VideoId) {
  // Both ids are in the key, so each video has its own entry. With `gcTime: 0` an entry is dropped
  // once no mounted component uses it, and a later visit loads the list again.
  const { data: videos } = useQuery({
    queryKey: ['relatedVideos', memId, movId],
    queryFn: () => loadRelatedVideos({ memId, movId }),
    gcTime: 0,
  });
  // `push` adds a new screen even though a `VideoDetail` is already open, so back returns to the
  // previous video. `navigate` could stay on the open one. The debounce keeps a quick double tap
  // from adding two.
  const open = useDebouncedPress((item: VideoId) => navigation.push('VideoDetail', { item }));

  // Covers loading, a failed request and an empty answer alike.
  if (!videos?.length) return null;
  return (
    <>
      <Text role="heading" style={styles.heading}>
        {t('videoDetail/related')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {videos.map((video) => (
          <Pressable
            key={`${video.memId}_${video.movId}`}
            role="link"
            style={styles.card}
            onPress={() => open({ memId: video.memId, movId: video.movId })}
          >
            <CachedImage
              source={{ uri: getYoutubeThumbnailVideoOnly(video.movUrl), priority: 'low' }}
              style={styles.still}
            />
            <Text numberOfLines={2} style={styles.title}>
              {video.movNm}
            </Text>
            <Text numberOfLines={1} style={styles.creator}>
              {video.memNm}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The still measures 176 by 99, which is 16 to 9.
 */
const styles = StyleSheet.create({
  heading: { ...font.baseB32, margin: unit2x(15), marginTop: unit2x(28), color: color.white },
  row: { paddingHorizontal: unit2x(15), gap: unit2x(10) },
  card: { width: unit2x(176), gap: unit2x(3) },
  still: {
    height: unit2x(99),
    marginBottom: unit2x(4),
    borderRadius: unit2x(8),
    backgroundColor: color.black5,
  },
  title: { ...font.baseM26, ...line2x(18), color: color.white },
  creator: { ...font.baseR24, color: color.gray6 },
});
