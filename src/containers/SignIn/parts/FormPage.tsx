import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CustomHeader } from '@/components/Header';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { color, unit2x } from '@/theme';

interface FormPageProps {
  children: ReactNode;
  /** Stays in sight, above the keyboard. */
  footer?: ReactNode;
  header?: ReactNode;
}

/** A form under a header. A press beside a field puts the keyboard away. */
export const FormPage = ({ children, footer, header = <CustomHeader /> }: FormPageProps) => (
  <AboveKeyboard style={styles.page}>
    {header}
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      bounces={false}
      style={styles.fill}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
    {footer}
  </AboveKeyboard>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: unit2x(18), paddingBottom: unit2x(24) },
});
