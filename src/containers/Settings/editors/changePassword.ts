import { logError } from '@/api/logging/errors';
import { auth } from '@/platform/auth';

export interface Passwords {
  currentPassword: string;
  newPassword: string;
  confirmPassword: string;
}

export interface PasswordOutcome {
  /** The key of what to tell. */
  message?: string;
  invalid?: { currentPassword?: true; newPassword?: true };
}

export const CHANGED = 'changePasswordSuccess';

/** Services that keep to themselves which addresses they know give the second code. */
const wrongPassword = ['auth/wrong-password', 'auth/invalid-credential'];

/** The new password may hold already: the answer to this try, or to an earlier one, can have been lost. */
const unlessItHolds = (email: string, newPassword: string, refusal: PasswordOutcome) =>
  auth.signInWithEmail(email, newPassword).then(
    () => ({ message: CHANGED }),
    () => refusal,
  );

export async function changePassword(
  email: string,
  { currentPassword, newPassword, confirmPassword }: Passwords,
): Promise<PasswordOutcome> {
  if (newPassword !== confirmPassword) return { message: 'pwdCheck', invalid: { newPassword: true } };
  try {
    await auth.reauthenticate(email, currentPassword);
  } catch (error) {
    return wrongPassword.includes(String((error as { code?: string }).code))
      ? unlessItHolds(email, newPassword, {
          message: 'currentPasswordFail',
          invalid: { currentPassword: true },
        })
      : { message: 'unknownFail', invalid: { currentPassword: true, newPassword: true } };
  }
  try {
    await auth.updatePassword(newPassword);
  } catch (error) {
    return (error as { code?: string }).code === 'auth/weak-password'
      ? { message: 'passwordInput/errorPasswordLength', invalid: { newPassword: true } }
      : unlessItHolds(email, newPassword, { message: 'unknownFail' });
  }
  // The new password holds from here on, whether this phone gets a new session or keeps the old one.
  await auth.signInWithEmail(email, newPassword).catch((error: unknown) => logError('changePassword', error));
  return { message: CHANGED };
}
