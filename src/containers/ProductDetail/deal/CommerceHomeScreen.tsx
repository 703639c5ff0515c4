/*
 * Shows the current deal as a list that loads further pages near its end, with buttons for sharing
 * and the cart. `RunningDeal` reads the deal and chooses what fills the middle, while the screen
 * around it holds only the sharing state. So the header and the tab bar stay in place whether the
 * deal is loading, failed, absent or shown.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CartButton, ShareButton } from '@/components/Header';
import { CommonError, LoadingWindow, ScaleRect, Skeleton } from '@/components/Loading';
import { Page } from '@/components/Page';
import { ListEnd } from '@/components/RecyclingList';
import { TopButton, useHideByThreshold } from '@/components/Scroll';
import { TabBar } from '@/components/TabBar';
import { settings } from '@/config/settings';
import { DealItemList } from '@/entities/deal/DealItemList';
import type { DealItem } from '@/entities/deal/items';
import { LinkableWebView } from '@/entities/webPage/LinkableWebView';
import { previewFactories, sharePreview } from '@/shared/links';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { getZozIdudShareImageUrl } from '@/store/urls/content';
import { layout, vh } from '@/theme';
import { DealFooter } from './DealFooter';
import { useDeal } from './useDeal';

/**
 * The upper blocks lie 16 apart, each `y` being the one before plus its height and the gap: 15 +
 * 200 + 16 = 231. Moving one means moving all those below it.
 */
const CommerceHomeLoader = () => (
  <Skeleton>
    <ScaleRect x={15} y={15} width={330} height={200} rx={10} />
    <ScaleRect x={15} y={231} width={200} height={24} rx={5} />
    <ScaleRect x={15} y={271} width={330} height={240} rx={10} />
    <ScaleRect x={15} y={527} width={330} height={44} rx={5} />
    {[587, 611, 635].map((y) => (
      <ScaleRect key={y} x={15} y={y} width={140} height={14} rx={5} />
    ))}
    <ScaleRect x={15} y={669} width={330} height={240} rx={10} />
  </Skeleton>
);

const EmptyDealPage = () => <LinkableWebView uri={`${settings.HOME_URL}/commerce/zozidudNotice`} />;

function RunningDeal() {
  const { deal, pages, list } = useDeal();
  // Stays null until the list is drawn, which happens only in the last branch below.
  const rows = useRef<FlatList<DealItem>>(null);
  const [isFarDown, follow] = useHideByThreshold(vh(80));

  // Comes before the check for data, since a failure with no data would otherwise show the
  // skeleton. It also replaces a list that is already on screen.
  if (pages.hasFailed)
    return (
      <View style={styles.failed}>
        <CommonError error="commerce" onRetry={pages.retry} />
      </View>
    );
  if (!pages.data) return <CommerceHomeLoader />;
  // Only once data has come does a missing deal mean that there is none; before that it is merely
  // unknown.
  if (!deal) return <EmptyDealPage />;
  return (
    <>
      <DealItemList
        ref={rows}
        data={list}
        onEndReached={pages.loadNextQuery}
        onEndReachedThreshold={0.5}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        ListFooterComponent={<ListEnd pages={pages}>{pages.isEnded && <DealFooter {...deal} />}</ListEnd>}
      />
      {isFarDown && (
        <TopButton onScrollToTop={(offset) => rows.current?.scrollToOffset({ offset, animated: true })} />
      )}
    </>
  );
}

export default function CommerceHomeScreen() {
  const [isSharing, setSharing] = useState(false);
  // Logs at each focus, so coming back to the screen counts again. `useCallback` keeps the
  // function the same, as a new one at each render would run the effect again whenever `isSharing`
  // changes.
  useFocusEffect(useCallback(() => logEvent('show_zozidud'), []));

  const share = useSingleRunCallback(async () => {
    setSharing(true);
    const preview = previewFactories.commerceHome(getZozIdudShareImageUrl(), t('deal/share/title'));
    // `onMade` can take the loading window away while sharing is still going on. The line after it
    // covers a share that ends without that call, and changes nothing otherwise.
    await sharePreview(t('deal/share/title'), preview, { onMade: () => setSharing(false) });
    setSharing(false);
  });

  return (
    <Page
      title={t('deal')}
      showHeaderBottom={false}
      buttons={[<ShareButton key="share" onClickButton={share} />, <CartButton key="cart" />]}
    >
      <View style={[layout.flex, styles.clipped]}>
        <RunningDeal />
      </View>
      <TabBar />
      {isSharing && <LoadingWindow />}
    </Page>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  failed: { flex: 1, justifyContent: 'center' },
});
