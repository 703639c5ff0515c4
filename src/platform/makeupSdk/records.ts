/*
 * Wraps catalogue entries in records that fetch their own SKUs, palettes and patterns. A product
 * leads to SKUs, and a SKU's detail to palettes and patterns, which lead to each other. Each
 * record carries the `skuGuid`, so the way back stays within the same SKU.
 */
import { requireAny } from './errors';
import { patterns, skus } from './layer/catalogue';
import type { CatalogueEntry, Palette } from './layer/contract';

export interface ProductInfo extends CatalogueEntry {
  getSkus: () => Promise<SkuInfo[]>;
}

export interface SkuInfo extends CatalogueEntry {
  vtoDetail: VtoDetail;
}

export interface VtoDetail {
  skuGuid: string;
  getPalettes: () => Promise<PaletteInfo[]>;
  getPatterns: () => Promise<PatternInfo[]>;
}

export interface PaletteInfo extends Palette {
  skuGuid: string;
  getPatterns: () => Promise<PatternInfo[]>;
}

export interface PatternInfo extends CatalogueEntry {
  skuGuid: string;
  getPalettes: () => Promise<PaletteInfo[]>;
}

// Every pattern goes with every palette of a SKU.

async function palettesOf(asker: string, skuGuid: string): Promise<PaletteInfo[]> {
  const found = skus.find(({ guid }) => guid === skuGuid)?.palettes;
  return requireAny(`${asker}.getPalettes`, found).map(({ guid, colors }) => ({
    guid,
    colors,
    skuGuid,
    // It has to stay a function: palettes and patterns refer to each other, and building both at
    // once would never end.
    getPatterns: () => patternsOf('PaletteInfo', skuGuid),
  }));
}

async function patternsOf(asker: string, skuGuid: string): Promise<PatternInfo[]> {
  return requireAny(`${asker}.getPatterns`, patterns).map(({ guid, name, thumbnail }) => ({
    guid,
    name,
    thumbnail,
    skuGuid,
    getPalettes: () => palettesOf('PatternInfo', skuGuid),
  }));
}

const toSkuInfo = ({ guid, name, thumbnail }: CatalogueEntry): SkuInfo => ({
  guid,
  name,
  thumbnail,
  vtoDetail: {
    skuGuid: guid,
    getPalettes: () => palettesOf('VtoDetail', guid),
    getPatterns: () => patternsOf('VtoDetail', guid),
  },
});

export const toProductInfo = (
  product: CatalogueEntry,
  readSkus: () => Promise<CatalogueEntry[]>,
): ProductInfo => ({
  ...product,
  // The SKUs are read anew at each call, so a product record kept for long doesn't hold on to an
  // old list.
  getSkus: async () => requireAny('ProductInfo.getSkus', await readSkus()).map(toSkuInfo),
});
