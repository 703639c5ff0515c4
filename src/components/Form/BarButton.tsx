/*
 * Draws bordered buttons and the row that holds them at the bottom edge. A look picks a pair of
 * styles, one for the box and one for the text. Being disabled replaces that pair, while being
 * busy keeps it but blocks presses and swaps the label for a spinner.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { bd, bg, c, color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { ActivitySpinner } from '../Loading';

/**
 * The outlined looks set no background, so whatever lies behind the button shows through. Each
 * text style needs a `color`, as the spinner takes its own from there.
 */
const looks = {
  filled: [[bg.primary_pink, bd.primary_pink], c.white],
  pinkOutline: [bd.primary_pink, c.primary_pink],
  outline: [bd.gray_150, c.gray_800],
  disabled: [[bg.gray_50, bd.gray_50], c.gray_400],
} as const;

interface BarButtonProps {
  /**
   * Also the accessible name, so the button keeps it while the spinner hides the text.
   */
  label: string;
  onPress: () => void;
  look?: 'filled' | 'pinkOutline' | 'outline';
  disabled?: boolean;
  /**
   * Lowers the height from 48 to 36 units and changes the label's font.
   */
  small?: boolean;
  /** A spinner stands in the label's place. */
  isBusy?: boolean;
}

/** Shares the width of its row with its neighbours. */
export function BarButton({
  label,
  onPress,
  look = 'filled',
  disabled = false,
  small,
  isBusy,
}: BarButtonProps) {
  // `disabled` wins over the look: a disabled outline button gets the grey filled box.
  const [box, text] = looks[disabled ? 'disabled' : look];
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled || isBusy}
      onPress={onPress}
      style={[styles.button, small && styles.small, box]}
    >
      {isBusy ? (
        <ActivitySpinner color={text.color} />
      ) : (
        <Text style={[small ? font.baseM26 : font.baseB32, text]}>{label}</Text>
      )}
    </Pressable>
  );
}

/** The row of buttons at the foot of a screen or a sheet. */
export const ButtonBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: unit2x(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: unit2x(5),
  },
  small: { height: unit2x(36) },
  bar: {
    flexDirection: 'row',
    columnGap: unit2x(8),
    paddingHorizontal: unit2x(16),
    paddingTop: unit2x(15),
    paddingBottom: getBottomSpaceForIPhoneX(unit2x(15)),
    backgroundColor: color.white,
  },
});
