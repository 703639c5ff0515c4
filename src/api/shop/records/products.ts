/*
 * Describes the catalogue as the shop sends it: products in lists and in detail, options,
 * sections, categories and events, with the queries that fetch them. List rows build on one common
 * row, and a product's detail reuses the base fields of its card. Types beginning with `Ragged`
 * stand for answers before their gaps are filled; the functions that read sections, categories and
 * summaries turn them into the whole types. Elsewhere a nullable list reaches the reader as it
 * came.
 */
import type { Gaps } from '../../endpoints/shapes';
import type { PageQuery, Ragged } from './common';

/** What every product list says of a product. */
export type ProductRow = {
  productNo: number;
  /** HTML-escaped. */
  productName: string;
  imageUrls?: string[] | null;
  liked: boolean;
  brandNo: number;
  brandNameKo: string;
  stickerLabels?: string[] | null;
  deliveryConditionType: DeliveryConditionType;
  /**
   * The price and the two discounts come apart; a row holds no final price of its own.
   */
  salePrice: number;
  immediateDiscountAmt: number;
  additionDiscountAmt: number;
  isSoldOut: boolean;
};

/** A row of search results, wishes and recently viewed products. */
export type FoundProduct = ProductRow & {
  /** Holds the matching discount in percent. */
  promotionText?: string | null;
};

/** A row of an exhibition. */
export type ShelfProduct = ProductRow & { saleStatusType: SaleStatusType };

/** A row of a section, which can be a deal. */
export type SectionProduct = ShelfProduct & { stockCnt: number; saleStartYmdt: string; saleEndYmdt: string };

export type DeliveryConditionType = 'FREE' | 'CONDITIONAL' | 'FIXED_FEE';
export type SaleStatusType = 'ONSALE' | 'READY' | 'FINISHED' | 'STOP' | 'PROHIBITION';

export type ProductPrice = {
  salePrice: number;
  immediateDiscountAmt: number;
  additionDiscountAmt: number;
  additionDiscountValue: number;
};

/**
 * Being sold out is separate from the sale status. The flag is spelled `soldout` here but
 * `isSoldOut` in a list row, so one can't stand in for the other.
 */
export type ProductStatus = { saleStatusType: SaleStatusType; soldout: boolean };

export type DeliveryFee = {
  deliveryType: 'PARCEL_DELIVERY' | 'DIRECT_DELIVERY';
  deliveryConditionType: DeliveryConditionType;
  deliveryAmt: number;
  aboveDeliveryAmt: number;
  returnDeliveryAmt: number;
  /**
   * May be null or missing, which has to be read as no list at all rather than as a fee of zero.
   */
  remoteDeliveryAreaFees?: { address: string; extraDeliveryAmt: number }[] | null;
};

export type ProductCard = {
  baseInfo: {
    productNo: number;
    productName: string;
    imageUrls?: string[] | null;
    listImageUrls?: string[] | null;
    /**
     * One text, not a list of numbers like other category fields, so it must be taken apart before
     * comparing.
     */
    displayCategoryNos: string;
    brandNo: number;
    brandNameKo: string;
    liked: boolean;
    deliveryConditionType: DeliveryConditionType;
    stickerLabels?: string[] | null;
    promotionText?: string | null;
  };
  price: ProductPrice;
  status: ProductStatus;
  deliveryFee: DeliveryFee;
};

export type ProductDetail = {
  /**
   * Also present in `baseInfo`. Nothing ties the two, so code that changes one in a copy must mind
   * the other.
   */
  liked: boolean;
  baseInfo: ProductCard['baseInfo'] & {
    contentHeader?: string | null;
    content?: string | null;
    contentFooter?: string | null;
    /** JSON text with a list `contents`. */
    dutyInfo?: string | null;
  };
  price: ProductPrice;
  status: ProductStatus;
  deliveryFee: DeliveryFee;
  deliveryDate?: { daysAfterPurchase?: number | null } | null;
  brand?: { brandNo: number; name?: string | null; nameKo: string } | null;
  partner: { companyName: string; ownerName: string; businessRegistrationNo: string; phone: string };
  /**
   * A list of lists: each outer entry has its own row of categories, so a product can lie on more
   * than one path.
   */
  categories?: { categories: { categoryNo: number; label: string }[] }[] | null;
};

