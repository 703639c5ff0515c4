/*
 * Holds the types and rules of the beauty profile, apart from any screen. Some functions are pure:
 * they name codes, tell which part of the form is still empty and choose between stored and picked
 * values. Others reach outside, to log a saved profile or to store a personal colour on the server
 * and then locally.
 */
import { succeeded } from '@/api/graphql/answer';
import { updateUserPersonalColor } from '@/api/graphql/matching';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { storeLocalPersonalColor } from '@/store/dispatchers';
import { getUserAgeGroup } from '../ageGroup';

export const personalTagCodeNumber = {
  skinTypeCode: 10068,
  personalColorCode: 10069,
  eyeShapeCode: 10070,
} as const;
export const unknownPersonalColor = '998';
export const unknownSkinType = '999';
export const userTagList = ['gender', 'birth', 'skinType', 'personalColor', 'eyeShape'] as const;
export const emojiName = ['girl', 'cake', 'shyface', 'palette', 'eyes'] as const;
export const defaultGender = '여자';

export interface BeautyProfileRecord {
  /** The year of birth; 0 when it was not given. */
  agePeriod: number;
  gender: string;
  personalColor: string;
  personalColorName?: string;
  skinTypeId?: number | string;
  skinType: string;
  skinConcern: string;
  logSkinTypeName: string;
}

/** What was picked in the form. A year is a number when it came from the server, and a text from the sheet. */
export interface UserTagPicks {
  agePeriod: number | string;
  gender: string;
}

type NamedCode = { cdId: string; cdNm?: string | null; cdNote?: string | null };

/**
 * Gives undefined when there is no code or it stands for "unknown", and an empty text when the
 * code has no row or its row has no name. Callers can thus tell "nothing to name" from "name not
 * found", for instance while the codes haven't been loaded.
 */
export function personalTagName(codeRows: readonly NamedCode[] | undefined, code: string, useNote = false) {
  if (!code || code === unknownPersonalColor || code === unknownSkinType) return undefined;
  return codeRows?.find(({ cdId }) => cdId === code)?.[useNote ? 'cdNote' : 'cdNm'] ?? '';
}

/**
 * The order of the checks matters: a form completed earlier stays so whatever is missing now. An
 * empty result means that colour and skin are there but neither the profile nor the picks have a
 * gender. The year of birth plays no part.
 */
export function beautyProfileTypeFormType(
  {
    gender,
    personalColor,
    skinType,
  }: Pick<BeautyProfileRecord, 'agePeriod' | 'gender' | 'personalColor' | 'skinType'>,
  picks: UserTagPicks,
  alreadyCompleted: boolean,
) {
  if (alreadyCompleted) return 'alreadyCompleted';
  if (personalColor && skinType) return gender || picks.gender ? 'completed' : '';
  if (skinType) return 'emptyPersonalColor';
  return personalColor ? 'emptySkinType' : 'emptyType';
}

/** Only a pick made by hand, which is a text, replaces what the profile holds. */
export const currentUserProfileType = <Value extends string | number>(
  profileValue: Value,
  pickedValue: Value,
) => (!profileValue || (typeof pickedValue === 'string' && pickedValue) ? pickedValue : profileValue);

/**
 * Brings profile and picks into the form for saving. An empty colour becomes undefined, because
 * `Number('')` would make it 0 and look like a real code.
 */
export const currentUserProfileCollection = (profile: BeautyProfileRecord, picks: UserTagPicks) => ({
  saveGender: currentUserProfileType(profile.gender, picks.gender),
  saveAgePeriod: currentUserProfileType<number | string>(profile.agePeriod, picks.agePeriod),
  savePersonalColor: profile.personalColor ? Number(profile.personalColor) : undefined,
  saveSkinTypeId: profile.skinTypeId === undefined ? undefined : Number(profile.skinTypeId),
});

interface SavedProfile {
  gender: string;
  /**
   * The year of birth, not an age: it is logged as `birthYear`, and the age group is computed from
   * it.
   */
  age: number | string;
  personalColor?: string;
  skinId?: number | string;
  skinType: string;
  skinConcern: string;
}

/**
 * Sends the same properties twice, once with the event and once as lasting properties of the user.
 * For a birth year of 1995 in 2024, the group is that of the thirties, as 2024 - 1995 + 1 is 30.
 */
export function onSaveUserProfileLog({
  gender,
  age,
  personalColor,
  skinId,
  skinType,
  skinConcern,
}: SavedProfile) {
  const properties = {
    gender,
    ageGroup: getUserAgeGroup(Number(age)),
    birthYear: age,
    personalColor,
    skin_id: skinId,
    skin_name: skinType,
    skin_concern_name: skinConcern,
  };
  logEvent('Review_enter_user_info', properties);
  amplitudeLogger.setUserProfile(properties);
}

/** True when the server has kept the colour as the person's own. */
export async function savePersonalColor(colorCode: number, colorName?: string) {
  const answer = await updateUserPersonalColor(colorCode);
  // A negative number is an answer too, but counts as a refusal. Nothing is logged or stored
  // locally before this check, so the local colour can't run ahead of the server's.
  if (!succeeded(answer) || answer < 0) return false;
  if (colorName) amplitudeLogger.setUserProfile({ personalColor: colorName.replaceAll(' ', '') });
  storeLocalPersonalColor(String(colorCode));
  return true;
}

/** "봄 웜톤 [라이트]" has a name and a tag. */
export function splitPersonalColorTitle(title: string | null | undefined): [name: string, tag: string] {
  // "봄 웜톤 [라이트]" matches as "봄 웜톤 " and "라이트", and the name is trimmed below. A title without a
  // bracket doesn't match: the whole title is then the name and the tag is empty.
  const [, name, tag = ''] = /^([^[]*)\[([^\]]*)/.exec(title ?? '') ?? [];
  return [name?.trim() ?? title ?? '', tag];
}

/**
 * Runs upwards from 72 to 11 years ago, both included. In 2024 that is 1952 to 2013, which makes
 * 62 years.
 */
export const userSelectBirthList = () =>
  Array.from({ length: 62 }, (_, index) => new Date().getFullYear() - 72 + index);
