import { account } from '../endpoints/account';
import { call, done } from './client';

/** Exchanges a Kakao access token for a token that the sign-in service takes. */
export const kakaoAuth = (accessToken: string) => call(account.kakaoAuth, { accessToken });
export const zaloAuth = (accessToken: string) => call(account.zaloAuth, { accessToken });
export const acquireToken = (userId: number) => call(account.acquireToken, { userId });

/** Keeps the code of an Apple sign-in, which a later withdrawal revokes. */
export const saveSignCode = (signType: string, code: string) =>
  done(account.saveSignCode, { signType, code });
export const revokeSignCode = () => done(account.revokeSignCode, {});

export const findUser = (email: string) => call(account.findUser, { email });
export const checkStatus = (userId: number) => call(account.checkStatus, { userId });
/** Puts an account that waits for its withdrawal back in use. */
export const restartUser = (userId: number) => done(account.restartUser, { userId });
export const leaveOut = (note: string, type: string, mode: string) =>
  call(account.leaveOut, { note, type, mode });
