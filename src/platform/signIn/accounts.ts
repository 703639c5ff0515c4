/*
 * Talks to the back end that plays the providers: one request lists the accounts to choose from,
 * another trades the chosen email for a token. The pickers load the list first, so its refusal in
 * a production build ends the sign-in before a window opens.
 */
import { isProduction } from '@/config/environment';
import { settings } from '@/config/settings';
import type { ChosenAccount, Provider } from './contract';

interface OfferedAccount {
  email: string;
  name: string;
}

const address = (provider: Provider, what: string) => `${settings.BACKEND_URL}/providers/${provider}/${what}`;

/** Sample accounts that people have at the provider. */
export async function loadAccounts(provider: Provider): Promise<OfferedAccount[]> {
  if (isProduction()) throw new Error(`This build has no keys for ${provider}.`);
  return (await fetch(address(provider, 'accounts'))).json();
}

export async function openAccount(provider: Provider, email: string): Promise<ChosenAccount> {
  const answer = await fetch(address(provider, 'tokens'), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email }),
  });
  // `fetch` resolves on error statuses too; unchecked, the body of a refusal would pass for an
  // account.
  if (!answer.ok) throw new Error(`The provider answers with status ${answer.status}.`);
  return answer.json();
}

export const providerNames: Record<Provider, string> = {
  custom: '카카오',
  'google.com': 'Google',
  'apple.com': 'Apple',
  'facebook.com': 'Facebook',
};
