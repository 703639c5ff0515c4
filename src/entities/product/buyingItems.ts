import { getProductOptions, type BuyingItem } from '@/api/shop';
import { createOptionNodes } from './options';

const toBuyingEventItem = (productNo: number, optionNo: number): BuyingItem => ({
  productNo,
  optionNo,
  orderCnt: 1,
});

/** One piece of each top-level option. */
export async function createBuyingItem(productNo: number): Promise<BuyingItem[] | undefined> {
  const options = await getProductOptions(productNo);
  if (!options.isOk()) return undefined;
  return createOptionNodes(options.value()).map(({ id }) => toBuyingEventItem(productNo, id));
}
