export interface DeviceInfo {
  /** Tells this installation from others; stays the same from start to start. */
  id: () => Promise<string>;
  model: () => string;
  osVersion: () => string;
  /** Android's API level. */
  apiLevel: () => number;
  ipAddress: () => Promise<string>;
  /** In bytes. */
  totalMemory: () => Promise<number>;
  /** In bytes, by this app. */
  usedMemory: () => Promise<number>;
  isEmulator: () => boolean;
}
