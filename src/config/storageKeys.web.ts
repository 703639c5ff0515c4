/**
 * What uploads are signed with here: a pair that only the local back end takes. Whoever opens a browser build
 * can read it, so no other pair may ever get into one.
 */
export const storageKeys = {
  STORAGE_KEY_ID: 'LOCALSTORAGEKEYID000',
  STORAGE_SECRET_KEY: 'local-storage-secret-key-of-the-back-end',
};
