import { steering } from '../browser/steering';
import { createEmitter } from '../emitter';
import type { OnVolumeChange } from './contract';

const STEPS = 15;
const changes = createEmitter<number>();
let step = 7;

// A browser doesn't tell a page the system's volume: only the keys of `window.device` change this one.
steering.volumeKey.listen((key) => {
  step = Math.max(0, Math.min(STEPS, step + (key === 'up' ? 1 : -1)));
  changes.emit(step / STEPS);
});

export const onVolumeChange: OnVolumeChange = changes.listen;
