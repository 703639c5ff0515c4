/*
 * Draws pull to refresh in browsers, as a frame around the scrolled content. `watchPull` reports
 * how far the pointer was dragged, half of that moves the disc down, and letting go at `ENOUGH` or
 * beyond calls `onRefresh`. While `refreshing` is true the disc rests at `ENOUGH` and spins,
 * whatever the finger does.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { draggedView } from '@/platform/gestures/drags';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import type { RefreshControlProps } from './contract';
import { watchPull } from './watchPull.web';

const SIZE = unit2x(36);
/** How far the disc must come down. It moves half as far as the finger. */
const ENOUGH = unit2x(52);

export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  children,
}: RefreshControlProps) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // As an effect event it sees the latest `refreshing` and `onRefresh`, so the listeners needn't
  // be attached anew when these change. The distance is the finger's: a disc that must come down
  // 52 units needs a pull of 104. A cancelled touch arrives as 0 and so refreshes nothing.
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance / 2 >= ENOUGH && !refreshing) onRefresh?.();
  });
  useEffect(() => draggedView(frame.current), []);
  useEffect(() => {
    if (!enabled || !(frame.current instanceof HTMLElement)) return undefined;
    return watchPull(
      frame.current,
      (distance) => setPulled(distance / 2),
      (distance) => release(distance),
    );
  }, [enabled]);

  // However long the pull, the disc stops at 1.4 times `ENOUGH`; at 0 it isn't drawn.
  const down = refreshing ? ENOUGH : Math.min(pulled, ENOUGH * 1.4);
  // The scroll view hands its style over but keeps it too: here it would count twice.
  return (
    <View ref={frame} style={styles.frame}>
      {children}
      {down > 0 && (
        <View style={[styles.disc, { top: progressViewOffset + down - SIZE, opacity: down / ENOUGH }]}>
          <ActivityIndicator
            aria-label={t('loading/label')}
            animating={refreshing}
            hidesWhenStopped={false}
            color={color.primary_pink}
            style={{ transform: [{ rotate: `${down * 5}deg` }] }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    zIndex: 2,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: `0 1px 4px ${color.alpha_15}`,
    pointerEvents: 'none',
  },
});
