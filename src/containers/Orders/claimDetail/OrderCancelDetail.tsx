import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { Block, GreyNote, InfoRow, Notices } from '../blocks';
import { ReadPage } from '../ReadPage';
import { ClaimedProducts, ClaimOrderExpectPrice, ClaimOrderPayInfo } from './parts';
import { getCancelOrderDetail, type ClaimRecord } from './record';

export default function OrderCancelDetail({ route }: ScreenProps<'OrderCancelDetail'>) {
  return (
    <ReadPage
      titleKey="cancelOrderDetail/title"
      id={route.params?.claimOrderOptionNo}
      read={getCancelOrderDetail}
    >
      {(claim) => <CancelDetailInfo {...claim} />}
    </ReadPage>
  );
}

const CancelDetailInfo = ({ products, refundPriceInfo, isFinishedClaim, ...claim }: ClaimRecord) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <ClaimedProducts titleKey="cancelProduct" products={products} />
    <Block titleKey="cancelOrderInfo">
      <InfoRow i18nKey="cancelOrderDate" labelValue={claim.claimDate} />
      <InfoRow i18nKey="cancelClaimType" labelValue={claim.claimReason} />
      <InfoRow i18nKey="detailNote" labelValue={claim.claimReasonDetail} />
    </Block>
    <Block>
      <ClaimOrderExpectPrice isFinishedClaim={isFinishedClaim} refundPay={refundPriceInfo.refundPayAmt} />
      <ClaimOrderPayInfo isCancel claimPriceInfo={refundPriceInfo} isFinishedClaim={isFinishedClaim} />
      <GreyNote text={t('claimNotice')} />
    </Block>
    <Block titleKey="orderCancel/notice/title">
      <Notices count={8} textOf={(line) => t(`orderCancel/notice/desc/${line}`)} />
    </Block>
  </ScrollView>
);
