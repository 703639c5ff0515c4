/*
 * Supplies the choices for the tag page and turns the chosen values back into readable labels for
 * logging. `userTagTypeInfo` builds one column per picker, with birth years computed from today's
 * date and the others read from the common codes. `createUserProfileForLog` expects those same
 * columns, since it looks up labels by the values stored in them.
 */
import { getUserAgeGroup } from '@/entities/person/ageGroup';
import { personalTagCodeNumber } from '@/entities/person/beautyProfile/model';
import type { UserTags } from '@/entities/person/userTags';
import type { RootState } from '@/store/state';

export const genderList = ['F', 'M'] as const;
/**
 * The order sets both the rows on the page and which missing column is reported first.
 * `PickerType` derives from it, so a new entry also needs a column below.
 */
export const tagListColumn = ['birth', 'personalColor', 'skinType', 'eyeShape'] as const;

/**
 * Both bounds are counted back from the current year and are inclusive. In the year 2000 the list
 * has 72 - 1 + 1 = 72 years, from 1928 to 1999.
 */
const minIntervalYear = 72;
const maxIntervalYear = 1;
/** Where the years start for somebody who has saved none. */
const USUAL_AGE = 25;

type PickerType = (typeof tagListColumn)[number];

export interface TagItem {
  value: string;
  label: string;
}

export interface TagColumn {
  titleKey: string;
  items: TagItem[];
  initMovePosition: number;
}

export function userTagTypeInfo(codes: RootState['commonCode']): Record<PickerType, TagColumn> {
  // A code group that is not in the store gives an empty list, and a missing label becomes empty
  // text.
  const personalTagLabel = (code: number, label: 'cdNm' | 'cdNote' = 'cdNm') =>
    (codes[code] ?? []).map((row) => ({ value: row.cdId, label: row[label] ?? '' }));
  const { skinTypeCode, personalColorCode, eyeShapeCode } = personalTagCodeNumber;
  const personalColorTagLabel = () => personalTagLabel(personalColorCode, 'cdNote');
  const first = new Date().getFullYear() - minIntervalYear;
  const years = Array.from({ length: minIntervalYear - maxIntervalYear + 1 }, (_, index) =>
    String(first + index),
  );
  // `initMovePosition` is an index into `items`. For births it is 72 - 25 = 47, which in the 2000
  // example is 1928 + 47 = 1975, the year of somebody turning 25.
  const column = (titleKey: string, items: TagItem[], initMovePosition = 0) => ({
    titleKey,
    items,
    initMovePosition,
  });
  return {
    birth: column(
      'rozozaReview/list/birth',
      years.map((year) => ({ value: year, label: year })),
      minIntervalYear - USUAL_AGE,
    ),
    personalColor: column('rozozaReview/list/personalColor', personalColorTagLabel()),
    skinType: column('rozozaReview/list/skinType', personalTagLabel(skinTypeCode)),
    eyeShape: column('rozozaReview/list/eyeShape', personalTagLabel(eyeShapeCode)),
  };
}

export function createUserProfileForLog(tags: UserTags, columns: Record<PickerType, TagColumn>) {
  // A value that is no longer among the items is logged with an empty label instead of failing.
  const labelOf = (pickerType: PickerType) =>
    columns[pickerType].items.find(({ value }) => value === tags[pickerType])?.label ?? '';
  return {
    gender: tags.gender,
    birthYear: Number(tags.birth),
    skinType: labelOf('skinType'),
    eyeShape: labelOf('eyeShape'),
    personalColor: labelOf('personalColor'),
    ageGroup: getUserAgeGroup(Number(tags.birth)),
  };
}
