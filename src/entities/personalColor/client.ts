import * as server from '@/api/graphql/matching';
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

const nothing = () => ({ hasResult: false, result: initialResult(), response: null as ColorResponse | null });

let held = nothing();
let metaColor = personalColorMeta;

onUserChange(() => (held = nothing()));

export const hasResult = () => held.hasResult;
export const getResult = () => (held.hasResult ? held.result : null);
export const getResponse = () => held.response;
export const getMetaColor = () => metaColor;

export function calcStageSelection(warmPicks: number) {
  const result = Object.assign(held.result, scoreTone(metaColor, warmPicks));
  return [result.warmCoolIndex, result.warmCoolPercent] as const;
}

export function calcStageGoodBad(springSummer: number, fallWinter: number) {
  const { result } = held;
  Object.assign(result, scoreSeason(metaColor, result.warmCoolIndex, springSummer, fallWinter));
  return [result.seasonCode, result.seasonPercent] as const;
}

/** Completes the result and saves it, if need be in two tries. The response is null when the server took neither. */
export async function submit(picks: readonly number[]) {
  const mine = held;
  const result = Object.assign(mine.result, scoreDetail(metaColor, mine.result.seasonCode, picks));
  const { colorCode, colorIndex, colorCate } = result;
  const matchResult = JSON.stringify(result);
  const save = () => server.savePersonalColor({ colorCode, colorIndex, colorCate, matchResult });
  const response = (await save()) ?? (await save()) ?? null;
  Object.assign(mine, { hasResult: true, result, response });
  return [colorCode, response] as const;
}

/** The person's latest stored result, or null. One of another version is given, but not held. */
export async function requestGetLastResponse() {
  const mine = held;
  mine.hasResult = false;
  const response = await server.getPersonalColor().catch(() => null);
  const result = safeJsonParse<MatchResult | null>(response?.matchResult, null);
  if (!response || !result) return null;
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
