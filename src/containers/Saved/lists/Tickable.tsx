import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckBox } from '@/components/Form';
import { outOfReach } from '@/platform/focus';
import { unit2x } from '@/theme';

interface TickableProps {
  editMode?: boolean;
  isChecked?: boolean;
  /** What a screen reader calls the box. */
  name: string;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** While its list is edited, all of a card is one check box, and takes no presses of its own. */
export const Tickable = ({
  editMode = false,
  isChecked = false,
  name,
  onToggle,
  style,
  children,
}: TickableProps) => (
  <View style={style}>
    <View {...outOfReach(editMode)}>{children}</View>
    {editMode && (
      <Pressable
        role="checkbox"
        aria-label={name}
        aria-checked={isChecked}
        onPress={onToggle}
        style={styles.cover}
      >
        <CheckBox selected={isChecked} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0, padding: unit2x(5) } });
