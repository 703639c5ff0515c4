import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { c, font, unit2x } from '@/theme';

/** A page that scrolls, with room around what it shows. */
export const Page = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
);

interface ShelfProps {
  /** What people write to get it. */
  name: string;
  /** Reaches the edges of the screen. */
  isWide?: boolean;
  children: ReactNode;
}

export const Shelf = ({ name, isWide = false, children }: ShelfProps) => (
  <View style={styles.shelf}>
    <Text selectable style={[font.numberM24, c.gray_400, styles.name]}>
      {name}
    </Text>
    <View style={isWide && styles.wide}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: unit2x(15), paddingBottom: unit2x(60) },
  shelf: { paddingVertical: unit2x(12) },
  wide: { marginHorizontal: unit2x(-15) },
  name: { marginBottom: unit2x(8) },
});
