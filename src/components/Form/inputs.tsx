/*
 * Text fields in one look: a bare input, the same input under a label, and a box that only
 * resembles an input. The labelled one adds a label and spacing and hands the remaining props to
 * the bare one, which does the work. No text is kept here: the parent passes `value` and has to
 * store what `onChange` reports.
 */
import type { Ref } from 'react';
import {
  Image,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Blank } from '../Layout';

interface BasicInputProps extends Pick<
  TextInputProps,
  'placeholder' | 'onEndEditing' | 'keyboardType' | 'aria-label'
> {
  /**
   * Travels with the remaining props down to the TextInput, from the labelled input as well, so a
   * parent can focus the field in either form.
   */
  ref?: Ref<TextInput>;
  /**
   * Null and undefined become an empty string, which keeps the field controlled while the parent
   * has no value yet.
   */
  value?: string | null;
  onChange?: (text: string) => void;
  customStyle?: StyleProp<TextStyle>;
  isEditalbe?: boolean;
  /**
   * Decided by the parent alone: the button depends neither on `value` nor on `isEditalbe`.
   */
  showDeleteButton?: boolean;
  /**
   * The button empties nothing by itself. The parent has to clear `value` here, or the text stays.
   */
  onDelete?: () => void;
}

/** Browsers don't tell the end of editing; there, leaving the field is the same moment. */
const endOfEditing = (onEndEditing: TextInputProps['onEndEditing']): TextInputProps =>
  Platform.OS === 'web' ? { onBlur: onEndEditing as TextInputProps['onBlur'] } : { onEndEditing };

/**
 * The remaining props are spread first, so the ones set here win over them. On the web
 * `onEndEditing` is called with the blur event.
 */
export const BasicInput = ({
  value,
  onChange,
  placeholder = '',
  customStyle,
  isEditalbe = true,
  onEndEditing,
  showDeleteButton = false,
  onDelete,
  ...input
}: BasicInputProps) => (
  <View>
    <TextInput
      {...input}
      {...endOfEditing(onEndEditing)}
      value={value ?? ''}
      onChangeText={onChange}
      placeholder={placeholder}
      placeholderTextColor={color.gray_400}
      editable={isEditalbe}
      style={[styles.box, styles.input, showDeleteButton && styles.deletable, customStyle]}
    />
    {showDeleteButton && (
      <Pressable role="button" aria-label={t('input/clear')} onPress={onDelete} style={styles.delete}>
        <Image source={images.icon_20_remove} style={styles.deleteIcon} />
      </Pressable>
    )}
  </View>
);

interface LabelProps {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

const Label = ({ label, labelStyle, numberOfLines }: LabelProps) => (
  <Text numberOfLines={numberOfLines} style={[styles.label, labelStyle]}>
    {label}
  </Text>
);

/**
 * The label also names the field for screen readers. It stands before the spread, so a caller's
 * own `aria-label` replaces it.
 */
export const BasicInputWithLabel = ({
  label,
  labelStyle,
  numberOfLines,
  ...input
}: LabelProps & BasicInputProps) => (
  <View>
    <Label label={label} labelStyle={labelStyle} numberOfLines={numberOfLines} />
    <Blank size={unit2x(8)} />
    <BasicInput aria-label={label} {...input} />
  </View>
);

/** Looks like an input and shows a choice that is made elsewhere. */
export const DisabledTextInput = ({ showIcon = true, ...label }: LabelProps & { showIcon?: boolean }) => (
  <View style={[styles.box, styles.select]}>
    <Label {...label} />
    {showIcon && <Image source={images.ic_8_triangle_bk} style={styles.triangle} />}
  </View>
);

/**
 * The delete button is centred by hand: an icon of 20 in a box of 48 leaves (48 - 20) / 2 = 14
 * above it. The right padding of 40 keeps long text clear of it: 12 of distance, 20 of icon and 8
 * of gap.
 */
const styles = StyleSheet.create({
  box: {
    height: unit2x(48),
    borderWidth: 1,
    borderColor: color.gray_150,
    borderRadius: unit2x(5),
    paddingLeft: unit2x(12),
  },
  // Android sets the text of a single line too high.
  input: { ...font.baseM28, paddingTop: Platform.select({ android: unit2x(10), default: 0 }) },
  deletable: { paddingRight: unit2x(40) },
  delete: { position: 'absolute', top: unit2x(14), right: unit2x(12) },
  deleteIcon: { width: unit2x(20), height: unit2x(20) },
  select: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: unit2x(12),
  },
  triangle: { width: unit2x(10), height: unit2x(10) },
  label: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_800 },
});
