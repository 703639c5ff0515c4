import { auth } from '@/platform/auth';
import { app } from '@/platform/restart';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { waitFor } from '@/store/utils/wait';
import { AuthContext } from './context';

const SAMPLE_PASSWORD = 'sample-1234';

/** Signs in as a sample account, past the form. */
export async function signInAs(email: string): Promise<'done' | 'restarts'> {
  await waitFor(100, () => getRootStoreState()?.navigation.authState !== 'Initialization');
  const known = auth.currentUser();
  if (known?.email === email) return 'done';
  await auth.signInWithEmail(email, SAMPLE_PASSWORD);
  if (known) {
    // What the last person saw must be gone from memory too.
    setTimeout(app.restart);
    return 'restarts';
  }
  AuthContext.newEmailSignContext();
  await waitFor(100, () => getRootStoreState()?.auth.userId);
  const { nickname, useYn } = getRootStoreState()?.auth ?? {};
  // The sign-in screens go on with everyone else.
  if (nickname && useYn === 'Y') dispatchStore(completeAuthentication());
  return 'done';
}
