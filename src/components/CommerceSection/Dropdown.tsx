/*
 * Shows a header that can be pressed and, below it, a body that is mounted only while the dropdown
 * is open. Presses and the `open` prop write the same state, so the later of the two wins.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';

type DropdownState = { isOpened: boolean };

interface DropdownProps {
  header: (state: DropdownState) => ReactNode;
  body: (state: DropdownState) => ReactNode;
  onPress?: () => void;
  /** Whenever it changes, it overrides what presses did. */
  open?: boolean;
}

/** A header that unfolds the body below it. */
export function Dropdown({ header, body, onPress, open = false }: DropdownProps) {
  const [isOpened, setOpened] = useState(open);
  // The last `open` seen. Comparing it during render, not in an effect, lets React render again
  // before outdated state reaches the screen.
  const [given, setGiven] = useState(open);
  if (given !== open) {
    setGiven(open);
    setOpened(open);
  }

  // `onPress` runs on closing too and isn't told the new state.
  const toggle = useDebouncedPress(() => {
    setOpened(!isOpened);
    onPress?.();
  });
  return (
    <View style={styles.box}>
      <View style={styles.card}>
        <Pressable role="button" aria-expanded={isOpened} onPress={toggle}>
          {header({ isOpened })}
        </Pressable>
      </View>
      {isOpened && body({ isOpened })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  card: { flexGrow: 1, justifyContent: 'center' },
});
