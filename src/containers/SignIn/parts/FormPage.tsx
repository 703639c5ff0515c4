import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { CustomHeader } from '@/components/Header';
import { color, unit2x } from '@/theme';

interface FormPageProps {
  children: ReactNode;
  /** Stays in sight, above the keyboard. */
  footer?: ReactNode;
  header?: ReactNode;
}

/** A form under a header. A press beside a field puts the keyboard away. */
export const FormPage = ({ children, footer, header = <CustomHeader /> }: FormPageProps) => (
  <KeyboardAvoidingView behavior="padding" style={styles.page}>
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
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: unit2x(18), paddingBottom: unit2x(24) },
});
