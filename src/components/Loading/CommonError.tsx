import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { bg, c, font, line, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Blank } from '../Layout';

interface CommonErrorProps {
  /** Names the texts, such as "error/badRequestTitle" and "error/badRequestDesc". */
  error: 'commerce' | 'badRequest';
  onRetry?: () => void;
}

export const CommonError = ({ error, onRetry }: CommonErrorProps) => (
  <View role="alert" style={styles.column}>
    <Image source={images.error_image} style={styles.picture} />
    <Blank size={unit2x(20)} />
    <Text style={[font.baseB36, line(44), c.black3, styles.text]}>{t(`error/${error}Title`)}</Text>
    <Blank size={unit2x(10)} />
    <Text style={[font.baseR28, line(40), c.gray3, styles.text]}>{t(`error/${error}Desc`)}</Text>
    {onRetry && (
      <Pressable role="button" onPress={onRetry} style={[styles.retry, bg.gray_800]}>
        <Text style={[font.baseB28, c.white]}>{t('error/retry')}</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: unit2x(140), height: unit2x(140) },
  text: { textAlign: 'center' },
  retry: {
    marginTop: unit2x(24),
    height: unit2x(44),
    paddingHorizontal: unit2x(24),
    borderRadius: unit2x(22),
    justifyContent: 'center',
  },
});
