import { IsIOS } from './environment';
import { settings } from './settings';

export const appVersion = IsIOS ? settings.IOS_VERSION : settings.ANDROID_VERSION;

/** Compares part by part, as numbers: "1.10.0" is newer than "1.9". Servers hold some versions as a number. */
export function compareVersions(a: string | number, b: string | number): number {
  const left = String(a).split('.');
  const right = String(b).split('.');
  for (let part = 0; part < Math.max(left.length, right.length); part += 1) {
    const difference =
      (Number.parseInt(left[part] ?? '0', 10) || 0) - (Number.parseInt(right[part] ?? '0', 10) || 0);
    if (difference) return Math.sign(difference);
  }
  return 0;
}

/** Whether content that needs at least this version of the app may be shown. */
export const visibleVersion = (minimum: string) => compareVersions(appVersion, minimum) >= 0;
