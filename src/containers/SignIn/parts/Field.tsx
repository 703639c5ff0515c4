/*
 * Wraps the platform's text input with the form's look and adds borders for focus and for errors.
 * Focus is the only state kept here; the text belongs to the caller. `AddressField` is the same
 * field with keyboard settings for addresses, which its caller can still override.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { bd, color, font, unit2x } from '@/theme';

interface FieldProps extends TextInputProps {
  ref?: React.Ref<TextInput>;
  /** The message beside it is about this field. */
  invalid?: boolean;
}

/** A line to write in. */
export function Field({ invalid = false, style, onFocus, onBlur, ...input }: FieldProps) {
  const [isFocused, setFocused] = useState(false);
  // Only an explicit `false` counts; a field without `editable` can be written in.
  const isReadOnly = input.editable === false;
  // Later styles win: an error border covers the focus border, and the caller's style comes last.
  // The handlers follow the spread and pass the event on, so a caller's `onBlur` runs without
  // replacing the focus tracking.
  return (
    <TextInput
      aria-label={input.placeholder}
      aria-invalid={invalid}
      placeholderTextColor={color.placeholderDefaultColor}
      {...input}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[
        styles.field,
        isFocused && bd.gray_800,
        invalid && bd.primary_pink,
        isReadOnly && styles.readOnly,
        style,
      ]}
    />
  );
}

/** For an e-mail address, or a part of one. */
export const AddressField = (props: FieldProps) => (
  <Field keyboardType="email-address" autoCapitalize="none" autoCorrect={false} {...props} />
);

const styles = StyleSheet.create({
  field: {
    ...font.baseR28,
    color: color.gray_900,
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
  },
  readOnly: { color: color.gray_400, backgroundColor: color.gray_10 },
});
