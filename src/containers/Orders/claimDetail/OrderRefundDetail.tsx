import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { Block, GreyNote, InfoRow, Notices } from '../blocks';
import { ReadPage } from '../ReadPage';
import { ClaimedProducts, ClaimOrderExpectPrice, ClaimOrderPayInfo } from './parts';
import { getRefundOrderDetail, type ClaimRecord } from './record';

export default function OrderRefundDetail({ route }: ScreenProps<'OrderRefundDetail'>) {
  return (
    <ReadPage
      titleKey="button/order/returnDetail"
      id={route.params?.claimOrderOptionNo}
      read={getRefundOrderDetail}
    >
      {(claim) => <RefundDetailInfo {...claim} />}
    </ReadPage>
  );
}

const linesByTopic = { recover: 4, refund: 7, delivery: 5, reject: 3 };

const RefundDetailInfo = ({
  products,
  refundPriceInfo,
  returnAddress,
  isFinishedClaim,
  ...claim
}: ClaimRecord) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <ClaimedProducts titleKey="refund/product/title" products={products} />
    <Block titleKey="refund/detail/title">
      <InfoRow i18nKey="refund/detail/date" labelValue={claim.claimDate} />
      <InfoRow i18nKey="refund/detail/status" labelValue={claim.claimStatusTypeLabel} />
      <InfoRow i18nKey="refund/detail/reason" labelValue={claim.claimReason} />
      <InfoRow i18nKey="refund/detail/reasonDetail" labelValue={claim.claimReasonDetail} />
      {claim.claimReasonImageUrl !== null && (
        <CachedImage
          source={{ uri: claim.claimReasonImageUrl }}
          aria-label={t('photo')}
          style={styles.photo}
        />
      )}
    </Block>
    <Block titleKey="return/address/info/title">
      <InfoRow i18nKey="orderRefund/info/user/title" labelValue={returnAddress.returnName} />
      <InfoRow i18nKey="payment/address/contactNumber" labelValue={returnAddress.returnContact} />
      <InfoRow i18nKey="event/apply/address" labelValue={returnAddress.returnAddress} />
    </Block>
    <Block titleKey="return/product/type/title">
      <InfoRow i18nKey="return/product/type" labelValue={t('return/product/type/desc')} />
    </Block>
    <Block>
      <ClaimOrderExpectPrice isFinishedClaim={isFinishedClaim} refundPay={refundPriceInfo.refundPayAmt} />
      <ClaimOrderPayInfo claimPriceInfo={refundPriceInfo} isFinishedClaim={isFinishedClaim} />
      <GreyNote text={t('claimRefundNotice')} />
    </Block>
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
  </ScrollView>
);

const styles = StyleSheet.create({
  photo: { width: unit2x(72), height: unit2x(72), marginLeft: unit2x(88), borderRadius: unit2x(5) },
  topic: { ...font.baseB28, marginBottom: unit2x(8), color: color.gray_800 },
});
