/*
 * Holds what the cancel and return detail screens have in common: the list of claimed products and
 * the expected and paid amounts.
 */
import { Fragment } from 'react';
import { Separator } from '@/components/Layout';
import { Block, LinkedProduct } from '../blocks';
import { ClaimOrderExpectPrice, ClaimOrderPayInfo } from '../refundAmounts';
import type { RefundOrderDetail } from './record';

export const ClaimedProducts = ({
  titleKey,
  products,
}: {
  titleKey: string;
  /**
   * Cancelled products fit this type as well, since one converter builds both lists.
   */
  products: RefundOrderDetail['refundProducts'];
}) => (
  <Block isFirst titleKey={titleKey}>
    {products.map((line, index) => (
      <Fragment key={index}>
        {index > 0 && <Separator />}
        <LinkedProduct line={line} price={line.price} orderStatus={line.claimStatusTypeLabel} />
      </Fragment>
    ))}
  </Block>
);

interface ClaimAmountsProps {
  claimPriceInfo: RefundOrderDetail['refundPriceInfo'];
  isFinishedClaim: boolean;
  isCancel?: boolean;
}

/**
 * Renders nothing without a price. Otherwise both parts get the same isCancel and isFinishedClaim,
 * so they can't disagree about the claim's kind or state.
 */
export const ClaimAmounts = ({ claimPriceInfo, ...claim }: ClaimAmountsProps) =>
  claimPriceInfo && (
    <>
      <ClaimOrderExpectPrice refundPay={claimPriceInfo.refundPayAmt} {...claim} />
      <ClaimOrderPayInfo claimPriceInfo={claimPriceInfo} {...claim} />
    </>
  );
