/*
 * Turns the shop's policy data into what the policy screens show: a product's delivery fee into
 * titled rows, and a term's HTML into one that names its sellers. The names are escaped, so a name
 * such as "A & B" cannot break the markup.
 */
import type { DeliveryFee } from '@/api/shop';
import { moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { escapeHtml } from '@/store/utils/text';

export type PolicyRow = { title: string; content: string };

/** Writes the sellers' names into the HTML of a term. */
export const withSellers = (html: string, sellers: string[]) =>
  html.split('QUORVEL_SELLER').join(escapeHtml(sellers.join(', ')));

export function getPolicyDescriptions(fee: DeliveryFee): PolicyRow[] {
  // A delivery type without an entry gives undefined, and its row then shows its title with empty
  // content.
  const methods: Record<string, string | undefined> = {
    PARCEL_DELIVERY: t('policy/delivery/method/parcel'),
    DIRECT_DELIVERY: t('policy/delivery/method/direct'),
  };
  // The texts are built before one is picked. The conditional one takes two amounts,
  // aboveDeliveryAmt first, and its wording relies on that order.
  const fees: Record<string, string | undefined> = {
    FREE: t('forFree'),
    FIXED_FEE: moneyWon(fee.deliveryAmt),
    CONDITIONAL: t(
      'policy/delivery/fee/conditional',
      moneyWon(fee.aboveDeliveryAmt),
      moneyWon(fee.deliveryAmt),
    ),
  };
  // The rows are the same four for every fee. A missing list of remote areas and an empty one read
  // alike.
  return [
    { title: t('policy/delivery/method'), content: methods[fee.deliveryType] ?? '' },
    { title: t('policy/delivery/fee'), content: fees[fee.deliveryConditionType] ?? '' },
    {
      title: t('policy/delivery/additionalRegionFee'),
      content: t(fee.remoteDeliveryAreaFees?.length ? 'policy/delivery/additionalRegionFee/exist' : 'empty'),
    },
    {
      title: t('policy/delivery/refundFee'),
      content: t('policy/deliver/refundFee', moneyWon(fee.returnDeliveryAmt)),
    },
  ];
}
