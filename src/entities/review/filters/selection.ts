/*
 * Keeps the rules for choosing filter tags as pure functions over a plain selection object, apart
 * from the alert for a full group. A tap yields the next selection, the checks tell whether
 * anything is chosen or changed, and the last step turns the selection into the server's filter.
 * All of them rely on a group without choices being undefined and on no value standing twice in a
 * group.
 */
import type { ReviewFilter } from '@/api/graphql/reviews';
import { TAG_FILTER } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';

export type ReviewTagGroup = (typeof TAG_FILTER)[number];

export interface ReviewTagChoice {
  value: string | number;
  label: string;
}

type Choices = readonly ReviewTagChoice[] | undefined;

/** A group without a choice is absent. */
export type ReviewTagFilterState = Partial<Record<ReviewTagGroup, Choices>>;

export const DEFAULT_FILTER_STATE: ReviewTagFilterState = {};

export const TAG_LIMITS: Record<ReviewTagGroup, number> = { personalColor: 3, skinType: 2, age: 3, point: 1 };

/**
 * Compared as numbers, so "20" equals 20. A value that is not numeric becomes NaN and would not
 * even match itself.
 */
const isSame = (a: ReviewTagChoice, b: ReviewTagChoice) => Number(a.value) === Number(b.value);

export const hasAlreadySelectedItem = (choices: Choices, choice: ReviewTagChoice | undefined) =>
  Boolean(choice && choices?.some((other) => isSame(other, choice)));

export function filteredSelectedItem(choices: Choices, choice: ReviewTagChoice): Choices {
  const left = choices?.filter((other) => !isSame(other, choice));
  // Undefined and not an empty list: the change test compares lengths, and 0 would differ from a
  // group never touched.
  return left?.length ? left : undefined;
}

/** The selection after a tap on a chip. A full group says so, and stays as it is. */
export function handleClickReviewFilterTag(
  selection: ReviewTagFilterState,
  choice: ReviewTagChoice,
  group: ReviewTagGroup,
  limit = TAG_LIMITS[group],
): ReviewTagFilterState {
  const chosen = selection[group] ?? [];
  // Comes before the limits, so a choice can be taken back from a full group too.
  if (hasAlreadySelectedItem(chosen, choice))
    return { ...selection, [group]: filteredSelectedItem(chosen, choice) };
  // With room for one, a new choice replaces the old without an alert: a rating of 5 followed by 4
  // leaves 4.
  if (limit === 1) return { ...selection, [group]: [choice] };
  if (chosen.length < limit) return { ...selection, [group]: [...chosen, choice] };
  alertWithOK(t('review/filter/select/alert/title', limit));
  return selection;
}

export const onSelectedTagFilters = (selection: ReviewTagFilterState | undefined) =>
  TAG_FILTER.some((group) => selection?.[group]?.length);

/**
 * With applied given, both have to be empty for this to be true.
 */
export const onEmptySelectedTag = (selection: ReviewTagFilterState, applied?: ReviewTagFilterState) =>
  !onSelectedTagFilters(selection) && !onSelectedTagFilters(applied);

/**
 * Equal lengths and each earlier choice found again are enough, as a group has no duplicates. From
 * 10 and 20 to 20 and 10 is no change; to 10 and 30 is one, since 20 is missing.
 */
export const getChangedReviewTagFiltersStatus = (before: ReviewTagFilterState, after: ReviewTagFilterState) =>
  TAG_FILTER.some(
    (group) =>
      before[group]?.length !== after[group]?.length ||
      before[group]?.some((choice) => !hasAlreadySelectedItem(after[group], choice)),
  );

/** The chosen values by group. */
type ReviewFilterCodes = Partial<Record<ReviewTagGroup, ReviewTagChoice['value'][]>>;

/**
 * Drops groups that a second tap has left as a key with undefined.
 */
export const getReviewFilterApiCode = (
  entries: readonly [group: string, choices: Choices][],
): ReviewFilterCodes =>
  Object.fromEntries(
    entries.flatMap(([group, choices]) =>
      choices?.length ? [[group, choices.map(({ value }) => value)]] : [],
    ),
  );

/** What the server is asked with: groups without a choice are left out. */
export function toReviewFilter(isImage: boolean, selection: ReviewTagFilterState): ReviewFilter {
  // The values are brought to the type each field is sent in, whichever type the chip had. The
  // rating is a single number, so only the first is taken.
  const { age, personalColor, skinType, point } = getReviewFilterApiCode(Object.entries(selection));
  return {
    isImage,
    ...(age && { age: age.map(String) }),
    ...(personalColor && { personalColor: personalColor.map(String) }),
    ...(skinType && { skinType: skinType.map(Number) }),
    ...(point && { point: Number(point[0]) }),
  };
}
