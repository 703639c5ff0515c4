/*
 * Converts the shop's option record into the tree that the option sheet shows. Nodes are built
 * from the top down, then the sold-out state is worked out from the leaves up.
 */
import type { ProductOption, ProductOptions } from '@/api/shop';
import { toShopImage, unescapeText } from './formats';

export interface ProductOptionNode {
  id: number;
  name: string;
  price: number;
  soldOut: boolean;
  stockCount: number;
  thumbnail?: { uri: string };
  /**
   * Empty on a leaf, never undefined.
   */
  children: ProductOptionNode[];
}

/** What the option sheet lets people choose from. */
export interface ProductOptionSheet {
  product: { id: number; name: string };
  /** One for each level, the top one first. */
  optionLabels: string[];
  options: ProductOptionNode[];
  /** Sold without a choice. */
  isOptionNone: boolean;
}

/**
 * The picture marked as main wins, or else the first one. Here soldOut follows the sale type
 * alone, not the stock count.
 */
const toProductOptionNode = (option: ProductOption): ProductOptionNode => ({
  id: option.optionNo,
  name: unescapeText(option.value),
  price: option.buyPrice,
  soldOut: option.saleType === 'SOLDOUT',
  stockCount: option.stockCnt,
  thumbnail: toShopImage((option.images?.find(({ main }) => main) ?? option.images?.[0])?.url),
  children: (option.children ?? []).map(toProductOptionNode),
});

/** An option under which nothing is left is sold out itself. */
function determinSoldout(node: ProductOptionNode): ProductOptionNode {
  // Children are settled first, so a sold-out state climbs through any number of levels.
  const children = node.children.map(determinSoldout);
  // The length check matters: every() is true for an empty list, and each leaf would count as sold
  // out.
  const isNothingLeft = children.length > 0 && children.every(({ soldOut }) => soldOut);
  return { ...node, children, soldOut: node.soldOut || isNothingLeft };
}

export function createOptionNodes({ selectType, multiLevelOptions, flatOptions }: ProductOptions) {
  if (selectType === 'MULTI') return (multiLevelOptions ?? []).map(toProductOptionNode).map(determinSoldout);
  // Flat options have no children to inherit from. Any other select type gives an empty list.
  return selectType === 'FLAT' ? (flatOptions ?? []).map(toProductOptionNode) : [];
}

export const toProductOptionSheet = (
  { productNo, productName }: { productNo: number; productName: string },
  record: ProductOptions,
): ProductOptionSheet => ({
  product: { id: productNo, name: unescapeText(productName) },
  optionLabels: record.labels ?? [],
  options: createOptionNodes(record),
  isOptionNone: record.type === 'DEFAULT',
});
