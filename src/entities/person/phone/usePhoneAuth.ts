import { updateAuth } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';

/** Whether the account's phone number is verified, and what notes a change of that. */
export function usePhoneAuth() {
  const isVerified = useAppSelector(({ auth }) => auth.authYn === 'Y');
  const known = useAppSelector(({ auth }) => auth.phoneNumber ?? '');
  const updateAuthYn = (authYn: string, phoneNumber = known) =>
    dispatchStore(updateAuth(authYn, phoneNumber));
  return [isVerified, updateAuthYn] as const;
}
