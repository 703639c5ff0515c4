/** Texts by key that open somebody's account. Other programs and backups of the phone can't read them. */
export interface Secrets {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
}
