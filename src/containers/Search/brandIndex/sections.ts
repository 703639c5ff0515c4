import { getAllBrands as download } from '@/api/rest';
import { isRecord } from '@/store/utils/parse';
import { unit2x } from '@/theme';

interface BrandSection {
  /** Its label in the index. */
  key: string;
  data: string[];
}

/** What can't be read costs only itself, unless nothing else is there. */
function readSome<Row>(list: unknown, read: (row: unknown) => Row | undefined): Row[] | undefined {
  if (!Array.isArray(list)) return undefined;
  const rows = list.flatMap((row) => read(row) ?? []);
  return rows.length > 0 || list.length === 0 ? rows : undefined;
}

const toName = (name: unknown) => (typeof name === 'string' ? name : undefined);

function toSection(section: unknown): BrandSection | undefined {
  const { key, data } = isRecord(section) ? section : {};
  const names = readSome(data, toName);
  return typeof key === 'string' && names ? { key, data: names } : undefined;
}

export const readBrandList = (file: unknown) => readSome(file, toSection);

let cached: BrandSection[] = [];

/** Downloaded once a run. A file of another form counts as a failed download. */
export async function getAllBrands() {
  if (cached.length > 0) return cached;
  const response = await download();
  const sections = readBrandList(response.ok && (await response.json()));
  if (!sections) throw new Error('The list of brands could not be read');
  cached = sections;
  return cached;
}

export const rowHeights = { header: unit2x(34), brand: unit2x(38), footer: unit2x(10) };

export interface IndexRow {
  kind: keyof typeof rowHeights;
  /** The key of its section. */
  label: string;
  name?: string;
  offset: number;
  length: number;
}

/** All rows with their places, so that the list can jump without measuring any. */
export function layOut(sections: readonly BrandSection[], hasHeaders: boolean) {
  const rows: IndexRow[] = [];
  let offset = 0;
  for (const { key: label, data } of sections) {
    const add = (kind: IndexRow['kind'], name?: string) => {
      rows.push({ kind, label, name, offset, length: rowHeights[kind] });
      offset += rowHeights[kind];
    };
    if (hasHeaders) add('header');
    for (const name of data) add('brand', name);
    add('footer');
  }
  return rows;
}

/** The second row in sight names the section: the first may show only its last point. */
export const labelAt = (rows: readonly IndexRow[], scrolled: number) =>
  rows.find(({ offset }) => offset > Math.max(0, scrolled))?.label;

/** The key at a position from 0 to 1 along the bar; beyond its ends, the first or the last. */
export const predictIndex = (position: number, count: number) =>
  Math.max(0, Math.min(Math.floor(position * count), count - 1));
