import type { Cart, FinalPrice, OrderSheet, OrderSheetCoupons, ShoppingAddress } from './records/cart';
import type { Page } from './records/common';
import type {
  EventCoupons,
  IssuableCoupon,
  IssuedCoupon,
  MemberCoupon,
  ShoppingMoneyEntry,
} from './records/coupons';
import type {
  BoardArticle,
  BoardCategory,
  Inquiry,
  MallMeta,
  ProductInquiry,
  ShopProfile,
  ShopTerms,
  ShopToken,
} from './records/members';
import type { ClaimDetail, Order, OrderDetail, OrderStatusCounts } from './records/orders';
import type {
  ProductCard,
  ProductDetail,
  ProductOptions,
  ProductRow,
  ProductSearch,
  ProductSection,
  ProductSummary,
  ShopBrand,
  ShopCategory,
  ShopEvent,
  ShopEventSummary,
  WishState,
} from './records/products';

/** A call of the shop platform. `answer` is never set: it carries the type of the answer's body. */
export type ShopEndpoint<Answer = unknown> = {
  readonly method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Parts that begin with ":" are filled in by the caller. */
  readonly path: string;
  readonly answer?: Answer;
};

export type AnswerOf<Endpoint> = Endpoint extends ShopEndpoint<infer Answer> ? Answer : never;

const get = <Answer>(path: string): ShopEndpoint<Answer> => ({ method: 'GET', path });
const post = <Answer>(path: string): ShopEndpoint<Answer> => ({ method: 'POST', path });
// Changes and removals answer with their status alone.
const put = (path: string): ShopEndpoint<null> => ({ method: 'PUT', path });
const remove = (path: string): ShopEndpoint<null> => ({ method: 'DELETE', path });

/** Every call of the shop platform, read by the app and by the local back end. */
export const shopEndpoints = {
  exchangeToken: get<ShopToken>('/oauth/openid'),
  revokeToken: remove('/oauth/token'),
  currentToken: get<ShopToken & { expireYmdt: string }>('/openid/token'),
  mall: get<MallMeta>('/malls'),
  terms: get<ShopTerms>('/terms'),
  profile: get<ShopProfile>('/profile'),
  updateProfile: post<ShopProfile>('/profile'),

  addresses: get<{ recentAddresses: ShoppingAddress[] }>('/profile/addresses'),
  address: get<ShoppingAddress>('/profile/addresses/:addressNo'),
  createAddress: post<{ addressNo: number }>('/profile/addresses'),
  updateAddress: put('/profile/addresses/:addressNo'),
  deleteAddress: remove('/profile/addresses/:addressNo'),

  cart: get<Cart>('/cart'),
  cartSubset: get<Cart>('/cart/subset'),
  cartCount: get<{ count: number }>('/cart/count'),
  addToCart: post<{ cartNo: number }[]>('/cart'),
  updateCart: put('/cart'),
  deleteCart: remove('/cart'),

  createOrderSheet: post<{ orderSheetNo: string }>('/order-sheets'),
  orderSheet: get<OrderSheet>('/order-sheets/:orderSheetNo'),
  orderSheetPrice: post<FinalPrice>('/order-sheets/:orderSheetNo/price'),
  orderSheetCoupons: get<OrderSheetCoupons>('/order-sheets/:orderSheetNo/coupons'),
  tryCoupons: post<OrderSheetCoupons>('/order-sheets/:orderSheetNo/coupons/choice'),
  bestCoupons: get<OrderSheetCoupons>('/order-sheets/:orderSheetNo/coupons/best'),

  orders: get<Page<Order>>('/profile/orders'),
  order: get<OrderDetail>('/profile/orders/:orderNo'),
  cancelOrder: put('/profile/orders/:orderNo/cancel'),
  orderStatus: get<OrderStatusCounts>('/profile/order-status'),
  confirmPurchase: put('/profile/order-options/:orderOptionNo/confirm'),
  claim: get<ClaimDetail>('/profile/order-options/:orderOptionNo/claim'),
  claimCancellation: post<unknown>('/profile/claims/cancel'),
  claimReturn: post<unknown>('/profile/claims/return'),
  uploadImage: post<{ imageUrl: string }>('/files/images'),

  products: get<{ products: ProductCard[] }>('/products'),
  product: get<ProductDetail>('/products/:productNo'),
  productOptions: get<ProductOptions>('/products/:productNo/options'),
  searchProducts: get<ProductSearch>('/search/products'),
  searchSummary: get<ProductSummary>('/search/products/summary'),
  categories: get<{ multiLevelCategories: ShopCategory[] }>('/categories'),
  brand: get<ShopBrand>('/brands/:brandNo'),
  sections: get<ProductSection[]>('/product-sections'),
  section: get<ProductSection>('/product-sections/:sectionNo'),
  wishes: get<Page<ProductRow>>('/profile/wishes'),
  toggleWishes: post<WishState[]>('/profile/wishes'),
  recentProducts: get<ProductRow[]>('/profile/recent-products'),
  addRecentProduct: post<unknown>('/profile/recent-products'),
  events: get<{ eventNo: number; label: string }[]>('/events'),
  event: get<ShopEvent>('/events/:eventNo'),
  searchEvents: get<ShopEventSummary[]>('/search/events'),

  coupons: get<Page<MemberCoupon>>('/profile/coupons'),
  couponSummary: get<{ usableCouponCnt: number }>('/profile/coupons/summary'),
  issueCoupon: post<IssuedCoupon>('/coupons/:couponNo'),
  productCoupons: get<IssuableCoupon[]>('/products/:productNo/coupons'),
  issueProductCoupons: post<{ issuedCoupons: IssuedCoupon[] }>('/products/:productNo/coupons'),
  issueEventCoupons: post<EventCoupons>('/events/:eventNo/coupons'),
  shoppingMoney: get<{ totalAvailableAmt: number }>('/profile/shopping-money'),
  shoppingMoneyHistory: get<{ totalAmt: number; items: ShoppingMoneyEntry[] }>(
    '/profile/shopping-money/history',
  ),

  boardCategories: get<BoardCategory[]>('/boards/:boardNo/categories'),
  boardArticles: get<Page<BoardArticle>>('/boards/:boardNo/articles'),
  boardArticle: get<{ content: string }>('/boards/:boardNo/articles/:articleNo'),
  inquiries: get<Page<Inquiry>>('/inquiries'),
  createInquiry: post<{ inquiryNo: number }>('/inquiries'),
  memberProductInquiries: get<Page<ProductInquiry>>('/profile/product-inquiries'),
  productInquiries: get<Page<ProductInquiry>>('/products/:productNo/inquiries'),
  createProductInquiry: post<{ inquiryNo: number }>('/products/:productNo/inquiries'),
};
