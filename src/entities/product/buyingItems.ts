import { getProductOptions, type BuyingItem } from '@/api/shop';
import { createOptionNodes } from './options';

/** One piece of each top-level option. */
export async function createBuyingItem(productNo: number): Promise<BuyingItem[] | undefined> {
  const options = await getProductOptions(productNo);
  if (!options.isOk()) return undefined;
  return createOptionNodes(options.value()).map(({ id }) => ({ productNo, optionNo: id, orderCnt: 1 }));
}
