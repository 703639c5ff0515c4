/*
 * Builds the sections of Home, one function for each, which reads the world and returns rows;
 * those that show people or their writing also take the reader, so that blocks count.
 * `homeContents` goes through the `sections` table, runs the functions asked for and sends their
 * rows as JSON text. The rows of photo reviews, creators and videos come from exported helpers,
 * which the resolvers in `home` use as well.
 */
import { world } from '../../world';
import { skinTypes } from '../../world/codes/traits';
import { nicknameOf, picturesOf } from '../../world/derive';
import type { Feature } from '../../world/home/features';
import {
  buyable,
  buyableIn,
  discountedByMatching,
  firstShade,
  productPicture,
} from '../../world/home/shelves';
import type { Person } from '../../world/people';
import { creatorPicture, hasBlocked } from '../../world/relations';
import type { Review } from '../../world/reviews';
import { ageGroupOf, sortReviews } from '../../world/reviewViews';
import type { ShopProduct } from '../../world/shop';
import { couponNo, matchingGrades } from '../../world/shop/coupons';
import type { Video } from '../../world/videos';
import type { Asked } from '../resolverTypes';
import { namesOf } from './cosmetics';
import { visiblePosts } from './feeds';
import { goodsView } from './goods';
import { openTrends, trendGoods } from './trends';

/**
 * The second value of the first grade, so the order of `matchingGrades` decides which rate the
 * promotions show.
 */
const [[, BEST_MATCHING_RATE]] = matchingGrades;
/** The shop has dropped it since the editors chose it. */
const UNKNOWN_PRODUCT = 129_999_999;

const goodsRow = (id: string) => goodsView(firstShade(id));
/**
 * Sorts `rows` in place, so the array passed in changes its order too. Rows of equal measure keep
 * theirs.
 */
const most = <Row>(rows: Row[], count: number, measure: (row: Row) => number) =>
  rows.sort((a, b) => measure(b) - measure(a)).slice(0, count);

const banners = () =>
  world.features.where('kind', 'banner').map(({ id, title, line, link, isForNew }) => ({
    id,
    title,
    subTitle: line,
    link,
    image: `${id}.jpg`,
    showType: isForNew ? 'new' : 'all',
    showOsType: 'all',
  }));

/** The products of a hot content that sells. */
export function productsOf({ sells, cosmeticIds: [first = ''] }: Feature) {
  if (sells === 'matching') return discountedByMatching().slice(0, 3);
  // Goods from the category of the first cosmetic; category 0 stands in when that cosmetic is
  // unknown.
  if (sells === 'empty') return buyableIn(world.cosmetics.get(first)?.categoryId ?? 0).slice(0, 3);
  // Other values of `sells` draw on the products of the serum coupon. Without `sells`, or without
  // that coupon, nothing is offered and the result is empty.
  const offered = sells ? (world.coupons.get(couponNo.serumRate)?.productIds ?? []) : [];
  return buyable(({ id }) => offered.includes(id)).slice(0, 3);
}

function hotProduct(product: ShopProduct, { sells }: Feature) {
  const { shopId, goodsNo, goodsNm, goodsBrand, goodsBrandId } = namesOf(
    world.cosmetics.get(product.cosmeticId)!,
  );
  // The discount is the plain difference: a price of 20000 with a sale price of 17000 gives 3000.
  // The promotion names the best rate, not the one that the reader would reach.
  return {
    id: product.id,
    goodsNm: product.name,
    brand_name_ko: goodsBrand,
    imageUrl: [productPicture(product)],
    sale_price: product.price,
    discounted_price: product.salePrice,
    immediate_discount_amt: product.price - product.salePrice,
    promotion_text: product.isMatchingDiscount ? BEST_MATCHING_RATE : null,
    couponId: sells === 'coupon' ? couponNo.serumRate : null,
    cosmetic: {
      shopId,
      goodsNo,
      optionNo: 0,
      goodsName: goodsNm,
      brandId: goodsBrandId,
      brandName: goodsBrand,
    },
  };
}

