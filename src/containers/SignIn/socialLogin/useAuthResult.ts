import { useEffect, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { checkFirstFlag, retriveData, SIGN_IN_KEY, type SignInType } from '@/store/storage';

/** How somebody signed in on this phone before, or "new" when the app is open for the first time. */
type AuthResult = SignInType | 'new' | undefined;

async function recognize(): Promise<AuthResult> {
  const [isFirst, last] = await Promise.all([
    checkFirstFlag('first_open'),
    retriveData<SignInType>(SIGN_IN_KEY),
  ]);
  if (isFirst) return 'new';
  return last ?? undefined;
}

export function useAuthResult() {
  const [authResult, setAuthResult] = useState<AuthResult>();
  useEffect(() => {
    const initialize = async () => {
      const found = await recognize();
      setAuthResult(found);
      if (found) logEvent('Join_show_firstpage', { user_type: found === 'new' ? 'new' : 'established' });
    };
    void initialize();
  }, []);
  return authResult;
}
