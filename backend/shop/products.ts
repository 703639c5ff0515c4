/*
 * Answers the shop's requests for one product, for its options and for the products a person
 * viewed last. Each handler that is given a product number first turns it into a product or ends
 * the request with a 404. The detail answer widens the card made for product lists, while the
 * options are folded from a flat list into a tree. Viewed products are kept in the shared world:
 * one endpoint adds to them and another reads them back, newest first.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { ProductOption as OptionRow } from '../../src/api/shop/records/products';
import { folders } from '../../src/store/urls/folders';
import { answer, answerMember } from '../answer';
import { now, world } from '../world';
import { newestFirst } from '../world/derive';
import { wishId, type ProductOption, type ShopProduct } from '../world/shop';
import { sampleProducts } from '../world/shop/products';
import { escapeHtml, originOf, pictureOf, toCard, toRows } from './cards';
import { cosmeticIdsOf, deliveryGroupOf, optionsOfProduct } from './holdings';
import { refuse } from './refusal';
import { listed } from './search';

export const productRoutes = new Hono();

/**
 * A missing or non-numeric number becomes NaN and is refused like an unknown one. Since refuse
 * throws, callers get a product and need no check of their own.
 */
export const askedProduct = (productNo: string | number | undefined) =>
  world.products.get(Number(productNo)) ?? refuse('상품을 찾을 수 없어요.', 404);

/**
 * Only the first underscore is dropped from the id: a_7 with page 2 gives a7_2.jpg.
 */
const pages = ({ cosmeticId }: ShopProduct, origin: string, numbers: number[]) =>
  numbers
    .map(
      (page) =>
        `<img src="${origin}/content/${folders.goodsDetail}/${cosmeticId.replace('_', '')}_${page}.jpg" alt="" style="display:block">`,
    )
    .join('');

/**
 * JSON.stringify leaves out undefined values, so a cosmetic or brand that isn't found yields an
 * empty object in its place.
 */
const dutyInfo = ({ cosmeticId, brandId }: ShopProduct) =>
  JSON.stringify({
    contents: [
      { '용량 또는 중량': world.cosmetics.get(cosmeticId)?.volume },
      { 사용기한: '제조일로부터 30개월, 개봉 후 12개월' },
      { 책임판매업자: world.brands.get(brandId)?.name },
      { 제조국: '대한민국' },
      { '사용할 때의 주의사항': '붉은 반점이나 가려움이 생기면 사용을 멈추고 전문의와 상담하세요.' },
    ],
  });

answer(productRoutes, shopEndpoints.product, ({ productNo }, person, c) => {
  const product = askedProduct(productNo);
  const origin = originOf(c);
  const card = toCard(product, person, origin);
  // One sample product goes without pictures, content, duty info, delivery date, brand and
  // categories, but still names its partner.
  const isBare = product.id === sampleProducts.bare;
  const { partnerId, days } = deliveryGroupOf(product);
  const partner = world.partners.get(partnerId)!;
  // The set keeps each shade once, in the order of the options. The pictures below skip the first
  // shade and take up to three more: of A, B, C, D, E they show B, C and D.
  const shades = new Set(
    optionsOfProduct(product.id)
      .map(({ chasu }) => chasu)
      .filter(Boolean),
  );
  return {
    ...card,
    liked: card.baseInfo.liked,
    baseInfo: {
      ...card.baseInfo,
      ...(!isBare && {
        imageUrls: [
          ...cosmeticIdsOf(product).map((cosmeticId) => pictureOf({ cosmeticId }, origin)),
          ...[...shades].slice(1, 4).map((chasu) => pictureOf(product, origin, chasu)),
        ],
        content: pages(product, origin, [1, 2, 3, 4]),
        dutyInfo: dutyInfo(product),
      }),
    },
    deliveryDate: isBare ? null : { daysAfterPurchase: days },
    brand: isBare
      ? null
      : { brandNo: product.brandId, name: card.baseInfo.brandNameKo, nameKo: card.baseInfo.brandNameKo },
    partner: {
      companyName: partner.name,
      ownerName: partner.ownerName,
      businessRegistrationNo: partner.registrationNo,
      phone: partner.phone,
    },
    categories: isBare
      ? []
      : [
          {
            categories: product.categoryNos.map((categoryNo) => ({
              categoryNo,
              label: world.shopCategories.get(categoryNo)?.name ?? '',
            })),
          },
        ],
  };
});

/** Options of an upper level can't be bought; their numbers lie beside those that can. */
const UPPER_LEVEL = 50;

/**
 * Groups the options by their name at this level and calls itself for the options below each name.
 * Paths Red/S, Red/M and Blue/S give the rows Red and Blue, with S and M as the children of Red.
 */
function toOptionRows(
  product: ShopProduct,
  options: readonly ProductOption[],
  level: number,
  origin: string,
): OptionRow[] {
  // Without labels this compares 0 with -1, so the first level is also the last. Paths without a
  // name then fall into one row, which shows the product's name.
  const isLast = level >= product.optionLabels.length - 1;
  return [...new Set(options.map(({ path }) => path[level]))].map((name) => {
    const below = options.filter(({ path }) => path[level] === name);
    // The name was taken from these same options, so at least one matches.
    const { id, chasu } = below[0]!;
    const stockCnt = below.reduce((sum, { stock }) => sum + stock, 0);
    return {
      optionNo: isLast ? id : id + UPPER_LEVEL,
      value: escapeHtml(name ?? product.name),
      buyPrice: product.salePrice,
      saleType: isLast && stockCnt === 0 ? 'SOLDOUT' : 'AVAILABLE',
      stockCnt,
      images: chasu && level === 0 ? [{ url: pictureOf(product, origin, chasu), main: true }] : undefined,
      children: isLast ? null : toOptionRows(product, below, level + 1, origin),
    };
  });
}

answer(productRoutes, shopEndpoints.productOptions, ({ productNo }, _, c) => {
  const product = askedProduct(productNo);
  const labels = product.optionLabels;
  const rows = toOptionRows(product, optionsOfProduct(product.id), 0, originOf(c));
  // No label gives FLAT and DEFAULT, one gives FLAT and COMBINATION, two or more give MULTI. Just
  // one of the two option fields is filled.
  const isFlat = labels.length < 2;
  return {
    selectType: isFlat ? ('FLAT' as const) : ('MULTI' as const),
    type: labels.length ? 'COMBINATION' : 'DEFAULT',
    labels: listed(labels),
    multiLevelOptions: isFlat ? null : rows,
    flatOptions: isFlat ? rows : null,
  };
});

const MOST_RECENT = 50;

answerMember(productRoutes, shopEndpoints.recentProducts, (_, person, c) => {
  // Sorting has to come before the cut, or the limit would drop recent views instead of old ones.
  const viewed = newestFirst(world.viewedProducts.where('userId', person.id));
  return toRows(
    viewed.slice(0, MOST_RECENT).map(({ productId }) => productId),
    person,
    originOf(c),
  );
});

answerMember(productRoutes, shopEndpoints.addRecentProduct, ({ productNo }, { id: userId }) => {
  // Looked up before anything is added, so an unknown product leaves no trace among the views.
  const productId = askedProduct(productNo).id;
  world.viewedProducts.add({ id: wishId(userId, productId), userId, productId, at: now() });
  return null;
});
