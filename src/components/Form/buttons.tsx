/*
 * Two large buttons of the same size and text style: one in a flat colour that can look disabled,
 * and one over a horizontal gradient that shows either a text or a formatted number.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { bg, c, font, unit2x } from '@/theme';

interface PrimaryColorLargeButtonProps {
  onPress?: () => void;
  text: string;
  /** Only looks disabled: the press still arrives, so that the form can say what is missing. */
  disabledButton?: boolean;
  /**
   * Comes last in the list of styles, so it can override the size and even the background that
   * `disabledButton` chose.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

export const PrimaryColorLargeButton = ({
  onPress,
  text,
  disabledButton = false,
  customContainerStyle,
  customTextStyle,
}: PrimaryColorLargeButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={[styles.button, disabledButton ? bg.gray_50 : bg.primary_pink, customContainerStyle]}
  >
    <Text style={[styles.text, disabledButton ? c.gray_400 : c.white, customTextStyle]}>{text}</Text>
  </Pressable>
);

interface GradientLargeButtonProps {
  onPress?: () => void;
  /** Without it the number shows, in the pattern that `numberText` names. */
  text?: string;
  numberText?: string;
  /**
   * Counts only while `text` is undefined. An empty `text` is still a text and leaves the button
   * without words, because `??` does not skip it.
   */
  number?: number;
  gradientColor?: readonly [string, string, ...string[]];
}

/**
 * The gradient lies behind the text as an absolutely filled layer, so it has to come before the
 * text in the tree.
 */
export const GradientLargeButton = ({
  onPress,
  text,
  numberText = '',
  number = 0,
  gradientColor = ['#f917f9', '#ff5555'],
}: GradientLargeButtonProps) => (
  <Pressable role="button" onPress={onPress} style={styles.button}>
    <LinearGradient
      colors={gradientColor}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[StyleSheet.absoluteFill, styles.rounded]}
    />
    <Text style={[styles.text, c.white]}>{text ?? t(numberText, toCommaNumber(number))}</Text>
  </Pressable>
);

/**
 * Shared by the button and its gradient layer. The button does not clip its children, so the
 * gradient would show square corners without a radius of its own.
 */
const rounded = { borderRadius: unit2x(5) };

const styles = StyleSheet.create({
  rounded,
  button: {
    ...rounded,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: unit2x(325),
    height: unit2x(54),
  },
  text: { ...font.baseB36, lineHeight: unit2x(24) },
});
