/*
 * Fills the cards of the widget route. The id of a card selects a function in `cards`, which gets
 * the topic, the chosen type and the member, and returns lists of products, articles or videos.
 * What differs between skin and colour lies in `topics`, so one function serves both variants of a
 * card. `productOf` and `articleOf` turn rankings and reviews into the form of the widget.
 */
import { Hono } from 'hono';
import {
  CARD_ID,
  MEDIA_TYPE,
  SHORTCUTS_ID,
  type WidgetArticle,
  type WidgetLists,
  type WidgetVideo,
} from '../../src/api/endpoints/widget';
import { efficacyDict } from '../../src/entities/cosmetic/efficacy';
import { folders } from '../../src/store/urls/folders';
import { contentAddress } from '../addresses';
import { caller } from '../caller';
import { goodsView } from '../graphql/resolvers/goods';
import { world } from '../world';
import { baseTypeId, personalColors, skinTypes } from '../world/codes/traits';
import { isLiked, reviewsOf } from '../world/derive';
import { efficaciesOf } from '../world/ingredients';
import type { Person } from '../world/people';
import { ranking, type Ranked } from '../world/rankings';
import type { Review } from '../world/reviews';
import { hasMedia } from '../world/reviewViews';
import { videosFor } from '../world/suggestions';

/** What the cards about the skin and those about colour differ in. */
const topics = {
  skin: {
    rankType: 'K',
    // Compares with undefined because 0 is a valid skin type and would fail a test for truth.
    typeOf: ({ skinType }: Person) => (skinType === undefined ? undefined : baseTypeId(skinType)),
    // The shift drops the lowest three bits, so eight neighbouring numbers share a name: 16 to 23
    // all give index 2.
    nameOf: ({ skinType }: Person) => (skinType === undefined ? undefined : skinTypes[skinType >> 3]?.[0]),
  },
  color: {
    rankType: 'D',
    // Goes from the stored id to the code, as the code is what the requested option is compared
    // with.
    typeOf: ({ personalColor }: Person) => personalColors.find(({ id }) => id === personalColor)?.code,
    nameOf: ({ personalColor }: Person) => world.codes.get(`10069_${personalColor}`)?.cdNm,
  },
};
type Topic = keyof typeof topics;
type Asked = { topic: Topic; option: string; me: Person };

/**
 * The id joins shop and goods number, so "12_10009" becomes "shopId=12&goodsNo=10009". A negative
 * shade, which means no option, is linked as 0.
 */
const linkTo = (cosmeticId: string, chasu: number) =>
  `app://product?shopId=${cosmeticId.replace('_', '&goodsNo=')}&selectedOpt=${Math.max(0, chasu)}`;

function productOf(ranked: Ranked, { topic, me }: Asked) {
  // The fields named here are used under other names or in links; the rest stays together in
  // `view`.
  const { id, shopId, goodsNo, chasu, colorNm, rgbCd, ...view } = goodsView(ranked);
  // Efficacies are looked up for the skin topic alone. Further down, those without an entry in the
  // dictionary are dropped.
  const efficacies = topic === 'skin' ? efficaciesOf(ranked.cosmetic) : [];
  return {
    id: `${id}_${chasu}`,
    link: linkTo(id, chasu),
    category: view.goodsCate,
    name: view.goodsNm,
    brandName: view.goodsBrand,
    optionName: colorNm,
    optionColor: rgbCd ? ({ type: 'RGB', value: rgbCd } as const) : undefined,
    efficacyList: efficacies.flatMap(({ efficacy }) => efficacyDict[efficacy]?.efficacyName ?? []),
    tagList: personalColors
      .filter(({ code }) => code === ranked.cateId)
      .map(({ season }) => season.replace(' ', '')),
    imageUrl: contentAddress(folders.goods, `${shopId}${goodsNo}_${chasu}.jpg`),
    reviewScore: String(view.star),
    reviewCount: String(view.reviews),
    userLiked: isLiked(me.id, { kind: 'C', id1: shopId, id2: goodsNo, extra: chasu }),
  };
}

function articleOf(
  { id, userId, cosmeticId, chasu, text, images, video }: Review,
  topic: Topic,
): WidgetArticle {
  // The writer may not be found; name and type are then empty strings and the review is still
  // shown.
  const writer = world.people.get(userId);
  return {
    mediaList: [
      ...video.map((url) => ({ type: MEDIA_TYPE.Video, url })),
      ...images.map((path) => ({
        type: MEDIA_TYPE.Image,
        url: contentAddress(folders.uploadedReviews, path),
      })),
    ],
    user: {
      imageUrl: contentAddress(folders.profile, `${userId}.jpg`),
      beautyType: (writer && topics[topic].nameOf(writer)) ?? '',
      name: writer?.nickname ?? '',
    },
    content: text,
    link: `${linkTo(cosmeticId, chasu)}&cosmeticTab=rozozaReview&reviewId=${id}`,
  };
}

/**
 * The option serves as the category of the ranking, and at most ten entries are kept.
 */
