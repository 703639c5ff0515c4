import { OVERRIDES_KEY, steerable } from '@/config/overrides.web';
import type { Device, RegisterDevice } from './contract';

export type { Device } from './contract';

declare global {
  interface Window {
    /** Only in builds for development and tests. */
    device: Device;
  }
}

const device: Partial<Device> = {};
if (steerable && globalThis.window) Object.assign(window, { device });

export const registerDevice: RegisterDevice = (part) => {
  Object.assign(device, part);
};

registerDevice({
  settings(values) {
    const laidOver = { ...JSON.parse(localStorage.getItem(OVERRIDES_KEY) ?? '{}'), ...values };
    const kept = Object.entries(laidOver).filter(([, value]) => value !== null);
    localStorage.setItem(OVERRIDES_KEY, JSON.stringify(Object.fromEntries(kept)));
  },
});
