import { createRequire } from 'node:module';

type IconSet = { icons: Record<string, { body: string }> };

let icons: IconSet | undefined;

/** A flat pictogram; the set is large, so it is read when the first one is asked for. */
export function drawIcon(name: string, size: number): string {
  icons ??= createRequire(__filename)('@iconify-json/fluent-emoji-flat/icons.json') as IconSet;
  const body = icons.icons[name]?.body ?? '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="${size}" height="${size}">${body}</svg>`;
}

/** With its upper left corner at a point. */
export const iconAt = (x: number, y: number, name: string, size: number) =>
  `<g transform="translate(${x} ${y})">${drawIcon(name, size)}</g>`;

/** With its middle at a point. */
export const pictogram = (name: string, x: number, y: number, size: number) =>
  iconAt(x - size / 2, y - size / 2, name, size);

/** What stands for each kind of ranking. */
export const rankIcons: Record<string, string> = {
  H: 'trophy',
  C: 'lotion-bottle',
  D: 'artist-palette',
  E: 'sparkles',
  F: 'adhesive-bandage',
  I: 'shopping-bags',
  K: 'droplet',
};
