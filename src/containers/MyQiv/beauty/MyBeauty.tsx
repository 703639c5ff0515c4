/*
 * Lays out the beauty tab: profile, written posts, events, saved items and links to the recent
 * lists. Everything waits for the user's info, which feeds the profile and the post counts; the
 * carousels take no props and look after their own data.
 */
import { Band, Blank, Separator } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { MyQivLoader } from '@/entities/person/MyQivLoader';
import { UserProfile } from '@/entities/profile/card/UserProfile';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { MenuRow, TabPage } from '../parts';
import { EventCarousel } from './EventCarousel';
import { MyPouchCarousel } from './MyPouchCarousel';
import { MyWriteBox } from './MyWriteBox';
import { useMyInfo } from './useMyInfo';

/**
 * The position is the tab number given to the Recent page: 'recent/products' is second and opens
 * tab 1. Reordering these keys changes where the rows lead.
 */
const recentLists = ['recent/view/cosmetics', 'recent/products', 'viewVideo'];

export function MyBeauty() {
  const { data: myInfo, hasFailed, reload } = useMyInfo();
  const openRecent = useDebouncedPress((tab: number) => navigation.navigate('Recent', { tab }));

  // Info that is present wins over a failure, so the error with its retry shows only when there is
  // nothing to display.
  if (!myInfo) return hasFailed ? <Waiting error onRetry={reload} /> : <MyQivLoader />;
  return (
    <TabPage>
      <UserProfile userId={getUserId()} userInfo={myInfo} />
      <MyWriteBox
        userProfile={myInfo.profile}
        myFeedsCount={myInfo.myFeedsCount}
        myReviewCount={myInfo.myReviewCount}
      />
      <EventCarousel />
      <Band />
      <MyPouchCarousel />
      <Separator thickness={unit2x(1)} />
      <Blank size={unit2x(8)} />
      {recentLists.map((key, tab) => (
        <MenuRow key={key} text={t(key)} onPress={() => openRecent(tab)} />
      ))}
    </TabPage>
  );
}
