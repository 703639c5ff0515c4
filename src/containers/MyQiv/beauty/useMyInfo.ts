import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { useIsShown } from '@/components/screens/shown';
import { toUserProfileInfo } from '@/entities/person/profile';
import { updateContent } from '@/store/buses/contents';

/** The own record, read anew at each focus. A read that fails leaves the one held before. */
export function useMyInfo() {
  const isFocused = useIsShown();
  const { data, isLoading, error, refetch } = useQuery({
    queryKey: ['myQiv', 'myInfo'],
    queryFn: async () => toUserProfileInfo(await needed(graphqlApi.getAllMyQiv())),
    enabled: isFocused,
    staleTime: 0,
    retry: false,
  });

  useEffect(() => (isFocused ? () => updateContent('MyQiv') : undefined), [isFocused]);

  return { myInfo: data, isLoading, error, retry: () => void refetch() };
}
