/*
 * Shows one order in full. The order number from the route goes to useOrderShippingDetail, and
 * ReadPage hands the resulting record to the render function, which passes it down to the blocks
 * as plain props. Nothing below the screen component reads data itself. The blocks follow a fixed
 * sequence: head, one item per partner, address, amounts, then either the refund or the review
 * points, and the notices.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { ReviewPointRows } from '@/entities/order/ReviewPointRows';
import { t } from '@/store/texts';
import { readablePhone } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { Block, DetailInfoItem, Notices } from '../blocks';
import { ReadPage } from '../ReadPage';
import { OrderShippingDetailPayInfo, OrderShippingDetailRefundInfo } from './amounts';
import { OrderShippingDetailItem } from './OrderShippingDetailItem';
import type { OrderDetail } from './record';
import { useOrderShippingDetail } from './useOrderShippingDetail';

/**
 * The order and its points come from a single read, so the retry of the points rows reloads the
 * order too. Without route params the hook gets undefined, which it turns into '' and does not
 * read.
 */
export default function OrderShippingDetail({ route }: ScreenProps<'OrderShippingDetail'>) {
  const read = useOrderShippingDetail(route.params?.orderNo);
  return (
    <ReadPage titleKey="orderDetail" read={read}>
      {({ orderDetailInfo, expectPoint }) => (
        <OrderShippingDetailInfos
          data={orderDetailInfo}
          reviewPoints={<ReviewPointRows expectPoint={expectPoint} onRetry={read.reload} />}
        />
      )}
    </ReadPage>
  );
}

/**
 * Refund and review points exclude each other. An orderRefundInfo object is enough to choose the
 * refund, even when its sums are empty; only null brings the points. The amounts are left out when
 * the record holds null for them.
 */
function OrderShippingDetailInfos({ data, reviewPoints }: { data: OrderDetail; reviewPoints: ReactNode }) {
  const { orderNo, orderRefundInfo } = data;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <OrderShippingDetailHeader orderDate={data.orderDate} orderNo={orderNo} />
      {data.orderOptions.map((partner) => (
        <OrderShippingDetailItem key={partner.partnerNo} orderOptions={partner} orderNo={orderNo} />
      ))}
      <OrderShippingDetailAddress shippingAddress={data.shippingAddress} />
      {data.orderAmount && <OrderShippingDetailPayInfo orderAmount={data.orderAmount} />}
      {orderRefundInfo ? (
        <OrderShippingDetailRefundInfo refundInfo={orderRefundInfo} />
      ) : (
        <Block>{reviewPoints}</Block>
      )}
      <OrderShippingDetailNotice />
    </ScrollView>
  );
}

const OrderShippingDetailHeader = ({ orderDate, orderNo }: Pick<OrderDetail, 'orderDate' | 'orderNo'>) => (
  <View style={styles.head}>
    <Text style={styles.date}>{orderDate}</Text>
    <View style={styles.bar} />
    <Text selectable style={styles.number}>
      {t('orderDetail/orderNo', orderNo)}
    </Text>
  </View>
);

/**
 * The memo falls back with ||, so an empty memo also gets the "none" text; ?? would leave that row
 * blank. A missing contact becomes '' before it is formatted.
 */
const OrderShippingDetailAddress = ({ shippingAddress: to }: Pick<OrderDetail, 'shippingAddress'>) => (
  <Block titleKey="payment/address/heading">
    <DetailInfoItem i18nKey="payment/address/receiver" labelValue={to.receiverName} />
    <DetailInfoItem
      i18nKey="payment/address/contactNumber"
      labelValue={readablePhone(to.receiverContact ?? '')}
    />
    <DetailInfoItem i18nKey="event/apply/address" labelValue={to.receiverAddress} />
    <DetailInfoItem i18nKey="deliveryMemo" labelValue={to.receiverMemo || t('deliveryMemo/none')} />
  </Block>
);

const notice = (line: number) => t(`orderDetail/notice/desc/${line}`);

const OrderShippingDetailNotice = () => (
  <View style={styles.notice}>
    <Block titleKey="orderDetail/notice/title">
      <Notices count={4} textOf={notice} />
      <Notices count={2} textOf={(line) => notice(line + 4)} />
    </Block>
  </View>
);

const styles = StyleSheet.create({
  notice: { minHeight: unit2x(344) },
  head: { ...layout.flexRow, padding: unit2x(16), columnGap: unit2x(8) },
  date: { ...font.baseB30, color: color.gray_800 },
  bar: { width: 1, height: unit2x(12), backgroundColor: color.gray_150 },
  number: { ...font.baseR28, color: color.gray_400 },
});
