/*
 * Lists tour rows for orders, cancellations, refunds and reviews of a purchase. Sample orders are
 * picked by a name that tells their state, and small helpers reshape the sample into the params a
 * route takes. The last row opens OrderShipping as the fresh member.
 */
import { pictureOf } from '../../../backend/shop/cards';
import type { World } from '../../../backend/world';
import { sampleOrder } from '../../../backend/world/shop/orders';
import { tour } from './guide';

/**
 * Derived from the parameter of `sampleOrder`, so a name it does not accept fails type checking.
 */
type Name = Parameters<typeof sampleOrder>[0];

/**
 * Finds the full order by the sample's number and takes its first line. The assertions demand that
 * the order exists in this world and has a line; without one the review row throws when it
 * destructures the result.
 */
const lineOf = (world: World, name: Name) => world.orders.get(sampleOrder(name).orderNo)!.lines[0]!;
/**
 * `partnerNo` comes after the spread, so 71 wins over any value the sample carries.
 */
const claim = (name: Name) => ({ ...sampleOrder(name), partnerNo: 71 });
/**
 * The detail routes take the sample's `orderOptionNo` under the name `claimOrderOptionNo`.
 */
const claimed = (name: Name) => ({ claimOrderOptionNo: sampleOrder(name).orderOptionNo });

tour([
  { route: 'OrderShipping' },
  { route: 'OrderShipping', name: 'to review', params: { orderRequestType: 'review' } },
  { route: 'OrderShippingDetail', name: 'two partners', params: sampleOrder('paid') },
  { route: 'OrderShippingDetail', name: 'discounts', params: sampleOrder('confirmedWithDiscounts') },
  { route: 'OrderShippingDetail', name: 'returned', params: sampleOrder('returned') },
  { route: 'OrderShippingDetail', name: 'little known', params: sampleOrder('confirmed') },
  { route: 'OrderShippingDetail', name: 'without a card', params: sampleOrder('preparing') },
  { route: 'OrderCancel', params: claim('paid') },
  { route: 'OrderCancel', name: 'nothing left', params: claim('cancelRequested') },
  { route: 'OrderRefund', params: claim('delivered') },
  { route: 'ClaimCompletedPage', params: { claimType: 'refund' } },
  { route: 'OrderCancelDetail', params: claimed('cancelled') },
  { route: 'OrderCancelDetail', name: 'without amounts', params: claimed('cancelRequested') },
  { route: 'OrderRefundDetail', params: claimed('returning') },
  { route: 'BuyConfirm' },
  {
    route: 'OrderProductReview',
    // Order number, product and option all come from the 'confirmed' sample, so they belong
    // together.
    params: ({ world, backend }) => {
      const { productId, optionId } = lineOf(world, 'confirmed');
      const product = world.products.get(productId)!;
      return {
        productInfo: { productName: product.name, imageUrl: pictureOf(product, backend.url) },
        orderInfo: { orderNo: sampleOrder('confirmed').orderNo, productNo: productId, optionNo: optionId },
      };
    },
  },
  { route: 'OrderShipping', name: 'none', as: 'fresh member' },
]);
