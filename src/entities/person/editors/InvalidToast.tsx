import { useEffect, type RefObject } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Announced, KeyboardBar } from '@/components/Layout';
import { keyboard } from '@/platform/keyboard';
import { isAndroid } from '@/store/utils/platform';
import { color, font, layout, unit2x } from '@/theme';

interface InvalidToastProps {
  /** Draws nothing without a text. */
  autoHide?: boolean;
  /** Stays while the keyboard is down. */
  alwaysVisible?: boolean;
  errText?: string;
}

/** Says above the keyboard what is wrong with an input. It is its screen's last child. */
export const InvalidToast = ({ autoHide = true, alwaysVisible = true, errText = '' }: InvalidToastProps) => (
  <KeyboardBar alwaysVisible={alwaysVisible}>
    {(!autoHide || errText !== '') && (
      <Announced role="alert" style={styles.bar}>
        <Text style={styles.text}>{errText}</Text>
      </Announced>
    )}
  </KeyboardBar>
);

/** Android's keyboard must be gone before it can come back. */
const REFOCUS_DELAY = isAndroid() ? 300 : 0;

/** Each time an input turns invalid, the keyboard closes and comes up again for it. */
export function useInvalidToast(isInvalid: boolean, inputRef: RefObject<{ focus: () => void } | null>) {
  useEffect(() => {
    if (!isInvalid) return;
    keyboard.dismiss();
    setTimeout(() => inputRef.current?.focus(), REFOCUS_DELAY);
  }, [isInvalid, inputRef]);
}

const styles = StyleSheet.create({
  bar: { ...layout.center, height: unit2x(31), backgroundColor: color.purple },
  text: { ...font.baseR26, color: color.white },
});
