import { useQuery } from '@tanstack/react-query';
import type { VideoDetailParams } from './model';
import { loadVideoDetail } from './requests';

/** `detailData` is null when there is no such video. Each visit asks for itself: the server keeps what people have watched. */
export function useVideoDetailData(visit: string, params: VideoDetailParams) {
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['videoDetail', visit, params.item.memId, params.item.movId],
    queryFn: () => loadVideoDetail(params),
    staleTime: Infinity,
    gcTime: 0,
    retry: false,
  });
  return { detailData: data, error, isFetching, retry: () => void refetch() };
}
