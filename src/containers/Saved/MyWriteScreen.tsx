/*
 * Shows a person's own feed posts and reviews as two tabs under a title that joins both names. The
 * chosen index is the screen's one state, and the route key decides which list a scene draws.
 */
import { useState } from 'react';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { TabView } from '@/components/TabView';
import { TabBar } from '@/components/TabView/TabBar';
import { FeedListPage } from '@/entities/profile/tabs/FeedListPage';
import { ReviewListPage } from '@/entities/profile/tabs/ReviewListPage';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';

export default function MyWrite({ route: { params } }: ScreenProps<'MyWrite'>) {
  // Just the number 1 opens the reviews; a missing tab or another value opens the feed. It is read
  // on the first render only.
  const [index, setIndex] = useState(params?.tab === 1 ? 1 : 0);
  return (
    <Page title={`${t('myFeed')}・${t('review')}`} showHeaderBottom={false}>
      <TabView
        navigationState={{ index, routes: ['myFeed', 'myReview'].map((key) => ({ key, title: t(key) })) }}
        onIndexChange={setIndex}
        renderTabBar={(bar) => <TabBar {...bar} isWide />}
        renderScene={({ route }) =>
          route.key === 'myFeed' ? (
            <FeedListPage userId={getUserId()} userProfile={params?.userProfile} />
          ) : (
            <ReviewListPage />
          )
        }
      />
    </Page>
  );
}
