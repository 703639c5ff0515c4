import { own, post } from './endpoint';
import type { ColumnResponse, Nothing, Unread } from './shapes';

/** `succ` false: the token was refused. Anything but true or false: the check itself failed. */
export interface VerifyTokenResult {
  succ?: boolean;
  reason?: string;
  userId?: number;
  /** The back end's access token for this session. */
  token?: string;
  signType?: string;
  email?: string;
  nickname?: string;
  candidateNick?: string;
  profileNm?: string;
  intro?: string;
  phoneNumber?: string;
  useYn?: string;
  authYn?: string;
  postNo?: string;
  address1?: string;
  address2?: string;
  userType?: string;
  personalColor?: string | number;
  skinMatch?: string | number;
  savedProfile?: string;
  days?: number;
  regDate?: string;
  created?: boolean;
  tutorial?: boolean;
}

/** `C00`, `C01`, `C03`: the forced update's version, store link and message; `C10`, `C11`, `C13`: the offered one's. */
export interface VersionCheckResult {
  data?: {
    version?: {
      C00?: string;
      C01?: string;
      C03?: string;
      C10?: string;
      C11?: string;
      C13?: string;
      /** True while the service is being checked. */
      checked?: boolean;
      checkMessage?: string;
    };
    event?: unknown;
  };
  /** `withCommerce` false switches the shop off. */
  service?: { withCommerce?: boolean };
}

export const account = {
  checkVersion: post<{ p1: string }, VersionCheckResult>('/api/v3/auth/checkversion'),
  verifyIdToken: post<
    { idToken: string; provider?: string; appVersion: string; osVersion: string; osType: string },
    VerifyTokenResult
  >('/api/v3/auth/verifytoken'),

  kakaoAuth: own.post<{ accessToken: string }, { result?: boolean; firebaseToken?: string }>(
    '/api/v2.5/auth/kakao',
  ),
  zaloAuth: own.post<{ accessToken: string }, { result?: boolean; firebaseToken?: string }>(
    '/api/v2.5/auth/zalo',
  ),
  acquireToken: own.post<{ userId: number }, ColumnResponse>('/api/v2.5/auth/token'),
  saveSignCode: own.post<{ signType: string; code: string }, Unread>('/api/v2.5/auth/signcode/save'),
  revokeSignCode: own.post<Nothing, Unread>('/api/v2.5/auth/signcode/revoke'),

  findUser: own.post<{ email: string }, ColumnResponse>('/api/v2.5/user/find'),
  checkStatus: own.post<{ userId: number }, ColumnResponse>('/api/v2.5/user/status'),
  restartUser: own.post<{ userId: number }, Unread>('/api/v2.5/user/restart'),
  leaveOut: own.post<{ note: string; type: string; mode: string }, { ret?: boolean | number }>(
    '/api/v2.5/user/leave',
    {
      once: true,
    },
  ),
};
