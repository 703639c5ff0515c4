import type { CameraScene } from '../camera/contract';
import type { Contact } from '../contacts/contract';
import { createEmitter } from '../emitter';
import type { SdkFailures } from '../makeupSdk/layer/contract';

/** What `window.device` shares with facilities that load later than it does. */
export const steering = {
  camera: {
    isSample: false,
    face: 0,
    light: 1,
    isAway: false,
    isLandscape: false,
    fails: false,
  } as CameraScene,
  cameraChanges: createEmitter(),
  sdkFailures: {} as SdkFailures,
  lipShade: undefined as { name: string; color: string } | undefined,
  contacts: undefined as Contact[] | undefined,
  isKeptAwake: false,
  volumeKey: createEmitter<'up' | 'down'>(),
};
