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

const works = (request: Promise<void>) =>
  request.then(
    () => true,
    () => false,
  );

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
  if (!(await works(auth.updatePassword(newPassword)))) return { message: 'unknownFail' };
  return (await works(auth.signInWithEmail(email, newPassword))) ? { message: CHANGED } : {};
}
