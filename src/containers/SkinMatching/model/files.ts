/*
 * Downloads the data the skin test runs on and shapes the question rows into two ordered lists.
 * fetchQuestions downloads anew on each call, while both score range suppliers go through a
 * memoizer whose second argument decides whether an arrived result is kept.
 */
import { downloadJson } from '@/api/files';
import {
  getCosmeticsMatchingScoreRangeUri,
  getSkinmatchingQuestionImageUri,
  getSkinMatchingQuestionUri,
  getSkinMatchingScoreRangeUri,
} from '@/store/urls/content';
import { getMemoizedSupplierAsync } from '@/store/utils/memoize';
import type { SkinMatchingQuestion, SkinMatchingScoreRange } from './calculator';

type QuestionRow = Partial<Record<string, string>>;

export type Questionnaires = Record<'selfQuestions' | 'skinQuestions', SkinMatchingQuestion[]>;

/**
 * Compares the step as text, so 2 and '2' both match, and the sequence as a number, so '10' comes
 * after '9'. The filter makes a new array, so sorting leaves the downloaded rows in their order.
 */
const questionsOf = (rows: QuestionRow[], step: string): SkinMatchingQuestion[] =>
  rows
    .filter((row) => String(row.step) === step)
    .sort((a, b) => Number(a.sequence) - Number(b.sequence))
    .map((row) => ({
      type: row.type ?? '',
      question: row.question ?? '',
      answers: [1, 2, 3, 4].map((place) => {
        // A missing or empty image gives no icon, and a question without icons gets the text card
        // in SkinQuestions.
        const image = row[`image${place}`];
        return {
          text: row[`answer${place}`] ?? '',
          icon: image ? { uri: getSkinmatchingQuestionImageUri(image) } : undefined,
        };
      }),
    }));

/** Nothing when the file didn't arrive, or without questions for a step: it could never be finished. */
export async function fetchQuestions(): Promise<Questionnaires | undefined> {
  const rows = await downloadJson<QuestionRow[]>(getSkinMatchingQuestionUri());
  if (!Array.isArray(rows)) return undefined;
  const [selfQuestions, skinQuestions] = [questionsOf(rows, '2'), questionsOf(rows, '3')];
  return selfQuestions.length && skinQuestions.length ? { selfQuestions, skinQuestions } : undefined;
}

/** Kept once it has arrived. */
export const fetchSkinmatchingScoreRange = getMemoizedSupplierAsync(
  () => downloadJson<SkinMatchingScoreRange>(getSkinMatchingScoreRangeUri('1')),
  (file) => Boolean(file?.skinScoreRange),
);

/** The first answer is kept, whatever it is. */
export const fetchCosmeticsScoreRange = getMemoizedSupplierAsync(
  () => downloadJson(getCosmeticsMatchingScoreRangeUri('1')),
  () => true,
);
