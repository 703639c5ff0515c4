/*
 * Shows another person's profile once their data is loaded, and until then a loader or an error
 * with a retry. Profile passes its card and tab bar into the list, so that they scroll with the
 * content, and the list reports its offset back to decide on the button to the top. The report
 * sheet sits at page level and is driven by useUserReport; the header button that opens it appears
 * only once the profile is there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderIcon } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { TopButton, useHideByThreshold } from '@/components/Scroll';
import { CustomModalize } from '@/components/Sheet';
import { TabBar } from '@/components/TabBar';
import { MyQivLoader } from '@/entities/person/MyQivLoader';
import { displayNameOf, type OtherProfileInfo } from '@/entities/person/profile';
import { UserProfile } from '@/entities/profile/card/UserProfile';
import type { ListHandle } from '@/entities/profile/tabs/frame';
import { TabView } from '@/entities/profile/tabs/TabView';
import { t } from '@/store/texts';
import { unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import { ActivityLikeGoods } from './ActivityLikeGoods';
import { ReportUser, useUserReport } from './ReportUser';
import { TabListPage } from './TabListPage';
import { useUserInfo } from './useUserInfo';

interface ProfileProps {
  userId: number;
  userInfo: OtherProfileInfo;
  isBlocked?: boolean;
}

function Profile({ userId, userInfo, isBlocked }: ProfileProps) {
  const [selectedTab, setSelectedTab] = useState(0);
  // State instead of a ref object: setList serves as the callback ref, so a newly mounted list
  // causes a render and the top button scrolls the list that is shown.
  const [list, setList] = useState<ListHandle | null>(null);
  const [isFarDown, reportOffset] = useHideByThreshold(vh(40));

  // Another tab brings another list, which starts at the top and may send no scroll event. Without
  // the reset, an offset of 900 from the old list would keep the top button visible. Pressing the
  // current tab keeps the list where it is, so nothing is reset.
  function select(index: number) {
    if (index !== selectedTab) reportOffset(0);
    setSelectedTab(index);
  }

  // The order matters: the pinned index 1 below means the tab bar, so an item added before it has
  // to shift that index.
  const above = [
    <View key="card" style={styles.head}>
      <UserProfile userId={userId} userInfo={userInfo} isMyQiv={false} isBlocked={isBlocked} />
      <ActivityLikeGoods
        userId={userId}
        title={t('pouch')}
        yourNickName={displayNameOf(userInfo.profile)}
        isNotMyQiv
      />
    </View>,
    <View key="tabs">
      <TabView selectedTab={selectedTab} onClickTab={select} />
    </View>,
  ];

  return (
    <>
      <TabListPage
        selectedTab={selectedTab}
        userId={userId}
        userProfile={userInfo.profile}
        isNotMyQiv
        frame={{
          ref: setList,
          above,
          pinned: [1],
          onScroll: ({ nativeEvent }) => reportOffset(nativeEvent.contentOffset.y),
        }}
      />
      {isFarDown && (
        <TopButton onScrollToTop={(offset) => list?.scrollToOffset({ offset, animated: true })} />
      )}
    </>
  );
}

/** Another person's page. */
export default function YourQiv({ route }: ScreenProps<'YourQiv'>) {
  // A missing id becomes 0, and both hooks below run with it.
  const userId = route.params?.yourId || 0;
  const { userInfo, isBlocked, hasFailed, reload } = useUserInfo(userId);
  // The ref goes to the sheet, and the handlers stay together in report.
  const { reportedUserModalRef, ...report } = useUserReport(userId);

  // Needs a key because the page receives its buttons as an array.
  const menu = (
    <HeaderIcon
      key="menu"
      source={images.ic_24_etc}
      label={t('header/more')}
      onPress={report.handleClickOptionButton}
    />
  );

  // The key on Profile ties its state to the person, so another userId starts again with the first
  // tab and no stored list. Loaded data comes before hasFailed, so an error replaces the page only
  // while there is nothing to show. For a person who is already blocked, the handler is left
  // undefined, which drops that row from the sheet.
  return (
    <Page buttons={userInfo ? [menu] : []} showHeaderBottom={false}>
      <View style={styles.body}>
        {userInfo && <Profile key={userId} userId={userId} userInfo={userInfo} isBlocked={isBlocked} />}
        {!userInfo && (hasFailed ? <Waiting error onRetry={reload} /> : <MyQivLoader />)}
      </View>
      <TabBar focusEnabled={false} />
      <CustomModalize ref={reportedUserModalRef} aria-label={t('header/more')}>
        <ReportUser
          onClickUserReport={report.handleClickReportUser}
          onClickLockUser={isBlocked ? undefined : report.handleClickBlockUser}
        />
      </CustomModalize>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { paddingBottom: unit2x(15) },
  body: { flex: 1, overflow: 'hidden' },
});
