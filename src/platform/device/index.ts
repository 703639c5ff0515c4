/*
 * Ignores the parts it is given, so callers can register without checking the platform.
 */
import type { RegisterDevice } from './contract';

export const registerDevice: RegisterDevice = () => {};
