import * as Updates from 'expo-updates';
import { useEffect, type ComponentType } from 'react';

async function fetchUpdate() {
  if (__DEV__ || !Updates.isEnabled) return;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (isAvailable) await Updates.fetchUpdateAsync();
}

/** Looks for a newer script bundle when the app starts; the next start runs it. */
export function withUpdates<Props extends object>(App: ComponentType<Props>): ComponentType<Props> {
  return function UpdatingApp(props: Props) {
    useEffect(() => {
      fetchUpdate().catch(() => {});
    }, []);
    return <App {...props} />;
  };
}
