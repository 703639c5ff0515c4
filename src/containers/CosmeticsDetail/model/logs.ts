/*
 * Builds and sends the analytics events of a cosmetic's detail page, from the tab clicks to the
 * reviews and videos. Callers pass a Subject, and small helpers spread the same names and ids into
 * each payload that needs them, so a key changed in a helper changes several events at once.
 * Nothing is kept between calls.
 */
import { logEvent } from '@/api/logging/analytics';
import { getFromPropertyForLog } from '@/entities/cosmetic/matchingScore';
import { goodsLog, goodsNames, goodsOptionLog } from '@/entities/cosmetic/options/logs';
import type { CosmeticInfo } from '@/entities/cosmetic/options/rules';
import { goodsIds } from '@/entities/cosmetic/wishing';
import type { ReviewTagFilterState } from '@/entities/review/filters/selection';
import { getCurrentRouteName } from '@/store/navigation';
import type { CosmeticsDetailParams } from '../routes';
import type { GoodsVideoRow } from '../videos/useNewCosmeticsVideo';
import { TAB_LOG, type TabKey } from './tabs';

/** A cosmetic with the option that an event is about. */
export interface Subject {
  cosmetic: CosmeticInfo;
  /**
   * Zero stands for the cosmetic as a whole.
   */
  chasu: number;
  optionName: string;
}

/**
 * The place falls back to one derived from the previous route only when the params give null or
 * undefined; an empty string is sent as it is.
 */
export const onCosmeticShowLog = (
  { cosmetic, chasu, optionName }: Subject,
  { place, versusId, type, category, context, model }: CosmeticsDetailParams,
) =>
  logEvent('Cosmetics_show_main', {
    ...goodsOptionLog(cosmetic, chasu),
    option_name: optionName,
    place: place ?? getFromPropertyForLog(getCurrentRouteName().prevRouteName),
    versus_id: versusId,
    type,
    category,
    context,
    model,
  });

export const onClickCosmeticTabLog = (tab: TabKey, cosmetic: CosmeticInfo) =>
  logEvent('Cosmetics_click_tab', { ...goodsLog(cosmetic), type: TAB_LOG[tab] });

export const cosmeticShareLog = ({ cosmetic, chasu }: Subject) =>
  logEvent('share_all', { ...goodsOptionLog(cosmetic, chasu), type: 'Cosmetics' });

/** The events of reviews and videos carry the brand's id as a number. */
const namesOf = (cosmetic: CosmeticInfo) => ({ ...goodsNames(cosmetic), brand_id: cosmetic.goodsBrandId });
/**
 * The chosen chasu is spread last, so the ids are those of the subject's option.
 */
const idsOf = ({ cosmetic, chasu }: Subject) => goodsIds({ ...cosmetic, chasu });

/**
 * Returns a handler and logs nothing until that is called, so it can be passed straight to a press
 * prop. Option 0 is sent as an empty id.
 */
export const handleClickReviewWriteButton =
  ({ cosmetic, chasu, optionName }: Subject) =>
  () =>
    logEvent('Cosmetics_click_review_button', {
      ...namesOf(cosmetic),
      option_id: chasu || '',
      option_name: optionName,
    });

const SORT_NAMES: Record<string, string | undefined> = {
  pop: 'recommended',
  new: 'recent',
  'h-point': 'rate_highest',
  'l-point': 'rate_lowest',
};

/**
 * An unknown code gives undefined, not the code itself.
 */
export const getSortNameForLog = (code: string) => SORT_NAMES[code];

/**
 * The order here is the order in the report, whatever order the person chose in.
 */
const GROUP_NAMES = [
  ['age', 'age_group'],
  ['personalColor', 'pcolor'],
  ['point', 'point'],
  ['skinType', 'skin_type'],
] as const;

/** The groups that hold choices, and the labels of all those. */
export function getFilterType(selection: ReviewTagFilterState) {
  // Empty and absent groups drop out. The two lists do not pair up by index: two ages and one
  // point give two types but three names.
  const groups = GROUP_NAMES.filter(([group]) => selection[group]?.length);
  return {
    types: groups.map(([, name]) => name),
    names: groups.flatMap(([group]) => selection[group]?.map(({ label }) => label) ?? []),
  };
}

/**
 * Sorting shares this event under the type 'sort_by' and then leaves out the option name, as
 * spreading false adds no key. An array of filter types never equals that string, so filters do
 * carry it.
 */
export const onClickFilterReviewLog = (
  subject: Subject,
  { types, names }: Record<'types' | 'names', string | string[] | undefined>,
) =>
  logEvent('Cosmetics_filter_rozozareview', {
    ...namesOf(subject.cosmetic),
    ...idsOf(subject),
    filter_type: types,
    filter_name: names,
    ...(types !== 'sort_by' && { option_name: subject.optionName }),
  });

type Video = GoodsVideoRow['video'];
/**
 * A video's id in the logs is the member's id followed directly by the video's: 12 and 3 give
 * "123".
 */
const movIdOf = ({ memId, movId }: Video) => `${memId}${movId}`;

const videoLog = (subject: Subject, video: Video) => ({
  ...namesOf(subject.cosmetic),
  ...idsOf(subject),
  mov_id: movIdOf(video),
  mov_name: video.movNm,
  option_name: subject.optionName,
});

export const onClickFullVideoLog = (subject: Subject, video: Video) =>
  logEvent('Cosmetics_click_video_fullver', videoLog(subject, video));

/**
 * The place is where the video was tapped, and ce_name repeats the event's own name as a field.
 */
export const onClickVideoItemLogEvent = (subject: Subject, video: Video, place: string) =>
  logEvent('Cosmetics_click_video', {
    ...videoLog(subject, video),
    place,
    ce_name: 'Cosmetics_click_video',
    goods_category_sub: subject.cosmetic.goodsCate,
  });

/**
 * Picks its fields by hand instead of spreading videoLog, because here the option's id travels as
 * ref_goods_id.
 */
export const onClickLikeVideoLog = (subject: Subject, video: Video, place: string) =>
  logEvent('wish_video', {
    mov_id: movIdOf(video),
    place,
    ref_goods_id: idsOf(subject).goods_option_id,
    goods_name: subject.cosmetic.goodsNm,
    option_name: subject.optionName,
    mov_name: video.movNm,
    ce_name: 'wish_video',
  });

export const onClickUsefulVideoLog = (subject: Subject, video: Video, place: string) =>
  logEvent('click_recommend_contents', {
    place,
    mov_id: movIdOf(video),
    ref_goods_id: idsOf(subject).goods_option_id,
  });
