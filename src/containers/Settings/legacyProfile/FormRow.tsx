/*
 * Lays out one labelled row of the legacy profile form: a label of fixed width, translated here
 * from its text key, and the caller's inputs stacked in the width that remains.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit, unit2x } from '@/theme';

export const FormRow = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.editForm}>
    <Text style={styles.editLabel}>{t(title)}</Text>
    <View style={styles.inputBox}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  editForm: { flexDirection: 'row' },
  editLabel: { ...font.baseB28, width: unit(173), lineHeight: unit2x(44), color: color.black3 },
  inputBox: { flex: 1, rowGap: unit2x(8) },
});
