const channels = (color: string) => {
  const hex = color.replace('#', '');
  return [0, 2, 4].map((at) => parseInt(hex.slice(at, at + 2), 16));
};

/** A colour between two others: 0 gives the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const target = channels(to);
  const mixed = channels(from).map((value, index) => Math.round(value + (target[index]! - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

export const lighter = (color: string, share: number) => mix(color, '#ffffff', share);
/** Shadows are warm: pure black looks dirty on skin tones. */
export const darker = (color: string, share: number) => mix(color, '#2a1a1c', share);

export const isDark = (color: string) => {
  const [red = 0, green = 0, blue = 0] = channels(color);
  return red * 0.299 + green * 0.587 + blue * 0.114 < 130;
};

/** What is printed on a colour, so that it can be read. */
export const inkOn = (color: string) => (isDark(color) ? '#fbf6f0' : darker(color, 0.72));
