/*
 * Shows the details of a returned order line, along the same path as the cancel screen: route
 * number, useOrderRead with the refund reader, ReadPage, then sections fed from the one record.
 * Beyond the products and amounts it has the claim's status and photo, the return address and a
 * longer notice in four topics.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { readablePhone } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { Block, GreyNote, DetailInfoItem, Notices } from '../blocks';
import { ReadPage } from '../ReadPage';
import { useOrderRead } from '../useOrderRead';
import { ClaimAmounts, ClaimedProducts } from './parts';
import { getRefundOrderDetail, type RefundOrderDetail } from './record';

/**
 * The reader passed here is a constant of its module, so its identity stays the same between
 * renders.
 */
const useOrderRefundDetail = (orderOptionNo: number | undefined) =>
  useOrderRead(orderOptionNo, getRefundOrderDetail);

export default function OrderRefundDetail({ route }: ScreenProps<'OrderRefundDetail'>) {
  // Missing params give undefined here, which the read accepts.
  const read = useOrderRefundDetail(route.params?.claimOrderOptionNo);
  return (
    <ReadPage titleKey="button/order/returnDetail" read={read}>
      {(refundDetail) => <RefundDetailInfo {...refundDetail} />}
    </ReadPage>
  );
}

/**
 * Each section gets just its part of the record. ClaimAmounts is used without isCancel here, which
 * marks these amounts as those of a return, and it disappears if the shop gave no price.
 */
const RefundDetailInfo = ({
  refundProducts,
  refundInfo,
  refundPriceInfo,
  returnAddress,
  isFinishedClaim,
}: RefundOrderDetail) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <RefundProducts refundProducts={refundProducts} />
    <RefundDetailItem refundInfo={refundInfo} />
    <RefundDetailAddress returnAddress={returnAddress} />
    <RefundTypeInfo />
    <Block>
      <ClaimAmounts claimPriceInfo={refundPriceInfo} isFinishedClaim={isFinishedClaim} />
      <GreyNote text={t('claimRefundNotice')} />
    </Block>
    <RefundDetailNotice />
  </ScrollView>
);

const RefundProducts = ({ refundProducts }: Pick<RefundOrderDetail, 'refundProducts'>) => (
  <ClaimedProducts titleKey="refund/product/title" products={refundProducts} />
);

/**
 * The photo is tested against null alone because the converter turns a missing picture into null,
 * never undefined. The status text is that of the claim's first product.
 */
const RefundDetailItem = ({ refundInfo: claim }: Pick<RefundOrderDetail, 'refundInfo'>) => (
  <Block titleKey="refund/detail/title">
    <DetailInfoItem i18nKey="refund/detail/date" labelValue={claim.claimDate} />
    <DetailInfoItem i18nKey="refund/detail/status" labelValue={claim.claimStatusTypeLabel} />
    <DetailInfoItem i18nKey="refund/detail/reason" labelValue={claim.claimReason} />
    <DetailInfoItem i18nKey="refund/detail/reasonDetail" labelValue={claim.claimReasonDetail} />
    {claim.claimReasonImageUrl !== null && (
      <CachedImage
        source={{ uri: claim.claimReasonImageUrl }}
        role="img"
        aria-label={t('photo')}
        style={styles.photo}
      />
    )}
  </Block>
);

/**
 * Each field may be undefined if the claim has no return address. The rows then stay with empty
 * values, and the phone formatter gets an empty text.
 */
const RefundDetailAddress = ({ returnAddress }: Pick<RefundOrderDetail, 'returnAddress'>) => (
  <Block titleKey="return/address/info/title">
    <DetailInfoItem i18nKey="orderRefund/info/user/title" labelValue={returnAddress.returnName} />
    <DetailInfoItem
      i18nKey="payment/address/contactNumber"
      labelValue={readablePhone(returnAddress.returnContact ?? '')}
    />
    <DetailInfoItem i18nKey="event/apply/address" labelValue={returnAddress.returnAddress} />
  </Block>
);

/**
 * Fixed text, not read from the claim.
 */
const RefundTypeInfo = () => (
  <Block titleKey="return/product/type/title">
    <DetailInfoItem i18nKey="return/product/type" labelValue={t('return/product/type/desc')} />
  </Block>
);

/**
 * The number of lines for each topic, in the order shown. Order matters: titles are numbered by
 * position while lines are found by name, so recover takes title/1 and reject title/4. Moving an
 * entry would put it under another topic's title.
 */
const linesByTopic = { recover: 4, refund: 7, delivery: 5, reject: 3 };

/**
 * For delivery, the third entry, this gives title/3 followed by delivery/desc/1 to
 * delivery/desc/5. A text added to the translations shows up only once its count above is raised.
 */
const RefundDetailNotice = () => (
  <Block>
    {Object.entries(linesByTopic).map(([topic, count], index) => (
      <View key={topic}>
        <Text role="heading" style={styles.topic}>
          {t(`orderRefund/notice/title/${index + 1}`)}
        </Text>
        <Notices count={count} textOf={(line) => t(`orderRefund/notice/${topic}/desc/${line}`)} />
      </View>
    ))}
  </Block>
);

/**
 * The left margin equals the width of the label column in blocks, which lines the photo up with
 * the values above it.
 */
const styles = StyleSheet.create({
  photo: { width: unit2x(72), height: unit2x(72), marginLeft: unit2x(88), borderRadius: unit2x(5) },
  topic: { ...font.baseB28, marginBottom: unit2x(8), color: color.gray_800 },
});
