/*
 * Lets a person pick a sample account in the system's alert, then trades its email for a token.
 * Cancelling resolves the inner promise with undefined, which ends the call before any token is
 * asked for.
 */
import { showAlert } from '../alert';
import { loadAccounts, openAccount, providerNames } from './accounts';
import type { ChooseAccount } from './contract';

/** The system's alert has room for two accounts beside the way out. */
export const chooseAccount: ChooseAccount = async (provider) => {
  const accounts = await loadAccounts(provider);
  const email = await new Promise<string | undefined>((resolve) => {
    showAlert(`${providerNames[provider]} 계정을 골라 주세요`, '', [
      { text: '취소', onPress: () => resolve(undefined) },
      ...accounts.slice(0, 2).map(({ email, name }) => ({ text: name, onPress: () => resolve(email) })),
    ]);
  });
  return email === undefined ? undefined : openAccount(provider, email);
};
