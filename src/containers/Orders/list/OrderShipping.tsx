/*
 * Shows the list of orders in one of three kinds: all orders, claims, or purchases that can be
 * reviewed. The kind from the route selects the wording, the query and whether items link to their
 * detail. While there is no data the page shows the waiting state, then either the empty message
 * or the paged list. The notice header opens the point guide through a ref.
 */
import { useRef } from 'react';
import { Separator } from '@/components/CommerceSection';
import { Blank } from '@/components/Layout';
import { NothingHere, Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import type { SheetHandle } from '@/components/Sheet';
import { NoticeHeader } from '@/entities/order/NoticeHeader';
import { ReviewPointGuidePopup } from '@/entities/order/pointGuides';
import { t } from '@/store/texts';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import type { OrderRequestType } from '../routes';
import { OrderShippingItem } from './OrderShippingItem';
import { useOrderShipping } from './useOrderShipping';

/**
 * Each kind of request needs an entry, as title and empty message are looked up without a
 * fallback.
 */
const wording = {
  general: { title: 'orderShipping', empty: 'order/empty/title' },
  claimOrder: { title: 'cancelRefund/head/title', empty: 'order/empty/claim/title' },
  review: { title: 'writeProductReview', empty: 'order/empty/buyConfirm/title' },
};

/**
 * Defined outside the screen so that it stays the same component between renders; an inline one
 * would remount the separators.
 */
const Band = () => <Separator />;

const OrderShippingEmpty = ({ orderRequestType }: { orderRequestType: OrderRequestType }) => (
  <NothingHere
    title={t(wording[orderRequestType].empty)}
    description={orderRequestType === 'review' ? t('order/empty/buyConfirm/desc') : undefined}
  />
);

/**
 * Missing data is checked before the length, which could not be read from undefined. Because the
 * failure is only looked at without data, orders already loaded stay visible when a later read
 * fails.
 */
export default function OrderShipping({ route }: ScreenProps<'OrderShipping'>) {
  const kind = route.params?.orderRequestType ?? 'general';
  const orders = useOrderShipping(kind);
  // The popup is mounted in every state of the page, so the ref is set by the time the header can
  // be pressed.
  const guide = useRef<SheetHandle>(null);
  const isReview = kind === 'review';

  return (
    <Page title={t(wording[kind].title)} showHeaderBottom={false}>
      <NoticeHeader
        showComponent={!!orders.data?.length}
        orderRequestType={kind}
        onClickPointGuide={() => guide.current?.open()}
      />
      {!orders.data ? (
        <Waiting error={orders.hasFailed} onRetry={orders.retry} />
      ) : orders.data.length === 0 ? (
        <OrderShippingEmpty orderRequestType={kind} />
      ) : (
        <RecyclingList
          pages={orders}
          data={orders.data}
          keyExtractor={({ orderNo }) => orderNo}
          renderItem={({ item }) => <OrderShippingItem order={item} showOrderDetailButton={!isReview} />}
          ItemSeparatorComponent={Band}
          ListFooterComponent={<Blank size={getBottomSpaceForIPhoneX(unit2x(15))} />}
          showsVerticalScrollIndicator={false}
        />
      )}
      <ReviewPointGuidePopup ref={guide} />
    </Page>
  );
}
