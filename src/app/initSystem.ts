/*
 * Does the chores of the start one after another, so a failure in an awaited one keeps those after
 * it from running. Only the rating of the device goes its own way: it is not awaited, and its
 * failure is dropped.
 */
import { amplitudeLogger } from '@/api/logging/analytics';
import { startLogUpload } from '@/api/logging/upload';
import { initAppHelpers } from '@/config/environment';
import { deviceInfo } from '@/platform/deviceInfo';
import { dropAllCopies } from '@/platform/photos/copies';
import { setDeviceLevel } from '@/store/session';
import { initLocale } from '@/store/texts';

const MEGABYTE = 1_000_000;

/** Phones between the two are not rated. */
export function rateMemory(bytes: number): 'low' | 'high' | undefined {
  // Megabytes are decimal here: 3,221,225,472 bytes come to about 3221 and stay unrated.
  const megabytes = bytes / MEGABYTE;
  if (megabytes < 3000) return 'low';
  return megabytes > 4000 ? 'high' : undefined;
}

async function rateDevice() {
  const level = rateMemory(await deviceInfo.totalMemory());
  if (level) setDeviceLevel(level);
}

/** Runs beside the first screens; nothing waits for it. */
export async function initSystem() {
  dropAllCopies();
  await initLocale();
  rateDevice().catch(() => {});
  await initAppHelpers();
  startLogUpload();
  await amplitudeLogger.init();
}
