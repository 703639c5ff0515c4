export { getUserAccessToken as getAccessToken } from '@/store/session/authData';
export { AuthContext } from './context';
export { AuthErrorController } from './errors';
export { listenOnAuthStateChange, renewTokenEarly } from './listener';
export * from './providers';
export { signInAs } from './signInAs';
export { signOut } from './signOut';
