/*
 * Shows followers and followed people as two sliding panes under one tab bar. The route supplies
 * the person and the starting tab; after that the selected tab lives in local state. Both panes
 * get the same basic props, and the second also leads to the contacts and to recommendations. What
 * the contacts entry does depends on the permission and on whether the phone is verified.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import type { SheetHandle } from '@/components/Sheet';
import { SlidingPages } from '@/components/TabView/SlidingPages';
import { stickerAction } from '@/entities/mission/stickers';
import { followerTab, followingTab, type FollowTabKey } from '@/entities/person/follow';
import { usePhoneAuth } from '@/entities/person/phone/usePhoneAuth';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { ShownWhile } from '@/store/hooks/useIsShown';
import navigation from '@/store/navigation';
import { isMe } from '@/store/session';
import { debounceLongTime } from '@/store/utils/debounce';
import { AccessAllowModal } from './contacts/ContactAccessModal';
import { showBlockedAlert, useContactPermission } from './contacts/useContactPermission';
import { FollowerList, FollowingList } from './lists/panes';
import { FollowTabBar } from './lists/parts';
import type { FollowTabParams } from './routes';

/** The route names the first tab only. */
function useTabViewStatesWithNavigation() {
  const { tab, userId, nickname = '', isFromMyQiv = false } = useRoute().params as FollowTabParams;
  const [selectedTab, changeTab] = useState(tab);
  return { selectedTab, changeTab, userId, nickname, isMylist: isFromMyQiv };
}

function Panes() {
  const { selectedTab, changeTab, userId, nickname, isMylist } = useTabViewStatesWithNavigation();
  // Takes the navigation as an argument, so a single debounce covers the user rows, the contacts
  // and the recommendations together.
  const press = useDebouncedPress((open: () => void) => open(), debounceLongTime());

  const sheet = useRef<SheetHandle>(null);
  const [isVerified] = usePhoneAuth();
  const { permissionStatus, requestPermission, updatePermission } = useContactPermission();
  // Reads the permission when the panes mount. `void` keeps the promise from being returned, as
  // React expects an effect to return a cleanup function or nothing.
  useEffect(() => void updatePermission(), [updatePermission]);

  // Granted access leads to the friends, or first to phone verification if that is still open.
  // Blocked access gets an alert. In any other state the sheet explains the request before
  // `requestPermission` is called.
  function linkContacts() {
    if (permissionStatus === 'granted')
      press(() => navigation.push(isVerified ? 'UsingFriendList' : 'VerifyPhone'));
    else if (permissionStatus === 'blocked') showBlockedAlert();
    else sheet.current?.open();
  }

  const propsOf = (pane: FollowTabKey) => ({
    userId,
    isMylist,
    // A click on one's own row does nothing. The sticker action is sent only from the followers
    // pane.
    onClickUser(yourId: number) {
      if (isMe(yourId)) return;
      press(() => navigation.push('YourQiv', { yourId }));
      if (pane === followerTab) void stickerAction('yourqiv');
    },
  });

  // `useDebouncedPress` is also called inside this JSX. As a hook it must run on each render, so
  // don't move it under a condition.
  return (
    <>
      <FollowTabBar selectedTab={selectedTab} onClickTab={useDebouncedPress(changeTab, 160)} />
      <SlidingPages index={selectedTab === followerTab ? 0 : 1}>
        <ShownWhile isShown={selectedTab === followerTab}>
          <FollowerList {...propsOf(followerTab)} listEmptyTextNickname={nickname} />
        </ShownWhile>
        <ShownWhile isShown={selectedTab === followingTab}>
          <FollowingList
            {...propsOf(followingTab)}
            nickname={nickname}
            listHeaderType={isVerified ? 'VerifiedPhone' : 'UnverifiedPhone'}
            onClickHeader={linkContacts}
            onClickRecommendRozozaHeader={() => press(() => navigation.push('RecommendRozoza'))}
          />
        </ShownWhile>
      </SlidingPages>
      <AccessAllowModal ref={sheet} requestPermission={requestPermission} />
    </>
  );
}

/** Who follows a person, and whom they follow. */
export default function Follow({ route: { params } }: ScreenProps<'FollowTab'>) {
  // The key remounts the panes for another person; without it the state would keep the old tab and
  // ignore the new route. `Panes` casts the params unchecked, so it is mounted only when both the
  // id and the tab are there.
  return (
    <Page title={params?.nickname} showHeaderBottom={false}>
      {!!params?.userId && !!params.tab && <Panes key={params.userId} />}
    </Page>
  );
}
