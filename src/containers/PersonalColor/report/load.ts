import { getPersonalColor } from '@/api/graphql/matching';
import { getResponse, getResult, type ColorResponse } from '@/entities/personalColor/client';
import type { MatchResult } from '@/entities/personalColor/scoring';
import { safeJsonParse } from '@/store/utils/parse';
import {
  createRangesForResult,
  parsePersonalColorMatchResult,
  type PersonalColorMatchingResult,
} from './result';

// A report needs both the server's description and the phone's scoring. The error log is searched for the two
// texts, misspelt as the first one is.

function analysisOf(response: ColorResponse | null | undefined) {
  if (!response) throw new Error('PersonalColor matching analysis is not preapred');
  return parsePersonalColorMatchResult(response.personalColorCode, response.allCount);
}

function scored(result: MatchResult | null) {
  if (!result) throw new Error('Matching result is not prepared');
  return result;
}

const getMatchingAnalysisWithThrow = () => analysisOf(getResponse());
const getMatchingResultRangesWithThrow = () => createRangesForResult(scored(getResult()));

/** The result that the test's client holds. */
export async function loadLastMatchingResult(): Promise<PersonalColorMatchingResult> {
  return {
    ...getMatchingAnalysisWithThrow(),
    ranges: getMatchingResultRangesWithThrow(),
    colorCate: scored(getResult()).colorCate,
  };
}

export async function loadMatchingResult(id: number): Promise<PersonalColorMatchingResult> {
  const stored = await getPersonalColor(id);
  const analysis = analysisOf(stored);
  const result = scored(safeJsonParse<MatchResult | null>(stored?.matchResult, null));
  return { ...analysis, ranges: createRangesForResult(result), colorCate: result.colorCate };
}
