import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, line2x, unit2x } from '@/theme';
import { BottomSpinner, LoadingSpinner, RetryButton } from '@/components/Loading';

interface NoticeProps {
  text: string;
  button?: string;
  onPress?: () => void;
  isDark?: boolean;
}

/** A word in place of rows, and what can be done about it. */
export const Notice = ({ text, button, onPress, isDark = false }: NoticeProps) => (
  <View style={[styles.notice, isDark && styles.darkNotice]}>
    <Text style={[styles.text, isDark ? c.gray_c : c.gray_400]}>{text}</Text>
    {button !== undefined && (
      <Pressable
        role="button"
        onPress={() => onPress?.()}
        style={[styles.button, isDark && styles.darkButton]}
      >
        <Text style={[font.baseM28, isDark ? c.white : c.gray_850]}>{button}</Text>
      </Pressable>
    )}
  </View>
);

const LoadFailed = ({ onRetry, isDark }: { onRetry: () => void; isDark?: boolean }) => (
  <View role="alert" style={[styles.notice, isDark && styles.darkNotice]}>
    <Text style={[styles.text, isDark ? c.gray_c : c.gray_400]}>{t('cosmetics/list/failed')}</Text>
    <RetryButton onPress={onRetry} isDark={isDark} />
  </View>
);

interface ListEndProps {
  list: { isLoading: boolean; isError: boolean; isNextDataFetching: boolean; retry: () => void };
  /** Given while there are no rows. */
  empty: React.ReactNode;
  isDark?: boolean;
}

/** What stands under the rows of a paged list. The dark page has a spinner of its own. */
export function ListEnd({ list, empty, isDark }: ListEndProps) {
  if (list.isLoading)
    return (
      !isDark && (
        <View style={styles.loading}>
          <LoadingSpinner size="small" />
        </View>
      )
    );
  if (list.isNextDataFetching) return <BottomSpinner />;
  return list.isError ? <LoadFailed onRetry={list.retry} isDark={isDark} /> : empty;
}

const styles = StyleSheet.create({
  // Tall enough to keep the tab bar where it is pinned.
  loading: { minHeight: unit2x(900), paddingTop: unit2x(100) },
  notice: { alignItems: 'center', gap: unit2x(20), paddingTop: unit2x(120), paddingBottom: unit2x(420) },
  darkNotice: { paddingTop: unit2x(101), paddingBottom: unit2x(40) },
  text: { ...font.baseR28, ...line2x(21), textAlign: 'center' },
  button: {
    width: unit2x(130),
    height: unit2x(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(18),
    backgroundColor: color.gray_50,
  },
  darkButton: { backgroundColor: color.gray_700 },
});
