import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import type { CommonCodeRow } from '@/store/constants/codes';
import { efficacyDict } from './efficacy';

/** A cosmetic's ingredients with the efficacies that they bring; nothing when the request failed. */
export async function fetchEfficaciesAndIngredients(shopId: number, goodsNo: number) {
  const answer = await graphqlApi.goodsIngredients(shopId, goodsNo);
  if (!succeeded(answer)) return undefined;
  const colors = new Map<string, string>();
  for (const { efficacyCd } of answer.goodsIngredients ?? []) {
    const { efficacyName, color } = efficacyDict[efficacyCd ?? 0] ?? {};
    if (efficacyName && color && !colors.has(efficacyName)) colors.set(efficacyName, color);
  }
  return { ...answer, efficacies: [...colors].map(([name, color]) => ({ name, color })) };
}

type CodeNames = readonly Pick<CommonCodeRow, 'cdId' | 'cdNm'>[];

const nameOf = (rows: CodeNames, code: number) => rows.find(({ cdId }) => Number(cdId) === code)?.cdNm;

/** Each kind of warning with the number of ingredients that carry it, in the order in which they first occur. */
export function convertWarningIngredient(
  rows: CodeNames,
  ingredients: readonly { warnCateId: number }[] | null | undefined,
): [name: string, count: number][] {
  const counts = new Map<string, number>();
  for (const { warnCateId } of ingredients ?? []) {
    const name = nameOf(rows, warnCateId);
    if (name) counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return [...counts];
}

/** The names of the clinical tests that a cosmetic has passed, each once. */
export const convertClinicalTestList = (
  rows: CodeNames,
  clinicalIds: readonly number[] | null | undefined,
) => [...new Set((clinicalIds ?? []).flatMap((id) => nameOf(rows, id) ?? []))];
