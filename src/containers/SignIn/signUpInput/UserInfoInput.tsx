/*
 * Joins a label, a text field, an optional delete button and one line for messages. The parent
 * owns the text and the error: typing and deleting just call back, and the new values return as
 * props. An error text marks the field invalid and replaces the notice in the same line.
 */
import { Image, Pressable, StyleSheet, Text, View, type TextInputProps } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { c, color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Field } from '../parts/Field';

interface UserInfoInputProps extends Pick<TextInputProps, 'onFocus' | 'keyboardType'> {
  inputValue: string;
  subTitle: string;
  noticeText: string;
  onChangeText: (text: string) => void;
  /**
   * Empty means nothing is wrong. Other text also gives the line the role of an alert, which lets
   * a screen reader announce it.
   */
  errorMessage: string;
  onDeleteText?: () => void;
  /**
   * Has no effect on a disabled input, which never shows the button.
   */
  showDeleteButton?: boolean;
  /**
   * Called when the field loses focus.
   */
  onEndEditing?: () => void;
  disabled?: boolean;
  placeholder?: string;
  /**
   * Hides an error too, since it shares the line with the notice.
   */
  hideNotiText?: boolean;
}

/** In a browser the press would end the writing first, and with it take the button away. */
const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

/** A labelled line to write in, with a notice below that gives way to what is wrong. */
export function UserInfoInput({
  inputValue,
  subTitle,
  noticeText,
  onChangeText,
  errorMessage,
  onDeleteText,
  showDeleteButton = false,
  disabled = false,
  placeholder = '',
  hideNotiText = false,
  onEndEditing,
  ...input
}: UserInfoInputProps) {
  const deleteText = useDebouncedPress(onDeleteText);
  return (
    <View>
      <Text style={styles.subTitle}>{subTitle}</Text>
      <View style={styles.line}>
        <Field
          {...input}
          // Browsers don't tell the end of editing itself.
          onBlur={onEndEditing}
          aria-label={subTitle}
          value={inputValue}
          onChangeText={onChangeText}
          placeholder={placeholder}
          editable={!disabled}
          invalid={errorMessage !== ''}
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.field}
        />
        {!disabled && showDeleteButton && (
          <Pressable
            {...keepsFocus}
            role="button"
            aria-label={t('input/clear')}
            hitSlop={getHitslop(14, 14, 14, 14)}
            onPress={() => deleteText()}
            style={styles.delete}
          >
            <Image source={images.button_16_delete} style={styles.deleteIcon} />
          </Pressable>
        )}
      </View>
      {!hideNotiText && (
        <Text
          role={errorMessage ? 'alert' : undefined}
          style={[styles.notice, errorMessage !== '' && c.primary_pink]}
        >
          {errorMessage || noticeText}
        </Text>
      )}
    </View>
  );
}

/**
 * The delete icon is 16 wide and sits 12 from the right edge, so it takes up 28 of the 40 that
 * `field` keeps free. Long text thus ends 12 before the icon.
 */
const styles = StyleSheet.create({
  subTitle: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_800 },
  line: { justifyContent: 'center', marginTop: unit2x(10) },
  field: { paddingRight: unit2x(40) },
  delete: { position: 'absolute', right: unit2x(12) },
  deleteIcon: { width: unit2x(16), height: unit2x(16) },
  notice: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_400, marginTop: unit2x(8) },
});
