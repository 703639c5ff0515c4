/*
 * Wraps the start of the makeup SDK as one attempt of a named job, leaving the other options to
 * `useSdkJob`. `onInitialized` is called at the end of an attempt that got through.
 */
import { imageSourceUrl, MakeupSdkLib, MakeupSdkLibConfigurationBuilder } from '@/platform/makeupSdk';
import { useSdkJob } from './sdkJob';

interface Options {
  /** 2 allows four attempts. */
  retry?: number;
  onInitialized?: () => void;
  onFinalFailed?: (error: Error) => void;
  enabled?: boolean;
}

export const useMakeupSdkInitialization = ({ onInitialized, ...options }: Options = {}) =>
  useSdkJob('initializeMakeupSdk', {
    ...options,
    async attempt() {
      await MakeupSdkLib.init(
        new MakeupSdkLibConfigurationBuilder().setImageSource(imageSourceUrl).setPreviewMode(true).build(),
      );
      // The codes are set only once `init` has resolved.
      MakeupSdkLib.setCountryCode('kr');
      MakeupSdkLib.setLocaleCode('kr_kr');
      onInitialized?.();
    },
  });
