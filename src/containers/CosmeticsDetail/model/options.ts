import { getCurrentOption, type CosmeticInfo, type Option } from '@/entities/cosmetic/options/rules';
import type { ReviewMeta } from '@/entities/review/record';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { csvToArray } from '@/store/utils/parse';

interface ColorGroup {
  title: string;
  idx: number;
  /** In a season's group they carry its place in the year and its name. */
  options: (Option & { ord?: number; repName?: string })[];
}

const SEASONS = ['봄 웜', '여름 쿨', '가을 웜', '겨울 쿨'];
/** The last place at which a chip shows without scrolling. */
const LAST_IN_VIEW = 6;

function seasonOf(personalColor: string) {
  const found = ['봄', '여름', '가을'].findIndex((season) => personalColor.includes(season));
  return SEASONS.at(found);
}

/** All options, then those of each season that has some. */
export function makePersonalColorOptions(
  options: readonly Option[],
  selectedOpt: number,
): ColorGroup[] | null {
  if (options.length === 0) return null;
  const all = [...options];
  const place = all.findIndex(({ chasu }) => chasu === selectedOpt);
  if (place > LAST_IN_VIEW) all.splice(LAST_IN_VIEW, 0, ...all.splice(place, 1));

  const seasons = SEASONS.map((repName, ord) => ({
    title: repName,
    options: options
      .filter(({ personalColor }) =>
        csvToArray(personalColor).some((name) => name && seasonOf(name) === repName),
      )
      .map((option) => ({ ...option, ord, repName })),
  }));
  return [{ title: '전체', options: all }, ...seasons]
    .filter((group) => group.options.length > 0)
    .map((group, idx) => ({ ...group, idx }));
}

export const findTargetColorOptions = (groups: readonly ColorGroup[], index: number) =>
  groups.find(({ idx }) => idx === index);

/** The option that a page opens with. One that the cosmetic does not have gives way to the whole. */
export const findTargetOptionChasu = (selectedOpt: number, options: readonly Option[]) =>
  getCurrentOption(options, selectedOpt)?.chasu ?? REP_OPTION;

export const filterCurrentOption = (current: number) => (chasu: number) => chasu !== current;

const TAG_KEYS: Record<string, string | undefined> = { D: 'EOL', N: 'rank/new', R: 'renewal' };

/** The text key of what is special about an option, or about the cosmetic as a whole. */
export function getCosmeticOptionUseYn(
  { endYn }: Pick<CosmeticInfo, 'endYn'>,
  chasu: number,
  options: readonly Option[],
) {
  const tagNameKey = TAG_KEYS[(chasu === REP_OPTION ? endYn : getCurrentOption(options, chasu)?.useYn) ?? ''];
  return { isShowTag: tagNameKey !== undefined, tagNameKey };
}

/** Whether an option has the person's review; for option 0, whether all have. */
export function onCompletedOptionsReview(
  chasu: number,
  options: readonly unknown[],
  done: readonly number[] | null | undefined,
) {
  if (!done) return false;
  if (options.length === 0) return done.length > 0;
  return chasu === REP_OPTION ? done.length === options.length : done.includes(chasu);
}

const isEndedReview = (done: readonly number[] | null | undefined, options: readonly unknown[]) =>
  onCompletedOptionsReview(REP_OPTION, options, done);

/** Which kinds of review the person has written: of one option, and of all. */
export const reviewCompletion = (
  chasu: number,
  options: readonly unknown[],
  reviewMeta: Pick<ReviewMeta, 'myOptions' | 'myQuestions'> | null | undefined,
) => ({
  isCompletedQuestionReview: onCompletedOptionsReview(chasu, options, reviewMeta?.myQuestions),
  isCompletedMediaReview: onCompletedOptionsReview(chasu, options, reviewMeta?.myOptions),
  isAllCompletedQuestionReview: isEndedReview(reviewMeta?.myQuestions, options),
  isAllCompletedMediaReview: isEndedReview(reviewMeta?.myOptions, options),
});

export interface Rank {
  chasu: number;
  rank: number;
  cateNm: string;
}

const WORST_SHOWN_RANK = 10;

/** The best rank of an option, or of any for option 0, as long as it is worth telling. */
export const makeCosmeticHigherRank = (selected: number, ranks: readonly Rank[]) =>
  ranks
    .filter(({ chasu, rank }) => rank <= WORST_SHOWN_RANK && (selected === REP_OPTION || chasu === selected))
    .sort((a, b) => a.rank - b.rank)[0] ?? null;

/** An option and the names of its pictures. */
export function getOptionChasuImage(chasu: number, options: readonly Option[]): [Option | null, string[]] {
  const option = getCurrentOption(options, chasu);
  if (option?.goodsChasuImg) return [option, csvToArray(option.goodsChasuImg)];
  return [option?.colorNm ? option : null, []];
}
