/*
 * Gives the browser's `presence` the shape of the `AppState` contract.
 */
import { presence } from '../browser/presence';
import type { AppState } from './contract';

export const appState: AppState = { current: presence.state, onChange: presence.onChange };
