/*
 * Reads another person's profile together with whether the viewer blocked them, and leaves the
 * page in the two cases where it can't stay. The read is switched off for the viewer's own id,
 * which is sent on to MyQiv instead. An answer without userInfo closes the page with a toast. Both
 * ways out wait for focus, so a page lying below others doesn't navigate.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { blockedIds } from '@/entities/person/blocked';
import { toUserProfileInfo } from '@/entities/person/profile';
import { showShortToast } from '@/shared/toasts';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useScreen } from '@/store/navigation/screen';
import { queryClient } from '@/store/queryCache';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';

/** Without `userInfo` the person has left. */
async function readPerson(userId: number) {
  // An id of 0 asks the server nothing and ends like a person who has left.
  if (!userId) return { userInfo: undefined };
  // Both requests run side by side. A failed block list becomes an empty one, so isBlocked is then
  // false; a failed profile read rejects the whole.
  const [reply, blocked] = await Promise.all([
    needed(graphqlApi.userProfile(userId)),
    // Their page shows without it: the server refuses what it must.
    blockedIds().catch((): number[] => []),
  ]);
  if (!reply.profile) return { userInfo: undefined };
  logEvent('Yourqiv_show_main', { other_id: userId, other_name: reply.profile.nick });
  return { userInfo: toUserProfileInfo(reply), isBlocked: blocked.includes(userId) };
}

/** Another person's record, read anew whenever their page is shown. The page of one who has left closes. */
export function useUserInfo(userId: number) {
  const navigation = useNavigation();
  const screen = useScreen();
  const isFocused = useIsFocused();
  const isOwn = isMe(userId);
  const queryKey = ['yourQiv', 'userInfo', userId];
  const { data, hasFailed, reload } = useFreshRead(() => readPerson(userId), !isOwn, queryKey);

  // Undefined data isn't taken for a person who has left: that needs an answer, and one without
  // userInfo.
  const hasLeft = !!data && !data.userInfo && isFocused;
  // The cached answer goes before the page does, so that opening the same person again doesn't
  // close at once on the old one.
  const close = useEffectEvent(() => {
    queryClient.removeQueries({ queryKey });
    showShortToast(t('toast/unSubscribe/user'));
    screen.goBack();
  });
  useEffect(() => {
    if (hasLeft) close();
  }, [hasLeft]);

  useEffect(() => {
    if (isOwn && isFocused) navigation.navigate('MyQiv');
  }, [isOwn, isFocused, navigation]);

  return { userInfo: data?.userInfo, isBlocked: data?.isBlocked, hasFailed, reload };
}
