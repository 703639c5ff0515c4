/*
 * Turns the operators' parts and the shop's products into one ordered list of rows.
 * `getSequencedItems` makes rows that carry the position of their part, `toProductItem` wraps the
 * products, and `combine` numbers those into the gaps and sorts everything. The positions are then
 * dropped, so only the order remains.
 */
import type { SectionProduct } from '@/api/shop';
import type { PushLink } from '@/shared/links';
import { getShopDetailUri } from '@/store/urls/content';

export interface DealImagePath {
  path: string;
  /** Only their ratio counts. */
  width: number;
  height: number;
  link?: PushLink;
}

/** What the operators place on a deal's page, at a numbered position. */
export interface DealContentPart {
  /**
   * Open to any string; a kind that `toItems` doesn't know yields no row.
   */
  type: string;
  sequence: number;
  paths?: DealImagePath[];
  coupon_ids?: number[];
}

export interface DealSectionContent {
  details: DealContentPart[];
  /** The main colour: six digits without "#". */
  bg: string;
  gradation_color: string;
  link?: PushLink;
}

export type DealImage = Omit<DealImagePath, 'path'> & { source: { uri: string } };
export type RemainTimeContent = { endTime: string; gradationUri: string };

/** One row of a deal's page. */
export type DealItem =
  | { type: 'product'; content: { raw: SectionProduct; mainColor: string } }
  | { type: 'image'; content: DealImage }
  | { type: 'coupon'; content: DealImage & { couponIds: number[] } }
  | { type: 'slider'; content: DealImage[] }
  | { type: 'remainTime'; content: RemainTimeContent | undefined };

type SequencedItem = { sequence: number; item: DealItem };

const bySequence = (a: SequencedItem, b: SequencedItem) => a.sequence - b.sequence;

function toItems(
  { type, paths, coupon_ids = [] }: DealContentPart,
  remainTimeContent?: RemainTimeContent,
): DealItem[] {
  const pictures = (paths ?? []).map(({ path, ...rest }): DealImage => ({
    ...rest,
    source: { uri: getShopDetailUri(path) },
  }));
  switch (type) {
    case 'image':
      return pictures.map((content) => ({ type: 'image', content }));
    // The last picture becomes the coupon button and those before it stay plain images. A single
    // picture is the button itself; without pictures the coupon ids yield no row.
    case 'coupon_download':
      return pictures.map((content, index) =>
        index < pictures.length - 1
          ? { type: 'image', content }
          : { type: 'coupon', content: { ...content, couponIds: coupon_ids } },
      );
    case 'slider':
      return pictures.length > 0 ? [{ type: 'slider', content: pictures }] : [];
    case 'expiration_button':
      return [{ type: 'remainTime', content: remainTimeContent }];
    default:
      return [];
  }
}

/**
 * Rows of one part share its position. The sort is stable, so they keep the order of their
 * pictures.
 */
export const getSequencedItems = (
  parts: readonly DealContentPart[],
  remainTimeContent?: RemainTimeContent,
): SequencedItem[] =>
  parts
    .flatMap((part) => toItems(part, remainTimeContent).map((item) => ({ sequence: part.sequence, item })))
    .sort(bySequence);

/**
 * Takes the colour first, so that the result can be passed straight to `map`.
 */
export const toProductItem =
  (mainColor: string) =>
  (raw: SectionProduct): DealItem => ({ type: 'product', content: { raw, mainColor } });

/** Products take the positions that the parts leave free. `holdBack` keeps the parts behind the last one for later. */
export function combine(
  parts: readonly SequencedItem[],
  productItems: readonly DealItem[],
  holdBack: boolean,
) {
  const taken = new Set(parts.map(({ sequence }) => sequence));
  // One before the first position, so that the first product tries 0.
  let last = -1;
  const products = productItems.map((item) => {
    // Moves on at least once for each product, so no two share a position: with 0, 1 and 4 taken,
    // they get 2, 3 and 5.
    do last += 1;
    while (taken.has(last));
    return { sequence: last, item };
  });
  // Without products `last` stays -1, so holding back leaves out every part from position 0 on.
  return [...parts, ...products]
    .filter(({ sequence }) => !holdBack || sequence <= last)
    .sort(bySequence)
    .map(({ item }) => item);
}
