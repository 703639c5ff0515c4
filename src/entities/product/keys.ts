import { getUserId } from '@/store/session';

/** What a product's page shows this person. */
export const productKey = (productId: number) => ['product', getUserId(), productId];