const popular = ({ topic, option }: Asked) => ranking(topics[topic].rankType, option).slice(0, 10);

/** Of what a type loves, the cosmetic that its people have shown most; their reviews come first. */
function reviewed(asked: Asked): WidgetLists {
  const { topic, option } = asked;
  // Gives 1 or 0, so that it can both filter and be subtracted when sorting. If the writer isn't
  // found, the asking member's type decides.
  const isKin = ({ userId }: Review) =>
    Number(topics[topic].typeOf(world.people.get(userId) ?? asked.me) === option);
  const [best] = popular(asked)
    .map((ranked) => {
      // Only reviews of at least 4 points with a picture or video count, for the choice of the
      // cosmetic as well as for the articles.
      const reviews = reviewsOf(ranked.cosmetic.id).filter((review) => review.point >= 4 && hasMedia(review));
      // Reviews of any type add at most 3, those of the same type 1 each without limit. Five
      // reviews with two of the type are worth 3 + 2 = 5, and three reviews all of the type are
      // worth 6 and win.
      return { ranked, reviews, worth: Math.min(3, reviews.length) + reviews.filter(isKin).length };
    })
    .sort((a, b) => b.worth - a.worth);
  // Reviews by people of the type move to the front before the list is cut to six. Sorting is
  // stable, so equals keep their order. With an empty ranking there is no `best`, and both lists
  // stay empty.
  const reviews = best?.reviews.sort((a, b) => isKin(b) - isKin(a)).slice(0, 6) ?? [];
  return {
    productList: best ? [productOf(best.ranked, asked)] : [],
    articleList: reviews.map((review) => articleOf(review, topic)),
  };
}

const products = (asked: Asked): WidgetLists => ({
  productList: popular(asked).map((ranked) => productOf(ranked, asked)),
});

/**
 * Videos are chosen by the group of the member's own type, not by the requested option: skin type
 * 17 gives 17 >> 3 = 2, personal colour 23 gives 2 as well. A member without a type gets group 0.
 */
const videos = ({ topic, me }: Asked): WidgetLists => ({
  videoList: videosFor(
    topic,
    topic === 'skin' ? (me.skinType ?? 0) >> 3 : Math.floor(Number(me.personalColor ?? 0) / 10),
  ).map(({ memId, movId, key, seconds, title, tags }): WidgetVideo => ({
    link: `app://video?memId=${memId}&movId=${movId}`,
    imageUrl: contentAddress('youtube', key, 'mqdefault.jpg'),
    duration: seconds,
    name: title,
    tagList: tags,
    user: { name: world.creators.get(memId)?.name ?? '' },
  })),
});

/**
 * The first cosmetic gives its first five-point review, the second its second and the third its
 * third. One with too few such reviews gives none, so there can be fewer than three articles.
 */
const opinions = ({ topic }: Asked): WidgetLists => ({
  articleList: ranking('C', topic === 'skin' ? '4000' : '2000')
    .slice(0, 3)
    .flatMap(({ cosmetic }, place) => reviewsOf(cosmetic.id).filter(({ point }) => point === 5)[place] ?? [])
    .map((review) => articleOf(review, topic)),
});

/**
 * The same four links for everybody, so it takes no arguments.
 */
const shortcuts = (): WidgetLists => ({
  videoList: ['personalColor', 'skinMatching', 'cosmeticMatching', 'camera'].map((name) => ({
    link: `app://${name}`,
    imageUrl: contentAddress(folders.images, 'shortcut', `${name}.png`),
    mediaUrl: contentAddress(folders.videos, 'shortcut', `${name}.mp4`),
  })),
});

/**
 * The key may be undefined because a request can lack the id; it then finds no card and ends in
 * the 404.
 */
const cards = new Map<string | undefined, (asked: Asked) => WidgetLists>([
  [SHORTCUTS_ID, shortcuts],
  [CARD_ID.RecommendReviewSkin, reviewed],
  [CARD_ID.RecommendReviewPersonalColor, reviewed],
  [CARD_ID.PopularCosmeticsSkin, products],
  [CARD_ID.PopularCosmeticsPersonalColor, products],
  [CARD_ID.RecommendVideoSkin, videos],
  [CARD_ID.RecommendVideoPersonalColor, videos],
  [CARD_ID.InduceFeedSkin, opinions],
  [CARD_ID.InduceFeedPersonalColor, opinions],
]);

export const widgetRoutes = new Hono().get('/api/v4/widget', (c) => {
  const me = caller(c);
  // The member is checked before the card, so a visitor gets 401 even for an unknown id.
  if (!me) return c.json({ message: '로그인이 필요해요.' }, 401);
  const { id, topic, option = '' } = c.req.query();
  const card = cards.get(id);
  if (!card) return c.json({ message: `There is no widget ${id}.` }, 404);
  // Any topic other than "TEXTURE", a missing one included, means colour.
  return c.json({ data: card({ topic: topic === 'TEXTURE' ? 'skin' : 'color', option, me }) });
});
