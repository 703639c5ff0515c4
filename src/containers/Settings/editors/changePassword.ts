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

export async function changePassword(
  email: string,
  { currentPassword, newPassword, confirmPassword }: Passwords,
): Promise<PasswordOutcome> {
  if (newPassword !== confirmPassword) return { message: 'pwdCheck', invalid: { newPassword: true } };
  try {
    await auth.reauthenticate(email, currentPassword);
  } catch (error) {
    return (error as { code?: string }).code === 'auth/wrong-password'
      ? { message: 'currentPasswordFail', invalid: { currentPassword: true } }
      : { message: 'unknownFail', invalid: { currentPassword: true, newPassword: true } };
  }
  try {
    await auth.updatePassword(newPassword);
  } catch (error) {
    return (error as { code?: string }).code === 'auth/weak-password'
      ? { message: 'passwordInput/errorPasswordLength', invalid: { newPassword: true } }
      : { message: 'unknownFail' };
  }
  // The new password holds from here on, whether this phone gets a new session or keeps the old one.
  await auth.signInWithEmail(email, newPassword).catch((error: unknown) => logError('changePassword', error));
  return { message: CHANGED };
}
