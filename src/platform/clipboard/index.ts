/*
 * Turns a failed native call into a plain answer, so neither promise rejects: false for copying,
 * empty text for reading.
 */
import { getStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './contract';

export const clipboard: Clipboard = {
  copy: (text) => setStringAsync(text).catch(() => false),
  read: () => getStringAsync().catch(() => ''),
};
