/*
 * Builds a table of button titles and the actions behind them. Most entries call the developer API
 * first and then bring the app in line with the changed user, by a restart or by fetching again.
 */
import * as developer from '@/api/rest/developer';
import { showAlert } from '@/platform/alert';
import { app } from '@/platform/restart';
import { fetchAllMissions } from '@/store/actions';
import navigation from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { clearCache } from '@/store/session';
import { clearAllData } from '@/store/storage';
import { t } from '@/store/texts';
import type { Actions } from './parts';

export const fetchAchievements = () => dispatchStore({ type: 'FETCH_ACTION_ACHIEVEMENTS' });

const restart = () => app.restart();
/**
 * Gives a function for then() that starts the action 100 ms later. The chain doesn't wait for the
 * action, so a failure inside it isn't passed on to the button.
 */
const soon = (action: () => unknown) => () => setTimeout(action, 100);

export function cheats(argument: string, gatherDeviceInfo: () => void): Actions {
  // Leading digits are enough: "3x" gives 3. Text without a number gives NaN, which the fallbacks
  // below turn into 1 for the day and 0 for the quest.
  const number = Number.parseInt(argument, 10);
  // Each then runs only if the call before it succeeded, so a failed request leaves the app
  // running without a restart.
  return {
    '(cheat)출석 가능일 +Day': () => developer.modifyDaily(number || 1).then(restart),
    '(cheat)오늘퀘스트삭제': () => developer.modifyQuest(number || 0).then(restart),
    '(cheat)업적 리셋': () => developer.clearUserAchievements().then(soon(fetchAchievements)),
    '(cheat)큅덕 리셋': () => developer.clearUserChallenges().then(soon(fetchAchievements)),
    '(cheat)신규 유저': () =>
      developer.makeNewbie().then(developer.cheatClearUserData).then(clearCache).then(restart),
    '(cheat)가입일변경': () => developer.modifyRegDate(argument).then(restart),
    '(cheat)미션 가능일': () =>
      developer.makeMissionToday().then(soon(() => dispatchStore(fetchAllMissions()))),
    '(cheat)복귀 유저': () => developer.makeComback().then(restart),
    '(cheat)유저 페이크': () =>
      showAlert('FAKE USER', `유저를 ${argument}로 강제 변경 합니다`, [{ text: t('confirmed') }], {
        cancelable: true,
      }),
    '(cheat)추천인 삭제': () => developer.resetInviter(),
    '(cheat)추천 모두 삭제': () => developer.resetInviter('flush'),
    캐시삭제: clearAllData,
    DeviceInfo: gatherDeviceInfo,
    고도몰포스트맨: () => navigation.push('GodomallPostman'),
  };
}
