/*
 * Lists tour rows for the shop's help pages: FAQ, inquiries, order lookup, delivery and policies.
 * Three rows share the same `product`, and two open an answered inquiry through `openAnswered`.
 */
import { sampleProducts } from '../../../backend/world/shop/products';
import { tour } from './guide';
import type { Hands } from './guide/row';

const product = { productId: sampleProducts.withCoupons };
/**
 * Matches buttons by the answered mark in their name and opens the first, so the seeded inquiries
 * must include an answered one.
 */
const openAnswered = ({ page }: Hands) =>
  page
    .getByRole('button', { name: /답변완료/ })
    .first()
    .click();

tour([
  {
    route: 'CommerceFAQ',
    step: ({ page }) => page.getByRole('button', { name: /주문 내역은 어디/ }).click(),
  },
  { route: 'MyInquiryHistory' },
  { route: 'MyInquiryHistory', name: 'orders', params: { tab: 'order' }, step: openAnswered },
  { route: 'MyInquiryHistory', name: 'empty', as: 'fresh member' },
  { route: 'ProductInquiry', params: product, step: openAnswered },
  { route: 'ProductInquiryWriter', params: product },
  { route: 'OneToOneInquiry' },
  { route: 'OrderFinder' },
  { route: 'DeliveryTracking', name: 'empty' },
  { route: 'PolicyDelivery', params: product },
  { route: 'PolicyRefund' },
  { route: 'TermDetail', params: { type: 'PI_SELLER_PROVISION', sellers: ['쿼벨 스토어', '고운결상사'] } },
]);
