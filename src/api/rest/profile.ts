import { ActionTypes } from '@/store/actionTypes';
import { getUserId, setNickname } from '@/store/session';
import type { AuthState } from '@/store/slices/user';
import type { Thunk } from '@/store/state';
import { getDefaultProfileImgUri } from '@/store/urls/content';
import { hasChanges } from '@/store/utils/changes';
import {
  profile,
  type ProfileFields,
  type ProfileRow,
  type ProfileRows,
  type ProfileScope,
  type FaceUploadReply,
} from '../endpoints/profile';
import type { ColumnResponse, ColumnValue, Id } from '../endpoints/shapes';
import { call, change, done } from './client';
import { isDone, rowsOf } from './isDone';
import { photoForm } from './photoForm';

type Request<Answer = ColumnResponse> = Thunk<Promise<Answer>>;

const text = (value: ColumnValue | undefined) => (value ?? undefined)?.toString();

/** All that a save sends anew: a field that is missing here would be erased. Only the address form has an e-mail. */
type HeldFields = Record<Exclude<keyof ProfileFields, 'email'>, string | undefined>;

const fieldsOf = (row: ProfileRow): HeldFields => ({
  nickname: text(row.C01),
  intro: text(row.C02),
  phoneNumber: text(row.C05),
  userNm: row.userNm,
  postNo: row.postno,
  address1: row.addr1,
  address2: row.addr2,
});

/** The row as the server holds it once it has taken the fields. */
export const withFields = (
  row: ProfileRow,
  {
    phoneNumber = row.tel,
    userNm = row.userNm,
    postNo = row.postno,
    address1 = row.addr1,
    address2 = row.addr2,
  }: ProfileFields,
): ProfileRow => ({ ...row, tel: phoneNumber, userNm, postno: postNo, addr1: address1, addr2: address2 });

/** One page of what a user has saved, by the kind of item. */
export const savedItems = <Kind extends keyof ProfileRows>(
  dataType: Kind,
  pageNo: number,
  count: number,
  userId: number,
  folder?: Id,
  cateId: Id = '',
) =>
  call(profile.loadProfile, { userId, pageNo, count, dataType, folder, cateId }) as Promise<
    ColumnResponse<ProfileRows[Kind]>
  >;

/** The same. With data type "0" it is the user's own profile, which goes into the store too. */
export const loadProfile =
  <Kind extends keyof ProfileRows>(
    pageNo: number,
    count: number,
    userId: number,
    dataType: Kind,
    folder?: Id,
    cateId: Id = '',
  ): Request<ColumnResponse<ProfileRows[Kind]>> =>
  async (dispatch) => {
    const answer = await savedItems(dataType, pageNo, count, userId, folder, cateId);
    const row: ProfileRow | undefined = answer.response?.[0];
    if (dataType === '0' && row) {
      const data: AuthState = { ...fieldsOf(row), tag: text(row.C03), profileNm: text(row.C04) };
      dispatch({ type: ActionTypes.LOAD_AUTH, data });
    }
    return answer;
  };

/** The name and picture of the user's creator channel; null when there is none or it can't be had. */
export const loadBCProfile = (): Thunk<Promise<object | null>> => async (dispatch) => {
  try {
    const answer = await call(profile.loadBCProfile, { userId: getUserId() });
    const row = answer.response?.[0];
    if (answer.result && row) {
      dispatch({ type: ActionTypes.LOAD_AUTH, data: { memNm: row.memNm, memImg: row.memImg } });
    }
    return answer;
  } catch {
    return null;
  }
};

/** What the server took over, the store and the session know too. */
const changing =
  (answer: Promise<ColumnResponse>, data: AuthState): Request =>
  async (dispatch) => {
    const { nickname } = data;
    if (isDone(await answer)) {
      dispatch({ type: ActionTypes.LOAD_AUTH, data });
      if (nickname) setNickname(nickname);
    }
    return answer;
  };

/** Changes single fields of the profile. */
export const updateSyncProfile =
  (data: AuthState): Request =>
  (dispatch) =>
    dispatch(changing(change(profile.updateSyncProfile, data), data));

export const updatePhone =
  (phoneNumber: string): Request =>
  (dispatch) =>
    dispatch(changing(change(profile.updatePhone, { phoneNumber }), { phoneNumber }));

/**
 * Saves the whole profile, so it is read first: what doesn't change goes as the server has it. `scope` names what is
 * new in it. Refused when the nickname is taken.
 */
export const updateProfile =
  (scope: ProfileScope, changes: ProfileFields): Request =>
  async (dispatch) => {
    const userId = getUserId();
    const [row] = await rowsOf(dispatch(loadProfile(1, 1, userId, '0')));
    if (!row) throw new Error('The profile is missing');
    const held = fieldsOf(row);
    const fields = { ...held, ...changes };
    // Perhaps only the answer to an earlier try is missing: now the person themselves would have taken the nickname.
    // A phone number that was proved anew counts also where it is the old one.
    if (scope !== 'tel' && !hasChanges(fields, held))
      return dispatch(changing(Promise.resolve({ result: true }), fields));
    return dispatch(changing(change(profile.updateProfile, { userId, scope, ...fields }), fields));
  };

export const uploadProfilePhoto = async (userId: number, uri: string) =>
  done(profile.uploadProfilePhoto, await photoForm(userId, uri));
/** Gives the points of the face; none means that the selfie failed. */
export const uploadUserPhoto = async (userId: number, uri: string): Promise<FaceUploadReply> =>
  call(profile.uploadUserPhoto, await photoForm(userId, uri));
/** The default picture takes the place of the person's own. */
export const deleteProfilePhoto = (userId: number) => uploadProfilePhoto(userId, getDefaultProfileImgUri());

export const requestPhoneCode = (userId: number, phone: string) =>
  call(profile.requestPhoneCode, { userId, phone });
export const verifyPhoneCode = (userId: number, code: string, phone: string) =>
  call(profile.verifyPhoneCode, { userId, code, phone });

export const addUserCollect = (
  gender = '',
  birthYY: number | string = 2000,
  skinType = '',
  personalColor = '',
  eyeShape = '',
) =>
  done(profile.addUserCollect, { userId: getUserId(), gender, birthYY, skinType, personalColor, eyeShape });
export const findUserCollect = () => call(profile.findUserCollect, { userId: getUserId() });

export const loadAgree = () => call(profile.loadAgree, { userId: getUserId() });
/** The flags in their order: service notices, marketing, follows, events, contents. */
export const saveAgree = (userId: number, flags: boolean[]) => done(profile.saveAgree, { userId, flags });
