/*
 * Answers the browsing requests of the shop: product search, cards for given numbers, the category
 * tree, a brand's categories and a member's wishes. A search passes the query through findProducts
 * and, where order matters, sortProducts; toShopPage then gets the list together with a function
 * that turns a product into a row for this person and origin. Category and brand replies are
 * worked out from the same search, so they follow its idea of what is found. Toggling wishes is
 * the one route here that writes to the world.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { RaggedCategory } from '../../src/api/shop/records/products';
import { answer, answerMember } from '../answer';
import { now, world } from '../world';
import { newestFirst } from '../world/derive';
import { wishId } from '../world/shop';
import { originOf, pictureOf, toCard, toRow } from './cards';
import { countByCategory, findProducts, listed, sortProducts, toShopPage } from './search';

export const catalogueRoutes = new Hono();

answer(catalogueRoutes, shopEndpoints.searchProducts, (asked, person, c) => {
  const found = sortProducts(findProducts(asked), asked);
  return toShopPage(found, asked, (product) => toRow(product, person, originOf(c)));
});

answer(catalogueRoutes, shopEndpoints.searchSummary, (asked) => {
  const found = findProducts(asked);
  return { totalCount: found.length, multiLevelCategories: countByCategory(found) };
});

answer(catalogueRoutes, shopEndpoints.products, ({ productNos = '' }, person, c) => ({
  products: productNos.split(',').flatMap((id) => {
    // An unknown number is dropped without an error, so the reply may be shorter than the request.
    // The order asked for stays.
    const product = world.products.get(Number(id));
    return product ? [toCard(product, person, originOf(c))] : [];
  }),
}));

/**
 * Calls itself with each category's id as the next parent and stops where a category has no
 * children. The parent links must therefore form no loop. Depth is counted on the way down: 1
 * under parent 0, then 2, and so on.
 */
function categoriesUnder(parentId: number, depth: number, origin: string): RaggedCategory[] {
  return world.shopCategories.where('parentId', parentId).map(({ id, name }) => {
    // The category borrows the picture of its first product in the default order; a category
    // without products has no icon.
    const [best] = sortProducts(findProducts({ categoryNos: String(id) }), {});
    return {
      categoryNo: id,
      label: name || undefined,
      icon: best && pictureOf(best, origin),
      depth,
      children: listed(categoriesUnder(id, depth + 1, origin)),
    };
  });
}

answer(catalogueRoutes, shopEndpoints.categories, (_, _person, c) => ({
  multiLevelCategories: categoriesUnder(0, 1, originOf(c)),
}));

answer(catalogueRoutes, shopEndpoints.brand, ({ brandNo = '0' }) => ({
  brandNo: Number(brandNo),
  categories: countByCategory(findProducts({ brandNos: brandNo })).map(({ categoryNo, count }) => ({
    categoryNo,
    productCnt: count,
  })),
}));

answerMember(catalogueRoutes, shopEndpoints.wishes, (asked, person, c) => {
  const wishes = newestFirst(world.wishes.where('userId', person.id));
  const products = wishes.flatMap(({ productId }) => world.products.get(productId) ?? []);
  return toShopPage(products, asked, (product) => toRow(product, person, originOf(c)));
});

answerMember(catalogueRoutes, shopEndpoints.toggleWishes, ({ productNos }, person) =>
  productNos
    .filter((productId) => world.products.get(productId))
    .map((productId) => {
      const id = wishId(person.id, productId);
      // The removal doubles as the test: if there was a wish it is now gone and the result is
      // false, otherwise one is added and the result is true.
      const wasWished = world.wishes.remove(id);
      if (!wasWished) world.wishes.add({ id, userId: person.id, productId, at: now() });
      return { productNo: productId, result: !wasWished };
    }),
);
