import { own, post } from './endpoint';
import type { SentCosmeticRow, SavedBrandRow, SavedCreatorRow, SavedVideoRow } from './likes';
import type { ColumnResponse, ColumnRow, Id, Unread } from './shapes';

/** `C01` nickname, `C02` introduction, `C03` tag, `C04` profile name, `C05` phone number. */
export type ProfileRow = ColumnRow & {
  userNm?: string;
  tel?: string;
  postno?: string;
  addr1?: string;
  addr2?: string;
  oAuthType?: string;
};

/** The rows by data type: "0" is the profile itself, the others what the person saved or watched. */
export interface ProfileRows {
  '0': ProfileRow;
  C: SentCosmeticRow;
  D: SavedVideoRow;
  E: SavedCreatorRow;
  F: SavedBrandRow;
}

/** What changed: callers send the current values for everything else. */
export type ProfileScope = 'all' | 'nick' | 'intro' | 'usernm' | 'addr' | 'tel';

export interface ProfileFields {
  nickname?: string;
  intro?: string;
  phoneNumber?: string;
  postNo?: string;
  address1?: string;
  address2?: string;
  userNm?: string;
  email?: string;
}

interface ProfileQuery {
  userId: number;
  pageNo: number;
  count: number;
  dataType: keyof ProfileRows;
  folder?: number | string;
  cateId: number | string;
}

export interface BeautyProfile {
  gender: string;
  birthYY: number | string;
  skinType: string;
  personalColor: string;
  eyeShape: string;
}

/** `BIRTH_YY` 0: not given. The others are codes, as numbers or as texts. */
interface UserCollectRow {
  GENDER?: string;
  BIRTH_YY?: Id;
  SKIN_TYPE?: Id;
  PERSONAL_COLOR?: Id;
  EYE_SHAPE?: Id;
}

type YesNo = 'Y' | 'N';

export interface PushAgreement {
  /** Service notices. */
  agreeYn: YesNo;
  /** Marketing. */
  adAgreeYn: YesNo;
  followYn: YesNo;
  eventYn: YesNo;
  contentsYn: YesNo;
}

/** The points of a face found on a selfie. */
export interface FaceUploadReply {
  result?: boolean | number;
  landmarks?: { x: number; y: number }[];
}

type Accepted = { succ?: boolean };

export const profile = {
  loadProfile: post<ProfileQuery, ColumnResponse<ProfileRows[keyof ProfileRows]>>(
    '/api/v2.5/user/profile/load',
  ),
  loadBCProfile: post<{ userId: number }, ColumnResponse<{ memNm?: string; memImg?: string }>>(
    '/api/v2.5/user/profile/bcload',
  ),
  updateSyncProfile: post<Partial<ProfileFields>, ColumnResponse>('/api/v2.5/user/profile/update'),
  updateProfile: own.post<ProfileFields & { userId: number; scope: ProfileScope }, ColumnResponse>(
    '/api/v2.5/user/profile/save',
  ),
  updatePhone: post<{ phoneNumber: string }, ColumnResponse>('/api/v2.5/user/profile/updatePhone', {
    insists: true,
  }),
  /** A back end that can send no text messages hands the text back. */
  requestPhoneCode: own.post<{ userId: number; phone: string }, Accepted & { undeliveredText?: string }>(
    '/api/v2.5/user/phone/request',
  ),
  verifyPhoneCode: own.post<{ userId: number; code: string; phone: string }, Accepted>(
    '/api/v2.5/user/phone/verify',
  ),

  uploadProfilePhoto: post<FormData, Unread>('/api/v1/user/uploadProfilePhoto'),
  uploadUserPhoto: post<FormData, FaceUploadReply>('/api/v1/user/uploadUserPhoto2'),

  addUserCollect: post<{ userId: number } & BeautyProfile, Unread>('/api/v2.5/user/collect/add', {
    insists: true,
  }),
  findUserCollect: own.post<{ userId: number }, { list?: UserCollectRow[] }>('/api/v2.5/user/collect/find'),

  loadAgree: own.post<{ userId: number }, { exists?: boolean; response?: PushAgreement }>(
    '/api/v2.5/user/agree/load',
  ),
  saveAgree: own.post<{ userId: number; flags: boolean[] }, Unread>('/api/v2.5/user/agree/save', {
    insists: true,
  }),
};
