/*
 * Turns the server's exhibition into the shape its page draws. convertShopEvent does the whole: it
 * picks the coupon layout, converts sections and coupons, and reads pictures and notice texts out
 * of one piece of HTML. Two findings steer the rest: whether there are coupons decides if the last
 * picture becomes their ground, and whether there are tabs decides both the tab row and the tab
 * names. The rows come out in the operators' order, with the notice last.
 */
import type { ShopEvent } from '@/api/shop';
import { isStaging } from '@/config/environment';
import { attachHttpsToUri, toShopImage } from '@/entities/product/formats';
import { toProductsOnSale } from '@/entities/product/product';
import { DEFAULT_COUPON_LAYOUT, type CouponLayoutFile, type ShopEventCouponLayout } from './couponLayout';
import { toHtmlContent } from './topHtml';

const addressOf = (uri: string | null | undefined) => toShopImage(uri)?.uri ?? null;

export const convertShopEventSections = (sections: ShopEvent['section'] | null | undefined) =>
  (sections ?? []).map(({ label, imageUrl, mobilePerRow, products }) => {
    // Parts after the second are dropped, and a label without a slash has an empty subtitle.
    const [sectionTitle = '', sectionSubTitle = ''] = label.split('/');
    return {
      sectionTitle,
      sectionSubTitle,
      sectionImageUrl: addressOf(imageUrl),
      itemPerRow: mobilePerRow,
      products: toProductsOnSale(products),
    };
  });

export type ShopEventSection = ReturnType<typeof convertShopEventSections>[number];
export type ShopEventCoupon = { couponNo: number; couponImageUrl: string | null };
export type ShopEventRow = { title: string; data: (string | ShopEventSection)[] };

/**
 * An entry may lack the number; undefined then equals no couponNo, and no coupon stands apart.
 */
export const firstCouponNoOf = (layout: ShopEventCouponLayout) =>
  isStaging() ? layout.firstCouponQAId : layout.firstCouponId;

export function convertShopEventCoupons(
  coupons: NonNullable<ShopEvent['coupon']>['coupons'],
  layout: ShopEventCouponLayout,
) {
  // Null means no coupons at all. An empty eventCoupons means that the one coupon stands apart,
  // and convertShopEvent tells the two cases apart when it looks for the ground.
  if (!coupons?.length) return null;
  const all = coupons.map(({ couponNo, imageUrl }): ShopEventCoupon => ({
    couponNo,
    couponImageUrl: addressOf(imageUrl),
  }));
  const isFirst = ({ couponNo }: ShopEventCoupon) => couponNo === firstCouponNoOf(layout);
  return {
    firstCoupons: all.filter(isFirst).slice(0, 1),
    eventCoupons: all.filter((coupon) => !isFirst(coupon)),
  };
}

/** With coupons, the last picture is their ground. */
export function convertShopEventHtmlImages(html: string, hasCoupons: boolean) {
  const eventHtmlImages = toHtmlContent(html, 'images').map(attachHttpsToUri);
  // The pop also takes the picture out of eventHtmlImages, so that it is not drawn twice. With no
  // pictures at all it gives undefined, which becomes null.
  const eventCouponBackgroundImage = (hasCoupons && eventHtmlImages.pop()) || null;
  return { eventHtmlImages, eventCouponBackgroundImage };
}

export const convertShopEventNoticeText = (html: string) => toHtmlContent(html, 'texts');

/**
 * One section with a picture is enough to do without tabs.
 */
export const onCheckSectionListTab = (sections: readonly ShopEventSection[]) =>
  sections.length > 2 && sections.every(({ sectionImageUrl }) => !sectionImageUrl);

/** The first section follows it, wherever the operators have put the sections. */
export const TAB_ROW = 'tab';

export function convertShopEventSectionList(
  orders: readonly string[],
  hasTabs: boolean,
  sections: readonly ShopEventSection[],
) {
  // The coupons are drawn within the top row.
  const rows = orders
    .filter((name) => name !== 'COUPONS')
    .map((name): ShopEventRow => ({ title: name, data: [name] }));
  // Searched after the coupons are filtered out, as the filter shifts the positions.
  const place = rows.findIndex(({ title }) => title === 'SECTIONS');
  // The one row named SECTIONS gives way to the tab row and a row for each section. If the name is
  // missing, the place is past the end, nothing is removed and they are appended. TOP, SECTIONS
  // with three sections and tabs becomes TOP, tab and three times SECTIONS.
  rows.splice(
    place < 0 ? rows.length : place,
    1,
    ...(hasTabs ? [{ title: TAB_ROW, data: [] }] : []),
    ...sections.map((section) => ({ title: 'SECTIONS', data: [section] })),
  );
  // The empty title keeps the notice out of the renderer's measured heights.
  rows.push({ title: '', data: ['NOTICE'] });
  return rows;
}

/**
 * Spaces, Hangul and the percent sign are not in the set and stay in the name. The u flag is
 * needed for the ranges above FFFF.
 */
const ornaments =
  /[{}[\]()/\\?.,;:|*~`!^\-_+<>@#$&='"\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{1F7FF}\u{1F910}-\u{1F9FF}]/gu;

export type SectionTab = { tabName: string };

/**
 * Keeps the order of the sections, as a tab's index is used to find its section.
 */
export const convertShopEventSectionTabs = (
  hasTabs: boolean,
  sections: readonly ShopEventSection[],
): SectionTab[] =>
  hasTabs
    ? sections.map(({ sectionTitle, sectionSubTitle }) => ({
        tabName: (sectionSubTitle || sectionTitle).replace(ornaments, ''),
      }))
    : [];

export function convertShopEvent(event: ShopEvent, layouts: CouponLayoutFile, hasOrderHistory: boolean) {
  // An entry replaces the defaults as a whole; the two are not merged here, so its fields may be
  // undefined.
  const layout: ShopEventCouponLayout = layouts[event.eventNo] ?? DEFAULT_COUPON_LAYOUT;
  const sections = convertShopEventSections(event.section);
  const coupons = convertShopEventCoupons(event.coupon?.coupons, layout);
  const html = event.top?.mobile?.url ?? '';
  const hasTabs = onCheckSectionListTab(sections);
  return {
    eventNo: event.eventNo,
    eventTitle: event.label,
    eventMainImageUrl: addressOf(event.mobileimageUrl),
    eventSections: sections,
    eventOrders: convertShopEventSectionList(event.orders, hasTabs, sections),
    eventTabs: convertShopEventSectionTabs(hasTabs, sections),
    ...convertShopEventHtmlImages(html, coupons !== null),
    eventCoupons: coupons?.eventCoupons ?? null,
    firstCoupons: coupons?.firstCoupons ?? [],
    eventCouponLayout: layout,
    eventNotice: convertShopEventNoticeText(html),
    hasOrderHistory,
  };
}

/** An exhibition as its page shows it. */
export type ShopEventDetail = ReturnType<typeof convertShopEvent>;
