/*
 * Draws a centred column of picture, title, optional text and an optional report button, whose
 * label is fixed here while the other words come from the caller.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Tap } from './Tap';

interface SorryViewProps {
  title: string;
  /**
   * Left out, it takes no room, since its margin goes with it.
   */
  text?: string;
  /**
   * The button exists only when this is given. It goes through Tap, so a quick double press
   * reports once.
   */
  onReport?: () => void;
}

/** Nothing was found, and how to tell us. */
export const SorryView = ({ title, text, onReport }: SorryViewProps) => (
  <View style={styles.column}>
    <Image source={images.icon_sorry} style={styles.picture} />
    <Text style={styles.title}>{title}</Text>
    {text && <Text style={styles.text}>{text}</Text>}
    {onReport && (
      <Tap onPress={onReport} style={styles.button}>
        <Image source={images.icon_warn_small} style={styles.icon} />
        <Text style={styles.label}>{t('searchText28')}</Text>
      </Tap>
    )}
  </View>
);

/**
 * The button's radius is half its height, 17 of 34, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingVertical: unit2x(40) },
  picture: { width: unit2x(90), height: unit2x(90) },
  title: { ...font.baseB30, marginTop: unit2x(14), color: color.black3 },
  text: { ...font.baseR26, marginTop: unit2x(6), color: color.gray_400 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(4),
    height: unit2x(34),
    marginTop: unit2x(18),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(17),
    backgroundColor: color.gray_50,
  },
  icon: { width: unit2x(14), height: unit2x(14) },
  label: { ...font.baseR26, color: color.gray_800 },
});
