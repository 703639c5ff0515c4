import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { shopProductPoints } from '@/api/graphql/shop';
import type { ScreenProps } from '@/components/screens';
import { ReviewPointRows } from '@/entities/order/ReviewPointRows';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { Block, InfoRow, Notices } from '../blocks';
import { ReadPage } from '../ReadPage';
import { OrderShippingDetailPayInfo, OrderShippingDetailRefundInfo } from './amounts';
import { OrderShippingDetailItem } from './OrderShippingDetailItem';
import { getOrderDetail, type OrderDetail } from './record';

async function fetchOrderShippingDetail(orderNo: string) {
  const data = await getOrderDetail(orderNo);
  return data && { data, expectPoint: (await shopProductPoints(data.orderProductNumbers)) ?? 0 };
}

export default function OrderShippingDetail({ route }: ScreenProps<'OrderShippingDetail'>) {
  return (
    <ReadPage titleKey="orderDetail" id={route.params?.orderNo} read={fetchOrderShippingDetail} followsFocus>
      {(order) => <OrderShippingDetailInfos {...order} />}
    </ReadPage>
  );
}

const notice = (line: number) => t(`orderDetail/notice/desc/${line}`);

function OrderShippingDetailInfos({ data, expectPoint }: { data: OrderDetail; expectPoint: number }) {
  const { orderNo, shippingAddress: to, orderRefundInfo } = data;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <View style={styles.head}>
        <Text style={styles.date}>{data.orderDate}</Text>
        <View style={styles.bar} />
        <Text selectable style={styles.number}>
          {t('orderDetail/orderNo', orderNo)}
        </Text>
      </View>
      {data.orderOptions.map((partner) => (
        <OrderShippingDetailItem key={partner.partnerNo} orderOptions={partner} orderNo={orderNo} />
      ))}
      <Block titleKey="payment/address/heading">
        <InfoRow i18nKey="payment/address/receiver" labelValue={to.receiverName} />
        <InfoRow i18nKey="payment/address/contactNumber" labelValue={to.receiverContact} />
        <InfoRow i18nKey="event/apply/address" labelValue={to.receiverAddress} />
        <InfoRow i18nKey="deliveryMemo" labelValue={to.receiverMemo} />
      </Block>
      <OrderShippingDetailPayInfo orderAmount={data.orderAmount} />
      {orderRefundInfo ? (
        <OrderShippingDetailRefundInfo refundInfo={orderRefundInfo} />
      ) : (
        <Block>
          <ReviewPointRows expectPoint={expectPoint} />
        </Block>
      )}
      <Block titleKey="orderDetail/notice/title">
        <Notices count={4} textOf={notice} />
        <Notices count={2} textOf={(line) => notice(line + 4)} />
      </Block>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  head: { ...layout.flexRow, padding: unit2x(16), columnGap: unit2x(8) },
  date: { ...font.baseB30, color: color.gray_800 },
  bar: { width: 1, height: unit2x(12), backgroundColor: color.gray_150 },
  number: { ...font.baseR28, color: color.gray_400 },
});
