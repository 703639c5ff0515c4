import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { t } from '@/store/texts';
import { color, unit } from '@/theme';
import { useBackHandler } from '../Animation';
import { Portal, useScreenLeft } from '../Portal';

export interface ToolTipHandle {
  open: () => void;
  close: () => void;
}

interface ToolTipProps {
  ref?: Ref<ToolTipHandle>;
  /** The control it points at. */
  children: ReactNode;
  content: ReactNode;
  /** Moves the box up or down. Its place is measured, so it needs no correction for the status bar. */
  topAdjustment?: number;
  /** Runs when a tap outside, the back key or another screen has closed it. */
  onClosed?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
  tooltipStyle?: StyleProp<ViewStyle>;
}

/** A white box below its child, opened and closed by code. */
export function ToolTip({ ref, children, onClosed, ...box }: ToolTipProps) {
  const [isOpen, setOpen] = useState(false);
  const anchor = useRef<View>(null);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }), []);
  function leave() {
    setOpen(false);
    onClosed?.();
  }
  useScreenLeft(leave, isOpen);

  return (
    <>
      <View ref={anchor} collapsable={false}>
        {children}
      </View>
      {isOpen && (
        <Portal isModal>
          <Box {...box} anchor={anchor} onOutside={leave} />
        </Portal>
      )}
    </>
  );
}

interface BoxProps extends Omit<ToolTipProps, 'ref' | 'children' | 'onClosed'> {
  anchor: React.RefObject<View | null>;
  onOutside: () => void;
}

const GAP = unit(10);

function Box({ anchor, content, topAdjustment = 0, contentStyle, tooltipStyle, onOutside }: BoxProps) {
  const layer = useRef<View>(null);
  const [top, setTop] = useState<number>();
  useBackHandler(() => {
    onOutside();
    return true;
  }, true);

  // The layer may not begin where the window does, so both are measured in the window.
  function place({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    layer.current?.measureInWindow((_x, layerTop, _width, layerHeight) => {
      anchor.current?.measureInWindow((_left, y, _anchorWidth, anchorHeight) => {
        const below = y - layerTop + anchorHeight + GAP;
        const above = y - layerTop - GAP - height;
        setTop((below + height > layerHeight && above > 0 ? above : below) + topAdjustment);
      });
    });
  }

  return (
    <View ref={layer} collapsable={false} style={StyleSheet.absoluteFill}>
      <Pressable role="button" aria-label={t('close')} onPress={onOutside} style={StyleSheet.absoluteFill} />
      <View
        role="tooltip"
        aria-live="polite"
        onLayout={place}
        style={[styles.box, tooltipStyle, { top }, top === undefined && styles.unplaced]}
      >
        <View style={[styles.content, contentStyle]}>{content}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: unit(36),
    width: unit(648),
    backgroundColor: color.white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.37,
    shadowRadius: 7.49,
    elevation: 12,
  },
  unplaced: { opacity: 0 },
  content: { padding: unit(24) },
});
