import { ask, settle, statusOf } from '../browser/permissions';
import { registerDevice } from '../device';
import type { Permissions } from './contract';

export type { Permission, PermissionStatus } from './contract';

registerDevice({ permission: settle });

export const permissions: Permissions = {
  check: async (permission) => statusOf(permission),
  async request(permission) {
    const status = statusOf(permission);
    return status === 'denied' ? ask(permission) : status;
  },
};
