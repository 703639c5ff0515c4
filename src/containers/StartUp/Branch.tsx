import { useEffect, useState } from 'react';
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

const askToSignIn = () => void dispatchStore(gotoLogin());

/** Asks for the permissions, and leaves once the intro may give way too. */
function useWayOut(nextAllowed: boolean, leave: () => void) {
  const [permissionsDone, setPermissionsDone] = useState(false);
  useEffect(() => void askForPermissions().then(() => setPermissionsDone(true)), []);
  useEffect(() => {
    if (nextAllowed && permissionsDone) leave();
  }, [nextAllowed, permissionsDone, leave]);
}

interface Props {
  nextAllowed: boolean;
}

function Signed({ nextAllowed }: Props) {
  useWayOut(nextAllowed, enter);
  return null;
}

function Unsigned({ nextAllowed }: Props) {
  useWayOut(nextAllowed, askToSignIn);
  return null;
}

/** With a nickname an account is complete; one that sleeps or is blocked has to pass the sign-in screens. */
export const mayEnter = ({ userId, nickname, useYn }: AuthState) =>
  Boolean(userId && nickname) && useYn !== 'N' && useYn !== 'B';

/** Leaves the intro: to the tabs or to the sign-in screens. */
export function Branch({ nextAllowed }: Props) {
  const isSigned = useAppSelector(({ auth }) => mayEnter(auth));
  return isSigned ? <Signed nextAllowed={nextAllowed} /> : <Unsigned nextAllowed={nextAllowed} />;
}
