/*
 * Starts the app once on mount and reports when the sign-in state is known. An empty auth object
 * means that it isn't known yet. If startUp reports an update, its dialog is rendered; otherwise
 * nothing is.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { auth as signInService } from '@/platform/auth';
import { useAppSelector } from '@/store/hooks/state';
import { startUp, type UpdateInfo } from './startUp';
import { UpdateModal } from './UpdateModal';

interface Props {
  /** The app may start, and who is signed in stands in the store. */
  onInitialized: () => void;
  onFailureInitialize?: () => void;
}

export function Initializer({ onInitialized, onFailureInitialize }: Props) {
  const [update, setUpdate] = useState<UpdateInfo>();
  const auth = useAppSelector((state) => state.auth);

  const settle = useEffectEvent(async () => {
    // The sign-out is awaited before the start is reported, and a failed one is ignored so that it
    // can't hold up the start.
    if (auth.error === 'verify-id-token-failed') await signInService.signOut().catch(() => undefined);
    onInitialized();
  });
  useEffect(() => {
    if (Object.keys(auth).length > 0) void settle();
  }, [auth]);

  const run = useEffectEvent(() => startUp({ onUpdate: setUpdate, onFailure: onFailureInitialize }));
  useEffect(() => void run(), []);

  return update ? <UpdateModal updateInfo={update} /> : null;
}
