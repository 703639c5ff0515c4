/*
 * Writes a brand's English name in a lettering style picked by the brand's id, so a brand keeps
 * the same look on each picture.
 */
import type { Brand } from '../world/brands';
import { text } from './sketch';

/**
 * Id 6 takes entry 2 (6 % 4); adding or reordering entries restyles existing brands.
 */
const styles = [
  { family: 'Georgia, Times New Roman, serif', weight: 400, spacing: 2 },
  { family: 'Helvetica, Arial, sans-serif', weight: 700, spacing: 1 },
  { family: 'Helvetica, Arial, sans-serif', weight: 300, spacing: 4 },
  { family: 'Georgia, Times New Roman, serif', weight: 700, spacing: 0 },
];

/** A brand's name as it stands on its packages and signs. */
export const brandMark = (
  brand: Pick<Brand, 'id' | 'englishName'>,
  x: number,
  y: number,
  { size, color, width }: { size: number; color: string; width: number },
) => text(x, y, brand.englishName, { ...styles[brand.id % styles.length]!, size, color, width });
