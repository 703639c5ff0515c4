/*
 * Draws the celebration card and its button. `CardModal` puts its children on a card inside a
 * `DimmedModal`, with `cover` after the card so that it is painted on top; showing and hiding are
 * left to the parent. `Pill` takes its colours from a table of tones.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { DimmedModal } from '@/components/Popup/DimmedModal';
import { emptyFunc } from '@/store/utils/navigation';
import { color, font, unit2x } from '@/theme';

interface CardModalProps {
  label: string;
  isVisible?: boolean;
  /** Hears the back key; without it the card stays. */
  onClose?: () => void;
  backdropOpacity?: number;
  /**
   * Comes after the card's own style and so overrides it, the width included.
   */
  style?: StyleProp<ViewStyle>;
  /** Lies over the whole window. */
  cover?: ReactNode;
  children: ReactNode;
}

/** A white card in the middle of the window, as all celebrations have it. */
export const CardModal = ({
  label,
  isVisible = true,
  onClose = emptyFunc,
  backdropOpacity = 0.7,
  style,
  cover,
  children,
}: CardModalProps) => (
  <DimmedModal visible={isVisible} onRequestClose={onClose} aria-label={label} dimming={backdropOpacity}>
    <View style={[styles.card, style]}>{children}</View>
    {cover}
  </DimmedModal>
);

interface PillProps {
  text: string;
  onPress?: () => void;
  tone?: keyof typeof tones;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Each pair is the background, then the ink. `Pill` takes them apart by position, and the keys are
 * the tones it accepts.
 */
const tones = {
  pink: [color.primary_pink, color.white],
  light: [color.pink3, color.primary_pink],
  dark: [color.gray_800, color.white],
};

/** The button of such a card. */
export function Pill({ text, onPress, tone = 'pink', style, textStyle }: PillProps) {
  const [backgroundColor, ink] = tones[tone];
  return (
    <Pressable role="button" onPress={onPress} style={[styles.pill, { backgroundColor }, style]}>
      <Text style={[styles.pillText, { color: ink }, textStyle]}>{text}</Text>
    </Pressable>
  );
}

/**
 * Half of the pill's height is 22, so a radius of 25 rounds its ends fully.
 */
const styles = StyleSheet.create({
  card: { width: unit2x(310), alignItems: 'center', borderRadius: unit2x(10), backgroundColor: color.white },
  pill: {
    width: unit2x(200),
    height: unit2x(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(25),
  },
  pillText: { ...font.baseB30, lineHeight: unit2x(20), textAlign: 'center' },
});