/**
 * A hot that sells fills `product` and leaves `goods` empty; one that doesn't sell does the
 * reverse. `buttonType` is 'empty' for both no `sells` and an 'empty' one, so `isProduct` tells
 * them apart.
 */
const hots = () =>
  world.features.where('kind', 'hot').map((hot) => ({
    id: hot.id,
    title: hot.title,
    subTitle: hot.line,
    info: hot.line,
    image: `${hot.id}.jpg`,
    video: hot.hasVideo ? `${hot.id}.mp4` : '',
    isRandom: hot.place ? 'N' : 'Y',
    sequence: hot.place,
    link: hot.link,
    sticker: hot.sticker,
    ad_id: hot.adId,
    isAd: Boolean(hot.adId),
    isAdMark: Boolean(hot.adId),
    isProduct: Boolean(hot.sells),
    buttonType: hot.sells ?? 'empty',
    goods: hot.sells ? [] : hot.cosmeticIds.map(goodsRow),
    product: productsOf(hot).map((product) => hotProduct(product, hot)),
  }));

/**
 * A single row that holds up to six products. Each shows its own sale price beside the same best
 * rate.
 */
const matching = () => [
  {
    title: '나와 잘 맞을수록 커지는 할인,\n지금 매칭해 보세요',
    items: discountedByMatching()
      .slice(0, 6)
      .map((product) => {
        const { shopId, goodsNo, goodsBrand } = namesOf(world.cosmetics.get(product.cosmeticId)!);
        return {
          productId: product.id,
          productImage: productPicture(product),
          productName: product.name,
          brandName: goodsBrand,
          sellPrice: product.salePrice,
          sellPercent: BEST_MATCHING_RATE,
          shopId,
          goodsNo,
        };
      }),
  },
];

/**
 * The order matters, since `shop` adds the unknown product to the last shelf.
 */
const shelves: [title: string, categoryId: number][] = [
  ['건조한 날엔 이것부터,\n장바구니 단골 크림', 4020],
  ['바르자마자 생기,\n요즘 잘 나가는 틴트', 2020],
  ['매일 쓰니까 넉넉하게,\n순한 토너 모음', 4010],
];

const shop = () =>
  shelves.map(([title, categoryId], index) => {
    const products = buyableIn(categoryId)
      .slice(0, 2)
      .map(({ id }) => id);
    // Has to come before `items` is derived from `products`, so that both lists carry the id.
    if (index === shelves.length - 1) products.push(UNKNOWN_PRODUCT);
    return { title, products, items: products.map((productId) => ({ productId })) };
  });

/**
 * Each side of a battle gets a row. The battle's id and title are spread last and replace the
 * cosmetic's id, so the rows of one battle share them.
 */
const versus = () =>
  world.battles
    .all()
    .flatMap(({ id, title, cosmeticIds }) => cosmeticIds.map((one) => ({ ...goodsRow(one), id, title })));

/**
 * The picture is that of the option named by the goods' id and option number, and replaces any
 * that `trendGoods` gave.
 */
const trends = () =>
  openTrends().map((trend) => ({
    link: { link: 'trendDetail', trendId: trend.id },
    title: trend.title,
    image: `${trend.id}.jpg`,
    goods: trendGoods(trend).map((goods) => ({
      ...goods,
      goodsChasuImg: picturesOf(world.options.get(`${goods.id}_${goods.option}`)),
    })),
  }));

/** As much of a text as fits on a picture. */
const headline = (text: string) => text.split(/[.!\n]/)[0]?.slice(0, 30) ?? '';

/**
 * Takes open posts with a picture and without votes. An untitled one is headed by the start of its
 * note, up to a full stop, exclamation mark or line break: 'Love it! Again' gives 'Love it'.
 */
const feeds = (me: Person) =>
  visiblePosts(me, 'pop')
    .filter(({ images, votes, isOpen }) => isOpen && images.length > 0 && votes.length === 0)
    .slice(0, 15)
    .map(({ id, userId, section, title, note, images: [image], hashtags: [tip] }) => ({
      id,
      userId,
      nick: nicknameOf(userId),
      section,
      title: title || headline(note),
      image,
      tip,
    }));

