/*
 * Gathers what a product's page shows and shapes it into plain data. readProduct asks the shop and
 * readLinked asks our own back end, and neither needs the other's result, so they can run side by
 * side. joinProduct then merges the two and also accepts the first alone. Coupons go their own way
 * through loadCoupons. When the shop fails, readProduct and loadCoupons give undefined, which
 * callers have to tell apart from an answer with empty lists.
 */
import { graphqlApi } from '@/api/graphql';
import { findProduct, findProductOptions, type DeliveryFee, type ProductDetail } from '@/api/shop';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { getCartAndProductCoupons } from '@/entities/coupon/service';
import {
  attachHttpsToHtml,
  attachHttpsToUri,
  getUnbuyable,
  moneyWon,
  unescapeText,
} from '@/entities/product/formats';
import { toProductOptionSheet } from '@/entities/product/options';
import { calculatePrice } from '@/entities/product/price';
import { GOODS_MATCH_FLAG } from '@/store/constants/app';
import { t } from '@/store/texts';
import { bitwise, safeJsonParse } from '@/store/utils/parse';
import { toCommaNumber } from '@/store/utils/text';
import { getReviewTabProps, type LinkedCosmetics } from './reviewTab';

export interface Seller {
  /** "brand" or "creator". */
  type: string;
  id: number | string;
  name: string;
  /** The brand's number on the shop platform. */
  mallId?: number;
  enName: string;
  isBrandLiked: boolean;
  /** As it was read: this tells whether a press is newer. */
  record: object;
}

export interface DescriptionGroup {
  title: string;
  descriptions: { title: string; content: string }[];
}

/**
 * Gives the fee as lines of text: one for a free or fixed fee, two for a conditional one (the fee,
 * then the amount from which it is dropped), and an empty list for any other condition type.
 */
export function getDeliveryPriceText({ deliveryConditionType, deliveryAmt, aboveDeliveryAmt }: DeliveryFee) {
  if (deliveryConditionType === 'FREE') return [t('productDetail/freeDeliveryFee')];
  if (deliveryConditionType === 'FIXED_FEE') return [moneyWon(deliveryAmt)];
  if (deliveryConditionType !== 'CONDITIONAL') return [];
  return [
    moneyWon(deliveryAmt),
    t('productDetail/conditionalFreeDeliveryFee', toCommaNumber(aboveDeliveryAmt)),
  ];
}

export function getDeliveryDateText({ deliveryDate }: Partial<Pick<ProductDetail, 'deliveryDate'>>) {
  // Without a delivery date 3 days are assumed, so the text gets 2 and 3; a product with 5 days
  // after purchase gets 4 and 5.
  const days = deliveryDate?.daysAfterPurchase ?? 3;
  return t('productDetail/defaultDeliveryDateText', days - 1, days);
}

/**
 * There is no seller unless the brand has a category, which becomes the seller's type. Most fields
 * come from our back end, but mallId comes from the shop's answer and can be absent. The record is
 * the brand object itself, not a copy, so a new reading brings a new record.
 */
const getSeller = (
  { brand, brandLike }: LinkedCosmetics,
  shopBrand: ProductDetail['brand'],
): Seller | undefined =>
  brand?.category
    ? {
        type: brand.category,
        id: brand.id,
        name: brand.name,
        mallId: shopBrand?.brandNo,
        enName: brand.engName ?? '',
        isBrandLiked: brandLike,
        record: brand,
      }
    : undefined;

const getSellerInfos = (partner: ProductDetail['partner']): DescriptionGroup => ({
  title: t('productDetail/sellerInfo'),
  descriptions: [
    { title: t('productDetail/sellerInfo/company'), content: partner.companyName },
    { title: t('productDetail/sellerInfo/ownerName'), content: partner.ownerName },
    { title: t('productDetail/sellerInfo/businessRegistrationNo'), content: partner.businessRegistrationNo },
    { title: t('productDetail/sellerInfo/serviceCenter'), content: partner.phone },
  ],
});

export function getProductInfos(
  dutyInfo: string | null | undefined,
  partner: ProductDetail['partner'],
): DescriptionGroup[] {
  // When the parsed value holds no contents, or an empty list of them, the seller's group is
  // returned alone. Otherwise it comes last, after the duty information.
  const { contents } = safeJsonParse<{ contents?: Record<string, string>[] }>(dutyInfo, {});
  if (!contents?.length) return [getSellerInfos(partner)];
  // Each entry gives its first key and value as one line: [{A: 'x', B: 'y'}, {C: 'z'}] becomes A
  // with x and C with z. An entry without keys adds no line.
  const descriptions = contents
    .flatMap((entry) => Object.entries(entry).slice(0, 1))
    .map(([title, content]) => ({ title, content }));
  return [{ title: t('productDetail/dutyInfo'), descriptions }, getSellerInfos(partner)];
}

