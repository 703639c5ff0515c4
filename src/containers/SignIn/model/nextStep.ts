import type { AuthState } from '@/store/slices/user';

/** Where a person goes whose account the back end has looked at; nothing while it hasn't. */
export type NextStep = 'failed' | 'nickname' | 'enter' | 'blocked' | 'asleep';

export function nextStep({ error, userId, nickname, useYn }: AuthState): NextStep | undefined {
  if (error === 'verify-id-token-failed') return 'failed';
  if (!userId) return undefined;
  if (!nickname) return 'nickname';
  if (useYn === 'Y') return 'enter';
  return useYn === 'B' ? 'blocked' : 'asleep';
}
