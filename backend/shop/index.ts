import { Hono } from 'hono';
import { catalogueRoutes } from './catalogue';
import { memberRoutes } from './members';

/** The commerce platform. Its own family answers what the app's first screens ask; the rest ends as 501. */
export const shopRoutes = new Hono().route('/shop', memberRoutes).route('/shop', catalogueRoutes);
