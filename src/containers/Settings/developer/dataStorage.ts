import { storage } from '@/platform/storage';

/** Named values in one record on the device. */
export const dataStorage = (keyName: string) => ({
  setData: (name: string, value: unknown) => storage.mergeItem(keyName, JSON.stringify({ [name]: value })),
  getData: async (name: string): Promise<unknown> =>
    JSON.parse((await storage.getItem(keyName)) ?? '{}')[name],
});
