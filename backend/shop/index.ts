import { Hono } from 'hono';
import { catalogueRoutes } from './catalogue';
import { couponRoutes } from './coupons';
import { exhibitionRoutes } from './exhibitions';
import { memberRoutes } from './members';
import { productRoutes } from './products';

/** The commerce platform. */
export const shopRoutes = new Hono();

for (const routes of [memberRoutes, catalogueRoutes, productRoutes, exhibitionRoutes, couponRoutes]) {
  shopRoutes.route('/shop', routes);
}
