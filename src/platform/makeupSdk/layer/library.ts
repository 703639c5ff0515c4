import { steering } from '../../browser/steering';
import type { SdkConfiguration, SdkFailures } from './contract';

/** Whether this try is one of those that `window.device` has ordered to fail. */
export function isOrderedToFail(kind: keyof SdkFailures) {
  const left = steering.sdkFailures[kind] ?? 0;
  steering.sdkFailures[kind] = left - 1;
  return left > 0;
}

export const library = {
  /** Held from the start to the release. */
  configuration: undefined as SdkConfiguration | undefined,
  countryCode: '',
  localeCode: '',
};

export async function startLibrary(configuration: SdkConfiguration) {
  if (isOrderedToFail('init')) throw new Error('The library did not start');
  library.configuration = configuration;
}

export function releaseSDK() {
  library.configuration = undefined;
}

export function requireLibrary() {
  if (!library.configuration) throw new Error('The library is not initialised');
}
