/*
 * Gathers the routers of the shop's areas into one, so that the app can mount the whole shop at
 * once.
 */
import { Hono } from 'hono';
import { addressRoutes } from './addresses';
import { cartRoutes } from './cart';
import { catalogueRoutes } from './catalogue';
import { couponRoutes } from './coupons';
import { exhibitionRoutes } from './exhibitions';
import { inquiryRoutes } from './inquiries';
import { memberRoutes } from './members';
import { orderRoutes } from './orders';
import { orderSheetRoutes } from './orderSheets';
import { paymentRoutes } from './payments';
import { productRoutes } from './products';
import { termRoutes } from './terms';

/** The commerce platform. */
export const shopRoutes = new Hono();

// Hono tries handlers in the order they were registered, so where two paths could match the same
// request, the router listed first wins.
for (const routes of [
  memberRoutes,
  catalogueRoutes,
  productRoutes,
  exhibitionRoutes,
  couponRoutes,
  cartRoutes,
  addressRoutes,
  orderSheetRoutes,
  paymentRoutes,
  orderRoutes,
  inquiryRoutes,
  termRoutes,
]) {
  shopRoutes.route('/shop', routes);
}
