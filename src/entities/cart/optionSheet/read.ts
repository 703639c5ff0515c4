import { getProduct, getProductOptions } from '@/api/shop';
import { toProductOptionSheet } from '../../product/options';

/** What the option sheet shows of a product, no order sheet of the shop; nothing when it can't be read. */
export async function createOrderSheet(productNo: number) {
  const product = await getProduct(productNo);
  if (!product.isOk()) return undefined;
  const options = await getProductOptions(productNo);
  return options.isOk() ? toProductOptionSheet(product.value().baseInfo, options.value()) : undefined;
}
