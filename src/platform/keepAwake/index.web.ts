/*
 * Keeps the screen on with the browser's wake lock, and notes the wish in `steering` even where
 * there is no such lock.
 */
import { steering } from '../browser/steering';
import type { KeepAwake } from './contract';

let lock: Promise<WakeLockSentinel | undefined> | undefined;

export const keepAwake: KeepAwake = (isOn) => {
  steering.isKeptAwake = isOn;
  // Going through the promise also releases a lock that is still being granted. Turning on twice
  // gives up the first.
  void lock?.then((held) => held?.release());
  lock = isOn ? navigator.wakeLock?.request().catch(() => undefined) : undefined;
};
