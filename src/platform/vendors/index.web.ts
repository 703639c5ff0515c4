import type { Vendors } from './contract';

/** In a browser every service is played by its stand-in. */
export const vendors: Vendors = {};
