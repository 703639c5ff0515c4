/*
 * Shows the details of a cancelled order line. The line number from the route goes through
 * useOrderRead with the cancel reader, ReadPage shows the waiting view until there is a record,
 * and the record is then spread over the sections below.
 */
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { Block, GreyNote, DetailInfoItem, Notices } from '../blocks';
import { ReadPage } from '../ReadPage';
import { useOrderRead } from '../useOrderRead';
import { ClaimAmounts, ClaimedProducts } from './parts';
import { getCancelOrderDetail, type CancelOrderDetail } from './record';

/**
 * Binds the shared read to the cancel converter, which also settles the type of the record. The
 * number may be undefined.
 */
const useOrderCancelDetail = (orderOptionNo: number | undefined) =>
  useOrderRead(orderOptionNo, getCancelOrderDetail);

export default function OrderCancelDetail({ route }: ScreenProps<'OrderCancelDetail'>) {
  // Params are optional, so opening the screen without them passes undefined on and doesn't throw.
  const read = useOrderCancelDetail(route.params?.claimOrderOptionNo);
  return (
    <ReadPage titleKey="cancelOrderDetail/title" read={read}>
      {(cancelDetail) => <CancelDetailInfo {...cancelDetail} />}
    </ReadPage>
  );
}

/**
 * refundPriceInfo may be missing. ClaimAmounts then renders nothing, while the grey note below it
 * stays.
 */
const CancelDetailInfo = ({
  cancelProducts,
  cancelInfo,
  refundPriceInfo,
  isFinishedClaim,
}: CancelOrderDetail) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <CancelProducts cancelProducts={cancelProducts} />
    <CancelDetailItem cancelInfo={cancelInfo} />
    <Block>
      <ClaimAmounts isCancel claimPriceInfo={refundPriceInfo} isFinishedClaim={isFinishedClaim} />
      <GreyNote text={t('claimNotice')} />
    </Block>
    <CancelDetailNotice />
  </ScrollView>
);

/**
 * Adds only the title; the list itself is shared with returns and counts as the first block, so no
 * band is drawn above it.
 */
const CancelProducts = ({ cancelProducts }: Pick<CancelOrderDetail, 'cancelProducts'>) => (
  <ClaimedProducts titleKey="cancelProduct" products={cancelProducts} />
);

const CancelDetailItem = ({ cancelInfo }: Pick<CancelOrderDetail, 'cancelInfo'>) => (
  <Block titleKey="cancelOrderInfo">
    <DetailInfoItem i18nKey="cancelOrderDate" labelValue={cancelInfo.claimDate} />
    <DetailInfoItem i18nKey="cancelClaimType" labelValue={cancelInfo.claimReason} />
    <DetailInfoItem i18nKey="detailNote" labelValue={cancelInfo.claimReasonDetail} />
  </Block>
);

/**
 * The count must match the texts: 8 asks for the keys ending in desc/1 to desc/8.
 */
const CancelDetailNotice = () => (
  <Block titleKey="orderCancel/notice/title">
    <Notices count={8} textOf={(line) => t(`orderCancel/notice/desc/${line}`)} />
  </Block>
);
