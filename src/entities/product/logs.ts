/*
 * Sends analytics events for shop promotions and builds the parameters that describe links,
 * products, order lines and coupons. The senders go straight to logEvent, while the builders only
 * return data for a caller to send. Ids of products and promotions go out as strings.
 */
import { logEvent } from '@/api/logging/analytics';
import {
  getProductId,
  getShopEventNo,
  productDetailLinkKey,
  shopEventLinkKey,
  type PushLink,
} from '@/shared/links';
import type { Product } from './product';

export const customLogEvent = logEvent;

export const showShopEventLog = (promotion_id: string, promotion_name: string) =>
  logEvent('show_promotion', { promotion_id, promotion_name });

export const shopEventShareLog = (promotion_id: string, promotion_name: string) =>
  logEvent('share_all', { promotion_id, promotion_name, type: 'promotion' });

export const shopEventClickProductItemLog = (
  promotion_id: string,
  promotion_name: string,
  productId: number,
  product_name: string,
) => logEvent('click_product', { promotion_id, promotion_name, product_id: String(productId), product_name });

/**
 * For another kind of link this is false, and spreading false in fromLink adds nothing. A link
 * that matches neither kind therefore ends as an empty object.
 */
const getShopEventLog = (link: PushLink) =>
  link.link === shopEventLinkKey && { promotion_id: String(getShopEventNo(link)) };

const getProductDetailLog = (link: PushLink) =>
  link.link === productDetailLinkKey && { product_id: String(getProductId(link)) };

/** What analytics want to know of a link's destination. */
export const fromLink = (link: PushLink | null | undefined) =>
  link ? { ...getShopEventLog(link), ...getProductDetailLog(link) } : {};

export const fromProduct = (product?: Pick<Product, 'productId' | 'name'>) =>
  product ? { product_id: String(product.productId), product_name: product.name } : {};

/**
 * The outer units are partners, and each has its own delivery units with the product lines in
 * them.
 */
type Units<Line> = { deliveryUnits: readonly { deliveryUnits: readonly { products: readonly Line[] }[] }[] };

/** Something of every product on an order sheet. */
export const flatMapCommonFactor = <Line, Value>(
  { deliveryUnits }: Units<Line>,
  read: (line: Line) => Value | Value[],
) =>
  deliveryUnits.flatMap((partner) =>
    partner.deliveryUnits.flatMap(({ products }) => products.flatMap((line) => read(line))),
  );

/**
 * Unlike flatMapCommonFactor, this keeps an array returned by read nested. The wrapper hands read
 * the coupon alone, without the index that map would add.
 */
export const getCouponData = <Coupon, Value>(coupons: readonly Coupon[], read: (coupon: Coupon) => Value) =>
  coupons.map((coupon) => read(coupon));
