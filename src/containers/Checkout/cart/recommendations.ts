import { useEffect, useState } from 'react';
import { shopProduct2Products } from '@/api/graphql/shop';
import { getMultipleProducts, type ProductCard } from '@/api/shop';
import type { CartProductEntry, ConvertedCart } from '@/entities/cart/convert';

/** `origin`: the product in the cart that it goes with. */
export type Recommendation = { origin: number; recommend?: ProductCard };
export type AddedPair = { origin: CartProductEntry; recommend: ProductCard };

type BrandProduct = [partner: string, productNos: number[]][];
type Pair = { productNo: number; targetNo: number };

const createBrandProductIndex = (cart: ConvertedCart): BrandProduct =>
  Object.entries(cart).map(([partner, groups]) => [
    partner,
    groups.flatMap(({ products }) => products.map(({ productNo }) => productNo)),
  ]);

async function createDataMappingTables(cart: ConvertedCart, cache: ReadonlyMap<number, number>) {
  const brandProduct = createBrandProductIndex(cart);
  const unused = brandProduct.flatMap(([, own]) => own).filter((productNo) => !cache.has(productNo));
  const productProduct = unused.length ? await shopProduct2Products(unused) : [];
  return { brandProduct, productProduct: productProduct ?? [] };
}

/** For each partner, its first product whose first recommendation is not among its own. */
export const createBrandRecommendProductIndex = (brandProduct: BrandProduct, pairs: readonly Pair[]) =>
  brandProduct.flatMap(([partner, own]) => {
    const pair = own
      .map((origin) => pairs.find(({ productNo }) => productNo === origin))
      .find((first) => first && !own.includes(first.targetNo));
    return pair ? { partner, ...pair } : [];
  });

async function createBrandRecommendProductMapping(tables: {
  brandProduct: BrandProduct;
  productProduct: Pair[];
}) {
  const chosen = createBrandRecommendProductIndex(tables.brandProduct, tables.productProduct);
  if (!chosen.length) return {};
  const result = await getMultipleProducts(chosen.map(({ targetNo }) => targetNo));
  if (!result.isOk()) return null;
  const { products } = result.value();
  return Object.fromEntries(
    chosen.map(({ partner, productNo, targetNo }): [string, Recommendation] => [
      partner,
      { origin: productNo, recommend: products.find(({ baseInfo }) => baseInfo.productNo === targetNo) },
    ]),
  );
}

/** One suggestion a partner. A product whose suggestion was taken gives no other during this visit. */
export function useRecommendProduct(cartList: ConvertedCart) {
  const [brandProductsMapping, setMapping] = useState<Record<string, Recommendation | undefined> | null>(
    null,
  );
  const [cache] = useState(() => new Map<number, number>());

  useEffect(() => {
    let isWanted = true;
    void createDataMappingTables(cartList, cache)
      .then(createBrandRecommendProductMapping)
      .catch(() => null)
      .then((mapping) => isWanted && setMapping(mapping));
    return () => void (isWanted = false);
  }, [cartList, cache]);

  const cacheAddItem = ({ origin, recommend }: AddedPair) =>
    void cache.set(origin.productNo, recommend.baseInfo.productNo);
  return { brandProductsMapping, cacheAddItem };
}
