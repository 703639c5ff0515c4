import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { moneyWon } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, unit2x } from '@/theme';
import { Block, LinkedProduct, TextRow } from '../blocks';
import { detailActions } from '../buttons/actions';
import { StateButtons } from '../buttons/StateButtons';
import type { OrderDetail } from './record';

/** All that one partner sends, parcel by parcel. */
export function OrderShippingDetailItem({
  orderOptions,
  orderNo,
}: {
  orderOptions: OrderDetail['orderOptions'][number];
  orderNo: string;
}) {
  const { partnerName, partnerNo, groupByOrder } = orderOptions;
  const inquire = useDebouncedPress(
    () => navigation.push('OneToOneInquiry', { orderId: orderNo }),
    debounceDefaultTime(),
  );
  return (
    <Block>
      <View style={layout.flexRow}>
        <Text role="heading" style={styles.partner}>
          {partnerName}
        </Text>
        <Pressable role="button" onPress={inquire} style={styles.inquire}>
          <Text style={styles.inquireText}>{t('question/orderInquiry')}</Text>
        </Pressable>
      </View>
      {groupByOrder.map(({ orderProductInfos, orderGroupDeliveryAmt: fee }, place) => (
        <Fragment key={place}>
          {orderProductInfos.map((line) => (
            <Fragment key={line.orderOptionNo}>
              <Separator />
              <View role="group" aria-label={line.productName}>
                <LinkedProduct line={line} price={line.price} orderStatus={line.orderStatusTypeLabel} />
                <StateButtons table={detailActions} line={line} partnerNo={partnerNo} />
              </View>
            </Fragment>
          ))}
          <TextRow
            i18nKey="payment/productList/deliveryFee"
            text={fee === 0 ? t('forFree') : moneyWon(fee)}
          />
        </Fragment>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  partner: { ...font.baseB32, flex: 1, color: color.gray_800 },
  inquire: {
    paddingVertical: unit2x(5),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderRadius: unit2x(15),
    borderColor: color.gray_150,
  },
  inquireText: { ...font.baseM24, color: color.gray_800 },
});
