/** The server sets what was looked for between "<em>" and "</em>". */

export interface Run {
  text: string;
  isMarked: boolean;
}

export const withoutMarks = (text: string) => text.replace(/<\/?em>/g, '');

const toRuns = (pieces: string[]): Run[] =>
  pieces
    .map((piece, index) => ({ text: withoutMarks(piece), isMarked: index % 2 === 1 }))
    .filter(({ text }) => text);

/** Each marked word by itself. */
export const markedWords = (text: string) => toRuns(text.split(/<em>(.*?)<\/em>/));

/** One run from the first mark to the last. */
export const markedSpan = (text: string) => toRuns(text.split(/<em>(.*)<\/em>/));

/** Marks every occurrence of a word, exactly as it was typed. */
export const occurrences = (text: string, word: string) =>
  toRuns(word ? text.split(word).flatMap((piece, index) => (index ? [word, piece] : [piece])) : [text]);

/** Marks single letters by their places. */
export function emphasizeText(text: string, indices: readonly number[]) {
  const runs: Run[] = [];
  for (const [index, letter] of text.split('').entries()) {
    const isMarked = indices.includes(index);
    const last = runs.at(-1);
    if (last?.isMarked === isMarked) last.text += letter;
    else runs.push({ text: letter, isMarked });
  }
  return runs;
}
