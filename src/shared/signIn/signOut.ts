import { logError } from '@/api/logging/errors';
import { shopSignout } from '@/api/shop';
import { auth } from '@/platform/auth';
import { links } from '@/platform/links';
import { app } from '@/platform/restart';
import { logout } from './loginContext';

/** Lets the last requests leave, in milliseconds. */
const PAUSE = 500;

let leaving: Promise<void> | undefined;

/**
 * The person leaves the phone. The app starts anew, so that nothing of theirs stays in memory. Until it does, its
 * buttons still show: a second press joins the first.
 */
export const signOut = () => (leaving ??= leave());

/** A step that fails holds up none of the others. */
async function leave() {
  // The shop may take its time, or refuse: nobody waits for it.
  const leaveShop = () => void shopSignout().catch((error: unknown) => logError('signOut', error));
  for (const step of [logout, leaveShop, () => auth.signOut(), () => links.forgetLaunch()]) {
    try {
      await step();
    } catch (error) {
      logError('signOut', error);
    }
  }
  setTimeout(app.restart, PAUSE);
}
