/*
 * Fills the personal parts of Home with goods, videos and reviews, choosing by what somebody
 * liked, matched or opened and falling back to popular ones. Goods pass through `card`, which adds
 * efficacy names to the shared goods row. Clicks that `eventContentView` records come back through
 * `lookedAtBy` and shape later answers of `homeGoods`.
 */
import { SKIN_MATCH_POSSIBLE_CATE_CODES } from '../../../src/store/constants/app';
import { world } from '../../world';
import { personalColors } from '../../world/codes/traits';
import type { Cosmetic } from '../../world/cosmetics';
import { bestFor } from '../../world/goodsMatches';
import { efficacyNames } from '../../world/home/ads';
import type { Person } from '../../world/people';
import { ranking, type Ranked } from '../../world/rankings';
import type { Resolvers } from '../resolverTypes';
import { goodsView } from './goods';
import { homeContents, photoReviews, popularCreators, videoRow } from './homeContents';

const GROUP = 10;

const card = (ranked: Pick<Ranked, 'cosmetic' | 'chasu'>) => ({
  ...goodsView(ranked),
  efficacy: efficacyNames(ranked.cosmetic),
});

/**
 * Likes of other kinds lie among the same records, and a liked cosmetic that the world doesn't
 * hold is dropped.
 */
const likedBy = (me: Person) =>
  world.likes
    .where('userId', me.id)
    .filter(({ kind }) => kind === 'C')
    .flatMap(({ id1, id2 }) => world.cosmetics.get(`${id1}_${id2}`) ?? []);

/** What somebody has matched, then the recommendations that they opened. */
const lookedAtBy = (me: Person) =>
  [
    ...world.goodsMatches.where('userId', me.id).map(({ cosmeticId }) => cosmeticId),
    ...world.contentViews
      .where('userId', me.id)
      .filter(({ content, eventType }) => content === 'user_product' && eventType === 'click')
      .map(({ item }) => item.split('_', 2).join('_')),
  ].flatMap((id) => world.cosmetics.get(id) ?? []);

/** More of the kinds that somebody went for last; what everybody loves where they went for nothing. */
function groupsLike(chosen: Cosmetic[], context: string, without: string, topCategory: number) {
  // A repeated key keeps its first place in a Map but takes the last value: categories 1, 2, 1
  // with cosmetics A, B, C give C, B. The last three of these become parents.
  const parents = [...new Map(chosen.map((one) => [one.categoryId, one])).values()].slice(-3);
  // With nothing chosen, the single undefined still makes one group, without a parent and from
  // `topCategory`.
  return (parents.length > 0 ? parents : [undefined]).map((parent) => ({
    context: parent ? context : without,
    model: parent ? 'similar' : 'popular',
    category: 'goods',
    parent: parent && card({ cosmetic: parent, chasu: 0 }),
    goods: ranking('C', String(parent?.categoryId ?? topCategory))
      .filter(({ cosmetic }) => cosmetic !== parent)
      .slice(0, GROUP)
      .map(card),
  }));
}

export const homeResolvers = {
  homeContents,

  feedsPopularContents: () => ({ content: JSON.stringify(popularCreators()) }),

  eventContentView({ content, eventType, items }, me) {
    // `lookedAtBy` reads the first two parts of an item as the id of a cosmetic, so '7_31_2'
    // counts as '7_31'.
    for (const item of items) {
      world.contentViews.add({ id: world.contentViews.nextId(), userId: me.id, content, eventType, item });
    }
    return null;
  },

  homeVideo(_, me) {
    const liked = new Set(likedBy(me).map(({ id }) => id));
    const near = world.videos.filter(({ cosmeticIds }) => cosmeticIds.some((id) => liked.has(id)));
    // Without a video that shows something liked, all videos stand in. The duration goes out as
    // text here, while the `video` section of `homeContents` keeps it a number.
    return (near.length > 0 ? near : world.videos.all())
      .slice(0, 5)
      .map((one) => videoRow(one, 'similar'))
      .map(({ video, ...row }) => ({ ...row, video: { ...video, duration: String(video.duration) } }));
  },

  // Takes places 11 to 20 among the reviews of others. The `review` section of `homeContents`
  // shows the first ten of the same order, so with unchanged data no review is in both.
  homeReview: (_, me) =>
    photoReviews(me)
      .filter(({ userId }) => userId !== me.id)
      .slice(GROUP, 2 * GROUP)
      .map(({ id, cosmeticId, chasu, text, hashtags, thumbnails, video }, index) => ({
        // Not every cosmetic has a brand.
        goods: {
          ...card({ cosmetic: world.cosmetics.get(cosmeticId)!, chasu }),
          ...(index === 1 && { goodsBrand: null }),
        },
        review: {
          id,
          note: text,
          hashtags: JSON.stringify(hashtags),
          thumbnails: JSON.stringify(thumbnails),
          video: JSON.stringify(video),
        },
      })),

  // Any kind other than these two gives both sets, the clicked ones first.
  homeGoods: ({ kind }, me) => [
    ...(kind === 'like' ? [] : groupsLike(lookedAtBy(me), 'click', 'nonClick', 4000)),
    ...(kind === 'click' ? [] : groupsLike(likedBy(me), 'like', 'nonLike', 2000)),
  ],

  homeUserGoods(_, me) {
    // Somebody without a known personal colour gets the ranking of category 2000 instead, and rows
    // whose `personalColor` is undefined.
    const color = personalColors.find(({ id }) => id === me.personalColor);
    return {
      context: color?.season ?? '요즘 인기',
      model: color ? 'personalColor' : 'popular',
      category: 'goods',
      goods: (color ? ranking('D', color.code) : ranking('C', '2000'))
        .slice(0, GROUP)
        .map((ranked) => ({ ...card(ranked), personalColor: color?.season })),
    };
  },

  homeSkinMatchGoods(_, { skinType }) {
    // Compared with undefined because 0 is a skin type too; without one there is nothing to rank
    // by.
    if (skinType === undefined) return {};
    const best = (categoryId: number) => bestFor(skinType, world.cosmetics.where('categoryId', categoryId));
    // Up to five of each category in the order of the list, so the goods are grouped by category,
    // not ranked as a whole.
    return {
      category: String(skinType),
      goods: SKIN_MATCH_POSSIBLE_CATE_CODES.flatMap((categoryId) => best(categoryId).slice(0, 5)).map(
        ({ cosmetic }) => card({ cosmetic, chasu: 0 }),
      ),
    };
  },
} satisfies Partial<Resolvers>;
