/*
 * Shows a centred failure message, marked as an alert, with a retry button only if the caller
 * passes onRetry.
 */
import { StyleSheet, Text } from 'react-native';
import { Announced } from '@/components/Layout';
import { RetryButton } from '@/components/Loading';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

export const LoadFailed = ({ onRetry }: { onRetry?: () => void }) => (
  <Announced role="alert" style={styles.middle}>
    <Text style={styles.text}>{t('alert/exceptionTitle')}</Text>
    {onRetry && <RetryButton onPress={onRetry} />}
  </Announced>
);

/**
 * With flex 1 the block takes the height its parent leaves free, which is what lets the message
 * stand in the middle of it.
 */
const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: unit2x(20),
    padding: unit2x(24),
  },
  text: { ...font.baseM28, textAlign: 'center', color: color.gray_400 },
});
