/*
 * Pairs the shop's calls with their method, path and the types of what is sent and answered; the
 * request helpers infer their own types from the entry they get. A name after a colon in a path is
 * filled from the field of that name in the sent object, and the remaining fields become the query
 * or the JSON body. `requestPost` passes `once` on, so that the same content sent again after a
 * lost answer counts as the same press. Removals need no such mark, because `externalRequest`
 * treats DELETE that way by itself. Answers typed as ragged or with gaps may lack lists.
 */
import { get, own, post, remove } from '../endpoints/endpoint';
import type { Gaps } from '../endpoints/shapes';
import type {
  BuyingItem,
  CartCountChange,
  CouponChoice,
  FinalPrice,
  FinalPriceRequest,
  OrderSheet,
  OrderSheetCoupons,
  ParcelAddress,
  RaggedCart,
  ShoppingAddress,
} from './records/cart';
import type { PageQuery, RaggedPage } from './records/common';
import type {
  CouponQuery,
  EventCoupons,
  IssuableCoupon,
  IssuedCoupon,
  MemberCoupon,
  ProductCoupons,
  ShoppingMoneyPage,
  ShoppingMoneyQuery,
} from './records/coupons';
import type {
  BoardArticle,
  BoardCategory,
  BoardQuery,
  Inquiry,
  InquiryQuery,
  MallMeta,
  MyProductInquiry,
  NewInquiry,
  ProductInquiry,
  ShopProfile,
  ShopTerms,
  ShopToken,
} from './records/members';
import type {
  ClaimDetail,
  ClaimRequest,
  OrderDetail,
  OrderDetailQuery,
  OrderQuery,
  OrderStatusCounts,
  RaggedOrder,
  ReturnRequest,
} from './records/orders';
import type {
  FoundProduct,
  ProductCard,
  ProductDetail,
  ProductOptions,
  ProductSearchQuery,
  ProductSectionQuery,
  ProductSummaryQuery,
  RaggedCategory,
  RaggedSection,
  RaggedSummary,
  RecentProductsQuery,
  ShopBrand,
  ShopEvent,
  ShopEventSummary,
  WishState,
} from './records/products';

/**
 * For calls that need no data: callers pass `{}`, and the type refuses any field with a value, so
 * nothing can slip into the query unnoticed. Where all fields are merely optional, the entry names
 * a query type instead, as `coupons` does. It is unrelated to `null` as the answer type, which is
 * what `requestChange` and `requestDelete` ask for, since they go by the status and leave the body
 * unread.
 */
type Nothing = Record<string, never>;
/**
 * The field has to be spelled like `:productNo` in the paths, or it would not be put there. For
 * `createProductInquiry`, product 7 gives `/products/7/inquiries`, and only `title` and `content`
 * are left for the body. The path of `addRecentProduct` doesn't name the field, so there it stays
 * in the body as `{"productNo":7}`. Changing a path therefore also changes what the body or query
 * holds.
 */
type InProduct = { productNo: number };
/**
 * Both an answer and something to send: `createOrderSheet` answers with this number, and the other
 * calls on the sheet need it in their path, so a sheet has to be opened first. Coupon choices and
 * price requests are merged with it into one flat object, and what the path doesn't take goes into
 * the body. `orderSheetCoupons` and `tryCoupons` share one path and differ by method: GET reads
 * the coupons, POST tries a choice.
 */
type InOrderSheet = { orderSheetNo: string };
type InOrderOption = { orderOptionNo: number };

