import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { settings } from './settings';

/** False in the browser too: it plays an Android phone. */
export const IsIOS = Platform.OS === 'ios';

const judged = { android: '', ios: '' };

export const isStaging = () => settings.STAGE === 'staging';
export const isProduction = () => settings.STAGE === 'production';
export const isNodeDevelopment = () => settings.STAGE === 'development';

/** Nothing to wait for: the flags are there as soon as this module is. */
export async function initAppHelpers() {}

/** The versions that the stores are reviewing right now. */
export function setJudgeVersions(androidVersion: string, iosVersion: string) {
  judged.android = androidVersion;
  judged.ios = iosVersion;
}

/** True while this very version is under store review. */
export const isJudge = () =>
  IsIOS ? judged.ios === settings.IOS_VERSION : judged.android === settings.ANDROID_VERSION;

export const isSimulator = () => deviceInfo.isEmulator();
