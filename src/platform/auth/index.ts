import {
  AppleAuthProvider,
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  EmailAuthProvider,
  FacebookAuthProvider,
  getAuth,
  GoogleAuthProvider,
  onAuthStateChanged,
  reauthenticateWithCredential,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  signOut,
  updatePassword,
  type User,
} from '@react-native-firebase/auth';
import { settings } from '@/config/settings';
import type { Auth, AuthUser, Credential } from './contract';

export type * from './contract';

const service = getAuth();
if (settings.AUTH_URL.startsWith(settings.BACKEND_URL)) connectAuthEmulator(service, settings.BACKEND_URL);

const toUser = (user: User | null): AuthUser | null =>
  user && {
    uid: user.uid,
    email: user.email,
    providerData: user.providerData,
    getIdToken: (fresh) => user.getIdToken(fresh),
  };

function toNative(credential: Credential) {
  if (credential.provider === 'google.com') return GoogleAuthProvider.credential(credential.idToken);
  if (credential.provider === 'apple.com')
    return AppleAuthProvider.credential(credential.idToken, credential.nonce);
  return FacebookAuthProvider.credential(credential.accessToken);
}

const signedIn = () => {
  if (!service.currentUser) throw new Error('Nobody is signed in.');
  return service.currentUser;
};

export const auth: Auth = {
  currentUser: () => toUser(service.currentUser),
  onAuthStateChanged: (listener) => onAuthStateChanged(service, (user) => listener(toUser(user))),
  async createAccount(email, password) {
    await createUserWithEmailAndPassword(service, email, password);
  },
  async signInWithEmail(email, password) {
    await signInWithEmailAndPassword(service, email, password);
  },
  async signInWithCustomToken(token) {
    await signInWithCustomToken(service, token);
  },
  async signInWithCredential(credential) {
    await signInWithCredential(service, toNative(credential));
  },
  async reauthenticate(email, password) {
    await reauthenticateWithCredential(signedIn(), EmailAuthProvider.credential(email, password));
  },
  updatePassword: async (password) => updatePassword(signedIn(), password),
  sendPasswordResetEmail: (email) => sendPasswordResetEmail(service, email),
  signOut: () => signOut(service),
};
