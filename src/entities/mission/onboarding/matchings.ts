/*
 * Builds one table of matchings with their text keys, pictures and pages, and derives the types
 * and the list of kinds from it.
 */
import { images } from '@/theme/images';

/**
 * `Route` is a type parameter so that the literal page name survives. The word "skin" yields the
 * text keys ending in `/skin` and `/skinPoint`.
 */
const row = <Route>(type: string, image: typeof images.skin_icon, word: string, routePage: Route) => ({
  mainTitle: `matching/onboarding/popup/title/${type}`,
  image,
  matchTitle: `matching/onboarding/popup/desc/${word}`,
  matchPointText: `matching/onboarding/popup/desc/${word}Point`,
  routePage,
});

/** The four matchings in the order in which they are offered. */
export const POPUP_INFO = {
  skinMatch: row('skinMatch', images.skin_icon, 'skin', 'SkinMatchingIntroduction' as const),
  goodsMatch: row('goodsMatch', images.goodsMatch_icon, 'goods', 'CosmeticMatching' as const),
  personalColorMatch: row(
    'personalColorMatch',
    images.personalColorMatch_icon,
    'personal',
    'PersonalColor' as const,
  ),
  faceMatch: row('faceMatch', images.faceMatch_icon, 'face', 'SelfieCamera' as const),
};

export type MatchType = keyof typeof POPUP_INFO;
export type MatchRoute = (typeof POPUP_INFO)[MatchType]['routePage'];

/**
 * Object.keys follows the order of insertion here, so moving a row above changes this list.
 */
export const matchTypes = Object.keys(POPUP_INFO) as MatchType[];