/**
 * Keeps the goods that carry the match flag. They all get the same brand name, that of the shop's
 * product, and an id whose chasu is fixed at 0.
 */
const getCosmeticsMatchingAvailableGoods = ({ goods }: LinkedCosmetics, brandName: string) =>
  goods
    .filter(({ flags }) => bitwise(flags, GOODS_MATCH_FLAG))
    .map(({ shopId, goodsNo, goodsNm, goodsCate }) => ({
      id: toCosmeticId({ shopId, goodsNo, chasu: 0 }),
      thumbnail: { uri: getGoodsRepImage(shopId, goodsNo) },
      name: goodsNm,
      brandName,
      goodsCate,
    }));

/** What the shop platform knows of a product. */
export async function readProduct(productNo: number) {
  // Both requests start together, so the wait is that of the slower one.
  const [found, options] = await Promise.all([findProduct(productNo), findProductOptions(productNo)]);
  // One failed answer discards the other as well, because the order sheet is built from the two
  // together.
  if (!found.isOk() || !options.isOk()) return undefined;

  const product = found.value();
  const { baseInfo, price } = product;
  // The fields actualPrice and discountRate, which the price view and the logs read, are not
  // listed here by name: they arrive through the spreads. The two discounts are added up before
  // the calculation, so a sale price of 10000 with discounts of 1000 and 500 is passed on as 10000
  // and 1500.
  return {
    brand: product.brand,
    productName: unescapeText(baseInfo.productName),
    mainImages: (baseInfo.imageUrls ?? []).map((uri) => ({ uri: attachHttpsToUri(uri) })),
    liked: product.liked,
    productHeaderHtml: attachHttpsToHtml(baseInfo.contentHeader ?? ''),
    productDetailHtml: attachHttpsToHtml(baseInfo.content ?? ''),
    productFooterHtml: attachHttpsToHtml(baseInfo.contentFooter ?? ''),
    ...getUnbuyable(product.status),
    originalPrice: price.salePrice,
    ...calculatePrice(price.salePrice, price.immediateDiscountAmt + price.additionDiscountValue),
    deliveryFeeTexts: getDeliveryPriceText(product.deliveryFee),
    deliveryDayText: getDeliveryDateText(product),
    orderSheet: toProductOptionSheet(baseInfo, options.value()),
    productInfos: getProductInfos(baseInfo.dutyInfo, product.partner),
    categories: product.categories?.[0]?.categories ?? null,
  };
}

/** What our own back end knows of it. */
export async function readLinked(productNo: number) {
  const linked = await graphqlApi.shopProductDetail(productNo);
  // The reviews are built from the linked answer, so they have to wait for it. An empty answer is
  // handed on as it is, without asking for reviews.
  return linked && { linked, reviews: await getReviewTabProps(linked) };
}

/**
 * What a reader resolves to, with null and undefined taken out, so that joinProduct can only be
 * given a reading that succeeded.
 */
type Read<Reader extends (productNo: number) => Promise<unknown>> = NonNullable<Awaited<ReturnType<Reader>>>;

/** All that a product's page shows. Without an answer of our own back end it lacks its reviews and its seller. */
export const joinProduct = (product: Read<typeof readProduct>, known?: Read<typeof readLinked>) => ({
  ...product,
  /** As it was read: this tells whether a press is newer. */
  record: product,
  seller: known && getSeller(known.linked, product.brand),
  reviews: known?.reviews,
  cosmeticsMatchingAvailableGoods: known
    ? getCosmeticsMatchingAvailableGoods(known.linked, product.brand?.name ?? '')
    : [],
});

/**
 * Derived from joinProduct, so a field added there or in readProduct reaches the page, its prices
 * and its logs without a second declaration.
 */
export type ProductDetailData = ReturnType<typeof joinProduct>;

/** The coupons that can be issued for a product; nothing when the shop can't say. */
export async function loadCoupons(productNo: number) {
  const result = await getCartAndProductCoupons(productNo);
  if (!result.success) return undefined;
  return { cart: result.response.cartCoupons, product: result.response.productCoupons };
}
