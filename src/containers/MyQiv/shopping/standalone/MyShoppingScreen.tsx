/*
 * The shopping page as a separate screen, with credits, order steps and one flat menu. A single
 * read gathers all its numbers, so the page appears complete or not at all, with a skeleton before
 * and a retry after a failure. Rows, steps and counts come from the same sections and summarise as
 * the page in the tab, while the hints here are pictures that close when pressed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { CartButton, NotificationButton } from '@/components/Header';
import { Band } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { getAccumulationsSummary, getCoupons, getOrderStatus } from '@/entities/product/summaries';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { MenuRow } from '../../parts';
import { SAVED_ROW, sections, summarise, type MenuEntry } from '../sections';
import { ShoppingOrderSummary } from '../ShoppingOrderSummary';
import { MyShoppingLoader } from './MyShoppingLoader';
import { ShoppingSummary } from './ShoppingSummary';

/**
 * The saved products are left out, as the read below passes no product count to summarise. Both
 * sections run on as one list without headings.
 */
const entries = [...sections.shopping.filter(({ title }) => title !== SAVED_ROW), ...sections.serviceCenter];

const logShow = () => logEvent('Myshopping_show_main', { from: getCurrentRouteName().prevRouteName });

/**
 * The four reads run one after another, and the first that rejects fails the whole summary.
 * Nothing is returned in part, so the page needn't handle a missing credit.
 */
async function readSummary() {
  const coupons = await getCoupons({ pageNumber: 1, pageSize: 30, usable: true });
  const money = await getAccumulationsSummary();
  const qivPoint = await needed(graphqlApi.shopUserPoints());
  return {
    ...summarise(await getOrderStatus()),
    shoppingSummary: { coupon: coupons.totalCount, shoppingMoney: money.totalAvailableAmt, qivPoint },
  };
}

/**
 * Whether it shows is kept by useRedDot under its own name and not in local state as with the
 * delivery hint; a press turns it off.
 */
function ShoppingReviewPointTooltip() {
  const [isOn, setOn] = useRedDot(redDotNames.productReviewTooltip, true);
  return (
    isOn && (
      <Pressable
        role="button"
        aria-label={t('myShopping/tooltip/review')}
        onPress={() => setOn(false)}
        style={styles.reviewHint}
      >
        <Image source={images.reviewPointNotice} style={styles.reviewPicture} />
      </Pressable>
    )
  );
}

/** The shopping page as a screen of its own. */
export default function MyShoppingScreen() {
  const { data, hasFailed, reload } = useFreshRead(readSummary);
  // useCallback with no dependencies keeps the function the same between renders; a new one each
  // time would run the effect, and log the visit, again while the screen has focus.
  useFocusEffect(useCallback(() => logShow(), []));
  // Local to this screen, so the delivery hint returns when the screen is opened anew.
  const [isHintClosed, setHintClosed] = useState(false);
  const open = useDebouncedPress((entry: MenuEntry) => entry.open());

  // Data is checked before failure, so the retry view can't replace numbers that are there. The
  // delivery hint depends only on a delivered order and its own flag, not on the confirmation
  // status. The review hint shows when exactly one purchase is confirmed: with a count of 0 or 2
  // it stays away.
  return (
    <Page
      title={t('myShopping')}
      buttons={[<CartButton key="cart" />, <NotificationButton key="notifications" />]}
    >
      {data ? (
        <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
          <ShoppingSummary shoppingSummary={data.shoppingSummary} />
          <ShoppingOrderSummary shoppingOrderSummary={data.shoppingOrderSummary}>
            {data.shoppingOrderSummary.deliveryDone > 0 && !isHintClosed && (
              <Pressable
                role="button"
                aria-label={t('myShopping/tooltip/deliveryDone')}
                onPress={() => setHintClosed(true)}
                style={styles.confirmHint}
              >
                <Image source={images.buyConfirm} style={styles.confirmPicture} />
              </Pressable>
            )}
          </ShoppingOrderSummary>
          <Band />
          {entries.map((entry) => (
            <View key={entry.title}>
              <MenuRow
                text={t(entry.title, entry.isFormatText ? (data.textFormatCounts[entry.title] ?? 0) : '')}
                onPress={() => open(entry)}
              >
                <Image source={images.ic_12_next} style={styles.next} />
              </MenuRow>
              {entry.showTooltip && data.textFormatCounts[entry.title] === 1 && (
                <ShoppingReviewPointTooltip />
              )}
            </View>
          ))}
        </ScrollView>
      ) : hasFailed ? (
        <Waiting error onRetry={reload} />
      ) : (
        <MyShoppingLoader />
      )}
    </Page>
  );
}

/**
 * Both hints are taken out of the flow, so showing or closing one doesn't move the rows. The
 * confirmHint starts 12 units above the order summary it belongs to.
 */
const styles = StyleSheet.create({
  next: { width: unit2x(12), height: unit2x(12) },
  confirmHint: { position: 'absolute', top: unit2x(-12), right: unit2x(8) },
  confirmPicture: { width: unit2x(122), height: unit2x(42) },
  reviewHint: { position: 'absolute', top: unit2x(5), left: unit2x(96) },
  reviewPicture: { width: unit2x(122), height: unit2x(36) },
});
