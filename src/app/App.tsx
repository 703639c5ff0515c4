import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { Spinner } from '@/components/Loading';
import { Ground, PortalHost } from '@/components/Portal';
import { GestureRoot } from '@/platform/gestures';
import { useAppSelector } from '@/store/hooks/state';
import { navigationRef } from '@/store/navigation';
import { persistOptions, queryClient } from '@/store/queryCache';
import { color } from '@/theme';
import { RootNavigator } from './navigators';
import {
  AbnormalRatioCenterizer,
  DimensionUpdater,
  GlobalAlertPopup,
  LateToasts,
  SystemBars,
} from './overlays';
import { onNavigationStateChange } from './routeTracker';
import store, { persistor } from './store';
import { useHost } from './useHost';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: color.white } };

/** What may lie over every screen. None of it shows at the start, so it waits until the first screen is drawn. */
function Overlays() {
  const hasScreen = useAppSelector((state) => state.navigation.authState !== 'Initialization');
  return useDeferredValue(hasScreen, false) ? (
    <View style={styles.over}>
      <PortalHost />
      <Spinner />
      <DimensionUpdater />
      <GlobalAlertPopup />
      <LateToasts />
    </View>
  ) : null;
}

/** `pass` comes from the host, if it has something for the first screen. */
export function MainApp({ pass }: { pass?: string }) {
  useHost(pass);
  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      {/* The store speaks redux 4, whose types are older than those of its React binding. */}
      <StoreProvider store={store as never}>
        <PersistGate persistor={persistor}>
          <GestureRoot style={styles.fill}>
            <SystemBars>
              <NavigationContainer
                ref={navigationRef}
                theme={theme}
                onStateChange={onNavigationStateChange}
                documentTitle={{ enabled: false }}
              >
                <AbnormalRatioCenterizer>
                  <Ground>
                    <RootNavigator />
                  </Ground>
                  <Overlays />
                </AbnormalRatioCenterizer>
              </NavigationContainer>
            </SystemBars>
          </GestureRoot>
        </PersistGate>
      </StoreProvider>
    </PersistQueryClientProvider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  over: { position: 'absolute', inset: 0, zIndex: 10, pointerEvents: 'box-none' },
});
