import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { toUserProfileInfo } from '@/entities/person/profile';
import { showShortToast } from '@/shared/toasts';
import { useScreen } from '@/store/navigation/screen';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';

/** Another person's record, read anew whenever their page is shown. The page of one who has left closes. */
export function useUserInfo(userId: number) {
  const navigation = useNavigation();
  const screen = useScreen();
  const isFocused = useIsFocused();
  const isMe = userId === getUserId();

  async function read() {
    const reply = userId ? await needed(graphqlApi.userProfile(userId)) : undefined;
    if (!reply?.profile) return null;
    logEvent('Yourqiv_show_main', { other_id: userId, other_name: reply.profile.nick });
    return toUserProfileInfo(reply);
  }

  const { data, isLoading, isRefetching, error, refetch } = useQuery({
    queryKey: ['yourQiv', 'userInfo', userId],
    queryFn: read,
    enabled: isFocused && !isMe,
    staleTime: 0,
    retry: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });

  const hasLeft = data === null && !isRefetching && isFocused;
  useEffect(() => {
    if (!hasLeft) return;
    showShortToast(t('toast/unSubscribe/user'));
    screen.goBack();
  }, [hasLeft, screen]);

  useEffect(() => {
    if (isMe && isFocused) navigation.navigate('MyQiv');
  }, [isMe, isFocused, navigation]);

  return { userInfo: data, isLoading, isRefetching, error, retry: () => void refetch() };
}
