import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { bd, bg, c, color, font, line2x, unit2x } from '@/theme';

export const SectionCard = ({
  children,
  styles: own,
}: {
  children: ReactNode;
  styles?: StyleProp<ViewStyle>;
}) => <View style={[styles.card, own]}>{children}</View>;

export const SectionHeading = ({ heading }: { heading: string }) => (
  <Text role="heading" style={[font.baseB36, c.gray_800, line2x(26)]}>
    {heading}
  </Text>
);

interface FrameProps {
  children: ReactNode;
  isFirstFrame?: boolean;
  isLastFrame?: boolean;
}

/** One row of a framed table; rows below each other share their lines. */
export const Frame = ({ children, isFirstFrame = false, isLastFrame = false }: FrameProps) => (
  <View style={[styles.frame, isFirstFrame && styles.firstFrame, isLastFrame && styles.lastFrame]}>
    {children}
  </View>
);

export const PinkDefaultButton = ({ label, onPress }: { label: string; onPress?: () => void }) => (
  <Pressable role="button" onPress={onPress} style={[styles.button, bd.primary_pink]}>
    <Text style={[font.baseB28, line2x(20), c.primary_pink]}>{label}</Text>
  </Pressable>
);

/** The wide band between two sections. */
export const Separator = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.band, bg.gray_50, customStyle]} />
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
  },
  band: { width: unit2x(360), height: unit2x(12) },
});
