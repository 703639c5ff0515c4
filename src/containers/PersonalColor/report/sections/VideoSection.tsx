/*
 * Draws a heading and a sideways scrolling row of video cards, or nothing when there are no
 * videos. Each video goes whole into its card, and a press hands the same object back through
 * `onClickVideo`, so the caller decides where it leads. The cards are built on `Exit`, which
 * debounces that press.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import type { PersonalColorVideo } from '../result';
import { Exit, Lead, SIDE, Title } from './parts';

type OnClickVideo = (video: PersonalColorVideo) => void;

/**
 * The cosmetic pictures have no id of their own here, so their place is the key. That holds while
 * a video's list keeps its order.
 */
const VideoItem = ({ video, onClickVideo }: { video: PersonalColorVideo; onClickVideo: OnClickVideo }) => (
  <Exit onPress={() => onClickVideo(video)} style={styles.card}>
    <CachedImage source={video.thumbnail} style={styles.thumbnail} />
    <View style={styles.cosmetics}>
      {video.cosmetics.map((picture, place) => (
        <CachedImage key={place} source={picture} style={styles.cosmetic} />
      ))}
    </View>
    <Text numberOfLines={2} style={styles.title}>
      {video.title}
    </Text>
    <Text style={styles.views}>{`${t('viewCount')} ${toCommaNumber(video.viewCount)}`}</Text>
  </Exit>
);

interface VideoSectionProps {
  videos: PersonalColorVideo[];
  personalColorName: string;
  onClickVideo: OnClickVideo;
}

/**
 * An empty list gives `false`, which React skips, so the heading and its margin go too. A bare
 * `videos.length &&` would give the number 0, which React Native can't draw outside a `Text`. The
 * key joins both halves of the video's id.
 */
export const VideoSection = ({ videos, personalColorName, onClickVideo }: VideoSectionProps) =>
  videos.length > 0 && (
    <View style={styles.section}>
      <Title accent={personalColorName}>{` ${t('pcolorResult/video/title')}`}</Title>
      <Lead>{t('pcolorResult/video/sub')}</Lead>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {videos.map((video) => (
          <VideoItem
            key={`${video.videoId.memId}_${video.videoId.movId}`}
            video={video}
            onClickVideo={onClickVideo}
          />
        ))}
      </ScrollView>
    </View>
  );

/**
 * The card's height is fixed, so the title's `flex: 1` takes what is left and holds the view count
 * at the bottom, whether the title fills one line or two.
 */
const styles = StyleSheet.create({
  section: { marginTop: unit2x(60) },
  row: { gap: SIDE, paddingHorizontal: SIDE, paddingTop: unit2x(20) },
  card: {
    width: unit2x(280),
    height: unit2x(306),
    borderRadius: unit2x(12),
    overflow: 'hidden',
    backgroundColor: color.gray_10,
  },
  thumbnail: { width: unit2x(280), height: unit2x(158) },
  cosmetics: { flexDirection: 'row', gap: unit2x(8), marginTop: unit2x(14), paddingLeft: unit2x(14) },
  cosmetic: { ...layout.thumbBorder, width: unit2x(50), height: unit2x(50), borderRadius: unit2x(8) },
  title: {
    ...font.baseM28,
    flex: 1,
    marginTop: unit2x(10),
    marginHorizontal: unit2x(14),
    lineHeight: unit2x(20),
    color: color.black3,
  },
  views: { ...font.baseR24, marginHorizontal: unit2x(14), marginBottom: unit2x(14), color: color.gray_400 },
});
