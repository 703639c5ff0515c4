export interface ColorTheme {
  backgroundColor: string;
  /** Of the texts and icons on it. */
  theme: 'dark' | 'light';
}

/** How an area is painted in a personal colour, by the colour's category. */
export const PersonalColorTheme: Readonly<Partial<Record<number | string, ColorTheme>>> = {
  4120: { backgroundColor: '#FAAA94', theme: 'dark' },
  4121: { backgroundColor: '#FFA6C9', theme: 'dark' },
  4122: { backgroundColor: '#FF9687', theme: 'dark' },
  4140: { backgroundColor: '#507941', theme: 'light' },
  4143: { backgroundColor: '#8F5D5C', theme: 'light' },
  4144: { backgroundColor: '#84563C', theme: 'light' },
  4220: { backgroundColor: '#89CFF0', theme: 'dark' },
  4221: { backgroundColor: '#ACCDF0', theme: 'dark' },
  4223: { backgroundColor: '#C8A2C9', theme: 'dark' },
  4240: { backgroundColor: '#2C52BF', theme: 'light' },
  4242: { backgroundColor: '#622ABE', theme: 'light' },
  4244: { backgroundColor: '#006380', theme: 'light' },
};
