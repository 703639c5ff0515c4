import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import LibraryToast from 'react-native-toast-message';
import { toastBus } from '@/store/buses/toasts';
import { useAfter } from '@/store/hooks/timing';
import { SLIDE, Standing, toastMessageConfig, type Renderers } from './kinds';
import { setStanding } from './standing';

/** The one place where toasts show; the root draws it above every screen, and adds the kinds that know more. */
export function ToastHost({ more }: { more?: Renderers }) {
  const [stage, setStage] = useState<'away' | 'sliding' | 'standing'>('away');
  useAfter(SLIDE, () => setStage('standing'), stage === 'sliding');
  useEffect(() => toastBus.listen((toast) => (toast ? LibraryToast.show(toast) : LibraryToast.hide())), []);
  return (
    <View aria-live="polite" style={[styles.layer, stage === 'away' && styles.away]}>
      <Standing value={stage === 'standing'}>
        <LibraryToast
          config={{ ...toastMessageConfig, ...more }}
          // One that takes another's place doesn't slide.
          onShow={(toast) => {
            setStage((now) => (now === 'away' ? 'sliding' : now));
            setStanding(toast);
          }}
          onHide={() => {
            setStage('away');
            setStanding();
          }}
        />
      </Standing>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // The library keeps the last toast out of sight, where a browser's Tab key would still find its button.
  away: { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '300ms' } as ViewStyle,
});
