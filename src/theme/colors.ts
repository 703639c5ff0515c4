/**
 * Holds the palette and derives ready-made style tables from it once, when the module loads. The
 * constant assertion keeps the names exact, ColorName takes them over, and each passes every value
 * through a style function. A colour added here therefore turns up in c, bg and bd by itself.
 */
export const color = {
  white: '#ffffff',
  black: '#000000',
  black1: '#111111',
  black2: '#1a1a1a',
  black3: '#222222',
  black5: '#2c2c2c',
  black6: '#333333',

  gray1: '#999999',
  gray2: '#8a8a8a',
  gray3: '#767676',
  gray4: '#666666',
  gray5: '#555555',
  gray6: '#aaaaaa',
  gray7: '#8f8f8f',

  gray_10: '#f8f8f8',
  gray_50: '#f3f3f3',
  gray_90: '#ededed',
  gray_100: '#e6e6e6',
  gray_150: '#dbdbdb',
  gray_400: '#767676',
  gray_666: '#666666',
  gray_700: '#5c5c5c',
  gray_800: '#3a3a3a',
  gray_850: '#2c2c2c',
  gray_900: '#1f1f1f',
  gray_c: '#cccccc',
  gray_f0: '#f0f0f0',

  alpha_5: 'rgba(0, 0, 0, 0.05)',
  alpha_15: 'rgba(0, 0, 0, 0.15)',

  primary_pink: '#f917f9',
  primary_skyblue: '#23b3ff',
  primary_orange: '#ff8a3d',
  pink2: '#fff0ff',
  pink3: '#ffd5ff',
  blue1: '#2f6ff0',
  blue3: '#6f8cff',
  matching_blue: '#3f7fff',
  purple: '#8552ff',

  defaultFontColor: '#333333',
  placeholderDefaultColor: '#767676',
  kakakoText: '#3c1e1e',
} as const;

export type ColorName = keyof typeof color;

/**
 * With the function behind c, the entry white becomes { color: '#ffffff' }. The style objects are
 * shared, so reading one again gives the same reference.
 */
const each = <Style>(style: (value: string) => Style) => {
  const entries = Object.entries(color).map(([name, value]) => [name, style(value)]);
  return Object.fromEntries(entries) as Record<ColorName, Style>;
};

// For colours that a state decides: `isOn ? c.white : c.gray_400`. What stays is written into its style.
/** The palette as text colours, */
export const c = each((value) => ({ color: value }));
/** as backgrounds, */
export const bg = each((value) => ({ backgroundColor: value }));
/** and as borders. */
export const bd = each((value) => ({ borderColor: value }));
