import type { MatchingRanges } from '../result';

/** One step of the test as a figure and a bar. Its words are keys below "personalColorResult/". */
export interface RangeBarData {
  /** The indexes of the steps so far: "1" cool, "10" summer, "102" summer mute. */
  id: string;
  percentCode: string;
  percent: number;
  /** From left to right. */
  rangeCode: string[];
  /** Where the knob stands, 0 to 100. */
  rangeRate: number;
  gradient: [left: string, right: string];
}

const toneTextCode = ['warmTone', 'coolTone'];
const seasonRangeCode = { warm: ['spring', 'fall'], cool: ['summer', 'winter'] };
const colorTextCode: Record<string, string[]> = {
  '00': ['true', 'light', 'bright'],
  '01': ['true', 'mute', 'deep'],
  '10': ['true', 'light', 'mute'],
  '11': ['true', 'bright', 'deep'],
};

/** How far the knob leaves the middle, for percentages below the first number. */
const steps = [
  [54, 10],
  [64, 15],
  [77, 25],
  [90, 35],
] as const;

function rateOf(index: number, percent: number) {
  const step = steps.find(([below]) => percent < below)?.[1] ?? 45;
  return index === 0 ? 50 - step : 50 + step;
}

const getToneResult = ([{ warmCoolIndex, warmCoolPercent }]: MatchingRanges): RangeBarData => ({
  id: String(warmCoolIndex),
  percentCode: toneTextCode[warmCoolIndex] ?? '',
  percent: warmCoolPercent,
  rangeCode: ['warm', 'cool'],
  rangeRate: rateOf(warmCoolIndex, warmCoolPercent),
  gradient: ['#ffe530', '#2b93dc'],
});

function getSeasonResult([, { seasonIndex, seasonPercent }]: MatchingRanges, toneId: string): RangeBarData {
  const isWarm = toneId === '0';
  const rangeCode = seasonRangeCode[isWarm ? 'warm' : 'cool'];
  return {
    id: `${toneId}${seasonIndex}`,
    percentCode: rangeCode[seasonIndex] ?? '',
    percent: seasonPercent,
    rangeCode,
    rangeRate: rateOf(seasonIndex, seasonPercent),
    gradient: isWarm ? ['#ffe34b', '#9d5b13'] : ['#bef8ff', '#1f47c6'],
  };
}

/** A season's true shade lies between its two others. */
function getColorResult(
  [, , { colorIndex, colorPercent, colorStep }]: MatchingRanges,
  seasonId: string,
): RangeBarData {
  const words = colorTextCode[seasonId] ?? [];
  const side = [0, -1, 1][colorIndex] ?? 0;
  return {
    id: `${seasonId}${colorIndex}`,
    percentCode: words[colorIndex] ?? '',
    percent: colorPercent,
    rangeCode: [1, 0, 2].flatMap((index) => words[index] ?? []),
    rangeRate: 50 + side * (20 + colorStep * 10),
    gradient: ['#fcdf49', '#ff00d6'],
  };
}

export function toRangeBars(ranges: MatchingRanges) {
  const tone = getToneResult(ranges);
  const season = getSeasonResult(ranges, tone.id);
  return [tone, season, getColorResult(ranges, season.id)];
}