export type ProductOption = {
  optionNo: number;
  /** HTML-escaped. */
  value: string;
  buyPrice: number;
  saleType: string;
  stockCnt: number;
  images?: { url: string; main: boolean }[] | null;
  /**
   * Options nest to no fixed depth. A walk through them ends where this is missing, null or empty.
   */
  children?: ProductOption[] | null;
};

/**
 * Both option lists may be null, and `getProductOptions` hands the answer on unfilled, so readers
 * need a fallback for the list they use.
 */
export type ProductOptions = {
  /** "MULTI", "FLAT" or something else. */
  selectType: string;
  /** "DEFAULT" for a product that is sold without a choice. */
  type: string;
  labels?: string[] | null;
  multiLevelOptions?: ProductOption[] | null;
  flatOptions?: ProductOption[] | null;
};

export type ProductSection = {
  sectionNo: number;
  label: string;
  imageUrl?: string | null;
  productTotalCount?: number | null;
  /**
   * `getProductSection` guarantees a list here, which is empty when the shop sent none.
   */
  products: SectionProduct[];
};
export type RaggedSection = Ragged<ProductSection, 'products'>;

export type ProductSectionQuery = PageQuery & {
  by?: string;
  direction?: 'ASC' | 'DESC';
  soldout?: boolean;
  saleStatus?: string;
  hasTotalCount?: boolean;
  hasOptionValues?: boolean;
};

export type ProductSummaryQuery = {
  'filter.keywords'?: string;
  'filter.deliveryConditionType'?: string;
  /**
   * A text, unlike the `categoryNo` numbers in the records, so numbers have to be converted before
   * they go in.
   */
  categoryNos?: string;
  onlySaleProduct?: boolean;
  brandNos?: string;
};

/**
 * Takes the same filters as the summary and adds order and paging, so one set of filters can serve
 * both the results and their counts.
 */
export type ProductSearchQuery = ProductSummaryQuery &
  PageQuery & { 'order.by'?: string; 'order.direction'?: string };

export type RecentProductsQuery = {
  soldout?: boolean;
  hasMaxcouponAmt?: boolean;
  hasOptionValues?: boolean;
};

export type SummaryCategory = {
  categoryNo: number;
  /**
   * Names the category above, although the nesting in `childCategories` shows it, too.
   */
  parentCategoryNo: number;
  label: string;
  count: number;
  displayOrder: number;
  childCategories?: SummaryCategory[] | null;
};

export type ProductSummary = { totalCount: number; multiLevelCategories: SummaryCategory[] };
/**
 * Either field may be missing; `searchProductSummary` puts in 0 and an empty list.
 */
export type RaggedSummary = Gaps<ProductSummary>;

export type ShopCategory = {
  categoryNo: number;
  label: string;
  icon?: string | null;
  depth: number;
  /**
   * Never null after `namedOf`: a category without children has an empty list, so a walk needs no
   * check.
   */
  children: ShopCategory[];
};
/**
 * The gaps go all the way down, since children are ragged as well. That is why `namedOf` calls
 * itself for them instead of filling the top level only.
 */
export type RaggedCategory = Omit<ShopCategory, 'label' | 'children'> & {
  label?: string | null;
  children?: RaggedCategory[] | null;
};

export type ShopBrand = { brandNo: number; categories: { categoryNo: number; productCnt: number }[] };

export type WishState = { productNo: number; result: boolean };

export type ShopEventSummary = {
  eventNo: number;
  label: string;
  /**
   * Text, not a boolean: a bare truth test would also pass for "N".
   */
  eventYn: string;
  startYmdt: string;
  endYmdt: string;
  mobileimageUrl?: string | null;
  /** Words separated by commas. */
  tag?: string | null;
};

export type ShopEvent = {
  eventNo: number;
  label: string;
  mobileimageUrl?: string | null;
  /** HTML. */
  top?: { mobile?: { url?: string | null } | null } | null;
  coupon?: { coupons?: ShopEventCoupon[] | null } | null;
  /**
   * Neither the sections nor the products inside them are filled by `getShopEvent`, so both levels
   * need a check for null.
   */
  section?: ShopEventSection[] | null;
  /** Of the blocks of its page. */
  orders: string[];
};

type ShopEventCoupon = { couponNo: number; imageUrl?: string | null; downloadable: boolean };

type ShopEventSection = {
  label: string;
  imageUrl?: string | null;
  mobilePerRow: number;
  products?: ShelfProduct[] | null;
};
