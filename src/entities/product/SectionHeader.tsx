/*
 * Draws the heading row of a section, with room at its right end for any component, and a link
 * with an arrow that fits there.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface StoreSectionHeaderProps {
  title: string;
  rightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * The title takes all the free width, which pushes `rightComponent` to the far edge. `style` comes
 * last, so a caller can override the margins.
 */
export const StoreSectionHeader = ({ title, rightComponent, style }: StoreSectionHeaderProps) => (
  <View style={[styles.header, style]}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {rightComponent}
  </View>
);

/**
 * The press event is not passed on to `onClick`. The default label is looked up on each render,
 * and `hitSlop` extends the touch area beyond the small text.
 */
export const SeeAllButton = ({ onClick, label = t('seeAll') }: { onClick?: () => void; label?: string }) => (
  <Pressable role="link" hitSlop={layout.hitSlop} onPress={() => onClick?.()} style={layout.flexRow}>
    <Text style={styles.seeAll}>{label}</Text>
    <Image source={images.ic_12_next} style={styles.arrow} />
  </Pressable>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: unit2x(24),
    marginHorizontal: unit2x(16),
    marginTop: unit2x(28),
    marginBottom: unit2x(16),
  },
  title: { ...font.baseB36, flex: 1, lineHeight: unit2x(24), color: color.defaultFontColor },
  seeAll: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_800 },
  arrow: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(2) },
});
