import { useEffect, useRef, useState } from 'react';
import { getMultipleProducts, type ProductCard } from '@/api/shop';
import type { CartProductEntry, ConvertedCart } from '@/entities/cart/convert';
import {
  ProductProductIndex,
  type AddedCache,
  type BrandProduct,
  type ProductProduct,
} from './ProductProductIndex';

/** `origin`: the product in the cart that it goes with. */
export type Recommendation = { origin: number; recommend?: ProductCard };
export type AddedPair = { origin: CartProductEntry; recommend: ProductCard };

type Tables = { brandProduct: BrandProduct; productProduct: ProductProduct };

const createBrandProductIndex = (cart: ConvertedCart): BrandProduct =>
  Object.entries(cart).map(([partner, groups]) => [
    partner,
    groups.flatMap(({ products }) => products.map(({ productNo }) => productNo)),
  ]);

async function createDataMappingTables(cart: ConvertedCart, cache: AddedCache): Promise<Tables> {
  const brandProduct = createBrandProductIndex(cart);
  return { brandProduct, productProduct: await ProductProductIndex.create(brandProduct, cache) };
}

const validProductId = (targetNo: number | undefined, own: number[]): targetNo is number =>
  targetNo !== undefined && !own.includes(targetNo);

/** For each partner, its first product whose first recommendation is not among its own. */
export const createBrandRecommendProductIndex = ({ brandProduct, productProduct }: Tables) =>
  brandProduct.flatMap(([partner, own]) => {
    for (const origin of own) {
      const targetNo = productProduct[origin]?.[0];
      if (validProductId(targetNo, own)) return [{ partner, origin, targetNo }];
    }
    return [];
  });

const mapRecommendProductDetailToBrand = (
  chosen: ReturnType<typeof createBrandRecommendProductIndex>,
  products: readonly ProductCard[],
) =>
  Object.fromEntries(
    chosen.map(({ partner, origin, targetNo }): [string, Recommendation] => [
      partner,
      { origin, recommend: products.find(({ baseInfo }) => baseInfo.productNo === targetNo) },
    ]),
  );

async function createBrandRecommendProductMapping(tables: Tables) {
  const chosen = createBrandRecommendProductIndex(tables);
  if (!chosen.length) return {};
  const result = await getMultipleProducts(chosen.map(({ targetNo }) => targetNo));
  return result.isOk() ? mapRecommendProductDetailToBrand(chosen, result.value().products) : null;
}

/** So long, in milliseconds, a cart waits for its suggestions. */
const PATIENCE = 3000;

/**
 * One suggestion a partner. A product whose suggestion was taken gives no other during this visit. The mapping is
 * absent until the first ones are known; those that come too late would push the rows away from under a finger.
 */
export function useRecommendProduct(cartList: ConvertedCart) {
  const [brandProductsMapping, setMapping] = useState<Record<string, Recommendation | undefined> | null>();
  const [cache] = useState(() => new Map<number, number>());
  const isGivenUp = useRef(false);

  const isAwaited = brandProductsMapping === undefined;
  useEffect(() => {
    if (!isAwaited) return undefined;
    const timer = setTimeout(() => {
      isGivenUp.current = true;
      setMapping(null);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  useEffect(() => {
    if (isGivenUp.current) return undefined;
    let isWanted = true;
    void createDataMappingTables(cartList, cache)
      .then(createBrandRecommendProductMapping)
      .catch(() => null)
      .then((mapping) => isWanted && !isGivenUp.current && setMapping(mapping));
    return () => void (isWanted = false);
  }, [cartList, cache]);

  const cacheAddItem = ({ origin, recommend }: AddedPair) =>
    void cache.set(origin.productNo, recommend.baseInfo.productNo);
  return { brandProductsMapping, cacheAddItem };
}
