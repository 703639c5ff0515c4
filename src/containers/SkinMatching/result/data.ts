import type { CodeLists } from '@/api/endpoints/codes';
import { graphqlApi, needed } from '@/api/graphql';
import { loadSignUpCodeList } from '@/api/rest/codes';
import { loadAdCosmetics } from '@/entities/cosmetic/sponsored';
import { fromScoreArray, getHistoryPicture, type PicturedFeature } from '@/entities/skinType/features';
import { getConvertedSkinConcern, getSkinConcernTextFromSkinType } from '@/entities/skinType/skinType';
import { SKIN_RESULT } from '@/store/constants/ads';
import { makeSkinMatchingHistoryResultImage } from '@/store/urls/media';
import { csvToArray, parseList, safeJsonParse } from '@/store/utils/parse';
import type { AnalyzeResult } from '../model/submit';
import { toAxes } from './axes';
import { getSuggestData, type SkinSuggestion } from './suggestions';

/** A test that has just ended, or the id of an earlier one. */
export type ResultParams = { analyzeResult?: AnalyzeResult; id?: number | string };

const AVERAGES = 10134;

/** A result may come without the words for its type. The report then leaves out their lines. */
const unnamed = { name: '', call: '', mean: '' };

async function testOf({ id, analyzeResult }: ResultParams) {
  if (id) {
    const { history, result } = await needed(graphqlApi.detailSkinMatchHistory(Number(id)));
    return {
      content: result,
      scores: fromScoreArray(history.scores),
      concernTypeText: getConvertedSkinConcern(history.scores),
      pictureOf: (feature: PicturedFeature) =>
        history.path ? makeSkinMatchingHistoryResultImage(history.path, getHistoryPicture(feature) ?? 0) : '',
    };
  }
  if (!analyzeResult?.serverResponse.content) throw new Error('no result to show');
  const { serverResponse, score, pictures } = analyzeResult;
  return {
    content: serverResponse.content,
    scores: score,
    concernTypeText: getSkinConcernTextFromSkinType(serverResponse.skinType),
    pictureOf: (feature: PicturedFeature) => pictures[feature] ?? '',
  };
}

/** A server may send a list or record as JSON text, or ready. */
const textOf = (given: string | object | null) =>
  typeof given === 'string' ? given : given && JSON.stringify(given);

/** A JSON list, or names between commas. */
const efficaciesOf = (text: string | null) =>
  text?.startsWith('[') ? parseList<string>(text) : csvToArray(text).filter(Boolean);

/** All that the report shows. Rejects only without the test itself. */
export async function onExtractorSkinData(params: ResultParams = {}) {
  const [codes, { content, scores, concernTypeText, pictureOf }] = await Promise.all([
    // Without the averages of others, theirs stay in the middle.
    loadSignUpCodeList([AVERAGES]).catch((): CodeLists => ({})),
    testOf(params),
  ]);
  const typeMeans = content.typeMeans ?? unnamed;
  const convertedAdCosmetics = await loadAdCosmetics(SKIN_RESULT, typeMeans.name).catch(() => ({}));
  return {
    skinType: content.skinType,
    typeMeans,
    description: content.desc,
    efficacyLists: efficaciesOf(textOf(content.efficacy)),
    concernTypeText,
    isHistoryResult: Boolean(params.id),
    ...toAxes(scores, codes.data?.[0]?.[1]?.[0]?.cdNote, pictureOf),
    ...getSuggestData(safeJsonParse<SkinSuggestion>(textOf(content.suggest), {}), convertedAdCosmetics),
  };
}

export type SkinResultData = Awaited<ReturnType<typeof onExtractorSkinData>>;
export type SectionProps = { result: SkinResultData };
