import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useAfter } from '@/store/hooks/timing';
import { SLIDE, Standing, toastMessageConfig } from './kinds';
import { useStanding } from './standing';

/** The toast that shows, once more: for a window that covers the host, at the same place. */
export function ToastAbove() {
  const toast = useStanding();
  // Here it appears at once, under a finger that meant what the window shows.
  const [isStanding, setIsStanding] = useState(false);
  useAfter(SLIDE, () => setIsStanding(true), Boolean(toast));
  if (!toast && isStanding) setIsStanding(false);

  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // The kinds that the root adds open windows themselves.
  const draw = toast && toastMessageConfig[toast.type as keyof typeof toastMessageConfig];
  if (!draw) return null;
  return (
    <View aria-live="polite" style={[styles.place, { bottom: bottom + (toast.bottomOffset ?? 40) }]}>
      <Standing value={isStanding}>{draw({ props: toast.props })}</Standing>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
