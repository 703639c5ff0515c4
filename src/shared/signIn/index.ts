export { getUserAccessToken as getAccessToken } from '@/store/session/authData';
export { AuthContext } from './context';
export { AuthErrorController } from './errors';
export { forgetPerson } from './lastPerson';
export { listenOnAuthStateChange, renewTokenEarly } from './listener';
export * from './providers';
export { isAccountGone } from './renewal';
export { signInAs } from './signInAs';
export { signOut } from './signOut';
