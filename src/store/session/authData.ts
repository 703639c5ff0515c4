import { retriveData, SIGN_IN_KEY } from '../storage';
import { t } from '../texts';

interface UserAuthData {
  /** The back end's access token. */
  readonly accessToken: string;
  /** The member number at the shop; 0 while not signed in there. */
  readonly memberNo: number;
  readonly signType: string;
}

let data: UserAuthData = { accessToken: '', memberNo: 0, signType: '' };

export function setUserAuthData(accessToken: string, signType = ''): void {
  data = { ...data, accessToken, signType };
}

export const getUserAccessToken = () => data.accessToken;

export function setShopMemberNo(memberNo: number): void {
  data = { ...data, memberNo };
}

export const getShopMemberNo = () => data.memberNo;

const accountTypes = ['kakao', 'facebook', 'google', 'apple'];

/** The name of a way to sign in, as people read it. */
export const getAccountTypeKorean = <Type extends string | null | undefined>(type: Type): Type | string =>
  type && accountTypes.includes(type) ? t(`login/${type}`) : type;

export const getAccountTypeKoreanFromStorage = async () =>
  getAccountTypeKorean(await retriveData<string>(SIGN_IN_KEY));

export function debugUserData(): void {}
