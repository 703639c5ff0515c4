import { getProduct, getProductOptions, type BuyingItem } from '@/api/shop';
import { createOptionNodes, toProductOptionSheet } from '../../product/options';

/** What the option sheet shows of a product; nothing when it can't be read. */
export async function createOrderSheet(productNo: number) {
  const product = await getProduct(productNo);
  if (!product.isOk()) return undefined;
  const options = await getProductOptions(productNo);
  return options.isOk() ? toProductOptionSheet(product.value().baseInfo, options.value()) : undefined;
}

/** One piece of each top-level option. */
export async function createBuyingItem(productNo: number): Promise<BuyingItem[] | undefined> {
  const options = await getProductOptions(productNo);
  if (!options.isOk()) return undefined;
  return createOptionNodes(options.value()).map(({ id }) => ({ productNo, optionNo: id, orderCnt: 1 }));
}
