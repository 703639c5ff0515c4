import { useEffect } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { toUserProfileInfo } from '@/entities/person/profile';
import { updateContent } from '@/store/buses/contents';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useIsShown } from '@/store/hooks/useIsShown';

const readMyInfo = async () => toUserProfileInfo(await needed(graphqlApi.getAllMyQiv()));

/** The own record, read anew whenever the screen shows. A read that fails leaves the one held before. */
export function useMyInfo() {
  const isShown = useIsShown();
  useEffect(() => (isShown ? () => updateContent('MyQiv') : undefined), [isShown]);
  return useFreshRead(readMyInfo, true, ['myQiv', 'myInfo']);
}
