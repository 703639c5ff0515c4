/*
 * Tells whether a row is among the ticked ones and takes rows out of a list, for two shapes: rows
 * with C columns, and cosmetics compared by their id. The given lists stay as they are; filtering
 * makes a new array.
 */
import { isSameCosmetic } from '@/entities/cosmetic/identity';
import type { Cosmetics } from '@/entities/cosmetic/record';

type Columns = { C01: unknown; C02?: unknown; chasu?: unknown };

/**
 * Takes the sought row first and gives back the test to run on the others.
 */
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

/**
 * Takes out every match, not just the first, and compares C02 whichever key the ticking used.
 */
export const filterDeletedItem = <Row extends Columns>(
  withOption: boolean,
  list: readonly Row[],
  item: Row,
) => list.filter((row) => !sameIn('C02', withOption, item)(row));

type Saved = Pick<Cosmetics, 'id'>;

export const alreadyClickCosmeticItem = (list: readonly Saved[], item: Saved) =>
  list.some(({ id }) => isSameCosmetic(id, item.id));

export const filterDeletedItemWithParameter = <Row extends Saved>(list: readonly Row[], item: Row) =>
  list.filter(({ id }) => !isSameCosmetic(id, item.id));
