/*
 * Draws an underlined, centred text button in the place of a rating. `onPress` is called without
 * the press event, so a retry function gets no stray argument from it.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { t } from '@/store/texts';
import { c, font, layout } from '@/theme';

/** In place of a rating that could not be read. */
export const RatingRetry = ({ onPress, isDark }: { onPress: () => void; isDark?: boolean }) => (
  <Pressable role="button" hitSlop={layout.hitSlop} onPress={() => onPress()}>
    <Text style={[font.baseR26, styles.link, isDark ? c.white : c.gray_700]}>
      {t('cosmetics/rating/retry')}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({ link: { textAlign: 'center', textDecorationLine: 'underline' } });
