/*
 * Mixes fixed answers with what the browser tells about memory, and keeps a random id in storage
 * for later starts.
 */
import { storage } from '../storage';
import type { DeviceInfo } from './contract';
import { newId } from './newId';

const ID_KEY = 'device.id';
const GIGABYTE = 2 ** 30;

/**
 * Failing storage counts as empty and a failed write is ignored; the id then lasts only as long as
 * the page.
 */
async function knownId() {
  const known = await storage.getItem(ID_KEY).catch(() => null);
  if (known) return known;
  const id = newId();
  await storage.setItem(ID_KEY, id).catch(() => {});
  return id;
}
let id: Promise<string> | undefined;

type MemoryReport = { deviceMemory?: number };
type HeapReport = { memory?: { usedJSHeapSize: number } };

/** The Android phone as which the browser counts. */
export const deviceInfo: DeviceInfo = {
  // The promise is kept, not its result, so calls that overlap share one id instead of each making
  // their own.
  id: () => (id ??= knownId()),
  model: () => 'Browser',
  osVersion: () => '14',
  apiLevel: () => 34,
  ipAddress: async () => '127.0.0.1',
  // Browsers that don't report `deviceMemory` count as 8 gigabytes: 8 * 2 ** 30 = 8589934592
  // bytes.
  totalMemory: async () => ((globalThis.navigator as MemoryReport | undefined)?.deviceMemory ?? 8) * GIGABYTE,
  usedMemory: async () => (globalThis.performance as HeapReport).memory?.usedJSHeapSize ?? 0,
  isEmulator: () => false,
};
