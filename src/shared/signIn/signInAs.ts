import { auth } from '@/platform/auth';
import { links } from '@/platform/links';
import { app } from '@/platform/restart';
import { getRootStoreState } from '@/store/rootStore';
import { waitFor } from '@/store/utils/wait';
import { AuthContext } from './context';

const SAMPLE_PASSWORD = 'sample-1234';

/** Signs in as a sample account, past the form. The sign-in screens then go on as after the form. */
export async function signInAs(email: string): Promise<'done' | 'restarts'> {
  await waitFor(100, () => getRootStoreState()?.navigation.authState !== 'Initialization');
  const known = auth.currentUser();
  if (known?.email === email) return 'done';
  await auth.signInWithEmail(email, SAMPLE_PASSWORD);
  if (known) {
    await links.forgetLaunch();
    // What the last person saw must be gone from memory too.
    setTimeout(app.restart);
    return 'restarts';
  }
  AuthContext.newEmailSignContext();
  return 'done';
}
