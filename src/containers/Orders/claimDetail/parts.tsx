import { Fragment } from 'react';
import { Separator } from '@/components/Layout';
import { Block, LinkedProduct } from '../blocks';
import type { RefundOrderDetail } from './record';

export const ClaimedProducts = ({
  titleKey,
  products,
}: {
  titleKey: string;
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
