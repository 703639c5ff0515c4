/*
 * Shows a centred message where a list would be and nothing while `loading`, so the message does
 * not flash before data arrives; the caller checks that the list is empty.
 */
import { StyleSheet, Text } from 'react-native';
import { OpacityAnimator } from '@/components/Animation';
import { t } from '@/store/texts';
import { color, font, vh } from '@/theme';

export const EmptyZZimProduct = ({ loading }: { loading: boolean }) =>
  loading ? null : (
    <OpacityAnimator initialPlay style={styles.box}>
      <Text style={styles.title}>{t('myQiv/emptyProductsTitle')}</Text>
    </OpacityAnimator>
  );

const styles = StyleSheet.create({
  box: { height: vh(50), alignItems: 'center', justifyContent: 'center' },
  title: { ...font.baseR28, color: color.gray_400, textAlign: 'center' },
});
