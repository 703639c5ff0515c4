/*
 * Fits the Amplitude library to the app's analytics contract. Calls that return a promise run
 * through `quietly`, which awaits it, so that a late failure is swallowed as well as an immediate
 * one.
 */
import { identify, Identify, init, setDeviceId, setUserId, track } from '@amplitude/analytics-react-native';
import type { Amplitude } from '../analytics/contract';
import { newId } from '../deviceInfo/newId';
import { quietly } from './calls';

type Value = Parameters<Identify['set']>[1];

// The library keeps what it is told before `init`, and sends it afterwards.
export const amplitude: Amplitude = {
  init: (apiKey) => quietly(() => init(apiKey, undefined, { disableCookies: true }).promise),
  logEvent: (name, properties) => void quietly(() => track(name, properties).promise),
  setUserId: (id) => setUserId(id ?? undefined),
  setUserProperties(properties) {
    const changes = new Identify();
    // Gathers all properties in one `Identify`, so they go out as a single change.
    for (const [name, value] of Object.entries(properties)) changes.set(name, value as Value);
    void quietly(() => identify(changes).promise);
  },
  regenerateDeviceId: async () => setDeviceId(newId()),
};
