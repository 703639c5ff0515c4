import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { storage } from '../storage';
import type { Secrets } from './contract';

/** Earlier versions kept them in the ordinary storage. What can't move yet stays there until the next start. */
async function moveIn(key: string) {
  const value = await storage.getItem(key);
  if (value === null) return null;
  try {
    await setItemAsync(key, value);
    await storage.removeItem(key);
  } catch {
    // The person stays signed in all the same.
  }
  return value;
}

/** The system's key store encrypts them. Keys are letters, digits, ".", "-" and "_". */
export const secrets: Secrets = {
  getItem: async (key) => (await getItemAsync(key)) ?? moveIn(key),
  async setItem(key, value) {
    await setItemAsync(key, value);
    await storage.removeItem(key);
  },
  async removeItem(key) {
    await Promise.all([deleteItemAsync(key), storage.removeItem(key)]);
  },
};
