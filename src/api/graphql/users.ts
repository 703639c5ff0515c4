import { getUserId } from '@/store/session';
import { done, unwrap } from './answer';
import { customMutate, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

export const postLoginQuery = () => queryWrapper(documents.POST_LOGIN_QUERY);

/** JSON text of the category codes. */
export const allCategories = () => unwrap(queryWrapper(documents.GET_CODE_CATEGORIES), 'allCate');

export const getUserStatus = (_flag = false) => queryWrapper(documents.GET_USER_STATUS);

/** `lastCheck`: seconds since 1970, or 0. */
export const userChecking = (lastCheck: number) => queryWrapper(documents.USER_CHECKING, { lastCheck });

export const userProfile = (userId: number | string) =>
  queryWrapper(documents.USER_PROFILE, { userId, source: getUserId() });

export const getAllMyQiv = () => queryWrapper(documents.ALL_MY_QIV);

export const userRelation = () => unwrap(queryWrapper(documents.USER_RELATION), 'getRelation');

/** Above 0 when the nickname is now the user's. */
export const updateNickname = (nickname: string) =>
  unwrap(mutateWrapper(documents.UPDATE_USER_NICKNAME, { nickname }), 'updateUserNickname');

export const genNickname = (hint: string) =>
  unwrap(queryWrapper(documents.GEN_NICKNAME, { hint }), 'genNickname');

export const findUserByNicknames = (nickname: string) =>
  unwrap(queryWrapper(documents.FIND_USER_BY_NICKNAME, { nickname }), 'findUserByNickname');

export const updatePushToken = (pushToken: string) =>
  done(mutateWrapper(documents.UPDATE_USER_PUSH_TOKEN, { pushToken }, 'push token'));

export const updateMySns = (field: 'instagram' | 'tiktok' | 'naver', param: string) =>
  done(mutateWrapper(documents.UPDATE_USER_RELATION, { field, param }));

export const saveUserCollection = (
  gender?: string,
  birth?: string,
  skinType?: number,
  personalColor?: number,
) =>
  unwrap(
    customMutate(
      documents.UPDATE_USER_COLLECTION,
      { req: { version: 'v2', saveProfile: 'Y', gender, birth, personalColor, skinType } },
      'beauty profile',
    ),
    'updateUserCollection',
  );

export const updateUserCollectionKey = (collectionKey: string, collectionValue: string) =>
  done(
    mutateWrapper(
      documents.UPDATE_USER_COLLECTION_KEY,
      { collectionKey, collectionValue },
      `${collectionKey} of the beauty profile`,
    ),
  );

export const findPhoneUsers = (phoneNumbers: string[]) =>
  unwrap(queryWrapper(documents.FIND_USER_WITH_PHONE, { phoneNumbers }), 'findUserWithPhone');

export const unAuthPhone = () => unwrap(mutateWrapper(documents.UN_AUTH_PHONE), 'unAuthPhone');
