import { soon } from './soon';

export const postLoginQuery = () => soon();
export const allCategories = () => soon();
export const getUserStatus = (flag = false) => soon(flag);
export const userChecking = (lastCheck: number) => soon(lastCheck);
export const userProfile = (userId: number | string) => soon(userId);
export const getAllMyQiv = () => soon();
export const userRelation = () => soon();
export const updateNickname = (nickname: string) => soon(nickname);
export const genNickname = (hint: string) => soon(hint);
export const findUserByNicknames = (nickname: string) => soon(nickname);
export const updatePushToken = (token: string) => soon(token);
export const updateMySns = (kind: 'instagram' | 'tiktok' | 'naver', value: string) => soon(kind, value);
export const saveUserCollection = (
  gender?: string,
  birth?: number | string,
  skinType?: string,
  personalColor?: string,
) => soon(gender, birth, skinType, personalColor);
export const updateUserCollectionKey = (key: string, value: string) => soon(key, value);
export const findPhoneUsers = (phoneNumbers: string[]) => soon(phoneNumbers);
export const unAuthPhone = () => soon();
