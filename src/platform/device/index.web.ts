/*
 * Gathers functions that act on the app from outside and puts them on `window.device` in steerable
 * builds. Some pass straight on to other modules; others change the shared `steering` and
 * `libraryState`, which those modules read. Parts registered later show up as well, because
 * `registerDevice` adds to the very object that hangs on the window.
 */
import { overrides, OVERRIDES_KEY, steerable } from '@/config/overrides.web';
import { pressBack } from '../backKey/index.web';
import { receiveLink } from '../browser/incomingLinks';
import { close } from '../browser/lifecycle';
import { settle } from '../browser/permissions';
import { presence } from '../browser/presence';
import { steering } from '../browser/steering';
import { libraryState } from '../photos/browser/libraryState';
import { openMessage, receiveMessage } from '../push/index.web';
import type { Device, RegisterDevice } from './contract';

declare global {
  interface Window {
    /** Only in builds for development and tests. */
    device: Device;
  }
}

/**
 * Kept between calls, so each call adds to the earlier ones and to the overrides of this start.
 */
let settings: Record<string, string | null> = overrides;

const device: Partial<Device> = {
  back: pressBack,
  link: receiveLink,
  push: (payload, { tap = false } = {}) => (tap ? openMessage : receiveMessage)(payload),
  appState: (state) => presence.setAway(state === 'background'),
  close,
  permission: settle,
  photoLibrary: (state) => Object.assign(libraryState, state),
  camera(scene) {
    // The new scene is in place before the event goes out, so listeners that read it then don't
    // get the old one.
    steering.camera = { ...steering.camera, ...scene };
    steering.cameraChanges.emit();
  },
  failMakeupSdk: (failures) => Object.assign(steering.sdkFailures, failures),
  lipShade: () => steering.lipShade,
  contacts: (contacts) => Object.assign(steering, { contacts }),
  volumeKey: steering.volumeKey.emit,
  isKeptAwake: () => steering.isKeptAwake,
  settings(values) {
    settings = { ...settings, ...values };
    // A null removes the key from what is stored: { STAGE: 'staging' } and then { STAGE: null }
    // leaves no STAGE.
    const laidOver = Object.entries(settings).filter(([, value]) => value !== null);
    localStorage.setItem(OVERRIDES_KEY, JSON.stringify(Object.fromEntries(laidOver)));
  },
};

export const registerDevice: RegisterDevice = (part) => {
  Object.assign(device, part);
};

if (steerable && globalThis.window) Object.assign(window, { device });
