/*
 * Draws the provider's window as a dialog that lists the sample accounts above a form for another
 * email. Each way out settles one promise, with an email or with undefined, and only an email goes
 * on to be traded for a token.
 */
import { openDialog } from '../browser/dialog';
import { button, element } from '../browser/element';
import { loadAccounts, openAccount, providerNames } from './accounts';
import type { ChooseAccount } from './contract';

/** Plays the provider's window: a person picks one of its accounts, names another one, or closes it. */
export const chooseAccount: ChooseAccount = async (provider) => {
  const accounts = await loadAccounts(provider);
  const email = await new Promise<string | undefined>((resolve) => {
    const options = {
      look: 'sheet' as const,
      title: `${providerNames[provider]} 계정을 골라 주세요`,
      onBack: () => resolve(undefined),
    };
    openDialog(options, (close) => {
      // Called without an email, this is the way out that the cancel button takes.
      const choose = (chosen?: string) => {
        close();
        resolve(chosen);
      };
      const field = element('input', {
        type: 'email',
        required: true,
        placeholder: 'name@example.com',
        ariaLabel: '다른 계정의 이메일',
      });
      const form = element(
        'form',
        {},
        field,
        element('button', { className: 'main' }, '이 계정으로 계속하기'),
      );
      // The browser fires this only once the field holds a well-formed email. Without
      // `preventDefault` it would send the form and load the page anew, losing the sign-in.
      form.addEventListener('submit', (event) => {
        event.preventDefault();
        choose(field.value);
      });
      return [
        ...accounts.map(({ email, name }) => button(`${name} · ${email}`, () => choose(email))),
        form,
        button('취소', () => choose()),
      ];
    });
  });
  return email === undefined ? undefined : openAccount(provider, email);
};
