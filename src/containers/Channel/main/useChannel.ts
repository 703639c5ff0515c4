import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { CreatorProfile } from '@/api/endpoints/channels';
import type { Id } from '@/api/endpoints/shapes';
import { useLoad } from '@/store/hooks/useLoad';
import type { ChannelParams } from '../model';
import { loadCreatorInfo, pickCreatorInfo } from '../requests';

/** One visit to a channel. Its profile is read again whenever the page comes to the front. */
export function useChannel(bcId: Id, params: ChannelParams) {
  const { data: channel, hasFailed, retry } = useLoad(() => loadCreatorInfo(bcId, params));

  const [reread, setReread] = useState<CreatorProfile>();
  async function onRefreshCreatorInfo() {
    const profile = await pickCreatorInfo(bcId).catch(() => undefined);
    if (profile) setReread(profile);
  }
  const isInFront = useIsFocused() && !!channel?.profile;
  const onFront = useEffectEvent(onRefreshCreatorInfo);
  useEffect(() => {
    if (isInFront) void onFront();
  }, [isInFront]);

  return {
    channel,
    profile: reread ?? channel?.profile,
    hasFailed,
    retry,
    onRefreshCreatorInfo: () => void onRefreshCreatorInfo(),
  };
}
