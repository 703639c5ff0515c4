/*
 * Gives the text step its smaller pieces: a sideways row for chips, a text field with a counter,
 * and the cover shown during sending. They keep no state; text and changes pass through their
 * properties.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Announced } from '@/components/Layout';
import { LoadingSpinner } from '@/components/Loading';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, line2x, unit2x } from '@/theme';
import { FeedTextInput } from '../forms/form';
import { maxTextLength, takeText } from '../rules';

/**
 * With "handled", a tap on a chip works at once while the keyboard is up, instead of only closing
 * it.
 */
export const ChipRow = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.row}
    contentContainerStyle={styles.chips}
  >
    {children}
  </ScrollView>
);

/**
 * A change passes through takeText before it reaches the owner, so the counter can't be pushed
 * beyond the limit by typing. Pasting 20 units after 990 is dropped whole, leaving 990. Length is
 * in UTF-16 units, so many emoji count as two or more.
 */
export const CountedInput = ({ text, onChange }: { text: string; onChange: (text: string) => void }) => (
  <>
    <FeedTextInput
      multiline
      value={text}
      placeholder={t('feedWriter/placeHolder')}
      onChangeText={(next) => onChange(takeText(text, next))}
      style={styles.input}
    />
    <Text style={styles.counter}>{`${text.length}/${maxTextLength}`}</Text>
  </>
);

/** Covers the screen and takes every touch while a post is on its way. */
export const Loading = () => (
  <Announced role="status" style={styles.loading}>
    <Text style={styles.message}>{t('feedWriter/submittingMessage')}</Text>
    <LoadingSpinner />
  </Announced>
);

/**
 * The row neither grows nor shrinks, which leaves the remaining height to the input.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: unit2x(10), padding: unit2x(15), paddingBottom: unit2x(20) },
  input: { ...font.baseR30, ...line2x(22), flex: 1, marginHorizontal: unit2x(15) },
  counter: {
    ...font.numberR24,
    margin: unit2x(15),
    marginBottom: unit2x(30) + bottomSpace,
    textAlign: 'right',
    opacity: 0.5,
    color: color.black,
  },
  loading: {
    ...layout.center,
    position: 'absolute',
    inset: 0,
    gap: unit2x(20),
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  message: { ...font.baseB32, color: color.white },
});
