/*
 * Lists tour rows for the matching screens: camera and gallery, analysis, results, history and
 * selection. Rows that use the camera or photos share `allow` as their `before`, while `sees` and
 * `press` build the steps.
 */
import { expect } from '../fixture';
import { tour, type Hands } from './guide';
import { press } from './guide/steps';

/**
 * The callback runs inside the browser, where `window.device` lives. Both permissions are granted
 * together, so one hook serves the camera rows and the gallery row.
 */
const allow = ({ page }: Hands) =>
  page.evaluate(() => {
    window.device.permission('CAMERA', 'granted');
    window.device.permission('READ_MEDIA_IMAGES', 'granted');
  });

/**
 * Builds a step that ends when the text is visible, waiting up to ten seconds. The text must match
 * one element, since a second match fails the assertion.
 */
const sees =
  (text: string) =>
  ({ page }: Hands) =>
    expect(page.getByText(text)).toBeVisible({ timeout: 10_000 });

tour([
  { route: 'Matching' },
  { route: 'Matching', name: 'without results', as: 'fresh member' },
  { route: 'Matching', name: 'opened', step: press('매칭 소개 보기') },
  { route: 'SelfieCamera', before: allow },
  { route: 'PhotoGallery', params: { from: 'analyser' }, before: allow },
  { route: 'FaceAnalyser', step: sees('얼굴을 찾지 못했어요') },
  { route: 'MatchResult' },
  { route: 'FaceMatchHistory' },
  { route: 'FaceMatchHistory', name: 'empty', as: 'fresh member' },
  { route: 'SkinMatchingIntroduction', before: allow },
  { route: 'SkinMatchingIntroduction', name: 'preparing', params: { skipInformation: true }, before: allow },
  { route: 'SkinMatching', before: allow, step: sees('밝기 좋아요') },
  { route: 'SkinMatchingResult', params: { id: 3 } },
  { route: 'SkinTypeGuide' },
  { route: 'SkinMatchingHistory' },
  { route: 'SkinMatchingHistory', name: 'edited', step: press('기록 편집') },
  { route: 'SkinMatchingSelect' },
]);
