import type { AppStateName } from '../appState/contract';
import { createEmitter } from '../emitter';

const changes = createEmitter<AppStateName>();
let away = false;

/** In front while the page can be seen, unless the app was sent to the background. */
const state = (): AppStateName => (away || globalThis.document?.hidden ? 'background' : 'active');
let reported = state();

function report() {
  if (state() === reported) return;
  reported = state();
  changes.emit(reported);
}

globalThis.document?.addEventListener('visibilitychange', report);

export const presence = {
  state,
  onChange: changes.listen,
  /** Puts the app into the background, or back to the front. */
  setAway(isAway: boolean) {
    away = isAway;
    report();
  },
};
