import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts by key that stay on the device. In a browser they lie in `localStorage` under the same keys. */
interface Storage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  /** Lays the members of a JSON object over the stored one. */
  mergeItem: (key: string, value: string) => Promise<void>;
  getAllKeys: () => Promise<readonly string[]>;
}

export const storage: Storage = AsyncStorage;
