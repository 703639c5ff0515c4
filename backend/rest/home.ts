/*
 * Builds the cards of the start page, the story page a card opens, and the battle of cosmetics.
 * `cosmeticItem` and `productItem` make the small items, which `storyItem` and `pageView` then
 * combine around a story. A story card links to its id as `contentId`, and the page-view route
 * looks the story up by it. The answers are put together anew for each request, so prices, wishes
 * and remaining days are current.
 */
import { Hono } from 'hono';
import type { CardViewContent, CardViewItem, PageViewContent } from '../../src/api/v4/cards';
import { getDiscountRate } from '../../src/entities/product/price';
import { folders } from '../../src/store/urls/folders';
import { contentAddress } from '../addresses';
import { caller } from '../caller';
import { goodsView } from '../graphql/resolvers/goods';
import { openTrends } from '../graphql/resolvers/trends';
import { deliveryGroupOf } from '../shop/holdings';
import { DAY } from '../time';
import { now, world } from '../world';
import { FIRST_STORY, type Feature } from '../world/home/features';
import { buyableIn, firstShade, productPicture } from '../world/home/shelves';
import type { Person } from '../world/people';
import { hashtagsOf } from '../world/reviewTexts';
import { wishId, type ShopProduct } from '../world/shop';
import type { Trend } from '../world/trends';

const status = 'ACTIVE';

/**
 * A story has no category of its own and borrows that of its first cosmetic, which then decides
 * its hashtags and the products offered with it. Without a known cosmetic it is 0.
 */
const categoryOf = ({ cosmeticIds: [id = ''] }: Feature) => world.cosmetics.get(id)?.categoryId ?? 0;
const tagsOf = (story: Feature, count: number) => hashtagsOf(categoryOf(story)).slice(0, count);
const storyPicture = (name: string | number) => contentAddress(folders.homeBanner, `${name}.jpg`);

/**
 * Everything is read from one shade, so that picture, colour tag and the option selected by the
 * link agree.
 */
function cosmeticItem(id: string, type: string, tags: string[] = []): CardViewItem {
  const { shopId, goodsNo, chasu, goodsBrand, goodsNm, colorNm, rgbCd } = goodsView(firstShade(id));
  return {
    type,
    status,
    image: [contentAddress(folders.goods, `${shopId}${goodsNo}_${chasu}.jpg`)],
    title: goodsBrand,
    text: goodsNm,
    tagList: [{ text: colorNm, color: rgbCd }, ...tags.map((text) => ({ text }))],
    link: `app://product?shopId=${shopId}&goodsNo=${goodsNo}&selectedOpt=${chasu}`,
  };
}

/**
 * The first two tags are the discount rate and the sale price, followed by free delivery and a
 * gift where they apply. Without `me`, `like` is undefined and drops out of the JSON, which
 * differs from false for a member who has not wished for the product.
 */
const productItem = (product: ShopProduct, type: string, me?: Person): CardViewItem => ({
  type,
  status,
  image: [productPicture(product)],
  title: world.brands.get(product.brandId)?.name,
  text: product.name,
  tagList: [
    { text: String(getDiscountRate(product.price, product.salePrice)), color: '#f917f9' },
    { text: String(product.salePrice) },
    ...(deliveryGroupOf(product).fee === 0 ? [{ text: '무료배송' }] : []),
    ...(product.hasGift ? [{ text: '증정품' }] : []),
  ],
  link: `app://productDetail?productId=${product.id}`,
  like: me && world.wishes.get(wishId(me.id, product.id)) !== undefined,
});

/**
 * The card carries at most two of the story's cosmetics and one product of the same category; the
 * story page shows more.
 */
const storyItem = (story: Feature): CardViewItem => ({
  type: 'USER_CONTENT',
  status,
  image: [storyPicture(story.id)],
  title: story.title,
  text: story.line,
  tagList: tagsOf(story, 5).map((word) => ({ text: `#${word}` })),
  link: `app://pageView?contentId=${story.id}`,
  itemList: [
    ...story.cosmeticIds.slice(0, 2).map((id) => cosmeticItem(id, 'PRODUCT_COLOR')),
    ...buyableIn(categoryOf(story))
      .slice(0, 1)
      .map((product) => productItem(product, 'COMMODITY_SIMPLE')),
  ],
});

const campaignNames: Record<string, string> = { R: '체험단', P: '샘플', S: '설문' };

/**
 * Days are rounded up: with 1.2 days left the tag reads D-2, and during the last 24 hours D-1.
 */
