/*
 * Lays out a loaded product as one scrolling page: pictures and overview, a tab bar that sticks,
 * the chosen tab, related products, and the buy bar fixed below. useTabs holds the chosen tab and
 * the height of the part above the bar, which is also the offset where the tabs begin. Choosing a
 * tab, or pressing the rating or the review summary, goes through selectTab, which switches first
 * and scrolls after a delay.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { memo } from '@/platform/memo';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, layout, unit2x, vh } from '@/theme';
import { BrandProduct } from '../related/BrandProduct';
import { EventProduct } from '../related/EventProduct';
import { ReviewSummary } from '../reviews/ReviewSummary';
import { ReviewTab } from '../reviews/ReviewTab';
import { DetailTab } from '../tabs/DetailTab';
import { InquiryTab } from '../tabs/InquiryTab';
import { Tab } from '../tabs/Tab';
import { BuyBar } from './BuyBar';
import { logClickReview } from './logs';
import { MainImages } from './MainImages';
import { Overview } from './Overview';
import type { ProductPage } from './useProductPage';

interface ProductViewProps {
  page: ProductPage;
  preDownloadCouponId?: number;
  /**
   * Matters while there are no reviews: the review tab then shows an error with a retry instead of
   * plain waiting.
   */
  haveReviewsFailed: boolean;
  /**
   * Serves two cases: a change to a review, and the retry after the reviews failed to load.
   */
  onChangeContent: () => void;
  refreshCoupon: () => unknown;
  onScroll: (offset: number) => void;
}

/**
 * These are positions in the names given to Tab, so both have to keep the same order.
 */
const [DETAIL, REVIEWS, INQUIRY] = [0, 1, 2];
/** The chosen tab has its height by then. */
const SCROLL_DELAY = 300;

function useTabs() {
  const list = useRef<ScrollView>(null);
  // Kept in a ref because it is read when scrolling and not when drawing; a new height needs no
  // redraw.
  const tabsTop = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [tab, setTab] = useState(DETAIL);
  // A timer left running would fire after the page is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const showTabs = (animated: boolean) => list.current?.scrollTo({ y: tabsTop.current, animated });
  function selectTab(index: number) {
    setTab(index);
    // A second choice within the delay cancels the first scroll. With presses at 0 and 200 ms the
    // page scrolls once, at 500 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => showTabs(true), SCROLL_DELAY);
  }
  return { list, tabsTop, tab, selectTab, showTabs };
}

const Band = () => <Separator thickness={unit2x(10)} />;

export const ProductView = memo(function ProductView({
  page,
  preDownloadCouponId,
  haveReviewsFailed,
  onChangeContent,
  refreshCoupon,
  onScroll,
}: ProductViewProps) {
  // Matching decides whether the event products are shown at the end, and the seller's type
  // whether the brand's are.
  const { productId, product, matchingContext } = page;
  const { reviews, seller } = product;
  const { list, tabsTop, tab, selectTab, showTabs } = useTabs();
  const showReviews = () => selectTab(REVIEWS);
  // Reviews that come later fill their tab alone: above it they would move what is being pressed.
  const [isEarly] = useState(!reviews);
  // The groups are flattened into one list for the summary. It is empty both when the reviews are
  // unknown and when no group holds any, and then the summary is left out.
  const someReviews = reviews?.reviewGroups.flatMap((group) => group.reviews) ?? [];

  // stickyHeaderIndices counts the children of the ScrollView: 1 is the tab bar, and a new child
  // before it would make another one stick. That child would also spoil tabsTop, which is the
  // height of the first child alone. Tabs that are not chosen are unmounted and lose their local
  // state. Folding the detail jumps to the tabs without animation, as the content below has just
  // become shorter. Until the reviews are known their tab name has no number, and trim drops the
  // space it may leave.
  return (
    <>
      <ScrollView
        ref={list}
        style={layout.flex}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={32}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      >
        <View onLayout={({ nativeEvent }) => void (tabsTop.current = nativeEvent.layout.height)}>
          <MainImages images={product.mainImages} />
          <Overview
            page={page}
            isEarly={isEarly}
            preDownloadCouponId={preDownloadCouponId}
            refreshCoupon={refreshCoupon}
            onShowReviews={showReviews}
          />
          {!isEarly && reviews && someReviews.length > 0 && (
            <>
              <Band />
              <ReviewSummary {...reviews} reviews={someReviews} onClick={showReviews} />
            </>
          )}
          <Band />
        </View>
        <View style={styles.tabs}>
          <Tab
            names={[
              t('productDetail/tab/detail'),
              t('productDetail/tab/reviews', reviews ? toCommaNumber(reviews.totalCount) : '').trim(),
              t('productDetail/tab/inquiry'),
            ]}
            selectedIndex={tab}
            onSelectIndex={selectTab}
          />
        </View>
        <View style={styles.content}>
          {tab === DETAIL && <DetailTab product={product} onFold={() => showTabs(false)} />}
          {tab === REVIEWS &&
            (reviews ? (
              <ReviewTab
                {...reviews}
                onClickReview={() => logClickReview(page)}
                onChangeReview={onChangeContent}
              />
            ) : (
              <Waiting error={haveReviewsFailed} onRetry={onChangeContent} />
            ))}
          {tab === INQUIRY && <InquiryTab productId={productId} />}
        </View>
        <Band />
        {seller?.type === 'brand' && <BrandProduct seller={seller} productId={productId} />}
        {matchingContext.isMatchingItem && (
          <EventProduct
            categories={product.categories}
            productId={productId}
            onPressMore={() => navigation.navigate('CosmeticMatching')}
          />
        )}
      </ScrollView>
      <BuyBar page={page} />
    </>
  );
});

/**
 * The bar needs its own background because the content passes beneath it when it sticks. The
 * minimum height keeps a short or waiting tab from collapsing.
 */
const styles = StyleSheet.create({
  tabs: { backgroundColor: color.white },
  content: { minHeight: vh(40) },
});
