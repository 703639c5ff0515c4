/** A personal colour: warm or cool, a season, a tone. */
export type ColorCode = string;

type Look = { isWarm: boolean; saturation: number; lightness: number };

function look(rgb: string): Look {
  const [red = 0, green = 0, blue = 0] = [0, 2, 4].map((at) => parseInt(rgb.slice(at, at + 2), 16) / 255);
  const most = Math.max(red, green, blue);
  const least = Math.min(red, green, blue);
  const lightness = (most + least) / 2;
  const spread = most - least;
  return {
    // A red that leans to yellow is warm, one that leans to blue is cool.
    isWarm: green - blue > spread * 0.06,
    saturation: spread === 0 ? 0 : spread / (1 - Math.abs(2 * lightness - 1)),
    lightness,
  };
}

/** How saturated and light the colours of each tone are at best. */
const ideals: Record<string, [saturation: number, lightness: number]> = {
  WST: [0.7, 0.68],
  WSL: [0.6, 0.82],
  WSB: [0.95, 0.62],
  CST: [0.5, 0.7],
  CSL: [0.55, 0.84],
  CSM: [0.3, 0.66],
  WAT: [0.55, 0.45],
  WAM: [0.3, 0.52],
  WAD: [0.5, 0.3],
  CWT: [0.7, 0.42],
  CWB: [0.85, 0.5],
  CWD: [0.6, 0.26],
};

/** 0 for a colour that doesn't suit the type, else up to 1. */
export function colorFit(rgb: string, code: ColorCode): number {
  const ideal = ideals[code];
  if (!rgb || !ideal) return 0;
  const { isWarm, saturation, lightness } = look(rgb);
  if (isWarm !== code.startsWith('W')) return 0;
  return Math.max(0, 1 - Math.hypot(saturation - ideal[0], lightness - ideal[1]) * 1.8);
}
