/*
 * Draws a bordered text field with a number pad, and exports its style for fields that should look
 * alike.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { color, font, unit2x } from '@/theme';

/**
 * Props follow the defaults and can replace them, while `style` is taken out first and laid over
 * the base style.
 */
export const NumberTextInput = ({ style, ...input }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    keyboardType="number-pad"
    placeholderTextColor={color.placeholderDefaultColor}
    {...input}
    style={[inputStyle.textInput, style]}
  />
);

export const inputStyle = StyleSheet.create({
  textInput: {
    ...font.baseR28,
    width: unit2x(248),
    height: unit2x(44),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_100,
    color: color.defaultFontColor,
  },
});
