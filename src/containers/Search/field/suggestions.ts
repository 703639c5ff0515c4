/*
 * Matches typed text against the start-up keyword lists and shapes the word lists for display.
 * Suggested texts carry the result of intersection with the keyword as indices.
 */
import { serviceContents, topPriorityKeywords } from '@/shared/startUpData/searchKeywords';
import { uniqueBy } from '@/store/utils/lists';
import { intersection, removeSpace } from '@/store/utils/text';

const MOST_LETTER_MATCHES = 2;

const findEmphasizableIndices = (keyword: string, text: string) => intersection(keyword, text);

/** The services that a word stands for, then those that share the most letters with the text. */
export function searchServiceKeyword(keyword: string) {
  // These come first and carry no indices, having matched by synonym instead of by letters.
  const bySynonym = keyword
    .split(' ')
    .flatMap((word) => serviceContents.filter(({ synonym }) => synonym.includes(word)))
    .map((item) => ({ item, indices: [] as number[] }));
  // Services already found by synonym are left out by name, so they don't use up one of the two
  // places.
  const byLetters = serviceContents
    .map((item) => ({ item, indices: findEmphasizableIndices(removeSpace(keyword), item.name) }))
    .filter(
      ({ item, indices }) => indices.length > 0 && !bySynonym.some((found) => found.item.name === item.name),
    )
    .sort((a, b) => b.indices.length - a.indices.length);
  return uniqueBy([...bySynonym, ...byLetters.slice(0, MOST_LETTER_MATCHES)], ({ item }) => item);
}

function searchTopPrioritySuggestedKeywords(keyword: string) {
  // For "a b" the probes are "a", "b" and the text without its space, so a synonym matches however
  // it was spaced.
  const probes = new Set([...keyword.split(' '), removeSpace(keyword)]);
  return topPriorityKeywords
    .filter(({ synonym }) => synonym.some((word) => probes.has(word)))
    .map(({ name }) => name);
}

export const makeSuggestedWordList = (keyword: string, words: readonly string[]) =>
  [...new Set([...searchTopPrioritySuggestedKeywords(keyword), ...words])].map((text) => ({
    text,
    indices: findEmphasizableIndices(keyword, text),
  }));

/** The popular words in two lines that are read column by column. */
export function parseSearchMain(reply: { response?: { suggestSearchWords?: string[] } } | undefined) {
  // Five words a to e give a, c, e above and b, d below, so the columns read a-b, c-d, e.
  const words = reply?.response?.suggestSearchWords;
  if (!words?.length) return undefined;
  return {
    firstLineWords: words.filter((_, place) => place % 2 === 0),
    secondLineWords: words.filter((_, place) => place % 2 === 1),
  };
}
