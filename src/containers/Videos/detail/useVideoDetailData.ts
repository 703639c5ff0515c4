import { useLoad } from '@/store/hooks/useLoad';
import type { VideoDetailParams } from './model';
import { loadVideoDetail } from './requests';

/** `data` is null when there is no such video. Each visit asks for itself: the server keeps what people have watched. */
export const useVideoDetailData = (params: VideoDetailParams) =>
  useLoad(() => loadVideoDetail(params), `${params.item.memId}/${params.item.movId}`);
