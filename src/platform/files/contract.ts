/** Text files in the app's private folder. Calls on one file take effect in the order they were made. */
export interface Files {
  /** The whole text, or null when there is no such file. */
  read: (name: string) => Promise<string | null>;
  write: (name: string, text: string) => Promise<void>;
  /** Adds at the end and creates the file when it is missing. */
  append: (name: string, text: string) => Promise<void>;
  remove: (name: string) => Promise<void>;
}
