import { useCallback, useState } from 'react';
import { permissions, type Permission } from '@/platform/permissions';

/** Asks only for what may still be asked for. */
async function obtain(wanted: Permission[]) {
  const check = () => Promise.all(wanted.map((permission) => permissions.check(permission)));
  const before = await check();
  const open = wanted.filter((_, index) => before[index] === 'denied');
  for (const permission of open) await permissions.request(permission);
  return (open.length > 0 ? await check() : before).every((status) => status === 'granted');
}

/** Does nothing until `requestPermissions` is called. The list is read once. */
export function usePermission(list: Permission[]) {
  const [wanted] = useState(list);
  const [permissionStatus, setStatus] = useState<'checking' | 'granted' | 'denied'>('checking');
  const requestPermissions = useCallback(() => {
    obtain(wanted).then(
      (isGranted) => setStatus(isGranted ? 'granted' : 'denied'),
      () => {},
    );
  }, [wanted]);
  return { permissionStatus, requestPermissions };
}
