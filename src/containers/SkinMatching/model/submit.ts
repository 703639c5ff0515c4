import { graphqlApi } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { logSink } from '@/api/logging/sink';
import { modifyCroppedPath } from '@/api/media';
import { mediaUploader, PromisePool } from '@/api/uploads';
import { resultsChanged } from '@/entities/matching/changes';
import {
  toPictureArray,
  toScoreArray,
  type PicturedFeature,
  type SkinScores,
} from '@/entities/skinType/features';
import { platformCrypto } from '@/platform/crypto';
import { showShortToast } from '@/shared/toasts';
import { updateHomeRefresh } from '@/store/actions';
import { IMAGE_UPLOAD_TIMEOUT } from '@/store/constants/app';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { calcuateSkinType, calculate, type CameraScores } from './calculator';
import { fetchSkinmatchingScoreRange, type Questionnaires } from './files';

export type CameraResult = { pictures: Record<PicturedFeature, string>; score: CameraScores };

export interface AnalyzeResult {
  pictures: CameraResult['pictures'];
  score: SkinScores;
  type: number;
  serverResponse: NonNullable<Awaited<ReturnType<typeof graphqlApi.saveSkinMatch>>>;
}

/** Gives the pictures' folder whatever becomes of them: a result is worth saving without its photos. */
export async function registerSkinMatchPhotos(pictures: string[]) {
  const imageUploadPath = platformCrypto.randomUUID() + getUserId().toString(16);
  const s3Path = `skin/${imageUploadPath}`;
  const pool = new PromisePool(2);
  const uploads = pictures
    .map((picture, place) => ({ uri: modifyCroppedPath(picture), name: `${place}.JPG`, type: 'image/jpg' }))
    .map((file) => {
      const upload = () => mediaUploader.uploadUserMedia(file, s3Path);
      return pool.open(async () => (await upload()) ?? upload());
    });
  async function finish() {
    const paths = await Promise.all(uploads);
    if (paths.includes(undefined)) showShortToast(t('skinMatching/photosMissing'));
  }

  await new Promise<void>((goOn) => {
    const limit = setTimeout(() => {
      logSink.error('S3_UPLOAD_ERROR', { error: 'timeout', params: { imageUploadPath, s3Path } });
      goOn();
    }, IMAGE_UPLOAD_TIMEOUT);
    void finish().finally(() => {
      clearTimeout(limit);
      goOn();
    });
  });
  return imageUploadPath;
}

/** One folder for one test: a result that is sent again names the photos that are stored already. */
const folders = new WeakMap<CameraResult, Promise<string>>();

function folderOf(camera: CameraResult) {
  const folder = folders.get(camera) ?? registerSkinMatchPhotos(toPictureArray(camera.pictures));
  folders.set(camera, folder);
  return folder;
}

/** After a missing answer: the result may be stored all the same. Null when it isn't, nothing when nobody can tell. */
async function findSaved(path: string) {
  const rows = await graphqlApi.listSkinMatchHistory(1);
  const [newest] = rows ?? [];
  if (newest?.path !== path) return rows && null;
  const content = (await graphqlApi.detailSkinMatchHistory(newest.id))?.result ?? undefined;
  return content && { id: newest.id, version: content.version, skinType: content.skinType, content };
}

function fail(title: string, detail?: unknown) {
  logError(title, detail);
  return undefined;
}

/**
 * Scores a test and saves it; after a failure the same test can be sent again. `answers` are those of both
 * questionnaires, one after the other.
 */
export async function submitSkinMatch(
  camera: CameraResult | undefined,
  questions: Questionnaires | undefined,
  answers: number[],
): Promise<AnalyzeResult | undefined> {
  if (!camera || !questions) return fail('skinmatching_analyze_result_fail');
  const file = await fetchSkinmatchingScoreRange();
  if (!file?.skinScoreRange) return fail('skinmatching_fetch_score_range_fail');

  const { selfQuestions, skinQuestions } = questions;
  const [selfAnswers, skinAnswers] = [
    answers.slice(0, selfQuestions.length),
    answers.slice(selfQuestions.length),
  ];
  const score = calculate(
    camera.score,
    file.skinScoreRange,
    selfQuestions,
    selfAnswers,
    skinQuestions,
    skinAnswers,
    file.config,
  );
  const skinType = calcuateSkinType(score);

  const isAgain = folders.has(camera);
  const path = await folderOf(camera).catch((error: unknown) =>
    fail('skinmatching_photo_upload_fail', error),
  );
  if (!path) return undefined;
  const saved = isAgain ? await findSaved(path) : null;
  const serverResponse =
    saved === null
      ? await graphqlApi.saveSkinMatch({ path, answers, scores: toScoreArray(score), skinType })
      : saved;
  if (!serverResponse) return fail('skinmatching_submit_fail');

  dispatchStore(updateHomeRefresh(true));
  resultsChanged('skin');
  // The report shows these copies, which go at the next start of the app.
  return { pictures: camera.pictures, score, type: skinType, serverResponse };
}
