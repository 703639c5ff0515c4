/*
 * Tests the make-up layer from its configuration and catalogue down to the pixel measures, with
 * painted pictures in place of photos. The library and the installed catalogue are shared state,
 * so the steps of the catalogue test depend on their order: refused before `init`, out of date
 * before the sync, up to date after it.
 */
import { effectBlush, effectLipstick, SKU_PROGRESS } from './constants';
import { SkuHandler } from './handlers';
import { analyse, markFindings } from './layer/analysis';
import { checkFace } from './layer/face';
import { decodePng, encodePng, type Pixels } from './layer/png';
import { MakeupSdkLib, MakeupSdkLibConfigurationBuilder } from './MakeupSdkLib';

test('a configuration holds what was set, false too, and the skin-care ids only as a pair', () => {
  const builder = new MakeupSdkLibConfigurationBuilder().setPreviewMode(false).setUserId(null);
  // The strict comparison also fails on keys that are present but `undefined`, so unset values
  // must be left out altogether.
  expect(builder.setSkincare('survey', null).build()).toStrictEqual({ previewMode: false });
  expect(builder.setSkincare('a', 'b').build()).toMatchObject({
    skincareSurveyId: 'a',
    skincareSettingId: 'b',
  });
});

test('the catalogue is installed once, with progress, and has lip colours for all twelve types', async () => {
  await expect(SkuHandler.checkNeedUpdate()).rejects.toThrow(
    /^퍼컬 오류: SkuHandler.checkNeedUpdate.*\n.*not initialised/,
  );
  await MakeupSdkLib.init({});
  expect(await SkuHandler.checkNeedUpdate()).toBe(true);
  const percents: number[] = [];
  SkuHandler.addListener(SKU_PROGRESS, (percent) => percents.push(percent));
  await SkuHandler.syncServer();
  // One SKU of twelve is 8.3 percent, hence the first 8.
  expect([percents[0], percents.at(-1)]).toEqual([8, 100]);
  expect(await SkuHandler.checkNeedUpdate()).toBe(false);

  const [product] = await SkuHandler.getList(effectLipstick);
  const skus = await product!.getSkus();
  expect(new Set(skus.map(({ name }) => name)).size).toBe(12);
  for (const { vtoDetail } of skus) expect((await vtoDetail.getPalettes()).length).toBeGreaterThan(1);
  await expect(SkuHandler.getList(effectBlush)).rejects.toThrow(
    '제품정보 호출 결과가 비었습니다.\nresult: []',
  );
});

/**
 * SKIN has a redness of about 150, within the skin range of 133 to 177; WALL has about 119 and
 * falls outside it.
 */
const SKIN = [235, 195, 170];
const WALL = [200, 215, 230];

function paint(colorAt: (x: number, y: number) => number[]): Pixels {
  const [width, height] = [135, 180];
  const colors = Array.from({ length: width * height }, (_, at) =>
    colorAt(at % width, Math.floor(at / width)),
  );
  return { width, height, data: Uint8Array.from(colors.flat()) };
}

test.each([
  ['a face in good light', () => SKIN, ['Good', 'Good', 'Good']],
  ['the night', () => [40, 30, 25], ['Bad', 'Bad', 'Bad']],
  ['a wall', () => WALL, ['Good', 'Bad', 'Bad']],
  ['half a face', (x: number) => (x < 72 ? SKIN : WALL), ['Good', 'Normal', 'Bad']],
])('light, area and angle of %s', (_, colorAt, qualities) => {
  // The expected order is that of the properties `checkFace` returns: lighting, area, frontal.
  expect(Object.values(checkFace(paint(colorAt)))).toEqual(qualities);
});

test('red dots cost points for acne and are marked on a picture that survives as PNG; a wall has no report', () => {
  // One pixel in 81 is a dot, a share of about 0.012. That is the `half` of acne, so the score
  // lands near 50.
  const dotted = paint((x, y) => (x % 9 === 0 && y % 9 === 0 ? [235, 160, 150] : SKIN));
  const analysis = analyse(dotted)!;
  expect(analyse(paint(() => SKIN))![0]).toMatchObject({ feature: 'acne', score: 100 });
  expect(analysis[0]!.score).toBeLessThan(60);

  const { data } = decodePng(encodePng(markFindings(dotted, analysis, ['acne'])));
  // Column 63 and row 90 are both multiples of 9, so this pixel is a dot and its right neighbour
  // is plain skin.
  const at = (90 * 135 + 63) * 3;
  expect([...data.subarray(at, at + 6)]).toEqual([255, 60, 90, ...SKIN]);
  expect(analyse(paint(() => WALL))).toBeUndefined();
});
