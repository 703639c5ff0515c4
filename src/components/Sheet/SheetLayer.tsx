/*
 * Draws the dimmed screen and the sheet over it, and ties both to the motion that slides them. A
 * press on the dimmed part, the back handler and a long or quick drag all call the same `close`,
 * which leads to `isOpen` turning false; the motion then slides the sheet out and reports the end
 * through `onSettled`. The body sends its scroll offset to the motion and gets `isAtTop` back, so
 * that a pull moves the sheet only where the body has nothing left to scroll up.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { holdFocus } from '@/platform/focus';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { t } from '@/store/texts';
import { color, getStatusBarHeight, unit2x } from '@/theme';
import { useBackHandler } from '../Animation';
import { PressGuard } from '../Layout';
import { SheetBody } from './SheetBody';
import type { SheetProps } from './types';
import { useSheetMotion } from './useSheetMotion';

interface SheetLayerProps<Item> extends Omit<
  SheetProps<Item>,
  'ref' | 'onOpened' | 'onClosed' | 'isUsingPortal'
> {
  isOpen: boolean;
  close: () => void;
  /**
   * Gets true once the sheet has risen and false once it is gone, or at once if it was closed
   * before its first layout. A slide that is cut short by another reports nothing.
   */
  onSettled: (isOpen: boolean) => void;
}

/** The dimmed screen and the sheet on it. */
export function SheetLayer<Item>({
  isOpen,
  close,
  onSettled,
  modalHeight,
  adjustToContentHeight = true,
  modalTopOffset = unit2x(getStatusBarHeight()),
  openAnimationDuration = 280,
  modalizeAnimated,
  modalStyle,
  overlayStyle,
  handleStyle,
  withHandle = true,
  panGestureEnabled = true,
  HeaderComponent,
  FooterComponent,
  ...body
}: SheetLayerProps<Item>) {
  const sheet = useRef<View>(null);
  const motion = useSheetMotion({
    isOpen,
    duration: openAnimationDuration,
    canDrag: panGestureEnabled,
    position: modalizeAnimated,
    close,
    onSettled,
  });

  useBackHandler(() => {
    close();
    return true;
  }, isOpen);
  // What `holdFocus` gives back becomes the effect's cleanup, so it runs as soon as `isOpen` turns
  // false, at the start of the slide out, and also on unmount.
  useEffect(() => (isOpen && sheet.current ? holdFocus(sheet.current) : undefined), [isOpen]);

  // A fixed height wins: with `modalHeight` 400 and `adjustToContentHeight` false this is false,
  // and the sheet stays 400 high instead of growing up to the top offset.
  const fills = !adjustToContentHeight && !modalHeight;
  return (
    <AboveKeyboard style={[styles.layer, { paddingTop: modalTopOffset }]}>
      <Animated.View style={[styles.overlay, overlayStyle, motion.overlayStyle]}>
        <Pressable
          role="button"
          aria-label={t('close')}
          disabled={!isOpen}
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <GestureDetector gesture={motion.drag} touchAction="none">
        <Animated.View
          ref={sheet}
          role="dialog"
          aria-modal
          aria-label={body['aria-label']}
          onLayout={motion.onLayout}
          style={[
            styles.sheet,
            { height: modalHeight },
            fills && styles.fills,
            modalStyle,
            motion.sheetStyle,
          ]}
        >
          {HeaderComponent}
          <SheetBody {...body} isAtTop={motion.isAtTop} onScroll={motion.onScroll} />
          {FooterComponent}
          {withHandle && (
            <View style={styles.handleRow}>
              <View style={[styles.handle, handleStyle]} />
            </View>
          )}
        </Animated.View>
      </GestureDetector>
      <PressGuard isStanding={motion.isStanding} />
    </AboveKeyboard>
  );
}

/**
 * `flexShrink` keeps a tall sheet below the layer's top padding, which leaves its body to scroll.
 * The handle's row lies over the header and takes no touches, so the header under it can still be
 * pressed.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.5)' },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: unit2x(15),
    borderTopRightRadius: unit2x(15),
    backgroundColor: color.white,
  },
  fills: { flexGrow: 1 },
  handleRow: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  handle: {
    width: unit2x(36),
    height: unit2x(4),
    marginTop: unit2x(8),
    borderRadius: unit2x(2),
    backgroundColor: color.gray_150,
  },
});
