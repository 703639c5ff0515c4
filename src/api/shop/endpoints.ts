import { get, post, put, remove } from '../endpoints/endpoint';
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
import type { PageQuery, Ragged, RaggedPage } from './records/common';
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

type Nothing = Record<string, never>;
type InProduct = { productNo: number };
type InOrderSheet = { orderSheetNo: string };
type InOrderOption = { orderOptionNo: number };

/** Every call of the shop platform, under `SHOP_URL`. Changes and removals answer with their status alone. */
export const shopEndpoints = {
  exchangeToken: get<{ provider: string; openAccessToken: string }, ShopToken>('/oauth/openid'),
  revokeToken: remove<Nothing, null>('/oauth/token'),
  currentToken: get<Nothing, ShopToken & { expireYmdt: string }>('/openid/token'),
  mall: get<Nothing, MallMeta>('/malls'),
  terms: get<{ termsTypes: string }, ShopTerms>('/terms'),
  profile: get<Nothing, ShopProfile>('/profile'),
  updateProfile: post<Partial<ShopProfile>, null>('/profile'),

  addresses: get<Nothing, { recentAddresses?: ShoppingAddress[] | null }>('/profile/addresses'),
  address: get<{ addressNo: number }, ShoppingAddress>('/profile/addresses/:addressNo'),
  createAddress: post<ParcelAddress, { addressNo?: number }>('/profile/addresses', {
    once: true,
  }),
  updateAddress: put<ParcelAddress & { addressNo: number }, null>('/profile/addresses/:addressNo'),
  deleteAddress: remove<{ addressNo: number }, null>('/profile/addresses/:addressNo'),

  cart: get<Nothing, RaggedCart>('/cart'),
  cartSubset: get<{ cartNo: string }, RaggedCart>('/cart/subset'),
  cartCount: get<Nothing, { count: number }>('/cart/count'),
  addToCart: post<BuyingItem[], null>('/cart', { once: true }),
  updateCart: put<CartCountChange[], null>('/cart'),
  deleteCart: remove<{ cartNo: string }, null>('/cart'),

  createOrderSheet: post<{ products: BuyingItem[]; cartNos?: number[] }, InOrderSheet>('/order-sheets'),
  orderSheet: get<InOrderSheet, OrderSheet>('/order-sheets/:orderSheetNo'),
  orderSheetPrice: post<InOrderSheet & FinalPriceRequest, FinalPrice>('/order-sheets/:orderSheetNo/price'),
  orderSheetCoupons: get<InOrderSheet, OrderSheetCoupons>('/order-sheets/:orderSheetNo/coupons'),
  tryCoupons: post<InOrderSheet & CouponChoice, OrderSheetCoupons>('/order-sheets/:orderSheetNo/coupons'),
  bestCoupons: get<InOrderSheet, OrderSheetCoupons>('/order-sheets/:orderSheetNo/best-coupons'),

  orders: get<OrderQuery, RaggedPage<RaggedOrder>>('/profile/orders'),
  order: get<OrderDetailQuery & { orderNo: string }, OrderDetail>('/profile/orders/:orderNo'),
  cancelOrder: put<{ orderNo: string }, null>('/profile/orders/:orderNo/cancel', { once: true }),
  orderStatus: get<Nothing, OrderStatusCounts>('/profile/order-status'),
  confirmPurchase: put<InOrderOption, null>('/profile/order-options/:orderOptionNo/confirm', { once: true }),
  claim: get<InOrderOption, ClaimDetail>('/profile/order-options/:orderOptionNo/claim'),
  claimCancellation: post<ClaimRequest, null>('/profile/claims/cancel', { once: true }),
  claimReturn: post<ReturnRequest, null>('/profile/claims/return', { once: true }),
  uploadImage: post<FormData, { imageUrl: string }>('/files/images'),

  products: get<{ productNos: string }, { products?: ProductCard[] | null }>('/products'),
  product: get<InProduct, ProductDetail>('/products/:productNo'),
  productOptions: get<InProduct, ProductOptions>('/products/:productNo/options'),
  searchProducts: get<ProductSearchQuery, RaggedPage<FoundProduct>>('/search/products'),
  searchSummary: get<ProductSummaryQuery, RaggedSummary>('/search/products/summary'),
  categories: get<Nothing, { multiLevelCategories?: RaggedCategory[] | null }>('/categories'),
  brand: get<{ brandNo: number }, ShopBrand>('/brands/:brandNo'),
  sections: get<Nothing, RaggedSection[]>('/product-sections'),
  section: get<ProductSectionQuery & { sectionNo: number }, RaggedSection>('/product-sections/:sectionNo'),
  wishes: get<PageQuery, RaggedPage<FoundProduct>>('/profile/wishes'),
  toggleWishes: post<{ productNos: number[] }, WishState[]>('/profile/wishes'),
  recentProducts: get<RecentProductsQuery, FoundProduct[]>('/profile/recent-products'),
  addRecentProduct: post<InProduct, null>('/profile/recent-products'),
  events: get<Nothing, { eventNo: number; label: string }[]>('/events'),
  event: get<{ eventNo: number }, ShopEvent>('/events/:eventNo'),
  searchEvents: get<{ keyword: string; tag: string }, ShopEventSummary[]>('/search/events'),

  coupons: get<CouponQuery, RaggedPage<MemberCoupon>>('/profile/coupons'),
  couponSummary: get<Nothing, { usableCouponCnt: number }>('/profile/coupons/summary'),
  issueCoupon: post<{ couponNo: number }, IssuedCoupon>('/coupons/:couponNo', { once: true }),
  productCoupons: get<InProduct, IssuableCoupon[]>('/products/:productNo/coupons'),
  issueProductCoupons: post<InProduct, Ragged<ProductCoupons, 'issuedCoupons'>>(
    '/products/:productNo/coupons',
    {
      once: true,
    },
  ),
  issueEventCoupons: post<{ eventNo: number }, Ragged<EventCoupons, keyof EventCoupons>>(
    '/events/:eventNo/coupons',
    { once: true },
  ),
  shoppingMoney: get<Nothing, { totalAvailableAmt: number }>('/profile/shopping-money'),
  shoppingMoneyHistory: get<ShoppingMoneyQuery, ShoppingMoneyPage>('/profile/shopping-money/history'),

  boardCategories: get<{ boardNo: string }, BoardCategory[]>('/boards/:boardNo/categories'),
  boardArticles: get<BoardQuery & { boardNo: string }, RaggedPage<BoardArticle>>('/boards/:boardNo/articles'),
  boardArticle: get<{ boardNo: string; articleNo: number }, { content?: string | null }>(
    '/boards/:boardNo/articles/:articleNo',
  ),
  inquiries: get<InquiryQuery, RaggedPage<Inquiry>>('/inquiries'),
  createInquiry: post<NewInquiry, null>('/inquiries', { once: true }),
  memberProductInquiries: get<InquiryQuery, RaggedPage<MyProductInquiry>>('/profile/product-inquiries'),
  productInquiries: get<PageQuery & InProduct, RaggedPage<ProductInquiry>>('/products/:productNo/inquiries'),
  createProductInquiry: post<InProduct & { title: string; content: string }, null>(
    '/products/:productNo/inquiries',
    { once: true },
  ),
};
