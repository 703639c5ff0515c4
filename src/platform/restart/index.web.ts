import { close, start } from '../browser/lifecycle';
import { registerDevice } from '../device';
import type { Restart } from './contract';

registerDevice({ close });

export const app: Restart = { restart: () => start(), exit: close };
