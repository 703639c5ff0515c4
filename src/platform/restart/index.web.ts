import { close, start } from '../browser/lifecycle';
import type { Restart } from './contract';

export const app: Restart = { restart: () => start(), exit: close };
