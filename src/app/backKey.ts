import { logError } from '@/api/logging/errors';
import { ActionTypes } from '@/store/actionTypes';
import { getActiveRoute, navigationRef } from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';

const EXIT_WINDOW = 2000;
/** Presses since the window opened; 0 while it is closed. */
let backButtonCount = 0;

const checkRootName = (name: string) => name === 'Matching';

/**
 * The first press on the Matching tab opens a short window in which a second one leaves the app.
 * Returns true when the key was consumed; everywhere else the navigators go back by themselves.
 */
export function onHandleBackPress(): boolean {
  if (!navigationRef.isReady()) return false;
  const active = getActiveRoute(navigationRef.getRootState());
  if (!active) {
    logError('initial_App_onHandleBackPress_navigationInfo_Error', 'no focused route');
    return false;
  }
  if (!checkRootName(active.name)) return false;
  backButtonCount += 1;
  if (backButtonCount > 1) return false;
  dispatchStore({ type: ActionTypes.PRESS_BACKBUTTON });
  setTimeout(() => {
    backButtonCount = 0;
    dispatchStore({ type: ActionTypes.RESET_BACKBUTTON });
  }, EXIT_WINDOW);
  return true;
}
