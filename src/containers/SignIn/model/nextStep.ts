import type { AuthState } from '@/store/slices/user';

/** Where a person goes whose account the back end has looked at; nothing while it hasn't. */
export type NextStep = 'failed' | 'unchecked' | 'nickname' | 'enter' | 'blocked' | 'asleep';

export function nextStep({ error, userId, nickname, useYn }: AuthState): NextStep | undefined {
  if (error === 'verify-id-token-failed') return 'failed';
  // Any other end of a check without an answer about the account.
  if (error) return 'unchecked';
  if (!userId) return undefined;
  if (!nickname) return 'nickname';
  if (useYn === 'Y') return 'enter';
  return useYn === 'B' ? 'blocked' : 'asleep';
}
