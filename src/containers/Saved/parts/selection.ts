/*
 * Compares rows by value to tell which are ticked and to take rows out of a list. Rows with C
 * columns go through sameIn, cosmetics through isSameSaved.
 */
import type { Cosmetics } from '@/entities/cosmetic/record';

type Columns = { C01: unknown; C02?: unknown; chasu?: unknown };

const sameIn =
  <Row extends Columns>(key: keyof Row, withOption: boolean, item: Row) =>
  (other: Row) =>
    other[key] === item[key] && (!withOption || other.chasu === item.chasu);

/** Whether a row is ticked. With options, another shade of the same goods is another row. */
export const clickDeletedItem = <Row extends Columns>(
  withOption: boolean,
  key: keyof Row,
  selectedItems: readonly Row[] | undefined,
  item: Row,
) => selectedItems?.some(sameIn(key, withOption, item)) ?? false;

export const filterDeletedItem = <Row extends Columns>(
  withOption: boolean,
  list: readonly Row[],
  item: Row,
) => list.filter((row) => !sameIn('C02', withOption, item)(row));

/**
 * Here chasu is read from the row itself, next to id, so a row must carry both.
 */
type Saved = Pick<Cosmetics, 'id' | 'chasu'>;

/**
 * The ids are compared field by field, since two id objects with equal contents are not === to
 * each other.
 */
const isSameSaved = (one: Saved, other: Saved) =>
  one.id.shopId === other.id.shopId && one.id.goodsNo === other.id.goodsNo && one.chasu === other.chasu;

export const alreadyClickCosmeticItem = (list: readonly Saved[], item: Saved) =>
  list.some((other) => isSameSaved(other, item));

export const filterDeletedItemWithParameter = <Row extends Saved>(list: readonly Row[], item: Row) =>
  list.filter((other) => !isSameSaved(other, item));
