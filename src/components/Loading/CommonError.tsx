import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Blank } from '../Layout';

interface CommonErrorProps {
  /** Names the texts, such as "error/badRequestTitle" and "error/badRequestDesc". */
  error: 'commerce' | 'content' | 'badRequest';
  onRetry?: () => void;
}

export const CommonError = ({ error, onRetry }: CommonErrorProps) => (
  <View role="alert" style={styles.column}>
    <Image source={images.error_image} style={styles.picture} />
    <Blank size={unit2x(20)} />
    <Text style={styles.title}>{t(`error/${error}Title`)}</Text>
    <Blank size={unit2x(10)} />
    <Text style={styles.text}>{t(`error/${error}Desc`)}</Text>
    {onRetry && (
      <Pressable role="button" onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryText}>{t('error/retry')}</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: unit2x(140), height: unit2x(140) },
  retry: {
    marginTop: unit2x(24),
    height: unit2x(44),
    paddingHorizontal: unit2x(24),
    borderRadius: unit2x(22),
    justifyContent: 'center',
    backgroundColor: color.gray_800,
  },
  title: { ...font.baseB36, lineHeight: unit2x(22), textAlign: 'center', color: color.black3 },
  text: { ...font.baseR28, lineHeight: unit2x(20), textAlign: 'center', color: color.gray3 },
  retryText: { ...font.baseB28, color: color.white },
});
