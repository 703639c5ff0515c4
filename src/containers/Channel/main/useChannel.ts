import type { Id } from '@/api/endpoints/shapes';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useLoad } from '@/store/hooks/useLoad';
import type { ChannelParams } from '../model';
import { loadCreatorInfo, pickCreatorInfo } from '../requests';

/** One visit to a channel. Its profile is read again whenever the page comes to the front. */
export function useChannel(bcId: Id, params: ChannelParams) {
  const { data: channel, hasFailed, retry } = useLoad(() => loadCreatorInfo(bcId, params));

  const { data: reread, reload } = useFreshRead(() => pickCreatorInfo(bcId), !!channel?.profile);
  return {
    channel,
    profile: reread ?? channel?.profile,
    hasFailed,
    retry,
    onRefreshCreatorInfo: reload,
  };
}
