import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

export const LoadFailed = ({ onRetry }: { onRetry?: () => void }) => (
  <View role="alert" style={styles.middle}>
    <Text style={styles.text}>{t('alert/exceptionTitle')}</Text>
    {onRetry && (
      <Pressable role="button" onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryText}>{t('error/retry')}</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: unit2x(20),
    padding: unit2x(24),
  },
  text: { ...font.baseM28, textAlign: 'center', color: color.gray_400 },
  retry: {
    height: unit2x(40),
    paddingHorizontal: unit2x(20),
    justifyContent: 'center',
    borderRadius: unit2x(20),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  retryText: { ...font.baseB28, color: color.gray_800 },
});
