/*
 * Builds the sample adverts from cosmetics, options, brands and categories that must be seeded
 * before. Fixed banners come first, then goods, brand and search adverts drawn with one random
 * generator, then those of `homeAds` and `matchingAds`, and last a tint for each personal colour.
 * `item` gives the advertised cosmetics one common shape. Position matters: ids and sequence
 * numbers come from it, and the draws share a generator in the order in which the rows are built.
 */
import type { Brand } from './brands';
import { subId, topCategories } from './categories';
import type { Category } from './categories';
import { concerns } from './codes/ranks';
import { skinTypes } from './codes/traits';
import { personalColors } from './codes/traits';
import { colorFit } from './colorTypes';
import type { Cosmetic, CosmeticOption } from './cosmetics';
import { sampleEvents } from './events/drafts';
import { homeAds } from './home/ads';
import { matchingAds } from './matchingAds';
import { createRandom } from './random';
import { shelf } from './shop/shelves';
import { SERUM_MAGAZINE } from './trends';

/**
 * What `json` and `filter` hold depends on the row. In those written out here, a banner has a link
 * object in `json` and the other kinds a list of goods; `filter` has codes or names as text, or
 * the brand itself for a brand advert.
 */
export type Advertisement = {
  id: number;
  kind: 'goods' | 'banner' | 'brand' | 'search';
  placement: string;
  data: string;
  json: unknown;
  filter: unknown[];
  context: string;
  sequence: number;
  info: string;
};

type Sources = {
  cosmetics: Cosmetic[];
  options: CosmeticOption[];
  brands: Brand[];
  categories: Category[];
};

/**
 * Filters hold text, hence `String`. `subId` supplies the ids, so the pads come out as '4100',
 * their own id, and not as a number counted from their place.
 */
const everyCategory = topCategories.flatMap((top) => top.subs.map((_, index) => String(subId(top, index))));

const everySkin = skinTypes.map(([name]) => name);

/**
 * The last element becomes the advert's `filter`. Ranking banners mix category ids, colour codes
 * and concern ids there, all as text; an empty list names no particular target.
 */
const banners: [placement: string, image: string, info: string, link: object, filter: string[]][] = [
  [
    'ranking',
    'rank_serum.png',
    '수분 세럼 기획전',
    { link: 'shopEvent', eventNo: 1 },
    ['4010', '4020', '4030'],
  ],
  [
    'ranking',
    'rank_lip.png',
    '물빛 틴트 모음',
    { link: 'shopEvent', eventNo: 2, adYn: 'Y' },
    ['2010', '2020', '3010'],
  ],
  [
    'ranking',
    'rank_tone.png',
    '내 톤에 맞는 립',
    { link: 'shopEvent', eventNo: 2 },
    personalColors.map(({ code }) => code),
  ],
  [
    'ranking',
    'rank_season.png',
    '계절별 색조 추천',
    { link: 'shopEvent', eventNo: 2, adYn: 'Y' },
    ['D1', 'D2', 'D3', 'D4'],
  ],
  [
    'ranking',
    'rank_calming.png',
    '진정 케어 주간',
    { link: 'shopEvent', eventNo: 1, adYn: 'Y' },
    concerns.map(({ id }) => id),
  ],
  [
    'ranking',
    'rank_all.png',
    '리뷰 쓰고 포인트 받기',
    { link: 'eventdetail', idx: sampleEvents.reviews },
    [...everyCategory, 'D1', 'D2', 'D3', 'D4', ...concerns.map(({ id }) => id)],
  ],
  ['homeFront', 'home_picks.png', '이번 주 픽', { link: 'commerceHome' }, []],
  ['homeFront', 'home_suncare.png', '선케어 준비', { link: 'shopEvent', eventNo: 3, adYn: 'Y' }, []],
  ['skinMatching', 'skin_result.png', '내 피부 맞춤 케어', { link: 'shopEvent', eventNo: 1 }, everySkin],
  [
    'cosmeticMatching',
    'cosmetic_matching.png',
    '성분으로 고르는 세럼',
    { link: 'trendDetail', trendId: SERUM_MAGAZINE },
    [],
  ],
  ['personalColor', 'color_result.png', '퍼스널컬러 립 키트', { link: 'shopEvent', eventNo: 2 }, []],
  [
    'search',
    'search_new.png',
    '새로 들어온 브랜드',
    { link: 'commerceCategory', categoryId: shelf.makeUp, sort: 'SALE_YMD' },
    [],
  ],
  ['intro', 'intro_spring.png', '환절기 보습', { link: 'eventdetail', idx: sampleEvents.pouch }, []],
];

