/*
 * Answers from the browser's own status and asks the person only while that status is 'denied';
 * any other is returned as it stands.
 */
import { ask, statusOf } from '../browser/permissions';
import type { Permissions } from './contract';

export type { Permission, PermissionStatus } from './contract';

export const permissions: Permissions = {
  check: async (permission) => statusOf(permission),
  async request(permission) {
    const status = statusOf(permission);
    return status === 'denied' ? ask(permission) : status;
  },
};
