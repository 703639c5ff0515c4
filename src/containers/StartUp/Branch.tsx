import { useEffect, useEffectEvent, useState } from 'react';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { completeAuthentication, gotoLogin } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { getAccountTypeKoreanFromStorage } from '@/store/session/authData';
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

/** Leaves the intro: to the tabs with an account that is complete, else to the sign-in screens. */
export function Branch({ nextAllowed }: { nextAllowed: boolean }) {
  const isSigned = useAppSelector(({ auth }) => auth.userId !== '' && Boolean(auth.nickname));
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
