import { Platform, type TextStyle } from 'react-native';
import { unit } from './scale';

const sizes = {
  base: [26, 28],
  baseR: [12, 20, 22, 24, 26, 28, 30, 32, 34, 36, 38],
  baseM: [12, 22, 24, 26, 28, 30, 32, 34, 36, 40, 54, 72],
  baseSB: [26, 28, 30, 32, 36],
  baseB: [14, 16, 18, 20, 24, 26, 28, 30, 32, 34, 36, 40, 42, 44, 48, 50, 52, 56, 60, 88],
  baseEB: [30, 36, 44, 84],
  basePR: [28, 30, 34],
  basePB: [24, 36],
  numberR: [24, 26, 28, 36],
  numberM: [24, 28],
  numberB: [26, 28, 44, 48],
} as const;

type Face = keyof typeof sizes;
export type FontName = { [Name in Face]: `${Name}${(typeof sizes)[Name][number]}` }[Face];
type Preset = Required<Pick<TextStyle, 'fontFamily' | 'fontSize'>>;

type Weight = 'Regular' | 'Medium' | 'Bold';

/** Phones find a packaged font by its one name; a browser turns to the next name for a letter it lacks. */
const text = (weight: Weight) =>
  Platform.OS === 'web'
    ? `QuorvelText-${weight}, QuorvelText-${weight}-Rare, sans-serif`
    : `QuorvelText-${weight}`;
const number = (weight: Weight) =>
  Platform.OS === 'web' ? `QuorvelNumber-${weight}, ${text(weight)}` : `QuorvelNumber-${weight}`;

const families: Record<Face, string> = {
  base: text('Regular'),
  baseR: text('Regular'),
  baseM: text('Medium'),
  baseSB: text('Bold'),
  baseB: text('Bold'),
  baseEB: text('Bold'),
  basePR: text('Regular'),
  basePB: text('Bold'),
  numberR: number('Regular'),
  numberM: number('Medium'),
  numberB: number('Bold'),
};

// Android keeps room for a font's tallest letter, which makes texts up to a sixth taller than in a browser.
const tight = Platform.OS === 'android' && { includeFontPadding: false };

/** Type by family, weight and size in the 720-wide design: `baseR28` is regular body text of 14 points. */
export const font = Object.fromEntries(
  Object.entries(sizes).flatMap(([face, list]) =>
    list.map((size) => [
      `${face}${size}`,
      { ...tight, fontFamily: families[face as Face], fontSize: unit(size) },
    ]),
  ),
) as Record<FontName, Preset>;
