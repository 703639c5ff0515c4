/*
 * Draws the form for requesting a product: a notice, a description, an email address and a submit
 * button in the header. The texts, the check for completeness and the sending live in
 * useProductRequest, and this screen only binds them to inputs. While a request is on its way, a
 * loading window is drawn after the form and so lies over it.
 */
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { QuestionHeader } from '@/components/Header';
import { LoadingWindow } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { t } from '@/store/texts';
import { removeSpace, shortened } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { useProductRequest } from './useProductRequest';

/** As many of the keyword as fit beside the title, with both quotes. */
const MOST_LETTERS = 15;

/** Asks for a cosmetic that the search did not find. */
export default function ProductRequest({ route }: ScreenProps<'ProductRequest'>) {
  // Without route params the keyword is empty. The title then has no hint, and the sent text
  // starts with empty brackets.
  const keyword = route.params?.keyword ?? '';
  const form = useProductRequest(keyword);
  // With `handled`, a press on a control inside the scroll view works at once while the keyboard
  // is open, instead of only closing it. The email loses its spaces on each change, before it
  // reaches the state, so a pasted address with a trailing space is stored without it.
  return (
    <AboveKeyboard style={layout.safeArea}>
      <QuestionHeader title={t('product/request')} isActive={form.isComplete} onSubmit={form.submit} />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        <Text style={styles.notice}>{t('product/request/notice')}</Text>
        <Title title={t('product/request')} hint={keyword && `'${shortened(keyword, MOST_LETTERS)}'`} />
        <TextInput
          multiline
          aria-label={t('product/request')}
          value={form.description}
          onChangeText={form.setDescription}
          placeholder={t('descPlaceholder')}
          placeholderTextColor={color.placeholderDefaultColor}
          style={[styles.input, styles.description]}
        />
        <Title title={t('email')} hint={t('email/notice')} />
        <TextInput
          aria-label={t('email')}
          inputMode="email"
          autoCapitalize="none"
          value={form.email}
          onChangeText={(text) => form.setEmail(removeSpace(text))}
          style={styles.input}
        />
      </ScrollView>
      {form.isSending && <LoadingWindow />}
    </AboveKeyboard>
  );
}

/**
 * A heading with a hint beside it. The title never shrinks and the hint does, so a long hint is
 * cut on its one line while the title stays whole.
 */
const Title = ({ title, hint }: { title: string; hint: string }) => (
  <View style={styles.titleRow}>
    <Text style={styles.title}>{title}</Text>
    <Text numberOfLines={1} style={styles.hint}>
      {hint}
    </Text>
  </View>
);

/**
 * `description` follows `input` in the style array, so its height of 200 replaces 44. On Android
 * `textAlignVertical` makes the text start at the top.
 */
const styles = StyleSheet.create({
  form: { padding: unit2x(15), paddingBottom: unit2x(40) },
  notice: {
    ...font.baseR26,
    lineHeight: unit2x(20),
    padding: unit2x(15),
    borderRadius: unit2x(5),
    color: color.gray_700,
    backgroundColor: color.gray_10,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(6),
    marginTop: unit2x(24),
    marginBottom: unit2x(10),
  },
  title: { ...font.baseB28, flexShrink: 0, color: color.black3 },
  hint: { ...font.baseR26, flexShrink: 1, color: color.gray_400 },
  input: {
    ...font.baseR28,
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
    color: color.black3,
  },
  description: { height: unit2x(200), paddingVertical: unit2x(12), textAlignVertical: 'top' },
});
