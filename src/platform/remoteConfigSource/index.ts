import { settings } from '@/config/settings';
import { storage } from '../storage';

type Values = Record<string, string>;

const STORED = 'remoteConfig.active';
const DEFAULT_MINIMUM_AGE = 12 * 60 * 60;

let fetched: { values: Values; at: number } | undefined;
let active: Values = {};

// Values that were activated once hold from the next start on, before anything is fetched.
async function restore() {
  try {
    active = JSON.parse((await storage.getItem(STORED)) ?? '{}');
  } catch {
    // Nothing usable was stored: the next activation mends that.
  }
}
const restored = restore();

/** Remote configuration: `fetch` loads values aside, `activate` makes them the ones that are read. */
export const remoteConfigSource = {
  /** Asks the service unless the last answer is younger than `minimumAge` seconds. Fails when it is out of reach. */
  async fetch(minimumAge = DEFAULT_MINIMUM_AGE) {
    if (fetched && Date.now() - fetched.at < minimumAge * 1000) return;
    const response = await fetch(`${settings.BACKEND_URL}/remote-config`);
    if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
    fetched = { values: await response.json(), at: Date.now() };
  },
  /** Answers whether there were new values. */
  async activate() {
    await restored;
    if (!fetched || fetched.values === active) return false;
    active = fetched.values;
    await storage.setItem(STORED, JSON.stringify(active)).catch(() => {});
    return true;
  },
  /** The active value as text; empty when there is none. */
  async get(key: string) {
    await restored;
    return active[key] ?? '';
  },
  async getAll(): Promise<Values> {
    await restored;
    return { ...active };
  },
};
