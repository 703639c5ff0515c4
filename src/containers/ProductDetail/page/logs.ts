/*
 * Sends the analytics events of a product's page. Small helpers turn the page's data into groups
 * of parameters, and the log functions spread the groups that their event carries and add their
 * own fields. All of them work on a page that is already joined, so a missing seller or missing
 * reviews show up here as absent or empty parameters.
 */
import { logEvent } from '@/api/logging/analytics';
import { logFacebookAddedToCart } from '@/entities/cart/added';
import { getFromPropertyForLog } from '@/entities/cosmetic/matchingScore';
import { getCurrentRouteName } from '@/store/navigation';
import type { ProductDetailData } from './detail';
import type { ReviewTabData } from './reviewTab';
import type { ProductPage } from './useProductPage';

/**
 * Makes three parallel lists, in which the same position means the same cosmetic. Without reviews
 * all three are empty. The id is joined without a separator: shop 12 with goods 345 gives "12345".
 */
export function getGoodsLogParams(reviews: ReviewTabData | undefined) {
  const cosmetics = reviews?.reviewGroups.map((group) => group.cosmetics) ?? [];
  return {
    goods_id: cosmetics.map(({ id }) => `${id.shopId}${id.goodsNo}`),
    goods_name: cosmetics.map(({ name }) => name),
    goods_category_sub: cosmetics.map(({ goodsCate }) => goodsCate),
  };
}

/**
 * A creator or a missing seller gives an empty object, so that spreading it adds no brand fields
 * at all.
 */
const brandOf = ({ seller }: ProductDetailData) =>
  seller?.type === 'brand' ? { brand_id: seller.id, brand_name: seller.name } : {};

/**
 * Null categories are handed on, and spreading null adds nothing. When there are categories but
 * fewer than three levels, the missing ones are logged as empty text.
 */
const categoriesOf = ({ categories }: ProductDetailData) =>
  categories && {
    category1: categories[0]?.label ?? '',
    category2: categories[1]?.label ?? '',
    category3: categories[2]?.label ?? '',
  };

/**
 * The parameters that the show and cart events share. Here product_id keeps the type of productId,
 * a number.
 */
const productOf = ({ productId, product, matchingContext }: ProductPage) => ({
  ...getGoodsLogParams(product.reviews),
  ...brandOf(product),
  ...categoriesOf(product),
  product_id: productId,
  product_name: product.productName,
  price: product.actualPrice,
  is_match_discount: matchingContext.isMatchingItem,
});

export const logShow = (page: ProductPage) =>
  logEvent('product_show_main', {
    ...productOf(page),
    ce_name: 'product_show_main',
    type: 'shop',
    from: getFromPropertyForLog(getCurrentRouteName().prevRouteName),
  });

/**
 * The brand's name is undefined here when the seller isn't a brand.
 */
export const logLike = ({ productId, product }: ProductPage) =>
  logEvent('wish_product', {
    ...getGoodsLogParams(product.reviews),
    product_id: String(productId),
    product_name: product.productName,
    place: 'ProductDetail',
    brand_name: brandOf(product).brand_name,
  });

export const logClickReview = ({ productId, product }: ProductPage) =>
  logEvent('cosmetics_click_rozozareview', {
    ...getGoodsLogParams(product.reviews),
    ...brandOf(product),
    place: getCurrentRouteName().currentRouteName,
    product_id: productId,
    product_name: product.productName,
  });

export const logBenefitPrice = ({ productId, product, matchingContext }: ProductPage, rate: number) =>
  logEvent('product_click_benefitprice', {
    ...categoriesOf(product),
    ...brandOf(product),
    product_id: String(productId),
    product_name: product.productName,
    discounted_rate: rate,
    is_match_discount: matchingContext.isMatchingItem,
  });

export function logClickCart(page: ProductPage) {
  // The text form of product_id has to come after the spread, or the number from productOf would
  // win.
  logEvent('add_cart', { ...productOf(page), product_id: String(page.productId) });
  logFacebookAddedToCart(page.productId);
}
