import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FollowAnimator, type NormalizedScroll } from '@/components/Parallax';
import { color, font, softTextShadow, unit2x } from '@/theme';

/** The width of a block, and of each of its pages. */
export const contentWidth = unit2x(330);

/** A small white label on a picture, above its title. */
export const Tip = ({ text }: { text?: string }) =>
  text ? (
    <View style={styles.tip}>
      <Text style={styles.tipText}>{text}</Text>
    </View>
  ) : null;

/** The title of a page, which runs after it. */
export const PageTitle = ({ scroll, children }: { scroll: NormalizedScroll; children: ReactNode }) => (
  <FollowAnimator normalizedAnimation={scroll} max={2 * contentWidth}>
    {children}
  </FollowAnimator>
);

export const sectionStyles = StyleSheet.create({
  title: { ...font.baseB36, lineHeight: unit2x(24), color: color.black3 },
  /** Of a block that keeps room for two lines. */
  head: { minHeight: unit2x(48), margin: unit2x(20), marginHorizontal: unit2x(15) },
  /** Two cards of 140, at the ends of a page. */
  pair: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: unit2x(17) },
  square: { width: contentWidth, height: contentWidth },
  caption: { ...font.baseB52, ...softTextShadow(5), lineHeight: unit2x(33), color: color.white },
  subCaption: { ...font.baseM28, lineHeight: unit2x(18), marginTop: unit2x(8), color: color.white },
});

const styles = StyleSheet.create({
  tip: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: unit2x(20),
    marginBottom: unit2x(10),
    paddingHorizontal: unit2x(7),
    borderRadius: unit2x(4),
    backgroundColor: color.white,
  },
  tipText: { ...font.baseB24, color: color.black3 },
});