/** Every call of the shop platform, under `SHOP_URL`. Changes and removals answer with their status alone. */
export const shopEndpoints = {
  exchangeToken: get<{ provider: string; openAccessToken: string }, ShopToken>('/oauth/openid'),
  revokeToken: remove<Nothing, null>('/oauth/token'),
  currentToken: get<Nothing, ShopToken & { expireYmdt: string }>('/openid/token'),
  mall: get<Nothing, MallMeta>('/malls'),
  terms: own.get<{ termsTypes: string }, ShopTerms>('/terms'),
  profile: get<Nothing, ShopProfile>('/profile'),
  updateProfile: own.post<Partial<ShopProfile>, null>('/profile'),

  addresses: own.get<Nothing, { recentAddresses?: ShoppingAddress[] | null }>('/profile/addresses'),
  address: own.get<{ addressNo: number }, ShoppingAddress>('/profile/addresses/:addressNo'),
  createAddress: own.post<ParcelAddress, { addressNo?: number }>('/profile/addresses', {
    once: true,
  }),
  updateAddress: own.put<ParcelAddress & { addressNo: number }, null>('/profile/addresses/:addressNo'),
  deleteAddress: own.remove<{ addressNo: number }, null>('/profile/addresses/:addressNo'),

  cart: own.get<Nothing, RaggedCart>('/cart'),
  cartSubset: own.get<{ cartNo: string }, RaggedCart>('/cart/subset'),
  cartCount: own.get<Nothing, { count: number }>('/cart/count'),
  addToCart: own.post<BuyingItem[], null>('/cart', { once: true }),
  updateCart: own.put<CartCountChange[], null>('/cart'),
  deleteCart: own.remove<{ cartNo: string }, null>('/cart'),

  createOrderSheet: own.post<{ products: BuyingItem[]; cartNos?: number[] }, InOrderSheet>('/order-sheets'),
  orderSheet: own.get<InOrderSheet, OrderSheet>('/order-sheets/:orderSheetNo'),
  orderSheetPrice: own.post<InOrderSheet & FinalPriceRequest, FinalPrice>(
    '/order-sheets/:orderSheetNo/price',
  ),
  orderSheetCoupons: own.get<InOrderSheet, OrderSheetCoupons>('/order-sheets/:orderSheetNo/coupons'),
  tryCoupons: own.post<InOrderSheet & CouponChoice, OrderSheetCoupons>('/order-sheets/:orderSheetNo/coupons'),
  bestCoupons: own.get<InOrderSheet, OrderSheetCoupons>('/order-sheets/:orderSheetNo/best-coupons'),

  orders: get<OrderQuery, RaggedPage<RaggedOrder>>('/profile/orders'),
  order: own.get<OrderDetailQuery & { orderNo: string }, OrderDetail>('/profile/orders/:orderNo'),
  cancelOrder: own.put<{ orderNo: string }, null>('/profile/orders/:orderNo/cancel', { once: true }),
  orderStatus: own.get<Nothing, OrderStatusCounts>('/profile/order-status'),
  confirmPurchase: own.put<InOrderOption, null>('/profile/order-options/:orderOptionNo/confirm', {
    once: true,
  }),
  claim: own.get<InOrderOption, ClaimDetail>('/profile/order-options/:orderOptionNo/claim'),
  claimCancellation: own.post<ClaimRequest, null>('/profile/claims/cancel', { once: true }),
  claimReturn: own.post<ReturnRequest, null>('/profile/claims/return', { once: true }),
  uploadImage: post<FormData, { imageUrl: string }>('/files/images'),

  products: own.get<{ productNos: string }, { products?: ProductCard[] | null }>('/products'),
  product: own.get<InProduct, ProductDetail>('/products/:productNo'),
  productOptions: own.get<InProduct, ProductOptions>('/products/:productNo/options'),
  searchProducts: own.get<ProductSearchQuery, RaggedPage<FoundProduct>>('/search/products'),
  searchSummary: own.get<ProductSummaryQuery, RaggedSummary>('/search/products/summary'),
  categories: own.get<Nothing, { multiLevelCategories?: RaggedCategory[] | null }>('/categories'),
  brand: own.get<{ brandNo: number }, ShopBrand>('/brands/:brandNo'),
  sections: own.get<Nothing, RaggedSection[]>('/product-sections'),
  section: own.get<ProductSectionQuery & { sectionNo: number }, RaggedSection>(
    '/product-sections/:sectionNo',
  ),
  wishes: own.get<PageQuery, RaggedPage<FoundProduct>>('/profile/wishes'),
  toggleWishes: own.post<{ productNos: number[] }, WishState[]>('/profile/wishes'),
  recentProducts: own.get<RecentProductsQuery, FoundProduct[]>('/profile/recent-products'),
  addRecentProduct: own.post<InProduct, null>('/profile/recent-products'),
  events: own.get<Nothing, { eventNo: number; label: string }[]>('/events'),
  event: own.get<{ eventNo: number }, ShopEvent>('/events/:eventNo'),
  searchEvents: own.get<{ keyword: string; tag: string }, ShopEventSummary[]>('/search/events'),

  coupons: own.get<CouponQuery, RaggedPage<MemberCoupon>>('/profile/coupons'),
  couponSummary: own.get<Nothing, { usableCouponCnt: number }>('/profile/coupons/summary'),
  issueCoupon: own.post<{ couponNo: number }, IssuedCoupon>('/coupons/:couponNo', { once: true }),
  productCoupons: own.get<InProduct, IssuableCoupon[]>('/products/:productNo/coupons'),
  issueProductCoupons: own.post<InProduct, Gaps<ProductCoupons>>('/products/:productNo/coupons', {
    once: true,
  }),
  issueEventCoupons: own.post<{ eventNo: number }, Gaps<EventCoupons>>('/events/:eventNo/coupons', {
    once: true,
  }),
  shoppingMoney: own.get<Nothing, { totalAvailableAmt: number }>('/profile/shopping-money'),
  shoppingMoneyHistory: own.get<ShoppingMoneyQuery, ShoppingMoneyPage>('/profile/shopping-money/history'),

  boardCategories: own.get<{ boardNo: string }, BoardCategory[]>('/boards/:boardNo/categories'),
  boardArticles: own.get<BoardQuery & { boardNo: string }, RaggedPage<BoardArticle>>(
    '/boards/:boardNo/articles',
  ),
  boardArticle: own.get<{ boardNo: string; articleNo: number }, { content?: string | null }>(
    '/boards/:boardNo/articles/:articleNo',
  ),
  inquiries: own.get<InquiryQuery, RaggedPage<Inquiry>>('/inquiries'),
  createInquiry: post<NewInquiry, null>('/inquiries', { once: true }),
  memberProductInquiries: own.get<InquiryQuery, RaggedPage<MyProductInquiry>>('/profile/product-inquiries'),
  productInquiries: own.get<PageQuery & InProduct, RaggedPage<ProductInquiry>>(
    '/products/:productNo/inquiries',
  ),
  createProductInquiry: own.post<InProduct & { title: string; content: string }, null>(
    '/products/:productNo/inquiries',
    { once: true },
  ),
};
