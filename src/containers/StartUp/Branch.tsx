import { useEffect, useEffectEvent, useState } from 'react';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { completeAuthentication, gotoLogin } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { getAccountTypeKoreanFromStorage } from '@/store/session/authData';
import type { AuthState } from '@/store/slices/user';
import { askForPermissions } from './permissions';

async function reportSignIn() {
  const account_type = await getAccountTypeKoreanFromStorage();
  amplitudeLogger.setUserProfile({ account_type });
  logEvent('signIn_success', { account_type });
}

function enter() {
  void reportSignIn();
  dispatchStore(completeAuthentication());
}

/** With a nickname an account is complete; one that sleeps or is blocked has to pass the sign-in screens. */
export const mayEnter = ({ userId, nickname, useYn }: AuthState) =>
  Boolean(userId && nickname) && useYn !== 'N' && useYn !== 'B';

/** Leaves the intro: to the tabs or to the sign-in screens. */
export function Branch({ nextAllowed }: { nextAllowed: boolean }) {
  const isSigned = useAppSelector(({ auth }) => mayEnter(auth));
  const [permissionsDone, setPermissionsDone] = useState(false);

  useEffect(() => void askForPermissions().then(() => setPermissionsDone(true)), []);

  const leave = useEffectEvent(() => {
    if (isSigned) enter();
    else dispatchStore(gotoLogin());
  });
  useEffect(() => {
    if (nextAllowed && permissionsDone) leave();
  }, [nextAllowed, permissionsDone]);
  return null;
}
