/*
 * Shows a creator's channel as one recycling list: the profile, the tabs and a narrowing strip
 * stand above the rows of the chosen tab. `useChannel` brings the profile, chips, pouch and
 * ranking, while `useBCItems` brings the videos for the current sort and tag. Until both have
 * arrived once, the page shows a skeleton or an error with a retry. Scrolling feeds
 * `useStickyHeader`, which decides when a white header, and then the tabs, lie over the list. The
 * creator's id and name reach the items through `BCInfoContext`.
 */
import { useMemo, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { Id } from '@/api/endpoints/shapes';
import { LikeFullScreen, LikeFullScreenHeartIcon, type LikeFullScreenHandle } from '@/components/Animation';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { Blank } from '@/components/Layout';
import { Gone, Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { TabBar } from '@/components/TabBar';
import { TargetBannerModal } from '@/entities/video/TargetBanner';
import { outOfReach } from '@/platform/focus';
import { color, getStatusBarHeight, isIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Filter } from './Filter';
import { ListEmpty } from './items/ListEmpty';
import { RankGoods } from './items/RankGoods';
import { BCLoader } from './main/BCLoader';
import { BCHeader, WhiteHeader } from './main/headers';
import { QuestionModal } from './main/QuestionModal';
import { getFlatListItems, getItemType, keyExtractor, type Row } from './main/rows';
import { Tab } from './main/Tab';
import { useChannel } from './main/useChannel';
import { useStickyHeader } from './main/useStickyHeader';
import { ALL, apiType, BCInfoContext, DEFAULT_CREATOR, type Sort } from './model';
import { Profile } from './profile/Profile';
import { useBCItems } from './useBCItems';

export default function BCMain({ route: { params = {} } }: ScreenProps<'Channel' | 'BCMain'>) {
  const bcId = params.bcId ?? DEFAULT_CREATOR;
  const { channel, profile, hasFailed, retry, onRefreshCreatorInfo } = useChannel(bcId, params);
  // `defaultTab` counts at the first render only; after that the tab changes through the `Tab`
  // row.
  const [tab, setTab] = useState(params.defaultTab ?? 'video');
  const [word, setWord] = useState<Id>(ALL);
  const [sort, setSort] = useState<Sort>(apiType.movByNew);
  const [isMenuOpen, setMenuOpen] = useState(false);
  // Sort and tag are arguments of the request, so a press in `Filter` changes the state here and
  // that changes which videos are asked for.
  const videos = useBCItems(sort, bcId, word);
  const [isCompleteLoad, setCompleteLoad] = useState(false);
  // Set during render and never set back, so the skeleton belongs to the first load alone: a later
  // change of tag or sort that makes `isLoading` true again leaves the page standing. The
  // `!isCompleteLoad` test is what keeps this from setting state on every render without end.
  if (channel && !videos.isLoading && !isCompleteLoad) setCompleteLoad(true);
  // The request to start at the tabs is held back until the load is complete, because the list is
  // not mounted before that and there is nothing to scroll.
  const { list, ...sticky } = useStickyHeader<Row>(isCompleteLoad && !!params.scrollToSticky);
  // Joins two distant parts of the tree: `Profile` reports a like, and the full-screen heart at
  // the end of the page plays.
  const heart = useRef<LikeFullScreenHandle>(null);
  const name = profile?.name ?? '';
  // Memoised because it is a context value: a new object on every render would re-render all the
  // items that read it. The name is empty until the profile is there.
  const creator = useMemo(() => ({ bcId, name }), [bcId, name]);

  // The early returns come after the hooks, as React needs the same hooks in the same order on
  // every render.
  if (!channel || !isCompleteLoad) {
    // The channel is asked for again in any case, the videos only if they failed too, so videos
    // that did arrive are kept.
    const retryAll = () => {
      retry();
      if (videos.hasFailed) videos.retry();
    };
    return (
      <Page showHeaderBottom={false}>
        {hasFailed ? (
          <Waiting error onRetry={retryAll} />
        ) : (
          <View style={styles.loader}>
            <BCLoader />
          </View>
        )}
      </Page>
    );
  }

  // The channel has loaded but holds no profile, so a retry is not offered.
  if (!profile) {
    return (
      <Page showHeaderBottom={false}>
        <Gone />
      </Page>
    );
  }

  // Shared by `BCHeader` in the list and `WhiteHeader` above it, so that the menu opens the same
  // way from both. Opening it also refreshes the creator's info, which `QuestionModal` reads.
  const header = {
    profile,
    onOpenMenu() {
      onRefreshCreatorInfo();
      setMenuOpen(true);
    },
  };
  // One element placed twice, in the list and in the sticky header. Both copies follow the same
  // `tab` state, so they cannot disagree.
  const tabRow = <Tab selectedTab={tab} setSelectedTab={setTab} tabScroll={sticky.tabScroll} />;
  const showsVideos = tab === 'video';
  // Gives the rows together with the function that renders them; both must come from the same tab.
  const rows = getFlatListItems(videos.data ?? [], channel.pouch)[tab];

  // `pages` is handed over on the video tab only: the pouch rows come whole from the channel, and
  // scrolling them must not load more videos. While the sticky tabs show, the profile and the tabs
  // in the list are put out of reach, so that the covered copy does not compete with the visible
  // one.
  return (
    <BCInfoContext value={creator}>
      <View style={styles.page}>
        <FocusAwareStatusBar barStyle={sticky.isBarLight ? 'dark-content' : 'light-content'} />
        <RecyclingList<Row>
          ref={list}
          above={[
            <View key="profile" {...outOfReach(sticky.showsTabs)} onLayout={sticky.onProfileLayout}>
              <Animated.View style={[styles.profile, sticky.profileStyle]}>
                <Image source={images.icon_creator_bg_img} style={styles.background} />
                <BCHeader {...header} />
                {profile && <Profile creatorInfo={profile} onLiked={() => heart.current?.show()} />}
              </Animated.View>
            </View>,
            <View key="tabs" {...outOfReach(sticky.showsTabs)}>
              {tabRow}
            </View>,
            <View key="narrowing">
              {showsVideos ? (
                <Filter
                  filter={channel.chips}
                  selectedFilter={word}
                  setSelectedFilter={setWord}
                  selectedSort={sort}
                  setSelectedSort={setSort}
                />
              ) : (
                <RankGoods rankGoods={channel.rankGoods} />
              )}
            </View>,
          ]}
          pages={showsVideos ? videos : undefined}
          isLow
          data={rows.item}
          keyExtractor={keyExtractor}
          getItemType={getItemType}
          renderItem={rows.renderFn}
          ListEmptyComponent={<ListEmpty tab={tab} />}
          ListFooterComponent={<Blank size={unit2x(isIPhoneX() ? 40 : 20)} />}
          bounces={false}
          showsVerticalScrollIndicator={false}
          onScroll={sticky.onScroll}
          onEndReachedThreshold={0.7}
        />
        <TabBar />
        <TargetBannerModal />
        {sticky.showsHeader && (
          <Animated.View style={[styles.sticky, sticky.headerStyle]}>
            <WhiteHeader {...header} />
            {sticky.showsTabs && tabRow}
          </Animated.View>
        )}
        {isMenuOpen && profile && <QuestionModal bcId={bcId} profile={profile} setOpenModal={setMenuOpen} />}
        <LikeFullScreen ref={heart}>
          <LikeFullScreenHeartIcon />
        </LikeFullScreen>
      </View>
    </BCInfoContext>
  );
}

/**
 * In `loader`, `top` must follow the spread to win over the zero in `absoluteFill`. The profile is
 * at least 250 units high because its background picture is exactly that high and positioned
 * absolutely, so it adds no height itself.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  loader: {
    ...StyleSheet.absoluteFill,
    top: getStatusBarHeight(),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  profile: { minHeight: unit2x(250) },
  background: { position: 'absolute', width: '100%', height: unit2x(250) },
  sticky: { position: 'absolute', top: 0, left: 0, right: 0 },
});
