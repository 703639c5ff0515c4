import { shopSignout } from '@/api/shop';
import { auth } from '@/platform/auth';
import { links } from '@/platform/links';
import { app } from '@/platform/restart';
import { logout } from './loginContext';

/** Lets the last requests leave, in milliseconds. */
const PAUSE = 500;

/** The person leaves the phone. The app starts anew, so that nothing of theirs stays in memory. */
export async function signOut(): Promise<void> {
  await logout();
  // The shop forgets the person by itself when it can't be reached now.
  await shopSignout().catch(() => undefined);
  await auth.signOut();
  await links.forgetLaunch();
  setTimeout(app.restart, PAUSE);
}
