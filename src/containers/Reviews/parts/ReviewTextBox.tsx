/*
 * Draws a text field of several lines with a counter under it. The text belongs to the caller, and
 * so does `count`, which is shown as it comes and not worked out from `value`. The limit is only
 * displayed; the field doesn't cut the text at it.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { SHOWN_TEXT_LIMIT } from '../input/rules';

interface ReviewTextBoxProps extends Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'placeholder' | 'onFocus'
> {
  /** The letters that count. */
  count: number;
  /** Grows with its text in place of scrolling. */
  grows?: boolean;
}

/**
 * The fixed height of a box that scrolls, and the least height of one that grows.
 */
const HEIGHT = unit2x(150);

/** The box for a review's text, with its counter. */
export function ReviewTextBox({ count, grows, ...input }: ReviewTextBoxProps) {
  // The height of the text as last measured. It is 0 before the first measurement, when the
  // maximum below still gives `HEIGHT`.
  const [content, setContent] = useState(0);
  return (
    <View style={styles.box}>
      <TextInput
        {...input}
        multiline
        aria-label={t('reviewInput/text')}
        placeholderTextColor={color.placeholderDefaultColor}
        scrollEnabled={!grows}
        onContentSizeChange={({ nativeEvent }) => setContent(nativeEvent.contentSize.height)}
        style={[styles.input, { height: grows ? Math.max(HEIGHT, content) : HEIGHT }]}
      />
      <Text style={styles.counter}>{`${count}/${SHOWN_TEXT_LIMIT}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: unit2x(5), borderWidth: 1, borderColor: color.gray_100 },
  input: {
    ...font.baseR28,
    ...line2x(21),
    padding: unit2x(12),
    color: color.black3,
    textAlignVertical: 'top',
  },
  counter: {
    ...font.numberR24,
    ...line2x(28),
    paddingRight: unit2x(12),
    color: color.gray_400,
    textAlign: 'right',
  },
});
