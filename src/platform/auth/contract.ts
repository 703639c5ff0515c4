export interface ProviderRecord {
  providerId: string;
  uid?: string;
  email?: string | null;
}

export interface AuthUser {
  uid: string;
  email: string | null;
  providerData: ProviderRecord[];
  /** With `fresh` the token is fetched anew, which fails for an account that is gone. */
  getIdToken: (fresh?: boolean) => Promise<string>;
}

/** What another service gave the person to prove who they are. */
export type Credential =
  | { provider: 'google.com'; idToken: string }
  | { provider: 'apple.com'; idToken: string; nonce: string }
  | { provider: 'facebook.com'; accessToken: string };

/** The sign-in service. Whoever signed in stays so until `signOut`. Errors carry a `code` such as "auth/wrong-password". */
export interface Auth {
  /** Nothing until the first state is known, and while nobody is signed in. */
  currentUser: () => AuthUser | null;
  /** Tells the present state as soon as it is known, then each change. Returns a function that ends it. */
  onAuthStateChanged: (listener: (user: AuthUser | null) => void) => () => void;
  createAccount: (email: string, password: string) => Promise<void>;
  signInWithEmail: (email: string, password: string) => Promise<void>;
  signInWithCustomToken: (token: string) => Promise<void>;
  signInWithCredential: (credential: Credential) => Promise<void>;
  /** Proves once more that it is the signed-in person who asks. */
  reauthenticate: (email: string, password: string) => Promise<void>;
  updatePassword: (password: string) => Promise<void>;
  sendPasswordResetEmail: (email: string) => Promise<void>;
  signOut: () => Promise<void>;
}
