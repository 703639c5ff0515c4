/*
 * Holds the fixed products that can be put on the lips and finds the colour for a chosen setting.
 * Each entry of `shades` becomes one SKU, and each of its colours a palette of its own. The guids
 * are built from the code and the colour's place, so reordering colours changes what a stored guid
 * means.
 */
import type { CatalogueEntry, Palette, VtoSetting } from './contract';

/** The lip colours of each of the twelve personal colours. */
const shades = {
  WST: ['#f2765f', '#f58a6c', '#ee6a55', '#f47f72'],
  WSL: ['#f9a58f', '#f8b09c'],
  WSB: ['#fb4f36', '#ff6543'],
  WAT: ['#b8503a', '#bf5f3f', '#ad4530', '#c4573f'],
  WAM: ['#b87562', '#ab6d5c'],
  WAD: ['#7e3223', '#6f2c20'],
  CST: ['#e27a9e', '#dc6f98', '#e688ab', '#d877a3'],
  CSL: ['#f2a3c0', '#eeaac8'],
  CSM: ['#bd7f96', '#b47890'],
  CWT: ['#b81f55', '#c02462', '#a91b4d', '#b3236b'],
  CWB: ['#e8186d', '#e01a85'],
  CWD: ['#741436', '#661539'],
};

const entry = (guid: string, name: string): CatalogueEntry => ({ guid, name, thumbnail: '' });

export const lipstick = entry('lipstick', '퍼스널컬러 립');
export const patterns = [entry('full', '풀 립')];
export const looks = [entry('bare', '맨 얼굴')];

export const skus: (CatalogueEntry & { palettes: Palette[] })[] = Object.entries(shades).map(
  ([code, colors]) => ({
    ...entry(`lipstick-${code}`, code),
    palettes: colors.map((color, index) => ({ guid: `lipstick-${code}-${index + 1}`, colors: [color] })),
  }),
);

/** What a setting puts on the lips. Without a palette it is the first of its SKU. */
export function shadeOf({ skuGuid, paletteGuid }: VtoSetting) {
  // Palettes count from 1: `lipstick-WSB` with `lipstick-WSB-2` gives #ff6543, and with no palette
  // #fb4f36. An unknown SKU or palette gives `undefined`, not a fallback.
  const sku = skus.find(({ guid }) => guid === skuGuid);
  const color = sku?.palettes.find(({ guid }) => !paletteGuid || guid === paletteGuid)?.colors[0];
  return sku && color ? { name: sku.name, color } : undefined;
}
