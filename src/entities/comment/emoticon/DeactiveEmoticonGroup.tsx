/*
 * Draws the panel that stands in for the emoticons of a locked group. Picture, text and target
 * page come from the group's deactivation entry in the catalogue, and a press anywhere on the
 * panel, not just on the button shape, navigates to that page.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures/CachedImage';
import { RichText } from '@/components/RichText';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { getEmoticonMeta } from './catalogue';

/** In place of a locked group: the way to what opens it. */
export function DeactiveEmoticonGroup({ group }: { group: number }) {
  const navigation = useNavigation();
  const lock = getEmoticonMeta(group)?.deactivation;
  // A group without a deactivation entry, such as group 1, has nothing to say about unlocking and
  // draws nothing.
  if (!lock) return null;
  const { image, text, page } = lock;
  return (
    <Pressable role="button" style={styles.panel} onPress={() => navigation.navigate(page)}>
      <CachedImage source={image} contentFit="contain" style={styles.ground} />
      <RichText style={styles.text} text={text && t(text)} />
      <View style={styles.button}>
        <Text style={styles.label}>{t('detailsButton')}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The ground is taken out of the layout and drawn first, so it lies faintly behind the text and
 * button without moving them.
 */
const styles = StyleSheet.create({
  panel: { width: unit2x(330), height: unit2x(210), paddingTop: unit2x(30), alignItems: 'center' },
  ground: { ...StyleSheet.absoluteFill, opacity: 0.2 },
  text: { ...font.baseB36, ...line2x(26), color: color.defaultFontColor, textAlign: 'center' },
  button: {
    marginTop: unit2x(12),
    height: unit2x(44),
    paddingHorizontal: unit2x(25),
    borderRadius: unit2x(22),
    justifyContent: 'center',
    backgroundColor: color.purple,
  },
  label: { ...font.baseB30, color: color.white },
});
