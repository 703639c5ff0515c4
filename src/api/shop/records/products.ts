import type { PageQuery } from './common';

/** A row of every product list: search results, sections, wishes, recently viewed products. */
export type ProductRow = {
  productNo: number;
  /** HTML-escaped. */
  productName: string;
  imageUrls: string[];
  liked: boolean;
  brandNo: number;
  brandNameKo: string;
  stickerLabels: string[];
  deliveryConditionType: DeliveryConditionType;
  saleStatusType: SaleStatusType;
  salePrice: number;
  immediateDiscountAmt: number;
  additionDiscountAmt: number;
  /** Holds the matching discount in percent. */
  promotionText: string;
  isSoldOut: boolean;
  stockCnt: number;
  saleStartYmdt: string;
  saleEndYmdt: string;
};

export type DeliveryConditionType = 'FREE' | 'CONDITIONAL' | 'FIXED_FEE';
export type SaleStatusType = 'ONSALE' | 'READY' | 'FINISHED' | 'STOP' | 'PROHIBITION';

export type ProductPrice = {
  salePrice: number;
  immediateDiscountAmt: number;
  additionDiscountAmt: number;
  additionDiscountValue: number;
};

export type ProductStatus = { saleStatusType: SaleStatusType; soldout: boolean };

export type DeliveryFee = {
  deliveryType: 'PARCEL_DELIVERY' | 'DIRECT_DELIVERY';
  deliveryConditionType: DeliveryConditionType;
  deliveryAmt: number;
  aboveDeliveryAmt: number;
  returnDeliveryAmt: number;
  remoteDeliveryAreaFees: { address: string; extraDeliveryAmt: number }[];
};

export type ProductCard = {
  baseInfo: {
    productNo: number;
    productName: string;
    imageUrls: string[];
    listImageUrls: string[];
    displayCategoryNos: string;
    brandNo: number;
    brandNameKo: string;
    liked: boolean;
    deliveryConditionType: DeliveryConditionType;
    stickerLabels: string[];
    promotionText: string;
  };
  price: ProductPrice;
  status: ProductStatus;
  deliveryFee: DeliveryFee;
};

export type ProductDetail = {
  liked: boolean;
  baseInfo: ProductCard['baseInfo'] & {
    contentHeader: string;
    content: string;
    contentFooter: string;
    /** JSON text with a list `contents`. */
    dutyInfo: string;
  };
  price: ProductPrice;
  status: ProductStatus;
  deliveryFee: DeliveryFee;
  deliveryDate: { daysAfterPurchase: number };
  brand: { brandNo: number; name: string; nameKo: string };
  partner: { companyName: string; ownerName: string; businessRegistrationNo: string; phone: string };
  categories: { categories: { categoryNo: number; label: string }[] }[];
};

export type ProductOption = {
  optionNo: number;
  /** HTML-escaped. */
  value: string;
  buyPrice: number;
  saleType: string;
  stockCnt: number;
  images: { url: string; main: boolean }[];
  children: ProductOption[] | null;
};

export type ProductOptions = {
  selectType: 'MULTI' | 'FLAT';
  /** "DEFAULT" for a product that is sold without a choice. */
  type: string;
  labels: string[];
  multiLevelOptions: ProductOption[] | null;
  flatOptions: ProductOption[] | null;
};

export type ProductSection = {
  sectionNo: number;
  label: string;
  imageUrl: string;
  productTotalCount?: number;
  products: ProductRow[];
};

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
  categoryNos?: string;
  onlySaleProduct?: boolean;
  brandNos?: string;
};

export type ProductSearchQuery = ProductSummaryQuery &
  PageQuery & { 'order.by'?: string; 'order.direction'?: string };

export type RecentProductsQuery = {
  soldout?: boolean;
  hasMaxcouponAmt?: boolean;
  hasOptionValues?: boolean;
};

export type SummaryCategory = {
  categoryNo: number;
  parentCategoryNo: number;
  label: string;
  count: number;
  displayOrder: number;
  childCategories: SummaryCategory[];
};

export type ProductSummary = { totalCount: number; multiLevelCategories: SummaryCategory[] };

export type ShopCategory = {
  categoryNo: number;
  label: string;
  icon: string;
  depth: number;
  children: ShopCategory[];
};

export type ShopBrand = { brandNo: number; categories: { categoryNo: number; productCnt: number }[] };

export type WishState = { productNo: number; result: boolean };

export type ShopEventSummary = {
  eventNo: number;
  label: string;
  eventYn: string;
  startYmdt: string;
  endYmdt: string;
  mobileimageUrl: string;
  /** Words separated by commas. */
  tag: string;
};

export type ShopEvent = {
  eventNo: number;
  label: string;
  mobileimageUrl: string;
  top: { mobile: { url: string } };
  coupon: { coupons: { couponNo: number; imageUrl: string; downloadable: boolean }[] };
  section: { label: string; imageUrl: string; mobilePerRow: number; products: ProductRow[] }[];
  orders: string[];
};
