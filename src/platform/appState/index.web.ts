import { presence } from '../browser/presence';
import { registerDevice } from '../device';
import type { AppState } from './contract';

export type { AppStateName } from './contract';

registerDevice({ appState: (state) => presence.setAway(state === 'background') });

export const appState: AppState = { current: presence.state, onChange: presence.onChange };
