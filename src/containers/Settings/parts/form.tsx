/*
 * Supplies the shared pieces of the settings forms: the frame of an edit screen, a text field, its
 * note with a counter, and a button to stand beside it. None of them keeps state; values, validity
 * and saving progress come from the screen that uses them. The exported styles give fields and
 * other controls the same height and border, so that they line up in one row.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { EditPageHeader } from '@/entities/person/editors/EditPageHeader';
import { bd, bg, color, font, layout, unit2x } from '@/theme';

interface EditorProps {
  title: string;
  /**
   * Passed to the header that carries the save button; the fields inside are not locked by it.
   */
  editable: boolean;
  onSave: () => void;
  isSaving?: boolean;
  /** What rides on the keyboard. */
  bars?: ReactNode;
  children: ReactNode;
}

/** The screen of one value of the account. */
export function Editor({ title, editable, onSave, isSaving, bars, children }: EditorProps) {
  const navigation = useNavigation();
  // Taps on buttons inside the scroll view work while the keyboard is open, where the default
  // would spend the first tap on closing it. The bars stand outside the scroll view and so do not
  // scroll away, and the loading window comes last, over the rest.
  return (
    <View style={layout.safeArea}>
      <EditPageHeader navigation={navigation} title={title} showButton editable={editable} onClick={onSave} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.editor}>
        {children}
      </ScrollView>
      {bars}
      {isSaving && <LoadingWindow />}
    </View>
  );
}

/**
 * The ref is an ordinary prop here and reaches the TextInput with the rest of the input's props,
 * so a screen can focus the field.
 */
type FieldProps = TextInputProps & { ref?: Ref<TextInput>; isInvalid?: boolean };

/**
 * The order decides who wins. Props of the caller come after the defaults and can replace them,
 * for example autoCapitalize or the label taken from the placeholder. In the style list, the
 * multiline height of 88 overrides the box's 44, and the caller's style comes last, so its border
 * colour beats the pink of an invalid field.
 */
export const Field = ({ style, isInvalid, ...input }: FieldProps) => (
  <TextInput
    aria-label={input.placeholder}
    aria-invalid={isInvalid}
    placeholderTextColor={color.placeholderDefaultColor}
    autoCapitalize="none"
    autoCorrect={false}
    {...input}
    style={[form.box, styles.text, input.multiline && styles.lines, isInvalid && bd.primary_pink, style]}
  />
);

/**
 * Only displays the count, as '5/20' for 'hello' with a limit of 20; holding the text to the limit
 * is up to the field. The length is in UTF-16 units, so many emoji count as two or more.
 */
export const Counter = ({
  text,
  limit,
  style,
}: {
  text: string;
  limit: number;
  style?: TextInputProps['style'];
}) => <Text style={[form.hint, style]}>{`${text.length}/${limit}`}</Text>;

/** Below a field: what it takes, and how full it is. */
export const FieldNote = ({ note, text, limit }: { note: string; text: string; limit: number }) => (
  <View style={styles.note}>
    <Text style={[form.hint, layout.flex]}>{note}</Text>
    <Counter text={text} limit={limit} />
  </View>
);

interface FormButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Dark, beside a field, unless its style says otherwise. */
export const FormButton = ({ label, onPress, disabled, style }: FormButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, style, disabled && bg.gray_150]}
  >
    <Text style={styles.buttonText}>{label}</Text>
  </Pressable>
);

/**
 * The components above refer to these styles only when they render, so declaring them further down
 * is fine.
 */
export const form = StyleSheet.create({
  box: {
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderWidth: unit2x(1),
    borderRadius: unit2x(5),
    borderColor: color.gray_100,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(8) },
  label: { ...font.baseB28, lineHeight: unit2x(20), marginBottom: unit2x(8), color: color.gray_800 },
  hint: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
  /** Over the right end of a field. */
  inside: { position: 'absolute', right: unit2x(12) },
  middle: { justifyContent: 'center' },
});

const styles = StyleSheet.create({
  editor: { paddingHorizontal: unit2x(12), paddingVertical: unit2x(21), rowGap: unit2x(12) },
  text: { ...font.baseR28, color: color.gray_800 },
  lines: { height: unit2x(88), paddingVertical: unit2x(12), textAlignVertical: 'top' },
  note: { flexDirection: 'row', columnGap: unit2x(12) },
  button: {
    ...layout.center,
    width: unit2x(80),
    height: unit2x(44),
    borderRadius: unit2x(5),
    backgroundColor: color.defaultFontColor,
  },
  buttonText: { ...font.baseM28, color: color.white },
});
