/*
 * Serves the shop's pages: deals, product details, past orders and the coupons of matching events.
 * Deals go through one view and are sorted into running, coming and past by their times. Coupons
 * are looked up from a product, or from a cosmetic through the products that sell it, to the
 * matching events, whose limit and the person's own copy decide whether another is issued. Nested
 * data such as videos, deal contents and coupon rates goes out as JSON text.
 */
import { folders } from '../../../src/store/urls/folders';
import { contentAddress } from '../../addresses';
import {
  copyOf,
  cosmeticIdsOf,
  issueCoupon,
  ordersOf,
  productsHolding,
  productsSelling,
} from '../../shop/holdings';
import { listed } from '../../shop/search';
import { now, stamp, world } from '../../world';
import { averagePoint, isLiked, reviewsOf } from '../../world/derive';
import type { Person } from '../../world/people';
import { creatorPicture } from '../../world/relations';
import type { Review } from '../../world/reviews';
import { reviewView } from '../../world/reviewViews';
import { wishId, type ShopProduct } from '../../world/shop';
import { matchingGrades, type MatchingEvent } from '../../world/shop/coupons';
import { couponPages, type Deal } from '../../world/shop/deals';
import { sampleProducts } from '../../world/shop/products';
import type { Resolvers } from '../resolverTypes';
import { goodsView } from './goods';

/** A product's page shows the newest few; the others are a press away. */
const REVIEWS_SHOWN = 5;

/**
 * Adds up the copies of all the event's coupons, because they share one limit: 3, 0 and 2 copies
 * make 5.
 */
const issuedCount = ({ couponIds }: MatchingEvent) =>
  couponIds.reduce((sum, id) => sum + world.issuedCoupons.where('couponId', id).length, 0);

/**
 * The number of the first coupon of the event that the person has a copy of, or undefined.
 */
const heldOf = ({ couponIds }: MatchingEvent, me: Person) => couponIds.find((id) => copyOf(id, me.id));

/**
 * The rates in info stand in the same order as couponNos and must be read by place. An event
 * without coupons leaves both fields out, since spreading 0 adds nothing.
 */
const matchCoupons = (events: readonly MatchingEvent[], me: Person) => ({
  coupons: events.map((event) => ({
    id: event.id,
    productNo: event.productId,
    ...(event.couponIds.length && {
      couponNos: event.couponIds,
      info: JSON.stringify(event.couponIds.map((id) => world.coupons.get(id)?.rate)),
    }),
    pubCount: issuedCount(event),
    pubLimit: event.limit,
    myCoupon: heldOf(event, me),
  })),
});

/**
 * A product number given twice brings its events twice.
 */
const eventsOf = (productNos: number[]) =>
  productNos.flatMap((productNo) => world.matchingEvents.where('productId', productNo));

const productNosSelling = (goodsKey: string) => productsSelling(goodsKey).map(({ id }) => id);

/** Two videos that show something of a deal. */
function videosOf(sectionNo: number) {
  // An unknown section gives an empty list, and then no video matches.
  const sold =
    world.productSections.get(sectionNo)?.productIds.map((id) => world.products.get(id)?.cosmeticId) ?? [];
  // One cosmetic in common is enough for a video to count. Its goods are later cut down to those
  // the deal sells.
  const showing = world.videos.filter(({ cosmeticIds }) => cosmeticIds.some((id) => sold.includes(id)));
  return showing.slice(0, 2).map(({ key, memId, movId, title, seconds, cosmeticIds }) => ({
    context: '타임딜',
    creator: { memId, memImg: creatorPicture(memId), memNm: world.creators.get(memId)?.name },
    video: { memId, movId, movUrl: key, movNm: title, duration: seconds },
    goods: cosmeticIds
      .filter((id) => sold.includes(id))
      .map((id) => goodsView({ cosmetic: world.cosmetics.get(id)!, chasu: 0 })),
  }));
}

const reviewStats = (reviews: readonly Review[]) => ({
  totalReview: reviews.length,
  totalImage: reviews.filter(({ images }) => images.length > 0).length,
  pointAverage: averagePoint(reviews),
});

/** A brand, or a creator who sells under their own name. */
function sellerOf({ brandId, creatorId = 0 }: ShopProduct, me: Person) {
  // A creator comes before the brand, and then brandLike is left out. If no creator is found, the
  // brand's like is looked up even when the brand itself is unknown.
  const creator = world.creators.get(creatorId);
  if (creator) return { brand: { category: 'creator', id: String(creator.id), name: creator.name } };
  const brand = world.brands.get(brandId);
  return {
    brand: brand && { category: 'brand', id: String(brandId), name: brand.name, engName: brand.englishName },
    brandLike: isLiked(me.id, { kind: 'D', id1: brandId, id2: 0, extra: 0 }),
  };
}

const dealView = ({ id, title, image, beginsAt, endsAt, content }: Deal) => ({
  section: id,
  title,
  image: contentAddress(folders.shopDetail, image),
  videos: JSON.stringify(videosOf(id)),
  begin: stamp(beginsAt),
  end: stamp(endsAt),
  content: JSON.stringify(content),
});

/**
 * A deal is past from the very moment it ends, which matches the strict comparison for running
 * deals in shopHome. One from 10:00 to 12:00 runs at 10:00 and is past at 12:00.
 */
