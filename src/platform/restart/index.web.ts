/*
 * Leaves both ways out to the browser's own lifecycle helpers.
 */
import { close, restart } from '../browser/lifecycle';
import type { Restart } from './contract';

export const app: Restart = { restart, exit: close };
