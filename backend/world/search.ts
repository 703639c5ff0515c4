/*
 * Turns a typed keyword into patterns that ignore case, and finds cosmetics with them. createQuery
 * builds the patterns once; findCosmetics then tries them on the names of each cosmetic and,
 * failing that, on names, shades, category, hashtags and seasons together. Both groups keep the
 * order of world.cosmetics.
 */
import { personalColors } from './codes/traits';
import { colorFit } from './colorTypes';
import type { Cosmetic } from './cosmetics';
import { optionsOf } from './derive';
import { world } from './index';
import { hashtagsOf } from './reviewTexts';

/**
 * Replaces only the first special sign it meets, so it has to be given one letter at a time, as
 * Array.from does.
 */
const escaped = (letter: string) => letter.replace(/[$()*+.?[\\\]^{|}]/, '\\$&');

/** Every word of a keyword has to occur, also inside a longer word and whatever blanks part its letters. */
export function createQuery(keyword: string) {
  const sources = keyword
    .slice(0, 100)
    .split(/[\s#]+/)
    .filter(Boolean)
    .map((word) => Array.from(word, escaped).join(' ?'));
  const words = sources.map((source) => new RegExp(source, 'i'));
  // Without words the pattern is '$^', which matches only an empty text, and mark returns that
  // untouched.
  const anyWord = new RegExp(sources.join('|') || '$^', 'gi');
  return {
    finds(...texts: readonly string[]) {
      // The line break keeps a word from matching across two texts, as ' ?' allows nothing but a
      // blank.
      const text = texts.join('\n');
      // every() is true for an empty list, so without the length check a blank keyword would find
      // everything.
      return words.length > 0 && words.every((word) => word.test(text));
    },
    touches: (text: string) => words.some((word) => word.test(text)),
    mark: (text: string) => text && text.replace(anyWord, '<em>$&</em>'),
  };
}

export type Query = ReturnType<typeof createQuery>;

export const categoryNameOf = ({ categoryId }: Cosmetic) => world.categories.get(categoryId)?.name ?? '';

/** The seasons that its shades suit. */
export const seasonsOf = ({ id }: Cosmetic) => [
  ...new Set(
    personalColors
      .filter(({ code }) => optionsOf(id).some(({ rgb }) => colorFit(rgb, code) > 0))
      .map(({ season }) => season),
  ),
];

/** Those that bear the words in their names come first. */
export function findCosmetics(query: Query): Cosmetic[] {
  const named: Cosmetic[] = [];
  const tagged: Cosmetic[] = [];
  for (const cosmetic of world.cosmetics) {
    const brand = world.brands.get(cosmetic.brandId)!;
    const names = [`${brand.name} ${cosmetic.name}`, brand.englishName];
    if (query.finds(...names)) {
      named.push(cosmetic);
      continue;
    }
    const shades = optionsOf(cosmetic.id).map(({ name }) => name);
    const tags = [categoryNameOf(cosmetic), ...hashtagsOf(cosmetic.categoryId), ...seasonsOf(cosmetic)];
    // Names are searched again so that one word may hit the brand and another a shade.
    if (query.finds(...names, ...shades, ...tags)) tagged.push(cosmetic);
  }
  return [...named, ...tagged];
}
