/*
 * Shows the suggested videos of a result as a row of cards that scrolls sideways under a title
 * with the type's name. The cards know nothing of navigation: each calls back on a press, and the
 * section opens the detail screen and logs the video. With no videos the title still shows, above
 * an empty row.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { WebCacheImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText/RichText';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import type { SectionProps } from '../data';
import { logVideo } from '../logs';
import type { SuggestVideo } from '../suggestions';
import { sectionStyles } from './parts';

const SkinMatchingVideoCard = ({ video, onClick }: { video: SuggestVideo; onClick: () => void }) => (
  <Pressable role="link" style={styles.card} onPress={onClick}>
    <WebCacheImage source={video.thumbnail} style={styles.picture} />
    <Text numberOfLines={2} style={styles.title}>
      {video.title}
    </Text>
    <Text numberOfLines={1} style={styles.producer}>
      {video.producer}
    </Text>
  </Pressable>
);

export function VideoSection({ result: { typeMeans, suggestVideos } }: SectionProps) {
  // One debounced handler serves all the cards and gets the pressed video as its argument. The id
  // passed on is the pair of memId and movId, not a single number.
  const goToVideoDetail = useDebouncedPress((video: SuggestVideo) => {
    navigation.push('VideoDetail', { item: video.id });
    logVideo(video);
  });
  // Cards are keyed by their place, so a video that is listed twice causes no clash of keys. That
  // suits cards without state of their own.
  return (
    <View>
      <RichText
        role="heading"
        text={t('skinMatching/result/video/title', typeMeans.name)}
        style={sectionStyles.title}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {suggestVideos.map((video, index) => (
          <SkinMatchingVideoCard key={index} video={video} onClick={() => goToVideoDetail(video)} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: unit2x(8), paddingHorizontal: unit2x(15), paddingTop: unit2x(16) },
  card: { width: unit2x(260), gap: unit2x(3) },
  picture: { height: unit2x(146), marginBottom: unit2x(6), borderRadius: unit2x(10) },
  title: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_900 },
  producer: { ...font.baseR24, color: color.gray_400 },
});
