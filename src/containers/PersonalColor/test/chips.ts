import { personalColorMeta } from '@/entities/personalColor/scoring';
import { shuffled } from '@/store/utils/lists';

/** A lip colour of the SDK's catalogue. It is stored on the device, so it holds plain data only. */
export interface PersonalColorChip {
  /** One of the twelve codes, such as "WST". */
  name: string;
  color: string;
  product: { guid: string };
  sku: { guid: string };
  palette?: { guid: string };
}

type Chips = readonly PersonalColorChip[];

const shortCodes = ['WS', 'WA', 'CS', 'CW'] as const;
type ShortCode = (typeof shortCodes)[number];

export const getToneSeasonCode = (seasonCode: number) => shortCodes[seasonCode]!;
export const isWarmColorChipName = (code: string) => code.startsWith('W');
export const isSpringSummer = (code: string) => code[1] === 'S';
export const isResultWarm = (warmCoolIndex: number) => warmCoolIndex === 0;

/** Any of the twelve may be drawn, so the test can't start while one has no chip. */
export const lackingCodes = (chips: Chips) =>
  personalColorMeta.finalColor.flat().filter((code) => !chips.some(({ name }) => name === code));

/** Never runs out, and gives every item once before any comes again. */
export function createInfinityShuffleList<Item>(items: readonly Item[]) {
  let left: Item[] = [];
  return {
    get() {
      if (left.length === 0) left = shuffled(items);
      return left.pop();
    },
  };
}

/** So many chips, of each of the codes in turn. */
function drawInTurn(chips: Chips, codes: readonly string[], count: number) {
  const lists = codes.map((code) => createInfinityShuffleList(chips.filter(({ name }) => name === code)));
  return Array.from({ length: count }, (_, place) => lists[place % lists.length]!.get()!);
}

/** 15 pages of a warm chip and a cool one. */
export const getToneTestColorChips = (chips: Chips) => drawInTurn(chips, ['WAT', 'CWT', 'WST', 'CST'], 30);

/** Eight of autumn or winter and seven of spring or summer, which is as far as the scoring's table goes. */
export const getSeasonTestColorChips = (chips: Chips, isWarm: boolean) =>
  drawInTurn(chips, isWarm ? ['WAT', 'WST'] : ['CWT', 'CST'], 15);

/** 4 pages of a season's three shades. A chip's place on its page is its `colorIndex`. */
export const getDetailTestColorChips = (chips: Chips, season: ShortCode) =>
  drawInTurn(chips, personalColorMeta.finalColor[shortCodes.indexOf(season)]!, 12);
