/** What people have an account at, under the names that the sign-in service gives them; "custom" is Kakao. */
export type Provider = 'custom' | 'google.com' | 'apple.com' | 'facebook.com';

/** The account that a person chose in the provider's window. */
export interface ChosenAccount {
  /** Proves to the sign-in service, or to our back end, who the person is. */
  token: string;
  birthyear?: string;
}

/** Opens the provider's window. Nothing comes back when the person closes it. */
export type ChooseAccount = (provider: Provider) => Promise<ChosenAccount | undefined>;

interface GoogleOptions {
  webClientId: string;
  offlineAccess: boolean;
  hostedDomain: string;
  forceCodeForRefreshToken: boolean;
}

/** Signing out never fails, also where nobody is signed in. */
export interface SignInProviders {
  /** Fails with a text that holds "cancelled" when the person closes the window. */
  kakao: {
    login: () => Promise<{ accessToken?: string }>;
    logout: () => Promise<void>;
    getProfile: () => Promise<{ birthyear?: string }>;
  };
  google: {
    configure: (options: GoogleOptions) => void;
    /** Fails where Google's services are missing. */
    hasPlayServices: () => Promise<void>;
    /** Fails with a `GoogleSignInError` when the person closes the window. */
    signIn: () => Promise<{ idToken: string | null }>;
    signOut: () => Promise<void>;
  };
  /** Fails with a text that holds "cancelled" when the person closes the window. */
  apple: {
    isSupported: boolean;
    login: () => Promise<{ identityToken: string | null; nonce: string; authorizationCode: string | null }>;
    logout: () => Promise<void>;
  };
  facebook: {
    logIn: (permissions: string[]) => Promise<{ isCancelled: boolean }>;
    currentAccessToken: () => Promise<{ accessToken: string } | null>;
    /** Takes back what the person allowed the app to see. */
    withdrawPermissions: (accessToken: string) => Promise<void>;
    logOut: () => Promise<void>;
  };
}

/** What the `code` of a failed Google sign-in can be. */
export const googleStatus = {
  cancelled: 'SIGN_IN_CANCELLED',
  inProgress: 'IN_PROGRESS',
  noPlayServices: 'PLAY_SERVICES_NOT_AVAILABLE',
} as const;

/** How Google's errors call themselves in their text. */
export const GOOGLE_ERROR = 'GoogleSignInError';

export const cancelled = () => new Error('The sign-in was cancelled.');
export const cancelledAtGoogle = () =>
  Object.assign(new Error(`${GOOGLE_ERROR}: ${googleStatus.cancelled}`), { code: googleStatus.cancelled });
