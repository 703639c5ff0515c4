import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import type { SheetHandle } from '@/components/Sheet';
import { stickerAction } from '@/entities/mission/stickers';
import { followerTab, followingTab, type FollowTabKey } from '@/entities/person/follow';
import { usePhoneAuth } from '@/entities/person/phone/usePhoneAuth';
import { moveTo } from '@/shared/links/navigator';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { getUserId } from '@/store/session';
import { debounceLongTime } from '@/store/utils/debounce';
import { unit2x } from '@/theme';
import { ContactAccessSheet } from './contacts/ContactAccessModal';
import { showBlockedAlert, useContactPermission } from './contacts/useContactPermission';
import { FollowerList, FollowingList } from './lists/panes';
import { FollowTabBar } from './lists/parts';
import type { FollowTabParams } from './routes';

const offsetOf = (tab: FollowTabKey) => (tab === followerTab ? 0 : unit2x(-360));

function useSlide(tab: FollowTabKey) {
  const [translateX] = useState(() => new Animated.Value(offsetOf(tab)));
  useEffect(() => {
    Animated.timing(translateX, { toValue: offsetOf(tab), duration: 200, useNativeDriver: true }).start();
  }, [tab, translateX]);
  return { transform: [{ translateX }] };
}

function Panes({ tab, userId, nickname = '', isFromMyQiv: isMylist = false }: FollowTabParams) {
  const navigation = useNavigation();
  const [selectedTab, changeTab] = useState(tab);
  const slide = useSlide(selectedTab);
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
    nickname,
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
      <View style={styles.window}>
        <Animated.View style={[styles.panes, slide]}>
          <View aria-hidden={selectedTab !== followerTab} style={styles.pane}>
            <FollowerList {...propsOf(followerTab, followingTab)} />
          </View>
          <View aria-hidden={selectedTab === followerTab} style={styles.pane}>
            <FollowingList
              {...propsOf(followingTab, followerTab)}
              listHeaderType={isVerified ? 'VerifiedPhone' : 'UnverifiedPhone'}
              onClickHeader={linkContacts}
              onClickRecommendRozozaHeader={() => push('RecommendRozoza')}
            />
          </View>
        </Animated.View>
      </View>
      <ContactAccessSheet ref={sheet} requestPermission={requestPermission} />
    </>
  );
}

/** Who follows a person, and whom they follow. */
export default function Follow({ route: { params } }: ScreenProps<'FollowTab'>) {
  return (
    <Page title={params?.nickname} showHeaderBottom={false}>
      {!!params?.userId && !!params.tab && <Panes key={params.userId} {...params} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  panes: { flex: 1, flexDirection: 'row', width: unit2x(720) },
  pane: { width: unit2x(360) },
});
