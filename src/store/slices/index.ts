import { commentmodal, deleteComment } from './comments';
import { banner, dialog, globalAlert, matchingDiscountTempPopup, splash, targetbanner } from './dialogs';
import { home, memoryContent, rank } from './home';
import { done, persistContent } from './kept';
import { achievements, challenges, event, mission } from './missions';
import { backbutton, deeplink, navigation, routing, screen } from './navigation';
import {
  autoCategorySearch,
  recentKeywords,
  recentKeywordsForCosmeticSearch,
  searchRelated,
  searchToast,
} from './search';
import { ad, commerce, commonCode, remoteConfig, serverData, stampevent } from './server';
import { timejumpevent } from './timeJump';
import { address, auth, options, profile, status, user } from './user';
import { isOpenProductsPopup, kv, selectedGoods, video } from './videos';

/** Every slice of the store, under the name that it has in the state. */
export const slices = {
  ad,
  address,
  auth,
  autoCategorySearch,
  backbutton,
  commonCode,
  dialog,
  home,
  isOpenProductsPopup,
  options,
  profile,
  rank,
  recentKeywords,
  routing,
  stampevent,
  screen,
  selectedGoods,
  searchRelated,
  timejumpevent,
  navigation,
  targetbanner,
  searchToast,
  commentmodal,
  deleteComment,
  mission,
  achievements,
  challenges,
  banner,
  status,
  video,
  remoteConfig,
  user,
  kv,
  done,
  event,
  persistContent,
  memoryContent,
  serverData,
  deeplink,
  commerce,
  recentKeywordsForCosmeticSearch,
  globalAlert,
  splash,
  matchingDiscountTempPopup,
};
