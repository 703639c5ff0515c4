import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { toastMessageConfig } from './kinds';
import { useStanding } from './standing';

/** The toast that shows, once more: for a window that covers the host, at the same place. */
export function ToastAbove() {
  const toast = useStanding();
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // The kinds that the root adds open windows themselves.
  const draw = toast && toastMessageConfig[toast.type as keyof typeof toastMessageConfig];
  if (!draw) return null;
  return (
    <View style={[styles.place, { bottom: bottom + (toast.bottomOffset ?? 40) }]}>
      {draw({ props: toast.props })}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
