/*
 * Lists tour rows for the store, its events, categories, coupons and product pages. Product rows
 * take their ids from named samples or from the world's matching events, and `press` opens the tab
 * or button to be seen. Two CommerceHome rows change what the backend answers in `before`, so that
 * the page has no products or no deal.
 */
import { shopPicture } from '../../../backend/shop/cards';
import { sampleProducts } from '../../../backend/world/shop/products';
import { shelf } from '../../../backend/world/shop/shelves';
import { tour, type Hands, type Sample } from './guide';

/**
 * A string matches any part of the name, and a pattern can pick out a label with more text around
 * it. `first()` settles the case of several matches.
 */
const press =
  (role: 'tab' | 'button', name: string | RegExp) =>
  ({ page }: Hands) =>
    page.getByRole(role, { name }).first().click();
/**
 * Shared by two rows that press different buttons on the same product page.
 */
const withCoupons = { productId: sampleProducts.withCoupons };
/**
 * Counts from zero in the order of `all()`. The rows ask for 0, 1 and 2, so the world needs at
 * least three matching events; a missing one throws when its `productId` is read.
 */
const matching =
  (index: number) =>
  ({ world }: Sample) => ({ productId: world.matchingEvents.all()[index]!.productId });

tour([
  { route: 'Store' },
  { route: 'Store', name: 'exhibition', step: press('tab', '립 위크') },
  { route: 'ShopEvent', params: { eventNo: 1 } },
  { route: 'ShopEvent', name: 'coupon zone', params: { eventNo: 1161 } },
  { route: 'ShopEvent', name: 'places alone', params: { eventNo: 3 } },
  { route: 'ShopEvent', name: 'sections first', params: { eventNo: 4 }, step: press('tab', '바디') },
  { route: 'CommerceCategory', params: { categoryId: shelf.tint, showBanner: true } },
  {
    route: 'CommerceCategory',
    name: 'empty',
    params: { categoryId: shelf.tools, discount: true },
    step: press('button', '추천순'),
  },
  { route: 'ProductSection', params: { sectionNo: 301 } },
  { route: 'RecentProducts' },
  { route: 'ShopList' },
  {
    route: 'ShopBannerList',
    // The picture addresses depend on the backend's url, so the banners are built when the hands
    // are known.
    params: ({ backend }) => ({
      banners: [
        {
          id: '1',
          title: '속까지 차오르는 수분',
          image: { uri: shopPicture('square_serum.jpg', backend.url) },
        },
        {
          id: '2',
          title: '입술에 물드는 한 주',
          image: { uri: shopPicture('square_lips.jpg', backend.url) },
        },
      ],
    }),
  },
  {
    route: 'DetailAgreementInformation',
    params: {
      content: {
        mainTitle: '개인정보 제공 동의',
        content: '경품을 보내는 데에만 쓰고, 행사가 끝나면 지워요.',
      },
    },
  },
  { route: 'MyCoupon' },
  { route: 'MyCoupon', name: 'empty', as: 'fresh member' },
  { route: 'ExpiredCoupon' },
  { route: 'ProductDetail', params: withCoupons, step: press('button', /18,850/) },
  { route: 'ProductDetail', name: 'coupons', params: withCoupons, step: press('button', '쿠폰 받기') },
  { route: 'ProductDetail', name: 'matching', params: matching(1), step: press('tab', '문의') },
  { route: 'ProductDetail', name: 'matched', params: matching(0) },
  {
    route: 'ProductDetail',
    name: 'set',
    params: { productId: sampleProducts.setOfThree },
    step: press('tab', /리뷰/),
  },
  {
    route: 'ProductDetail',
    name: 'stopped',
    params: { productId: sampleProducts.stopped },
    step: press('tab', /리뷰/),
  },
  { route: 'ProductDetail', name: 'description', params: matching(2), step: press('tab', '상품 정보') },
  { route: 'ProductDetail', name: 'bare', params: { productId: sampleProducts.bare } },
  { route: 'ProductDetail', name: 'of a creator', params: { productId: sampleProducts.ofCreator } },
  { route: 'CommerceHome' },
  {
    route: 'CommerceHome',
    name: 'without products',
    // Names just `products`, as an empty list, for any section under this path.
    before: ({ backend }) => backend.rule({ path: '/shop/product-sections/*', merge: { products: [] } }),
  },
  {
    route: 'CommerceHome',
    name: 'no deal',
    // Spells out a whole GraphQL answer instead: no section, and no deals among the current, next
    // or past ones.
    before: ({ backend }) =>
      backend.rule({
        field: 'shopHome',
        json: { data: { shopHome: { section: null, current: [], next: [], past: [] } } },
      }),
  },
]);
