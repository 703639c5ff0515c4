import { amplitudeLogger } from '@/api/logging/analytics';
import { APPLE_SIGN } from '../constants/app';
import { loggingDate } from '../dates';
import { removeData } from '../storage';
import { deleteAll, saveUser } from '../storage/watchedVideos';
import { setUserAuthData } from './authData';
import { forgetSession, session, updateSession, type SessionContext } from './context';

export { session } from './context';
export * from './newUser';
export * from './thisRun';

/** What the token check says about the person. */
export interface LoginProfile {
  userType?: string | number;
  regDate?: string | null;
  nickname?: string;
  days?: number;
  created?: boolean;
  tutorial?: unknown;
  authYn?: string;
  signType?: string;
  skinMatch?: string | number | null;
  personalColor?: string | number | null;
}

/** Gets the id of the person who came, 0 when somebody only left. */
type UserChangeListener = (userId: number) => unknown;
const userChangeListeners = new Set<UserChangeListener>();

/** Called when somebody signs out or somebody else signs in: time to forget what the last person saw. */
export function onUserChange(listener: UserChangeListener): void {
  userChangeListeners.add(listener);
}

const tellUserChange = (userId: number) =>
  Promise.allSettled([...userChangeListeners].map(async (listener) => listener(userId)));

export function setUserLoginContext(userId: number, accessToken: string, profile: LoginProfile): void {
  const registered = profile.regDate?.slice(0, 10);
  const day = registered || loggingDate();
  const regDate = day.replaceAll('-', '');
  updateSession({
    userId,
    accessToken,
    nickname: profile.nickname ?? '',
    userType: profile.userType,
    regDate,
    regFullDate: registered,
    regTimestamp: profile.regDate ?? undefined,
    postDays: profile.days ?? 0,
    createdUser: Boolean(profile.created),
    isOpenTutorial: profile.tutorial,
    signType: profile.signType ?? '',
    skinMatch: profile.skinMatch,
    personalColor: profile.personalColor,
  });
  setUserAuthData(accessToken, profile.signType);

  const [signup_year, signup_month, signup_day] = day.split('-');
  amplitudeLogger.setUser(userId);
  amplitudeLogger.setUserProfileAttachObject({
    joinedData: regDate,
    contact_link: profile.authYn,
    signup_year,
    signup_month,
    signup_day,
  });
  void saveUser(userId).then((changed) => (changed ? tellUserChange(userId) : undefined));
}

/** After a token check that failed. */
export const clearUserId = forgetSession;

export async function logout(): Promise<void> {
  const { userId } = session();
  forgetSession();
  await amplitudeLogger.logout(userId);
  await tellUserChange(0);
}

/** Sets the device back to its first start, as far as the store and the banners go. */
export async function clearCache(): Promise<void> {
  const keys = ['settings', 'persist:root', 'tutorial', 'options', '_banner', '_fullBannerVisibility'];
  for (const key of keys) await removeData(key);
  await deleteAll();
}

export const getUserId = () => session().userId;
export const getAccessToken = () => session().accessToken;
/** What the servers expect in the header "x-user-id". */
export const getSecureUserId = () => String(getUserId());
export const getNickname = () => session().nickname;
export const setNickname = (nickname: string) => updateSession({ nickname });

export const isCreatedUser = () => session().createdUser;
export const isAppleSingIn = () => session().signType === APPLE_SIGN;
export const isEmailLogin = () => session().signType === 'password';

export const setCodeCategories = (codeCategories: SessionContext['codeCategories']) =>
  updateSession({ codeCategories });
export const saveUserStatus = (userStatus: unknown) => updateSession({ userStatus });

/** True once everything that follows a sign-in has been loaded. */
export const isLoadUserAll = () => session().postLoginFinished;
export const savePostLogin = () => updateSession({ postLoginFinished: true });

/** A name for an upload that no other upload has. */
export const userUploadUUID = (prefix: string) =>
  [prefix, getUserId().toString(36), Date.now().toString(36), Math.random().toString(36).slice(2, 10)].join(
    '-',
  );
