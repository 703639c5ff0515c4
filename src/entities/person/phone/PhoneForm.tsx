/*
 * Draws the two steps of proving a phone number: a row for the number with its request button, and
 * a row for the code while time remains. The form keeps no state: values come in as props, and
 * typing and presses go out through callbacks. Both rows are one `Row`, told apart by the timer
 * and the input props.
 */
import { Pressable, StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { t } from '@/store/texts';
import { typedPhone } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { formatRemainTime } from './useChangePhoneNumber';

interface PhoneFormProps {
  buttonText: string;
  phoneNumber: string;
  onChangePhoneNumber?: (phoneNumber: string) => void;
  verifyCode: string;
  onChangeVerifyCode: (code: string) => void;
  /** Seconds; the code's row shows while there are some. */
  remainTime: number;
  onClickRequest: () => void;
  onClickVerify: () => void;
  onFocus?: () => void;
}

/**
 * The parent must store what the callbacks give, since both fields show only its values.
 * `typedPhone` gets the new text together with the number before it. When the time reaches 0 the
 * code's row goes, but the typed code stays with the parent and shows again after the next request
 * unless it is cleared.
 */
export const PhoneForm = (form: PhoneFormProps) => (
  <View style={styles.form}>
    <Row
      value={form.phoneNumber}
      onChangeText={(text) => form.onChangePhoneNumber?.(typedPhone(text, form.phoneNumber))}
      placeholder={t('telPlaceHolderShort')}
      clearButtonMode="always"
      onFocus={() => form.onFocus?.()}
      button={form.buttonText}
      onButton={form.onClickRequest}
    />
    {form.remainTime > 0 && (
      <Row
        value={form.verifyCode}
        onChangeText={form.onChangeVerifyCode}
        placeholder={t('verifyCodePlaceHolder')}
        autoComplete="one-time-code"
        onFocus={() => form.onFocus?.()}
        time={formatRemainTime(form.remainTime)}
        button={t('confirmed')}
        onButton={form.onClickVerify}
      />
    )}
  </View>
);

type RowProps = TextInputProps & { time?: string; button: string; onButton: () => void };

/**
 * Props after the spread can't be overridden by a caller. The placeholder doubles as the
 * accessible name, as no label is drawn. `autoFocus` works on mounting, so the code's field takes
 * the focus as soon as its row appears.
 */
const Row = ({ time, button, onButton, ...input }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.field}>
      <TextInput
        {...input}
        aria-label={input.placeholder}
        placeholderTextColor={color.placeholderDefaultColor}
        keyboardType="number-pad"
        autoCorrect={false}
        autoFocus
        style={styles.input}
      />
      {time !== undefined && (
        <Text role="timer" style={styles.time}>
          {time}
        </Text>
      )}
    </View>
    <Pressable role="button" onPress={() => onButton()} style={styles.button}>
      <Text style={styles.buttonText}>{button}</Text>
    </Pressable>
  </View>
);

/**
 * The time lies over the right end of the input and takes no width from it; `field` centres it
 * vertically.
 */
const styles = StyleSheet.create({
  form: { rowGap: unit2x(8) },
  row: { flexDirection: 'row', columnGap: unit2x(8) },
  field: { flex: 1, justifyContent: 'center' },
  input: {
    ...font.baseR28,
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderWidth: unit2x(1),
    borderRadius: unit2x(5),
    borderColor: color.gray_150,
    color: color.defaultFontColor,
  },
  time: { ...font.baseR28, position: 'absolute', right: unit2x(10), color: color.gray3 },
  button: { ...layout.center, width: unit2x(80), borderRadius: unit2x(5), backgroundColor: color.black3 },
  buttonText: { ...font.baseM28, color: color.white },
});
