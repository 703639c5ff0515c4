import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { color, getStatusBarHeight } from '@/theme';

/** Android draws an app beneath its row of buttons too, where nothing of it could be pressed. */
function Between({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  // Screens keep clear of the status bar themselves, by a height that was read before the window was there.
  const paddingTop = Math.max(0, top - getStatusBarHeight());
  return (
    <View style={{ flex: 1, paddingTop, paddingBottom: bottom, backgroundColor: color.white }}>
      {children}
    </View>
  );
}

/** Keeps the app between the bars of the system. */
export const SystemBars = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    {/* Screens that are dark at their top say so themselves. */}
    {/* oxlint-disable-next-line phone/own-status-bar -- holds where no screen says anything */}
    <StatusBar barStyle="dark-content" />
    <Between>{children}</Between>
  </SafeAreaProvider>
);
