import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import LibraryToast from 'react-native-toast-message';
import { toastBus } from '@/store/buses/toasts';
import { useAfter } from '@/store/hooks/timing';
import { SLIDE, Standing, toastMessageConfig, type Renderers } from './kinds';
import { setStanding } from './standing';

/** How long a toast stands that says nothing about it, in milliseconds. */
const USUAL_TIME = 4000;

/** The one place where toasts show; the root draws it above every screen, and adds the kinds that know more. */
export function ToastHost({ more }: { more?: Renderers }) {
  const [stage, setStage] = useState<'away' | 'sliding' | 'standing'>('away');
  useAfter(SLIDE, () => setStage('standing'), stage === 'sliding');
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    return toastBus.listen((toast) => {
      clearTimeout(timer);
      if (!toast) {
        LibraryToast.hide();
        return;
      }
      // The library's own timer runs until the next toast is drawn, and could take that away.
      LibraryToast.show({ ...toast, autoHide: false });
      const { autoHide = true, visibilityTime = USUAL_TIME } = toast;
      if (autoHide) timer = setTimeout(() => LibraryToast.hide(), visibilityTime);
    });
  }, []);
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
