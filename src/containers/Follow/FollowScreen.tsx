import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import type { SheetHandle } from '@/components/Sheet';
import { SlidingPages } from '@/components/TabView/SlidingPages';
import { stickerAction } from '@/entities/mission/stickers';
import { followerTab, followingTab, type FollowTabKey } from '@/entities/person/follow';
import { usePhoneAuth } from '@/entities/person/phone/usePhoneAuth';
import { moveTo } from '@/shared/links/navigator';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { getUserId } from '@/store/session';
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
  const navigation = useNavigation();
  const { selectedTab, changeTab, userId, nickname, isMylist } = useTabViewStatesWithNavigation();
  const push = useDebouncedPress(
    (page: string, params?: object) => moveTo(navigation, 'push', page, params),
    debounceLongTime(),
  );

  const sheet = useRef<SheetHandle>(null);
  const [isVerified] = usePhoneAuth();
  const { permissionStatus, requestPermission, updatePermission } = useContactPermission();
  useEffect(() => void updatePermission(), [updatePermission]);

  function linkContacts() {
    if (permissionStatus === 'granted') push(isVerified ? 'UsingFriendList' : 'VerifyPhone');
    else if (permissionStatus === 'blocked') showBlockedAlert();
    else sheet.current?.open();
  }

  // A follow in one pane outdates the other, which loads anew when it is next shown.
  const [outdated, setOutdated] = useState({ follower: false, following: false });
  const mark = (pane: FollowTabKey, isOutdated: boolean) =>
    setOutdated((old) => ({ ...old, [pane]: isOutdated }));
  const propsOf = (pane: FollowTabKey, other: FollowTabKey) => ({
    userId,
    isMylist,
    shouldRenew: outdated[pane] && selectedTab === pane,
    onRenewList: () => mark(pane, false),
    onClickFollowButton: () => mark(other, true),
    onClickUser(yourId: number) {
      if (yourId === getUserId()) return;
      push('YourQiv', { yourId });
      if (pane === followerTab) void stickerAction('yourqiv');
    },
  });

  return (
    <>
      <FollowTabBar selectedTab={selectedTab} onClickTab={useDebouncedPress(changeTab, 160)} />
      <SlidingPages index={selectedTab === followerTab ? 0 : 1}>
        <FollowerList {...propsOf(followerTab, followingTab)} listEmptyTextNickname={nickname} />
        <FollowingList
          {...propsOf(followingTab, followerTab)}
          nickname={nickname}
          listHeaderType={isVerified ? 'VerifiedPhone' : 'UnverifiedPhone'}
          onClickHeader={linkContacts}
          onClickRecommendRozozaHeader={() => push('RecommendRozoza')}
        />
      </SlidingPages>
      <AccessAllowModal ref={sheet} requestPermission={requestPermission} />
    </>
  );
}

/** Who follows a person, and whom they follow. */
export default function Follow({ route: { params } }: ScreenProps<'FollowTab'>) {
  return (
    <Page title={params?.nickname} showHeaderBottom={false}>
      {!!params?.userId && !!params.tab && <Panes key={params.userId} />}
    </Page>
  );
}
