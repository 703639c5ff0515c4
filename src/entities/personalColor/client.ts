import * as server from '@/api/graphql/matching';
import { sinceNow, type IsNewer } from '@/api/press';
import { PERSONAL_COLOR_VER } from '@/store/constants/app';
import { onUserChange } from '@/store/session';
import { safeJsonParse } from '@/store/utils/parse';
import {
  initialResult,
  personalColorMeta,
  scoreDetail,
  scoreSeason,
  scoreTone,
  type MatchResult,
} from './scoring';

// The latest result of the colour test. The test writes it step by step, and the report shows it.

/** What the server says of a result: the colour's description, and how many have taken the test. */
export type ColorResponse = Pick<
  NonNullable<Awaited<ReturnType<typeof server.getPersonalColor>>>,
  'personalColorCode' | 'allCount'
>;

const nothing = () => ({
  hasResult: false,
  result: initialResult(),
  response: null as ColorResponse | null,
  /** The test under way. An earlier one may still be on its way to the server. */
  test: initialResult(),
});

let held = nothing();
let metaColor = personalColorMeta;

onUserChange(() => (held = nothing()));

export const hasResult = () => held.hasResult;
export const getResult = () => (held.hasResult ? held.result : null);
export const getResponse = () => held.response;
export const getMetaColor = () => metaColor;

export function calcStageSelection(warmPicks: number) {
  held.test = { ...initialResult(), ...scoreTone(metaColor, warmPicks) };
  return [held.test.warmCoolIndex, held.test.warmCoolPercent] as const;
}

export function calcStageGoodBad(springSummer: number, fallWinter: number) {
  const { test } = held;
  Object.assign(test, scoreSeason(metaColor, test.warmCoolIndex, springSummer, fallWinter));
  return [test.seasonCode, test.seasonPercent] as const;
}

/** After a missing answer: the result may be stored all the same. Null when it isn't, nothing when nobody can tell. */
async function findSaved(colorCode: string, isNewer: IsNewer) {
  const rows = await server.listPersonalColorHistory(1);
  const [newest] = rows ?? [];
  const isIt = newest?.colorCode === colorCode && isNewer(newest.createdAt);
  return isIt ? ((await server.getPersonalColor(newest.id)) ?? undefined) : rows && null;
}

/**
 * Completes the result and saves it. `send` decides how often that is tried. The response is null when the server has
 * taken none.
 */
export async function submit(
  picks: readonly number[],
  send: (save: () => Promise<boolean>) => Promise<boolean> = (save) => save(),
) {
  const mine = held;
  const result = Object.assign(mine.test, scoreDetail(metaColor, mine.test.seasonCode, picks));
  const { colorCode, colorIndex, colorCate } = result;
  const matchResult = JSON.stringify(result);
  // Nobody else gets it who signs in meanwhile.
  const save = async () =>
    mine === held ? server.savePersonalColor({ colorCode, colorIndex, colorCate, matchResult }) : undefined;
  let response: ColorResponse | null = null;
  let isNewer: IsNewer | undefined;
  await send(async () => {
    const saved = isNewer ? await findSaved(colorCode, isNewer) : null;
    isNewer ??= sinceNow();
    response = (saved === null ? await save() : saved) ?? null;
    return response !== null;
  });
  if (mine.test === result) Object.assign(mine, { hasResult: true, result, response });
  return [colorCode, response as ColorResponse | null] as const;
}

/** The person's latest stored result, or null; nothing when it can't be read. One of another version isn't held. */
export async function requestGetLastResponse() {
  const mine = held;
  mine.hasResult = false;
  const response = await server.getPersonalColor();
  const result = safeJsonParse<MatchResult | null>(response?.matchResult, null);
  if (!response || !result) return response && null;
  if (result.ver === PERSONAL_COLOR_VER) Object.assign(mine, { hasResult: true, result, response });
  return response;
}

/** Keeps the held colour as the person's own; -1 when none is held. */
export const savePersonalColorProfile = async () =>
  held.result.colorCate ? server.updateUserPersonalColor(held.result.colorCate) : -1;

/** Takes the server's tables in place of the built-in ones. Gives a text when it can't. */
export async function prepareMeta() {
  const tables = await server.personalColorMeta();
  if (!tables) return 'Meta data loading failed....';
  metaColor = tables;
  return null;
}

export const personalColorTestClient = {
  calcStageSelection,
  calcStageGoodBad,
  submit,
  hasResult,
  getResult,
  getResponse,
  getMetaColor,
  requestGetLastResponse,
  savePersonalColorProfile,
  prepareMeta,
};
