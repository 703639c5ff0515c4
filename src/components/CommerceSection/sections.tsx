/*
 * Supplies stateless pieces from which a page section is put together. A table is made by stacking
 * rows: each draws its sides and its bottom line, and only the row marked as first adds a top
 * line, so that neighbours don't double it. Where a caller may pass a style, it is applied last
 * and so overrides the defaults.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { color, font, unit2x } from '@/theme';

/**
 * The prop `styles` is renamed to `own`, since it would otherwise hide the style sheet that the
 * card also needs.
 */
export const SectionCard = ({
  children,
  styles: own,
}: {
  children: ReactNode;
  styles?: StyleProp<ViewStyle>;
}) => <View style={[styles.card, own]}>{children}</View>;

export const SectionHeading = ({ heading }: { heading: string }) => (
  <Text role="heading" style={styles.heading}>
    {heading}
  </Text>
);

/**
 * A table of a single row needs both flags to have all four corners rounded.
 */
interface FrameProps {
  children: ReactNode;
  /**
   * Adds the top line, the upper corners and a ground colour, and lowers the row from 56 to 48
   * units.
   */
  isFirstFrame?: boolean;
  /**
   * Rounds the lower corners only; the bottom line is there without it.
   */
  isLastFrame?: boolean;
}

/** One row of a framed table; rows below each other share their lines. */
export const Frame = ({ children, isFirstFrame = false, isLastFrame = false }: FrameProps) => (
  <View style={[styles.frame, isFirstFrame && styles.firstFrame, isLastFrame && styles.lastFrame]}>
    {children}
  </View>
);

export const PinkDefaultButton = ({ label, onPress }: { label: string; onPress?: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.button}>
    <Text style={styles.buttonText}>{label}</Text>
  </Pressable>
);

/** The wide band between two sections. */
export const Separator = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.band, customStyle]} />
);

const rounded = unit2x(5);

const styles = StyleSheet.create({
  card: { paddingVertical: unit2x(24), paddingHorizontal: unit2x(16) },
  frame: {
    height: unit2x(56),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: color.gray_50,
  },
  firstFrame: {
    height: unit2x(48),
    backgroundColor: '#fafafa',
    borderTopWidth: 1,
    borderTopLeftRadius: rounded,
    borderTopRightRadius: rounded,
  },
  lastFrame: { borderBottomLeftRadius: rounded, borderBottomRightRadius: rounded },
  button: {
    height: unit2x(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderRadius: rounded,
    borderColor: color.primary_pink,
  },
  band: { width: unit2x(360), height: unit2x(12), backgroundColor: color.gray_50 },
  heading: { ...font.baseB36, lineHeight: unit2x(26), color: color.gray_800 },
  buttonText: { ...font.baseB28, lineHeight: unit2x(20), color: color.primary_pink },
});
