import { t } from '@/store/texts';

export const WHITESPACE_REGEX = /\s+/g;

export const ANCHOR_POSITION = {
  COMMENT_ANCHOR: 'comment',
  OPTION_ANCHOR: 'option',
  POINT_ANCHOR: 'point',
  DETAIL_VOTE_ANCHOR: 'detailVote',
  HASH_TAG_ANCHOR: 'hashTag',
} as const;

/** What the counter counts up to; the real limit is in bytes. */
export const SHOWN_TEXT_LIMIT = 1000;
const MOST_BYTES = 3000;
const LEAST_LETTERS = 20;

export const countLetters = (text: string) => text.replace(WHITESPACE_REGEX, '').length;

export const isLongEnough = (text: string) => countLetters(text) >= LEAST_LETTERS;

const hasRun = (text: string) => /(\S)\1{4}/.test(text);

const bytesOf = (unit: string) => (unit <= '\u007f' ? 1 : unit <= '\u07ff' ? 2 : 3);

/** True when the text is too large. */
export const onCheckLimitTextBytes = (text: string) =>
  text
    .replace(WHITESPACE_REGEX, '')
    .split('')
    .reduce((sum, unit) => sum + bytesOf(unit), 0) > MOST_BYTES;

export interface ReviewInput {
  /** The cosmetic has options and none is chosen. */
  lacksOption: boolean;
  point: number;
  text: string;
  /** The text may be short. */
  optionalUser: boolean;
  /** Of a media review. */
  shortReview?: string;
  /** Of a sample review: the detail votes, and whether tags are on offer and none is chosen. */
  scores?: readonly number[];
  lacksHashTag?: boolean;
}

const rules: [message: string, fails: (input: ReviewInput) => boolean | undefined, anchor?: string][] = [
  ['rozozaReview/selectOption', ({ lacksOption }) => lacksOption, ANCHOR_POSITION.OPTION_ANCHOR],
  ['rozozaReview/rating', ({ point }) => point <= 0, ANCHOR_POSITION.POINT_ANCHOR],
  ['mediaReviewInput/alert/shortComment/desc', ({ shortReview = '' }) => hasRun(shortReview)],
  ['rozozaReview/detailItem', ({ scores }) => scores?.includes(0), ANCHOR_POSITION.DETAIL_VOTE_ANCHOR],
  ['rozozaReview/hashTags', ({ lacksHashTag }) => lacksHashTag, ANCHOR_POSITION.HASH_TAG_ANCHOR],
  ['rozozaReview/article', ({ text, optionalUser }) => !optionalUser && !isLongEnough(text)],
  ['rozozaReview/badReview', ({ text }) => hasRun(text)],
];

/** The first thing that keeps a review from being sent, or false. */
export function onInvalidInput(input: ReviewInput) {
  const broken = rules.find(([, fails]) => fails(input));
  return broken ? { errorMessage: t(broken[0]), anchorPosition: broken[2] } : false;
}
