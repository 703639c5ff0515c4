/** The tables that turn the picks of the colour test into a result. Rows of the last two are season codes. */
export const personalColorMeta = {
  stages: 3,
  colorStepOffset: 2,
  numColorStep: 3,
  /** By the number of warm picks. */
  stageSelectScore: [0, 6, 13, 19, 25, 32, 38, 44, 51, 57, 63, 70, 76, 82, 89, 95],
  ssGoodBadScore: [-7, -5, -3, -1, 1, 3, 5, 7],
  fwGoodBadScore: [-8, -6, -4, -2, 0, 2, 4, 6, 8],
  /** Rows: liked chips of spring or summer. Columns: those of autumn or winter. */
  seasonGoodBad: [
    [53, 53, 59, 64, 70, 76, 81, 87, 93],
    [59, 53, 53, 59, 64, 70, 76, 81, 87],
    [64, 59, 53, 53, 59, 64, 70, 76, 81],
    [70, 64, 59, 53, 53, 59, 64, 70, 76],
    [76, 70, 64, 59, 53, 53, 59, 64, 70],
    [81, 76, 70, 64, 59, 53, 53, 59, 64],
    [87, 81, 76, 70, 64, 59, 53, 53, 59],
    [93, 87, 81, 76, 70, 64, 59, 53, 53],
  ],
  /** By how often the winning shade was picked. */
  finalScore: [0, 11, 68, 79, 90],
  finalColor: [
    ['WST', 'WSL', 'WSB'],
    ['WAT', 'WAM', 'WAD'],
    ['CST', 'CSL', 'CSM'],
    ['CWT', 'CWB', 'CWD'],
  ],
  colorCate: [
    [4120, 4121, 4122],
    [4140, 4143, 4144],
    [4220, 4221, 4223],
    [4240, 4242, 4244],
  ],
};

type ColorMeta = typeof personalColorMeta;

/** The server stores it as JSON text, with its fields in this order. */
export const initialResult = () => ({
  ver: 'v1',
  /** 0 warm, 1 cool. */
  warmCoolIndex: 0,
  warmCoolPercent: 0,
  /** 0 spring or summer, 1 autumn or winter. */
  seasonIndex: 0,
  seasonPercent: 0,
  seasonCode: 0,
  colorIndex: 0,
  colorStep: 0,
  colorPercent: 0,
  colorCode: 'WST',
  colorResult: 0,
  colorCate: 0,
  colorInput: [] as number[],
});

export type MatchResult = ReturnType<typeof initialResult>;

export function scoreTone({ stageSelectScore }: ColorMeta, warmPicks: number) {
  const last = stageSelectScore.length - 1;
  const place = Math.max(0, Math.min(last, warmPicks));
  const [warm, cool] = [stageSelectScore[place]!, stageSelectScore[last - place]!];
  return { warmCoolIndex: warm >= cool ? 0 : 1, warmCoolPercent: Math.max(warm, cool) };
}

export function scoreSeason(
  meta: ColorMeta,
  warmCoolIndex: number,
  springSummer: number,
  fallWinter: number,
) {
  const seasonPercent = meta.seasonGoodBad[springSummer]?.[fallWinter];
  if (seasonPercent === undefined) throw new Error(`Out of index ${springSummer}:${fallWinter}`);
  const seasonIndex = meta.ssGoodBadScore[springSummer]! >= meta.fwGoodBadScore[fallWinter]! ? 0 : 1;
  return { seasonIndex, seasonPercent, seasonCode: warmCoolIndex * 2 + seasonIndex };
}

/** Of shades that were picked equally often, the first of the season wins. */
export function scoreDetail(meta: ColorMeta, seasonCode: number, picks: readonly number[]) {
  const codes = meta.finalColor[seasonCode]!;
  const counts = codes.map((_, index) => picks.filter((pick) => pick === index).length);
  const most = Math.max(...counts);
  const colorIndex = counts.indexOf(most);
  return {
    colorIndex,
    colorStep: Math.max(0, most - meta.colorStepOffset),
    colorPercent: meta.finalScore[most]!,
    colorCode: codes[colorIndex]!,
    colorResult: seasonCode * meta.numColorStep + colorIndex,
    colorCate: meta.colorCate[seasonCode]![colorIndex]!,
    colorInput: [...picks].sort((a, b) => a - b),
  };
}

/** Row and column of a value, or -1 twice. */
export function find2DimensionArray<Value>(table: readonly (readonly Value[])[], value: Value) {
  const row = table.findIndex((values) => values.includes(value));
  return [row, table[row]?.indexOf(value) ?? -1] as const;
}
