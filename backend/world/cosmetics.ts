import { DAY } from '../time';
import { seedBrands, type Shelf } from './brands';
import { seedCategories, subId, topCategories, type ProductKind } from './categories';
import * as words from './productNames';
import { createRandom, type Random } from './random';
import { isMixed, shadesOf, toneUps, type Shade } from './shades';

export type Cosmetic = {
  /** `cosmeticId(shopId, goodsNo)` */
  id: string;
  shopId: number;
  goodsNo: number;
  name: string;
  brandId: number;
  categoryId: number;
  price: number;
  volume: string;
  /** The colour of its packaging, and the words on it beside the brand's name. */
  color: string;
  label: string;
  /** Bit 1: cosmetic matching is possible. */
  flags: number;
  launchedAt: number;
  isDiscontinued: boolean;
};

/** A shade or size of a cosmetic. */
export type CosmeticOption = {
  id: string;
  cosmeticId: string;
  /** From 1; 0 stands for the cosmetic as a whole. */
  chasu: number;
  name: string;
  /** "Y": the option has a picture of its own. */
  image: 'Y' | '';
  /** "C": the colour is shown as a picture, else `rgb` is. */
  colorImage: 'C' | '';
  /** Hexadecimal, without "#"; "" for what has no colour. */
  rgb: string;
  /** "D": no longer made, "N": new, "R": renewed, "Y": nothing special. */
  status: 'Y' | 'D' | 'N' | 'R';
};

/** A second entry of a cosmetic that was withdrawn. No list shows it; only an old link still leads there. */
export const withdrawnDuplicate = { shopId: 11, goodsNo: 10001, originalId: '10_10001' };

/** Categories whose ingredients are known, so that cosmetic matching is offered. */
const matchable = new Set([4010, 4100, 4030, 4020, 8010, 8020]);

const SUN_CREAMS = 8020;

const packaging = ['#f4efe9', '#2b2728', '#e9d5cd', '#f6dfe2', '#c9b9ae', '#ded7ea', '#7c4a45'];
const inPackaging = (themes: string[]): words.Theme[] =>
  themes.map((theme, index) => [theme, packaging[index % packaging.length]!, '']);

/** Where a category's cosmetics stand and what they are called after, up to the given category. */
const lines: [upTo: number, shelf: Shelf, themes: words.Theme[]][] = [
  [1070, 'color', inPackaging(words.faceThemes)],
  [1110, 'color', inPackaging(words.cheekThemes)],
  [1999, 'color', inPackaging(words.faceThemes)],
  [2999, 'color', inPackaging(words.lipThemes)],
  [3020, 'color', inPackaging(words.eyeThemes)],
  [3050, 'color', inPackaging(words.lineThemes)],
  [3999, 'color', inPackaging(words.eyeThemes)],
  [5999, 'skin', words.skinThemes],
  [6999, 'men', words.menThemes],
  [7999, 'tools', words.toolThemes],
  [8999, 'skin', words.skinThemes],
  [9050, 'body', words.hairThemes],
  [9110, 'body', words.bodyThemes],
  [9130, 'color', inPackaging(words.lipThemes)],
  [9999, 'body', words.scentThemes],
];

const roundPrice = (price: number) => Math.round(price / 1000) * 1000 - (price > 10_000 ? 100 : 0);

export function seedCosmetics(start: number) {
  const random = createRandom(2);
  const brands = seedBrands();
  const cosmetics: Cosmetic[] = [];
  const options: CosmeticOption[] = [];
  const used = new Set<string>();

  const add = (categoryId: number, kind: ProductKind) => {
    const [, shelf, themes] = lines.find(([upTo]) => categoryId <= upTo)!;
    const brand = random.pick(brands.filter((brand) => brand.shelves.includes(shelf)));
    const [nouns, from, to, volume] = words.nouns[categoryId]!;
    const [theme, color, label] = random.pick(themes);
    const noun = random.pick(nouns);
    const name = `${theme} ${noun}`;
    const repeats = theme.split(' ').some((word) => noun.includes(word));
    if (repeats || used.has(brand.name + name)) return false;
    used.add(brand.name + name);

    // Numbers repeat between the two sources: only both together name a cosmetic.
    const shopId = cosmetics.length % 3 === 2 ? 12 : 10;
    const goodsNo = 10001 + Math.floor(cosmetics.length / 3) * 2 + (cosmetics.length % 3 === 1 ? 1 : 0);
    const cosmetic: Cosmetic = {
      id: `${shopId}_${goodsNo}`,
      shopId,
      goodsNo,
      name,
      brandId: brand.id,
      categoryId,
      price: roundPrice(random.whole(from, to)),
      volume,
      color,
      label,
      flags: matchable.has(categoryId) && random.chance(0.9) ? 1 : 0,
      launchedAt: start - (random.chance(0.28) ? random.whole(2, 110) : random.whole(120, 1800)) * DAY,
      isDiscontinued: random.chance(0.02),
    };
    cosmetics.push(cosmetic);
    options.push(...createOptions(random, cosmetic, kind));
    return true;
  };

  for (const top of topCategories) {
    for (const [index, [, kind, count]] of top.subs.entries()) {
      for (let made = 0; made < count;) if (add(subId(top, index), kind)) made += 1;
    }
  }
  // Skin care has no shades, but for one sun cream that people choose by its tint.
  const tinted = cosmetics.find(
    ({ categoryId, name }) => categoryId === SUN_CREAMS && name.includes('톤업'),
  )!;
  options.push(...toneUps.map((shade, index) => optionOf(tinted, shade, index)));
  return { brands, categories: seedCategories(), cosmetics, options };
}

/** What is special about the last shades of a full range. */
const lateStatuses: Record<number, CosmeticOption['status']> = { 6: 'R', 7: 'N', 8: 'D' };

function createOptions(random: Random, cosmetic: Cosmetic, kind: ProductKind): CosmeticOption[] {
  const shades = shadesOf(cosmetic.categoryId);
  const chosen = random.some(shades, random.whole(3, 9));
  const named = shades.length === 7 ? [...chosen].sort((a, b) => a[0].localeCompare(b[0])) : chosen;

  return named.map((shade, index) => ({
    ...optionOf(cosmetic, shade, index),
    colorImage: isMixed(kind) ? 'C' : '',
  }));
}

const optionOf = ({ id }: Cosmetic, [name, rgb]: Shade, index: number): CosmeticOption => ({
  id: `${id}_${index + 1}`,
  cosmeticId: id,
  chasu: index + 1,
  name: /^\d/.test(name) ? name : `${String(index + 1).padStart(2, '0')} ${name}`,
  image: 'Y',
  colorImage: '',
  rgb,
  status: lateStatuses[index] ?? 'Y',
});
