/*
 * Reads and changes what the server keeps about users: status, profile, nickname, push token,
 * linked accounts, beauty profile and phone. Some queries return the wrapper's whole answer,
 * others one named field of it, so callers have to know which they hold. Changes wrapped in `done`
 * give no field of the answer back.
 */
import { getUserId } from '@/store/session';
import { done, rowsOf, unwrap } from './answer';
import { customMutate, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

export const postLoginQuery = () => queryWrapper(documents.POST_LOGIN_QUERY);

/** JSON text of the category codes. */
export const allCategories = () => unwrap(queryWrapper(documents.GET_CODE_CATEGORIES), 'allCate');

/**
 * The argument has no effect: the query is the same for true and false.
 */
export const getUserStatus = (_flag = false) => queryWrapper(documents.GET_USER_STATUS);

/** `lastCheck`: seconds since 1970, or 0. */
export const userChecking = (lastCheck: number) => queryWrapper(documents.USER_CHECKING, { lastCheck });

/**
 * `userId` is the profile to show, `source` the user of this session who looks at it.
 */
export const userProfile = (userId: number | string) =>
  queryWrapper(documents.USER_PROFILE, { userId, source: getUserId() });

export const getAllMyQiv = () => queryWrapper(documents.ALL_MY_QIV);

export const userRelation = () => unwrap(queryWrapper(documents.USER_RELATION), 'getRelation');

/**
 * Digs for `C00` through lists, by their first entry, and through `response`: `{ response: [{ C00:
 * 5 }] }` gives 5. A plain value or an empty list gives undefined, an object without the column
 * gives false.
 */
const firstColumn = (answer: unknown): unknown => {
  if (typeof answer !== 'object' || !answer) return undefined;
  if (Array.isArray(answer)) return firstColumn(answer[0]);
  return 'response' in answer ? firstColumn(answer.response) : 'C00' in answer && answer.C00;
};

/**
 * Whether the nickname is now the user's; nothing when the request failed. The server says it with a number above 0, or
 * with a row as many REST calls have it, whose `C00` is -1 when somebody else has the nickname.
 */
export async function updateNickname(nickname: string): Promise<boolean | undefined> {
  const answer: unknown = await unwrap(
    mutateWrapper(documents.UPDATE_USER_NICKNAME, { nickname }),
    'updateUserNickname',
  );
  // Has to come before the conversion below: `Number(undefined) > 0` is false and would report a
  // failed request as a refused nickname.
  if (answer === undefined) return undefined;
  const column = firstColumn(answer);
  // Without a column the answer itself is the number: 3 gives true, 0 and null give false. With
  // one, only -1 means taken, so a `C00` of 0 is a success.
  return column === undefined ? Number(answer) > 0 : Number(column) !== -1;
}

export const genNickname = (hint: string) =>
  unwrap(queryWrapper(documents.GEN_NICKNAME, { hint }), 'genNickname');

export const findUserByNicknames = (nickname: string) =>
  unwrap(queryWrapper(documents.FIND_USER_BY_NICKNAME, { nickname }), 'findUserByNickname');

export const updatePushToken = (pushToken: string) =>
  done(mutateWrapper(documents.UPDATE_USER_PUSH_TOKEN, { pushToken }, 'push token'));

export const updateMySns = (field: 'instagram' | 'tiktok' | 'naver', param: string) =>
  done(mutateWrapper(documents.UPDATE_USER_RELATION, { field, param }));

/**
 * `skinType` comes before `personalColor`; both are numbers, so the compiler won't notice them
 * swapped.
 */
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

/**
 * The third argument contains the key, so changes of different keys carry different texts.
 */
export const updateUserCollectionKey = (collectionKey: string, collectionValue: string) =>
  done(
    mutateWrapper(
      documents.UPDATE_USER_COLLECTION_KEY,
      { collectionKey, collectionValue },
      `${collectionKey} of the beauty profile`,
    ),
  );

export const findPhoneUsers = (phoneNumbers: string[]) =>
  rowsOf(queryWrapper(documents.FIND_USER_WITH_PHONE, { phoneNumbers }), 'findUserWithPhone');

export const unAuthPhone = () => unwrap(mutateWrapper(documents.UN_AUTH_PHONE), 'unAuthPhone');