const testerItem = ({ id, title, brandId, contentType, endsAt }: Trend): CardViewItem => ({
  type: 'TESTER_SIMPLE',
  status,
  image: [contentAddress(folders.trends, `${id}_1.jpg`)],
  title,
  text: world.brands.get(brandId)?.name,
  tagList: [
    { text: campaignNames[contentType], color: '#fff0ff' },
    { text: `D-${Math.ceil((endsAt - now()) / DAY)}`, color: '#f3f3f3' },
  ],
  link: `app://trendDetail?trendId=${id}`,
});

/**
 * The `!` requires that the world has this feature. The card list asks for `FIRST_STORY` and the
 * one after it, and if either were gone the whole card view would fail.
 */
const storyCard = (id: number) => [storyItem(world.features.get(id)!)];

/** They stand between the sections and take the place of none. */
const cardList = (): CardViewContent[] => [
  { seq: 850, status, type: 'SINGLE', itemList: storyCard(FIRST_STORY) },
  {
    seq: 1150,
    status,
    type: 'CARD_TESTER',
    title: '지금 신청할 수 있는 체험',
    itemList: openTrends().map(testerItem),
  },
  { seq: 1350, status, type: 'SINGLE_SHORT', itemList: storyCard(FIRST_STORY + 1) },
];

/**
 * These texts are the same for each story. Their number also sets how many sub-items a story page
 * has, and so how many cosmetics and numbered pictures a story needs.
 */
const chapters = [
  ['첫인상은 가볍게', '손등에 올리자마자 부드럽게 퍼져요.\n얇게 두 번 올리면 훨씬 편안해요.'],
  ['하루를 보내고 나서', '저녁까지 당김이 없었어요.\n바쁜 아침에도 자꾸 손이 가는 이유예요.'],
];

/**
 * Chapter and cosmetic are paired by position: for story 12 the second chapter links to its second
 * cosmetic and shows picture `12_2`. The cosmetic is spread first so that the chapter's own
 * picture, title and text replace those of the product.
 */
const pageView = (story: Feature, me?: Person): PageViewContent => ({
  image: storyPicture(story.id),
  title: story.title,
  text: story.line,
  tagList: tagsOf(story, 6).map((word) => ({ text: `#${word}` })),
  subItemList: chapters.map(([title, text], index) => ({
    ...cosmeticItem(story.cosmeticIds[index] ?? '', 'USER_CONTENT_SIMPLE'),
    image: [storyPicture(`${story.id}_${index + 1}`)],
    title,
    text,
  })),
  optionTitle: '이 이야기에 나온 제품',
  optionItemList: [
    ...story.cosmeticIds.map((id) => cosmeticItem(id, 'PRODUCT_VERTICAL_COLOR', tagsOf(story, 2))),
    ...buyableIn(categoryOf(story))
      .slice(0, 2)
      .map((product) => productItem(product, 'COMMODITY_VERTICAL_SIMPLE', me)),
  ],
});

/**
 * Carries the same view of a first shade as `cosmeticItem`, under the field names of the battle.
 * An empty colour picture becomes undefined, so the field is left out of the JSON.
 */
function rival(id: string) {
  const view = goodsView(firstShade(id));
  return {
    shopIdx: view.shopId,
    productIdx: view.goodsNo,
    optionNo: view.chasu,
    optionImageFileName: view.goodsChasuImg,
    colorImage: view.colorImg || undefined,
    colorName: view.colorNm,
    colorCode: view.rgbCd,
    brandName: view.goodsBrand,
    productName: view.goodsNm,
  };
}

/**
 * `orderingNo` counts from 1 in the order in which the world holds the battles.
 */
const battle = () => ({
  title: '이번 주 화장품 배틀',
  description: '둘 중 하나만 고를 수 있다면?\n후기를 보고 골라 보세요.',
  imageUrl: 'battle.jpg',
  battleItemList: world.battles.all().map(({ title, cosmeticIds }, index) => ({
    orderingNo: index + 1,
    title,
    cosmeticList: cosmeticIds.map(rival),
  })),
});

export const homeRoutes = new Hono()
  .get('/api/v4/card-view', (c) => c.json({ data: { cardList: cardList() } }))
  .get('/api/v4/battle', (c) => c.json({ data: battle() }))
  .get('/api/v4/page-view/:contentId', (c) => {
    // Features may be of other kinds than stories. Those get the same 404 as an id that does not
    // exist.
    const story = world.features.get(Number(c.req.param('contentId')));
    if (story?.kind !== 'story') return c.json({ message: '찾을 수 없는 콘텐츠예요.' }, 404);
    // The caller may be undefined here, as stories can be read without signing in. Only the wish
    // marks of the products depend on it.
    return c.json({ data: pageView(story, caller(c)) });
  });
