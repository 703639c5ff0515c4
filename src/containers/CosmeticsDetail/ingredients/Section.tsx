/*
 * Draws the titled blocks of a page and the small link that opens or closes part of one. Both
 * components are stateless: what they show follows from their props alone, so the parent must own
 * the open state and flip it when onPress fires.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { color, font, layout, unit2x } from '@/theme';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The caller supplies the text for both states, since only the icon and aria-expanded follow
 * isOpen here.
 */
export const Toggle = ({ isOpen, text, onPress }: { isOpen: boolean; text: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-expanded={isOpen}
    hitSlop={layout.largeHitSlop}
    onPress={onPress}
    style={styles.toggle}
  >
    <Text style={styles.link}>{text}</Text>
    <Icon name={isOpen ? 'ic_8_up_blue' : 'ic_8_next_blue'} size={8} />
  </Pressable>
);

const styles = StyleSheet.create({
  section: { gap: unit2x(12), paddingHorizontal: unit2x(15), paddingBottom: unit2x(40) },
  title: { ...font.baseB32, color: color.gray_850, marginBottom: unit2x(4) },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: unit2x(4),
    marginTop: unit2x(4),
  },
  link: { ...font.baseM26, color: color.blue1 },
});
