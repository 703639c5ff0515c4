import type { Amplitude, FacebookEvents, FirebaseAnalytics } from '../analytics/contract';
import type { RemoteConfigSource } from '../remoteConfigSource/contract';
import type { SignInProviders } from '../signIn/contract';

/** Other companies' services, through their libraries: only those that this build has keys for. */
export interface Vendors extends Partial<SignInProviders> {
  amplitude?: Amplitude;
  facebookEvents?: FacebookEvents;
  firebaseAnalytics?: FirebaseAnalytics;
  recordError?: (error: Error) => void;
  remoteConfig?: RemoteConfigSource;
}
