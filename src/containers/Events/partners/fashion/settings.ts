/*
 * Describes the settings of the fashion event as they arrive from the JSON file, and answers the
 * questions that depend on time. Whether the event is over and which product list is on offer are
 * judged by serverTime, not by the device's clock. The chosen list is then cut into the fixed
 * pages that the carousel shows.
 */
import { serverTime } from '@/store/dates';

export type EventProduct = { imageUri: string; shopId: number; goodsNo: number; type: string };

export type ProductListRow = {
  type: 'productList';
  headerImage: string;
  /** From then on the second list is offered. */
  shiftDate?: string;
  firstImageUriList: EventProduct[];
  secondImageUriList: EventProduct[];
  numColumns: number;
  backgroundColor: string;
};

export type UserIdRow = { type: 'usedId' } & Record<
  'backgroundImage' | 'buttonImage' | 'completeText' | 'conditionPopupText',
  string
>;

export type CouponZoneRow = {
  type: 'couponZone';
  buttonImages: { type: string; imageUri: string; url?: string }[];
} & Record<'backgroundImage' | 'couponImage' | 'conditionPopupText' | 'completeCopyText', string>;

/**
 * The type field decides which other fields a row has, and EventRow switches on it. The key
 * identifies the row in the rendered list, so it must not repeat.
 */
export type Row = { key: string } & (
  | { type: 'mainImage'; headerImageUri: string; dynamicImageUris: string[] }
  | { type: 'image'; imageUri: string }
  | ProductListRow
  | UserIdRow
  | CouponZoneRow
);

type SheetText =
  | 'title'
  | 'titleDesc'
  | 'inputPlaceHolder'
  | 'subTitle'
  | 'selectAllText'
  | `requiredSelectText${1 | 2 | 3}`
  | 'completeButtonText';
type Agreement = `${'first' | 'second' | 'third'}AgreementContents`;

export interface FashionSettings {
  id: number;
  expirerDate?: string;
  expirerPopupTitle: string;
  /** The oldest app that can show the event. */
  version?: string;
  versionPopup: { mainTitle: string; subTitle: string };
  musinsaModal: Record<SheetText, string> & Record<Agreement, { mainTitle: string; content: string }>;
  /**
   * Drawn from top to bottom in this order.
   */
  data: Row[];
}

/** A date that is missing or can't be read never comes. */
export const checkExpirer = (date?: string) => !!date && serverTime().isAfter(date);

/**
 * Three pages of six cover indexes 0 to 17, so products from the nineteenth on are not shown.
 * Eight products give pages of 6, 2 and 0.
 */
const PAGE_SIZE = 6;

/** The products of the moment. */
export const getData = ({
  shiftDate,
  firstImageUriList,
  secondImageUriList,
}: Pick<ProductListRow, 'shiftDate' | 'firstImageUriList' | 'secondImageUriList'>) =>
  serverTime().isBefore(shiftDate ?? null) ? firstImageUriList : secondImageUriList;

/** Always three pages, however few the products. */
export const convertData = (products: EventProduct[]) =>
  [0, 1, 2].map((page) => products.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE));
