import type { RegisterDevice } from './contract';

export type { Device } from './contract';

export const registerDevice: RegisterDevice = () => {};
