import { APPLE_SIGN } from '../constants/app';
import { removeData } from '../storage';
import { deleteAll } from '../storage/watchedVideos';
import { forgetSession, session, updateSession, type SessionContext } from './context';

export { session } from './context';
export * from './newUser';
export * from './thisRun';

/** Gets the id of the person who came, 0 when somebody only left. */
type UserChangeListener = (userId: number) => unknown;
const userChangeListeners = new Set<UserChangeListener>();

/** Called when somebody signs out or somebody else signs in: time to forget what the last person saw. */
export function onUserChange(listener: UserChangeListener): void {
  userChangeListeners.add(listener);
}

export const tellUserChange = (userId: number) =>
  Promise.allSettled([...userChangeListeners].map(async (listener) => listener(userId)));

/** After a token check that failed. */
export const clearUserId = forgetSession;

/** Sets the device back to its first start, as far as the store and the banners go. */
export async function clearCache(): Promise<void> {
  const keys = ['settings', 'persist:root', 'tutorial', 'options', '_banner', '_fullBannerVisibility'];
  for (const key of keys) await removeData(key);
  await deleteAll();
}

export const getUserId = () => session().userId;
/** Servers give a person's id as a number or as its text. */
export const isMe = (userId?: number | string | null) => Number(userId) === getUserId();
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

/** True once the person's record has come with the sign-in. */
export const isLoadUserAll = () => session().postLoginFinished;
export const savePostLogin = () => updateSession({ postLoginFinished: true });

/** A name for an upload that no other upload has. */
export const userUploadUUID = (prefix: string) =>
  [prefix, getUserId().toString(36), Date.now().toString(36), Math.random().toString(36).slice(2, 10)].join(
    '-',
  );
