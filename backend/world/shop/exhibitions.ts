import { DEFAULT_COUPON_LAYOUT } from '../../../src/containers/ShopCatalogue/exhibition/couponLayout';
import { DAY } from '../../time';
import { couponNo } from './coupons';
import { onShelf, sampleProducts, type ShopProduct } from './products';
import { shelf } from './shelves';

/** Products that the shop shows together. */
export type ProductSection = { id: number; label: string; image?: string; productIds: number[] };

/** A promotion's page. Its pictures lie in the shop's folder of the content network. */
type Exhibition = {
  id: number;
  label: string;
  /** Words that the search finds it by. */
  tags: string[];
  startsAt: number;
  endsAt: number;
  /** One under another; with coupons, the last one is their ground. */
  topImages: string[];
  notices: string[];
  couponIds: number[];
  /** A label is a title and, behind a slash, a subtitle. */
  sections: { label: string; image?: string; perRow: number; productIds: number[] }[];
  /** The blocks of its page from top to bottom, if not in the usual order. */
  orders?: string[];
};

export const seedSections = (products: ShopProduct[]): ProductSection[] => [
  {
    id: 301,
    label: 'MD가 매일 쓰는 스킨케어',
    image: 'title_serum.jpg',
    // More than a page, and one of them is no longer for sale.
    productIds: onShelf(products, shelf.skinCare, 30).toSpliced(3, 0, sampleProducts.stopped),
  },
  { id: 302, label: '파우치에 꼭 하나, 메이크업', productIds: onShelf(products, shelf.makeUp, 29) },
  { id: 303, label: '하루를 씻어 내는 클렌징', productIds: onShelf(products, shelf.cleansing) },
];

const couponNotices = [
  '쿠폰은 한 사람이 한 번씩 받을 수 있어요.',
  '쿠폰마다 사용 기간과 최소 주문 금액이 달라요.',
];
const productCouponNotices = [...couponNotices, '매칭할인 상품에는 상품 쿠폰을 함께 쓸 수 없어요.'];
const stockNotice = '준비한 수량이 모두 팔리면 행사가 일찍 끝날 수 있어요.';

export function seedExhibitions(products: ShopProduct[], start: number): Exhibition[] {
  const running = { startsAt: start - 5 * DAY, endsAt: start + 16 * DAY };
  const section = (label: string, perRow: number, shelfNo: number, count: number, image?: string) => ({
    label,
    perRow,
    image,
    productIds: onShelf(products, shelfNo, count),
  });
  // Production builds know the coupon zone and its first coupon by numbers of their own.
  const couponZone = (id: number, firstCoupon: number): Exhibition => ({
    ...running,
    id,
    label: '쿠폰존',
    tags: ['쿠폰', '할인'],
    topImages: ['title_coupons.jpg', 'ground_zone.jpg'],
    notices: [...couponNotices, '첫 구매 쿠폰은 주문한 적이 없는 분만 받을 수 있어요.'],
    couponIds: [firstCoupon, couponNo.zoneCart, couponNo.zoneAll],
    sections: [section('쿠폰으로 더 알뜰하게', 2, shelf.body, 6)],
  });
  return [
    {
      ...running,
      id: 1,
      label: '수분 세럼 기획전',
      tags: ['세럼', '수분', '토너', '크림'],
      topImages: ['title_serum.jpg', 'story_serum.jpg', 'ground_coupons.jpg'],
      notices: [...productCouponNotices, stockNotice],
      couponIds: [couponNo.skinCare, couponNo.cartRate],
      sections: [
        section('STEP 1/결 정돈 토너!', 2, shelf.toner, 7),
        section('STEP 2/속보습 세럼', 3, shelf.serum, 12),
        section('STEP 3/장벽 크림', 2, shelf.cream, 6),
      ],
    },
    {
      ...running,
      id: 2,
      label: '립 위크',
      tags: ['립', '틴트', '립스틱'],
      topImages: ['title_lips.jpg'],
      notices: [stockNotice],
      couponIds: [],
      sections: [section('물들듯 선명하게/틴트', 2, shelf.tint, 10), section('립스틱', 4, shelf.lipstick, 8)],
    },
    {
      ...running,
      id: 3,
      label: '선케어 준비',
      tags: ['선크림', '선케어', '클렌징'],
      topImages: ['title_sun.jpg', 'ground_coupons.jpg'],
      notices: productCouponNotices,
      couponIds: [couponNo.sun, couponNo.cartFixed],
      sections: [
        section('선케어', 3, shelf.sun, 9),
        section('클렌징', 2, shelf.cleansing, 4, 'strip_cleansing.jpg'),
      ],
    },
    {
      ...running,
      id: 4,
      label: '지우고 가리고 가꾸고',
      tags: ['클렌징', '바디'],
      topImages: ['title_cleansing.jpg'],
      notices: [],
      couponIds: [],
      sections: [
        section('꼼꼼하게/클렌징', 2, shelf.cleansing, 6),
        section('산뜻하게/선케어', 3, shelf.sun, 9),
        section('촉촉하게/바디', 2, shelf.body, 6),
      ],
      orders: ['SECTIONS', 'TOP'],
    },
    couponZone(1161, couponNo.firstOrder),
    couponZone(8451, couponNo.firstOrderInProduction),
  ];
}

const zoneLayout = (firstCoupon: number) => ({
  ...DEFAULT_COUPON_LAYOUT,
  firstCouponQAId: firstCoupon,
  firstCouponId: firstCoupon,
  firstCouponStartTopPosition: 124,
  firstCouponLeftPosition: 61,
  firstCouponButtonTopPosition: 214,
  firstCouponButtonLeftPosition: 61,
  firstCouponButtonText: '첫 구매 쿠폰 받기',
  couponTopPosition: 290,
  bottomButtonColor: '#8552ff',
});

/** Where the coupons lie on their ground. Exhibitions that are missing here take the app's usual places. */
export const couponLayouts = {
  1: { ...DEFAULT_COUPON_LAYOUT, couponLayoutOrderPosition: 1, bottomButtonColor: '#2b6f8f' },
  // Only the places were entered.
  3: {
    couponTopPosition: 142,
    couponLeftPosition: 61,
    couponSeparator: 10,
    buttonBottomPosition: 50,
    buttonLeftPosition: 61,
  },
  1161: zoneLayout(couponNo.firstOrder),
  8451: zoneLayout(couponNo.firstOrderInProduction),
};
