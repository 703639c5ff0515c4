/*
 * Finds what goes with the products in the cart: `create` flattens the partners' products into the
 * shared `result`, drops those whose suggestion was taken, then asks for the rest in one request,
 * so the order of the steps matters.
 */
import { shopProduct2Products } from '@/api/graphql/shop';

export type BrandProduct = [partner: string, productNos: number[]][];
/** For a product, those that go with it, the best first. */
export type ProductProduct = Record<number, number[] | undefined>;
/** For a product, the one that was added from its suggestion. */
export type AddedCache = ReadonlyMap<number, number>;

export class ProductProductIndex {
  private result: number[] = [];

  findEventProductInCartList(brandProduct: BrandProduct) {
    this.result = brandProduct.flatMap(([, own]) => own);
    return this;
  }

  filterCachedItem(cache: AddedCache) {
    this.result = this.result.filter((productNo) => !cache.has(productNo));
    return this;
  }

  async loadProductRecommendProduct() {
    // With no product left, no request is made and the index stays empty.
    const pairs = this.result.length ? await shopProduct2Products(this.result) : [];
    const index: ProductProduct = {};
    // Targets keep the order of the answer; the first one counts as the best.
    for (const { productNo, targetNo } of pairs ?? []) (index[productNo] ??= []).push(targetNo);
    return index;
  }

  static create(brandProduct: BrandProduct, cache: AddedCache) {
    return new ProductProductIndex()
      .findEventProductInCartList(brandProduct)
      .filterCachedItem(cache)
      .loadProductRecommendProduct();
  }
}
