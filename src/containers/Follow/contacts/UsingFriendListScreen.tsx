/*
 * Keeps a list of members behind the permission to read contacts. The screen asks once while it is
 * focused, leaves when the answer is no, and mounts the list only when access is granted, so this
 * screen reads no contacts before that. The list then loads the members and filters them again on
 * render.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { blockedIds } from '@/entities/person/blocked';
import { readContacts } from '@/platform/contacts';
import { useAppSelector } from '@/store/hooks/state';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { EmptyMascot } from '../lists/parts';
import { getUsingFriends, isReachable, oncePerNumber } from './contacts';
import { RenderFriendList } from './RenderFriendList';
import { showBlockedAlert, useContactPermission } from './useContactPermission';

async function loadQuorvelUsersInContactlist() {
  const [members, blocked] = await Promise.all([readContacts().then(getUsingFriends), blockedIds()]);
  // Blocked people go first; otherwise a blocked member could take the one place that a number has
  // and hide another member who shares it.
  return oncePerNumber(members.filter(({ userId }) => !blocked.includes(userId)));
}

function Members() {
  const ownNumber = useAppSelector(({ auth }) => auth.phoneNumber);
  const { data, hasFailed, reload } = useFreshRead(loadQuorvelUsersInContactlist);
  if (!data) return <Waiting error={hasFailed} onRetry={reload} />;

  // The person's own entry may be in the phone too, so it is dropped by user id and by number.
  return (
    <RecyclingList
      data={data.filter((row) => !isMe(row.userId) && isReachable(row, ownNumber))}
      keyExtractor={({ tel, nick }) => `${tel}_${nick}`}
      renderItem={({ item }) => <RenderFriendList item={item} />}
      above={[<Blank key="gap" size={unit2x(12)} />]}
      ListEmptyComponent={<EmptyMascot emptyText={t('emptyScreen/noUsingFriends')} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

/** The people among the phone's contacts who are members. */
export default function UsingFriendList() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { permissionStatus, requestPermission } = useContactPermission();
  // On a phone a second no is final.
  const isAsked = useRef(false);

  useEffect(() => {
    logEvent('Invite_show_joined_friend');
  }, []);
  // Runs again with each change of status. A first 'checking' leads to the request; if that ends
  // in 'denied', the next run finds the question already asked and goes back.
  useEffect(() => {
    if (!isFocused || permissionStatus === 'granted') return;
    if (permissionStatus === 'blocked') {
      showBlockedAlert();
      navigation.goBack();
    } else if (!isAsked.current) {
      // Set before the request, so that a run while the answer is still open doesn't ask twice.
      isAsked.current = true;
      void requestPermission();
    } else if (permissionStatus !== 'checking') navigation.goBack();
  }, [isFocused, permissionStatus, requestPermission, navigation]);

  return <Page title={t('contactLink/usingFriend')}>{permissionStatus === 'granted' && <Members />}</Page>;
}