const pastDeals = () => world.deals.filter(({ endsAt }) => endsAt <= now()).map(dealView);

export const shopResolvers = {
  shopRoot: () => ({
    meta: { open: true },
    contents: world.storeBlocks
      .all()
      .map(({ data, ...block }) => ({ ...block, data: data.length > 0 ? JSON.stringify(data) : null })),
  }),

  /** Of a deal only what is shown of it: the running one needs no title, a coming one no end. */
  shopHome() {
    const current = world.deals
      .filter(({ beginsAt, endsAt }) => beginsAt <= now() && now() < endsAt)
      .map(dealView)
      .map(({ section, content, videos, end }) => ({ section, content, videos, end }));
    const next = world.deals
      .filter(({ beginsAt }) => beginsAt > now())
      .map(dealView)
      .map(({ section, content, begin, title, image }) => ({ section, content, begin, title, image }));
    // Without a running deal, section is undefined and current is empty.
    return { section: current[0]?.section, current, next, past: pastDeals() };
  },

  shopPastSections: pastDeals,

  // Any kind but 'coupon' gives an empty list.
  shopContents: ({ kind, template }) =>
    couponPages
      .filter((page) => kind === 'coupon' && page.template === template)
      .map((page) => ({ content: JSON.stringify(page) })),

  // The product is checked first, so no wish is stored for one that doesn't exist. The id comes
  // from person and product, so asking again uses the same id.
  shopEncoreProduct({ productNo: productId }, { id: userId }) {
    if (!world.products.get(productId)) throw new Error('상품을 찾을 수 없어요.');
    world.productEncores.add({ id: wishId(userId, productId), userId, productId, at: now() });
    return null;
  },

  shopOrderHistory: (_, me) => listed(ordersOf(me.id))?.map(({ id: orderNo }) => ({ orderNo })),

  /** Of a cosmetic that nobody has reviewed, nothing is said about reviews. */
  shopProductDetail({ productNo }, me) {
    const product = world.products.get(productNo);
    if (!product || productNo === sampleProducts.bare) return null;
    // Cosmetics that can't be found are skipped, so goods may hold fewer entries than the product
    // has ids.
    const cosmetics = cosmeticIdsOf(product).flatMap((id) => world.cosmetics.get(id) ?? []);
    // Keeps the order of goods but leaves out those without reviews, so the lists of reviews can't
    // be matched to goods by place.
    const reviewed = cosmetics.filter(({ id }) => reviewsOf(id).length > 0);
    return {
      goods: cosmetics.map((cosmetic) => {
        // The count is taken out of the view so that it can be put back, with its stat, only when
        // it is above zero.
        const { reviews, ...goods } = goodsView({ cosmetic, chasu: 0 });
        return {
          ...goods,
          flags: cosmetic.flags || null,
          ...(reviews > 0 && { reviews, stat: reviewStats(reviewsOf(cosmetic.id)) }),
        };
      }),
      ...(reviewed.length && {
        reviews: reviewed.map(({ id }) =>
          reviewsOf(id)
            .toReversed()
            .slice(0, REVIEWS_SHOWN)
            .map((review) => reviewView(review, me)),
        ),
      }),
      ...sellerOf(product, me),
    };
  },

  shopProductGoods: ({ productNos }) =>
    productNos
      .flatMap((id) => world.products.get(id) ?? [])
      .map((product) => ({ productNo: product.id, goodsId: cosmeticIdsOf(product) })),

  shopGoodsProducts: ({ goodsKey }) => productsHolding(goodsKey).map(({ id }) => id),

  // A count of null or none means all events, while 0 means no event.
  shopListMatchCoupon: ({ count }, me) =>
    matchCoupons(world.matchingEvents.all().slice(0, count ?? undefined), me),

  shopProductMatchCoupon: ({ productNos }, me) => matchCoupons(eventsOf(productNos), me),

  // Goes from the cosmetic to the products that sell it, and from these to their events.
  shopGoodsMatchCoupon: ({ goodsKey }, me) => matchCoupons(eventsOf(productNosSelling(goodsKey)), me),

  /** -1: no such coupon, -2: the person has one of the event, -3: none is left, -4: the skin is unknown. */
  shopRequestMatchCoupon({ productNo, couponNo }, me) {
    const event = eventsOf([productNo]).find(({ couponIds }) => couponIds.includes(couponNo));
    // Grades belong to coupons by place: the second coupon of an event has the second grade.
    // Without an event the index is -1, which finds no grade and leads to the answer -1.
    const grade = matchingGrades[event?.couponIds.indexOf(couponNo) ?? -1];
    if (!event || !grade) return { code: -1 };
    // Comes before the limit, so that a person who has a coupon hears -2 even when none is left.
    // The test covers all coupons of the event, so a copy of one grade rules out the others.
    if (heldOf(event, me)) return { code: -2 };
    if (issuedCount(event) >= event.limit) return { code: -3 };
    if (me.skinType === undefined) return { code: -4 };
    // The checks above must come first, as this is the step that gives out a copy and so raises
    // the count held against the limit.
    issueCoupon(world.coupons.get(couponNo)!, me.id, `${grade[0]}/${productNo}`);
    return { code: 0 };
  },
} satisfies Partial<Resolvers>;
