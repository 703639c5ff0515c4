import { permissions, type PermissionStatus } from '../permissions';
import type { Push } from './contract';

const numberOf = (status: PermissionStatus) => (status === 'granted' ? 1 : 0);

/** Asked of the system: Firebase's own question exists on iPhones only, and not without its settings. */
export const pushPermission: Pick<Push, 'hasPermission' | 'requestPermission'> = {
  hasPermission: async () => numberOf(await permissions.check('POST_NOTIFICATIONS')),
  requestPermission: async () => numberOf(await permissions.request('POST_NOTIFICATIONS')),
};
