import { useCallback, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';
import { useOnShow } from '@/store/hooks/useOnShow';

/** Whether the phone lets the app notify, which people change outside the app. */
export function useSystemNotification() {
  const [isOnNotification, setOn] = useState(true);
  const read = useCallback(() => {
    permissions.check('POST_NOTIFICATIONS').then(
      (status) => setOn(status === 'granted'),
      () => undefined,
    );
  }, []);

  useOnShow(read);
  useEffect(() => appState.onChange((state) => state === 'active' && read()), [read]);
  return { isOnNotification };
}
