/*
 * Holds the rules for picks as pure functions: a path of chosen options becomes a pick, picks are
 * added or counted, and the list is turned into a total or into the items that the shop takes. No
 * list is changed in place, so the results can go straight into React state. Within a list a pick
 * is identified by its leaf option's id.
 */
import type { BuyingItem } from '@/api/shop';
import type { ProductOptionNode, ProductOptionSheet } from '../../product/options';

type Product = ProductOptionSheet['product'];

/** One pick. Its option's `name` tells the whole path, and its `stockCount` how many can be had. */
export interface BuyProduct extends Product {
  /** Of one piece. */
  price: number;
  count: number;
  option: ProductOptionNode;
}

/**
 * Labels are used only when there is one for each level: "색상: 로즈 / 크기: 미니". With any other number
 * of labels the names stand alone: "로즈 / 미니".
 */
const displayName = (labels: readonly string[], path: readonly ProductOptionNode[]) =>
  path
    .map(({ name }, level) => (labels.length === path.length ? `${labels[level]}: ${name}` : name))
    .join(' / ');

export function createBuyProduct(
  product: Product,
  optionLabels: readonly string[],
  path: readonly ProductOptionNode[],
): BuyProduct | null {
  const leaf = path.at(-1);
  // One sold-out level rules out the whole path, and an empty path gives no pick either.
  if (!leaf || path.some(({ soldOut, stockCount }) => soldOut || stockCount === 0)) return null;
  // The scarcest level sets the limit: stocks of 2 and 9 allow 2 pieces.
  const stockCount = Math.min(...path.map((node) => node.stockCount));
  return {
    ...product,
    price: leaf.price,
    count: 1,
    option: { ...leaf, stockCount, name: displayName(optionLabels, path) },
  };
}

export function createNoneOptionBuyProduct(
  product: Product,
  options: readonly ProductOptionNode[],
): BuyProduct | null {
  // Takes the first option that isn't sold out; null when there is none. The name is emptied
  // because there was no choice to show.
  const node = options.find(({ soldOut }) => !soldOut);
  return node ? { ...product, price: node.price, count: 1, option: { ...node, name: '' } } : null;
}

/** A count never leaves 1 to the stock. */
export const addBuyCount = (picks: readonly BuyProduct[], optionId: number, change: 1 | -1) =>
  picks.map((pick) => {
    const count = pick.count + change;
    // A step out of range returns the same pick, so with a stock of 2 a third piece is ignored,
    // and so is a step below 1.
    return pick.option.id === optionId && count >= 1 && count <= pick.option.stockCount
      ? { ...pick, count }
      : pick;
  });

/** An option that is chosen again counts one more. */
export function addBuyProduct(picks: readonly BuyProduct[], pick: BuyProduct | null) {
  // Null stands for a path that can't be bought and leaves the list as it was.
  if (!pick) return picks;
  const { id } = pick.option;
  return picks.some(({ option }) => option.id === id) ? addBuyCount(picks, id, 1) : [...picks, pick];
}

export const totalOf = (picks: readonly BuyProduct[]) =>
  picks.reduce((sum, { price, count }) => sum + price * count, 0);

export const toBuyingItems = (picks: readonly BuyProduct[]): BuyingItem[] =>
  picks.map(({ id, option, count }) => ({ productNo: id, optionNo: option.id, orderCnt: count }));
