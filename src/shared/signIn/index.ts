export { AuthContext } from './context';
export { listenOnAuthStateChange } from './listener';
export { getAccessToken } from './postLogin';
export { signInAs } from './signInAs';
