/*
 * Serves configuration from the vendor's library where the build has one, and else from the back
 * end. In the latter case `fetch` lays an answer aside in `fetched`, `activate` makes it `active`
 * and stores it, and the getters read `active` alone. All but `fetch` wait for `restored` first,
 * so that values read back late can't replace ones just activated.
 */
import { settings } from '@/config/settings';
import { storage } from '../storage';
import { vendors } from '../vendors';
import { DEFAULT_MINIMUM_AGE, type RemoteConfigSource, type Values } from './contract';

const STORED = 'remoteConfig.active';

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

export const remoteConfigSource: RemoteConfigSource = vendors.remoteConfig ?? {
  async fetch(minimumAge = DEFAULT_MINIMUM_AGE) {
    // `fetched` lives in memory only, so the first call after a start asks whatever the age.
    if (fetched && Date.now() - fetched.at < minimumAge * 1000) return;
    const response = await fetch(`${settings.BACKEND_URL}/remote-config`);
    if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
    fetched = { values: await response.json(), at: Date.now() };
  },
  async activate() {
    await restored;
    // Compares objects, not contents: an answer fetched anew counts as new even with equal values.
    if (!fetched || fetched.values === active) return false;
    active = fetched.values;
    await storage.setItem(STORED, JSON.stringify(active)).catch(() => {});
    return true;
  },
  async get(key) {
    await restored;
    return active[key] ?? '';
  },
  async getAll() {
    await restored;
    return { ...active };
  },
};
