export type Values = Record<string, string>;

/** In seconds. */
export const DEFAULT_MINIMUM_AGE = 12 * 60 * 60;

/** Remote configuration: `fetch` loads values aside, `activate` makes them the ones that are read. */
export interface RemoteConfigSource {
  /** Asks the service unless the last answer is younger than `minimumAge` seconds. Fails when it is out of reach. */
  fetch: (minimumAge?: number) => Promise<void>;
  /** Answers whether there were new values. */
  activate: () => Promise<boolean>;
  /** The active value as text; empty when there is none. */
  get: (key: string) => Promise<string>;
  getAll: () => Promise<Values>;
}
