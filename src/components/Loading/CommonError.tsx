/*
 * Shows an error as a centred column of picture, title and explanation, with a retry button where
 * the caller can offer one. The column is an alert, so screen readers announce it at once. It
 * keeps no state, so the caller decides when it comes and goes.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Announced, Blank } from '../Layout';
import { RetryButton } from './RetryButton';

interface CommonErrorProps {
  /** Names the texts, such as "error/badRequestTitle" and "error/badRequestDesc". */
  error: 'commerce' | 'content' | 'badRequest';
  /**
   * Left out, there is no button and no room kept for it.
   */
  onRetry?: () => void;
  /** On a dark page. */
  isDark?: boolean;
  /** Where there is little room: in words alone. */
  isShort?: boolean;
}

/**
 * The dark colours stand after the base styles in each array, so they win over the colours set
 * there. `isDark` also goes on to the retry button, which inverts itself.
 */
export const CommonError = ({ error, onRetry, isDark, isShort }: CommonErrorProps) => (
  <Announced role="alert" style={styles.column}>
    {!isShort && <Image source={images.error_image} style={styles.picture} />}
    <Text style={[styles.title, isDark && c.white]}>{t(`error/${error}Title`)}</Text>
    <Blank size={unit2x(10)} />
    <Text style={[styles.text, isDark && c.gray_c]}>{t(`error/${error}Desc`)}</Text>
    {onRetry && (
      <View style={styles.retry}>
        <RetryButton onPress={onRetry} isDark={isDark} />
      </View>
    )}
  </Announced>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: unit2x(140), height: unit2x(140), marginBottom: unit2x(20) },
  title: { ...font.baseB36, lineHeight: unit2x(22), textAlign: 'center', color: color.black3 },
  text: { ...font.baseR28, lineHeight: unit2x(20), textAlign: 'center', color: color.gray3 },
  retry: { marginTop: unit2x(24) },
});
