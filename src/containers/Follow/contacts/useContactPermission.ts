/*
 * Holds the contacts permission as state that stays 'checking' until one of the two actions has
 * finished. A change made elsewhere shows after the next check.
 */
import { useState } from 'react';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';

const check = () => permissions.check('READ_CONTACTS');

export const showBlockedAlert = () =>
  alertWithOK(t('permission/contacts/title'), t('permission/contacts/note'));

/** Whether the contacts may be read, as last seen by one screen. */
export function useContactPermission() {
  const [permissionStatus, setStatus] = useState<PermissionStatus | 'checking'>('checking');
  // Made once in the state initializer, so both functions stay the same across renders and may
  // stand in effect dependencies.
  const [actions] = useState(() => ({
    updatePermission: async () => setStatus(await check()),
    requestPermission: async () => {
      const status = await check();
      // A settled status skips the system's question.
      if (status !== 'blocked' && status !== 'granted') await permissions.request('READ_CONTACTS');
      setStatus(await check());
    },
  }));
  return { permissionStatus, ...actions };
}
