import { loadProfile } from '@/api/rest/profile';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { ownProfileKey } from './keys';

export const readOwnProfile = async () =>
  (await dispatchStore(loadProfile(1, 1, getUserId(), '0'))).response?.[0];

/** Name, phone and address as the server has them, read anew whenever the screen shows. */
export const useOwnProfile = () => useFreshRead(readOwnProfile, true, ownProfileKey);