/** The best-loved reviews with photos that somebody may see. */
export const photoReviews = (me: Person): Review[] =>
  sortReviews(
    world.reviews.filter(
      ({ useYn, thumbnails, userId }) => useYn === 'Y' && thumbnails.length > 0 && !hasBlocked(me.id, userId),
    ),
    'pop',
  );

/**
 * The reader's own reviews stay in, unlike in `homeReview`. Each cosmetic must be in the world.
 */
const reviews = (me: Person) =>
  photoReviews(me)
    .slice(0, 10)
    .map(({ id, userId, cosmeticId, comment, text, images: [image] }) => {
      const { shopId, goodsNo } = world.cosmetics.get(cosmeticId)!;
      const title = comment || headline(text);
      return { id, shopId, goodsNo, userId, nick: nicknameOf(userId), title, image, tip: '베스트 리뷰' };
    });

/**
 * Shifting by 3 turns a skin type into its group: 13 gives 1. A missing one counts as -8, which
 * gives -1, where no group is found, and the filter then drops the blank.
 */
const influencers = (me: Person) =>
  most(
    world.people.filter(
      ({ id, nickname, useYn }) => nickname !== '' && useYn === 'Y' && !hasBlocked(me.id, id),
    ),
    8,
    ({ id }) => world.follows.where('followeeId', id).length,
  ).map((person) => ({
    title: '요즘 주목받는 큅플루언서',
    userId: person.id,
    nick: person.nickname,
    profile: [`${ageGroupOf(person)}대`, skinTypes[(person.skinType ?? -8) >> 3]?.[0]].filter(Boolean),
  }));

export function popularCreators() {
  const videosBy = (memId: number) => world.videos.where('memId', memId);
  // Only the first cosmetic of a video counts, and of its category only the part before the first
  // slash.
  const topicsOf = (memId: number) =>
    videosBy(memId).flatMap(({ cosmeticIds: [id = ''] }) =>
      namesOf(world.cosmetics.get(id)!).goodsCate.split('/', 1),
    );
  // The set keeps the order in which topics are met, so the tags are the first two different
  // topics, not the most frequent.
  return most(world.creators.all(), 8, ({ id }) => videosBy(id).length).map(({ id, name }) => ({
    title: '이번 주 인기 크리에이터',
    memId: id,
    memNm: name,
    memImg: creatorPicture(id),
    memTag: [...new Set(topicsOf(id))].slice(0, 2),
  }));
}

/**
 * `context` is the category of the first cosmetic and undefined for a video that shows none.
 * `model` is passed through as the caller's label.
 */
export function videoRow({ key, memId, movId, title, seconds, cosmeticIds }: Video, model: string) {
  const goods = cosmeticIds.slice(0, 3).map(goodsRow);
  return {
    model,
    context: goods[0]?.goodsCate,
    category: 'video',
    creator: { memId, memImg: creatorPicture(memId), memNm: world.creators.get(memId)?.name ?? '' },
    video: { memId, movId, movUrl: key, movNm: title, duration: seconds },
    goods,
  };
}

/**
 * The time serves as the measure, so these are the three newest videos.
 */
const editorsVideos = () =>
  most(world.videos.all(), 3, ({ at }) => at).map((video) => videoRow(video, 'editor'));

/**
 * The place in this table becomes `sequence`, even if one kind alone is asked for: `hot` still
 * gets 2. The first entry of a row is what `kind` is compared with.
 */
const sections: [categ: string, rows: (me: Person) => unknown[], title?: string][] = [
  ['banner', banners],
  ['hot', hots],
  ['matching', matching],
  ['trends', trends],
  ['shop', shop],
  ['versus', versus],
  ['feeds', feeds],
  ['qivfluencer', influencers],
  ['review', reviews],
  ['creator', popularCreators],
  ['video', editorsVideos, '에디터가 고른 영상'],
];

/** What the editors put on Home, in their order. */
export const homeContents = ({ kind }: Asked<'homeContents'>, me: Person) =>
  sections.flatMap(([categ, rows, title], index) =>
    kind && kind !== categ ? [] : { categ, title, sequence: index + 1, content: JSON.stringify(rows(me)) },
  );
