/*
 * Builds the feed's home: popular reviews on top, then popular posts mixed with banners in a
 * masonry list. usePopularPosts merges cards and banners into one stream of entries, whose type
 * field picks the component that draws them. The reviews have a separate source and are passed as
 * a whole to PopReview. Pulling the list reloads both sources, while the 'feedMainAll' refresh
 * reloads only the posts.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { NotificationButton } from '@/components/Header';
import { CachedImage } from '@/components/Pictures';
import { useRedDot } from '@/components/RedDot';
import { CardGround } from '@/entities/post/FeedCard';
import { CURRENT_DATE, INIT_DATE } from '@/entities/post/feedVisit';
import { usePostPages } from '@/entities/post/usePostPages';
import { memo } from '@/platform/memo';
import { openNotificationLink } from '@/shared/links';
import { useTabPress } from '@/store/buses/tabs';
import { useAppSelector } from '@/store/hooks/state';
import { useOnShow } from '@/store/hooks/useOnShow';
import { useRefresh } from '@/store/hooks/useRefresh';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { CARDS_A_PAGE, readCards } from '../lists/cardPages';
import { FeedMasonryList } from '../lists/FeedMasonryList';
import { ListFrame, useListFrame } from '../lists/ListFrame';
import { FeedLoader } from '../lists/loaders';
import { FeedMainNavigationCard, PostCard } from '../lists/widgets';
import { entryKey, readBanners, withBanners, type FeedHomeBanner, type FeedHomeEntry } from './entries';
import { PopReview } from './PopReview';
import { usePopReviews } from './popReviews';
import { Tab } from './Tab';

/**
 * A banner without navigationParams can be pressed but leads nowhere. One without a title gets a
 * general label, so that the link still has a name for screen readers.
 */
const BannerCard = memo(({ banner: { image, title, navigationParams } }: { banner: FeedHomeBanner }) => {
  const navigation = useNavigation();
  const auth = useAppSelector((state) => state.auth);
  const open = () => navigationParams && openNotificationLink(auth, navigationParams, 'Feed', navigation);
  return (
    <CardGround style={styles.banner}>
      <Pressable role="link" aria-label={title || t('feed/banner')} onPress={open}>
        <CachedImage source={image} style={styles.bannerImage} />
      </Pressable>
    </CardGround>
  );
});

/**
 * The type field tells the two shapes of an entry apart. The list's getItemType returns the same
 * field, so a new kind of entry needs a branch here.
 */
const renderEntry = ({ item, index }: { item: FeedHomeEntry; index: number }) =>
  item.type === 'feed' ? (
    <PostCard item={item.content} index={index} />
  ) : (
    <BannerCard banner={item.content} />
  );

function usePopularPosts() {
  // Kept across pages, because the banners are fetched with the first page only while later pages
  // need them too. A ref is enough, as a change to it needn't cause a render by itself.
  const banners = useRef<FeedHomeBanner[]>([]);
  return usePostPages(async (page) => {
    // Cards and banners are requested together, so the first page waits for the slower of the two
    // and not for their sum. On later pages the second slot is simply undefined.
    const [{ response, isEnd }, documents] = await Promise.all([
      readCards(page, '24h'),
      page === 1 ? graphqlApi.feedsBanners() : undefined,
    ]);
    // Replaced on page 1 only, so a reload from the start brings new banners. Without the
    // condition each later page would wipe them, since it has no documents.
    if (page === 1) banners.current = readBanners(documents?.[0]?.content);
    // The last argument is how many cards come before this page, counting earlier pages as full.
    // If a page held 20 cards, page 3 would start at 40. Without it each page would place its
    // banners as if it were the first.
    return { response: withBanners(response, banners.current, (page - 1) * CARDS_A_PAGE), isEnd };
  }, entryKey);
}

export default function FeedHome() {
  const pages = usePopularPosts();
  const pop = usePopReviews();
  const { floating, toTop, listProps } = useListFrame<FeedHomeEntry>();
  useTabPress('Feed', toTop);
  useRefresh('feedMainAll', () => void pages.reload());

  // INIT_DATE stands in when no visit has been stored yet, so the comparison below has a date to
  // work with.
  const [seenOn, setSeenOn] = useRedDot('dailyCheckReviewFeed', INIT_DATE);
  useOnShow(() => {
    logEvent('Feed_show_default', { place: 'Feed' });
    // Moves the stored date up to CURRENT_DATE and never back: a later date that is already stored
    // stays.
    if (seenOn <= CURRENT_DATE) setSeenOn(CURRENT_DATE);
  });

  // The reviews are refreshed only after the posts have answered, and their outcome isn't waited
  // for. The returned flag therefore speaks of the posts alone.
  async function refresh() {
    const hasFailed = await pages.reload();
    pop.onRefreshPopReviews();
    return hasFailed;
  }

  // The frame is given the loading state of the reviews next to the pages, since both make up the
  // first view. The footer card appears only when the pages have ended.
  return (
    <ListFrame
      title={t('feed')}
      buttons={[<NotificationButton key="news" />]}
      bar={<Tab />}
      pages={pages}
      isLoading={pop.isLoading}
      skeleton={<FeedLoader />}
      floating={floating}
    >
      <FeedMasonryList
        {...listProps}
        pages={pages}
        keyExtractor={entryKey}
        getItemType={({ type }) => type}
        renderItem={renderEntry}
        above={[
          <View key="head">
            <PopReview {...pop} />
            <Text role="heading" style={styles.title}>
              {t('feed/popularTitle')}
            </Text>
          </View>,
        ]}
        ListFooterComponent={
          pages.isEnded ? <FeedMainNavigationCard title="feed/navigationCard/popularity/title" /> : null
        }
        ListFooterComponentStyle={styles.foot}
        onPull={refresh}
      />
    </ListFrame>
  );
}

const styles = StyleSheet.create({
  title: { ...font.baseB32, margin: unit2x(15), marginTop: unit2x(20), color: color.gray_800 },
  banner: { marginBottom: unit2x(15) },
  bannerImage: { width: unit2x(158), height: unit2x(280), borderRadius: unit2x(10) },
  foot: { paddingBottom: unit2x(34) },
});
