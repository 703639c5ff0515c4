import { storageKeys as local } from './storageKeys.web';

/** What uploads to the cloud storage are signed with: 20 capitals and digits, and 40 characters. */
export const storageKeys = {
  STORAGE_KEY_ID: process.env.EXPO_PUBLIC_STORAGE_KEY_ID || local.STORAGE_KEY_ID,
  STORAGE_SECRET_KEY: process.env.EXPO_PUBLIC_STORAGE_SECRET_KEY || local.STORAGE_SECRET_KEY,
};
