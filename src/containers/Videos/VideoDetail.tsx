import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { CommonError } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { color, layout } from '@/theme';
import { loadVideoDetail } from './detail/requests';
import { VideoHeader } from './detail/VideoHeader';
import { VideoLoader } from './detail/VideoLoader';
import { VideoPage } from './detail/VideoPage';

export default function VideoDetail({ route: { key, params } }: ScreenProps<'VideoDetail'>) {
  const { memId, movId, pivotCommentIndex } = params.item;
  // Each visit asks for itself: the server keeps what people have watched.
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['videoDetail', key, memId, movId],
    queryFn: () => loadVideoDetail(params),
    staleTime: Infinity,
    gcTime: 0,
    retry: false,
  });

  if (data) return <VideoPage key={`${memId}_${movId}_${pivotCommentIndex}`} detail={data} params={params} />;
  if (isFetching) {
    return (
      <View style={styles.page}>
        <View style={StyleSheet.absoluteFill}>
          <VideoLoader backgroundColor={color.black5} foregroundColor={color.gray_800} />
        </View>
        <VideoHeader />
      </View>
    );
  }
  return (
    <Page showHeaderBottom={false}>
      {data === null ? (
        <View style={[layout.flex, layout.center]}>
          <CommonError error="content" />
        </View>
      ) : (
        <Waiting error={error} onRetry={() => void refetch()} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.gray_900 } });
