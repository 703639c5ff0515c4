/*
 * Saves a skin type as the person's own and then tells the rest of the app. keepSkinType saves and
 * notifies without a message; keepChosenSkinType adds the log entry and a toast. Both resolve to
 * whether the save succeeded.
 */
import { logEvent } from '@/api/logging/analytics';
import { resultsChanged } from '@/entities/matching/changes';
import { saveSkinType } from '@/entities/skinType/useSkinType';
import { commonToast, showToast } from '@/shared/toasts';
import { updateHomeRefresh } from '@/store/actions';
import { markScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { bottomSpace, unit2x } from '@/theme';

export const KEPT = 'skinMatching/result/setSkinTypeComplete';

export const tell = (titleKey: string, button?: { buttonTitle: string; onPress: () => void }) =>
  showToast(commonToast({ title: t(titleKey), bottomOffset: unit2x(20) + bottomSpace, ...button }));

/** Makes a skin type the person's own, also for the tabs that show it. */
export async function keepSkinType(skinType: number) {
  // A failed save returns before the notices, so nothing is refreshed for a type that wasn't
  // stored.
  if (!(await saveSkinType(skinType))) return false;
  resultsChanged('skin');
  dispatchStore(updateHomeRefresh(true));
  return true;
}

/** The same at a press, which is answered either way. */
export async function keepChosenSkinType(skinType: number, from: string) {
  // Taken before the save starts, because the toast below waits until its isBack resolves.
  const screen = markScreen();
  const isKept = await keepSkinType(skinType);
  if (isKept) logEvent('skinmatch_save_skin', { from });
  await screen.isBack();
  tell(isKept ? KEPT : 'error/setMatching');
  return isKept;
}