export function seedAdvertisements({ cosmetics, options, brands, categories }: Sources): Advertisement[] {
  // A draw added ahead of the others can change what the later ones pick.
  const random = createRandom(5);
  const item = (cosmetic: Cosmetic) => {
    // The first option in the list stands for the cosmetic. Without any, the number becomes 0 and
    // the name empty, while `rgbCd` stays undefined.
    const option = options.find(({ cosmeticId }) => cosmeticId === cosmetic.id);
    return {
      shopId: cosmetic.shopId,
      goodsNo: cosmetic.goodsNo,
      optionNo: option?.chasu ?? 0,
      goodsNm: cosmetic.name,
      optionNm: option?.name ?? '',
      rgbCd: option?.rgb,
      brandId: cosmetic.brandId,
      brandNm: brands.find(({ id }) => id === cosmetic.brandId)?.name,
      categoryId: cosmetic.categoryId,
      categoryName: categories.find(({ id }) => id === cosmetic.categoryId)?.name,
      flags: cosmetic.flags,
    };
  };

  // Taking just option 1 of each cosmetic in category 2020 lets every tint compete with a single
  // shade, so one with many shades gets no extra chances.
  const tints = options.filter(
    ({ chasu, cosmeticId }) =>
      chasu === 1 && cosmetics.some(({ id, categoryId }) => id === cosmeticId && categoryId === 2020),
  );
  /** The tint whose first shade suits a personal colour best. */
  function tintFor(code: string) {
    // Best fit first; `toSorted` leaves `tints` as it was, and equal fits keep their order. The
    // result is a list so that the caller can map it: with no tints, `best` is undefined and the
    // list is empty.
    const [best] = tints.toSorted((a, b) => colorFit(b.rgb, code) - colorFit(a.rgb, code));
    return cosmetics.filter(({ id }) => id === best?.cosmeticId);
  }

  const rows: Omit<Advertisement, 'id' | 'sequence'>[] = [
    ...banners.map(([placement, data, info, json, filter]) => ({
      kind: 'banner' as const,
      placement,
      data,
      json,
      filter,
      context: 'default',
      info,
    })),
    ...['search', 'ranking', 'skinMatching'].map((placement) => ({
      kind: 'goods' as const,
      placement,
      data: '',
      json: random
        .some(
          cosmetics.filter(({ flags }) => flags === 1),
          4,
        )
        .map(item),
      filter: placement === 'skinMatching' ? everySkin : [],
      context: 'default',
      info: `${placement} 추천 제품`,
    })),
    ...random.some(brands, 3).map((brand) => ({
      kind: 'brand' as const,
      placement: 'search',
      data: '',
      json: random
        .some(
          cosmetics.filter(({ brandId }) => brandId === brand.id),
          5,
        )
        .map(item),
      filter: [{ brandId: brand.id, brandNm: brand.name }],
      context: 'brand',
      info: brand.name,
    })),
    {
      kind: 'search',
      placement: 'search',
      data: '요즘 많이 찾는 수분 세럼, 궁금하세요?',
      json: random.some(cosmetics, 1).map(item),
      filter: [],
      context: 'search',
      info: '검색창 광고',
    },
    ...homeAds(cosmetics, item),
    ...matchingAds(cosmetics, brands, item),
    ...personalColors.map(({ code }) => ({
      kind: 'goods' as const,
      placement: 'personalColor',
      data: '',
      json: tintFor(code).map(item),
      filter: [code],
      context: 'default',
      info: `${code} 추천 틴트`,
    })),
  ];

  // Ids start at 9001 and sequences at 1. The 13 banners take 9001 to 9013, so the first goods
  // advert, at index 13, gets id 9014 and sequence 14. A row put in the middle renumbers all that
  // follow.
  return rows.map((row, index) => ({ id: 9001 + index, sequence: index + 1, ...row }));
}
