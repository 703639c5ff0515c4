/*
 * Settles how a profile card looks from raw values: its colours from a colour id, and its nickname
 * and introduction cut to a length that fits.
 */
import { NICKNAME_MAX_LENGTH } from '../../person/profile';
import { PersonalColorTheme, type ColorTheme } from '../../personalColor/theme';

const plain: ColorTheme = { theme: 'light', backgroundColor: '#313E4F' };

/** A colour that has no theme leaves the card unpainted. */
export const themeOf = (colorId?: string): Partial<ColorTheme> =>
  colorId === undefined ? plain : (PersonalColorTheme[colorId] ?? {});

/**
 * Counts code points, not UTF-16 units, so an emoji made of a surrogate pair counts once and isn't
 * cut in half.
 */
export function shortName(name: string) {
  const letters = Array.from(name);
  return letters.length > NICKNAME_MAX_LENGTH ? `${letters.slice(0, NICKNAME_MAX_LENGTH).join('')}...` : name;
}

/**
 * Keeps two lines and adds dots only when a third exists; Windows line ends come out as plain
 * ones.
 */
export function collapseIntro(intro: string) {
  const lines = intro.split(/\r?\n/);
  return lines.slice(0, 2).join('\n') + (lines.length > 2 ? '...' : '');
}
