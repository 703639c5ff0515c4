import { getProductOptions, type BuyingItem } from '@/api/shop';
import { createOptionNodes, type ProductOptionNode } from './options';

const toBuyingEventItem = (productNo: number, optionNo: number): BuyingItem => ({
  productNo,
  optionNo,
  orderCnt: 1,
});

/** What there is to buy where no level of the options leaves a choice. */
function findOnlyOption([node, ...others]: readonly ProductOptionNode[]): ProductOptionNode | undefined {
  if (!node || others.length > 0) return undefined;
  return node.children.length > 0 ? findOnlyOption(node.children) : node;
}

/** One piece of a product's only option. Empty where people have to choose, and nothing when the options can't be read. */
export async function createBuyingItem(productNo: number): Promise<BuyingItem[] | undefined> {
  const options = await getProductOptions(productNo);
  if (!options.isOk()) return undefined;
  const only = findOnlyOption(createOptionNodes(options.value()));
  return only ? [toBuyingEventItem(productNo, only.id)] : [];
}
