import { getUserId } from '@/store/session';

/** What this person gets to read of a product: all of it, or a part. */
export const productKey = (productId: number, ...part: string[]) => [
  'product',
  getUserId(),
  productId,
  ...part,
];

/** What else a brand sells. */
export const brandProductsKey = (mallId: number) => ['product', getUserId(), 'brand', mallId];
