/*
 * Keeps named values as fields of one JSON object under keyName; getData gives undefined when the
 * record or the name is absent.
 */
import { storage } from '@/platform/storage';

/** Named values in one record on the device. */
interface DataStorage {
  setData: (name: string, value: unknown) => Promise<void>;
  getData: (name: string) => Promise<unknown>;
}

export const dataStorage = (keyName: string): DataStorage => ({
  setData: (name, value) => storage.mergeItem(keyName, JSON.stringify({ [name]: value })),
  getData: async (name) => JSON.parse((await storage.getItem(keyName)) ?? '{}')[name],
});
