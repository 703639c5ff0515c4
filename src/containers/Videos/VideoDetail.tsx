/*
 * Chooses what the video screen shows from the state of its data: the page, a loader under the
 * header, or a message. Loaded detail wins over the other flags, so a page on view is not replaced
 * by the loader.
 */
import { StyleSheet, View } from 'react-native';
import { Gone, Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { color } from '@/theme';
import { useVideoDetailData } from './detail/useVideoDetailData';
import { VideoHeader } from './detail/VideoHeader';
import { VideoLoader } from './detail/VideoLoader';
import { VideoPage } from './detail/VideoPage';

export default function VideoDetail({ route: { params } }: ScreenProps<'VideoDetail'>) {
  const { memId, movId, pivotCommentIndex } = params.item;
  const { data: detail, isLoading, hasFailed, retry } = useVideoDetailData(params);

  // The key remounts the page for another video or pivot; ids 7 and 12 without a pivot give
  // `7_12_undefined`.
  if (detail)
    return <VideoPage key={`${memId}_${movId}_${pivotCommentIndex}`} detail={detail} params={params} />;
  if (isLoading) {
    return (
      <View style={styles.page}>
        <View style={StyleSheet.absoluteFill}>
          <VideoLoader backgroundColor={color.black5} foregroundColor={color.gray_800} />
        </View>
        <VideoHeader />
      </View>
    );
  }
  // Here `null` stands for a video that is gone, while `undefined` leads to the waiting view and
  // its retry.
  return (
    <Page showHeaderBottom={false}>
      {detail === null ? <Gone /> : <Waiting error={hasFailed} onRetry={retry} />}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.gray_900 } });
