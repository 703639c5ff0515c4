export { AuthContext } from './context';
export { AuthErrorController } from './errors';
export { listenOnAuthStateChange, renewTokenEarly } from './listener';
export { getAccessToken } from './postLogin';
export * from './providers';
export { signInAs } from './signInAs';
export { signOut } from './signOut';
