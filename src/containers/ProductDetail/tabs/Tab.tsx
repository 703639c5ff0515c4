/*
 * Draws a bar of equally wide tabs whose selection belongs to the parent: a press reports an
 * index, and the highlight moves once the parent passes a new selectedIndex.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { c, color, font, unit2x } from '@/theme';

interface TabProps {
  names: string[];
  /**
   * An index outside the names, such as -1, leaves every tab unselected.
   */
  selectedIndex: number;
  /**
   * Also called when the selected tab is pressed again; without it presses do nothing.
   */
  onSelectIndex?: (index: number) => void;
}

export const Tab = ({ names, selectedIndex, onSelectIndex }: TabProps) => (
  <View role="tablist" style={styles.bar}>
    {names.map((name, index) => (
      <Pressable
        key={index}
        role="tab"
        aria-selected={index === selectedIndex}
        onPress={() => onSelectIndex?.(index)}
        style={[styles.pill, index === selectedIndex && styles.selected]}
      >
        <Text style={[font.baseB28, index === selectedIndex ? c.white : c.gray_400]}>{name}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * The pill's radius of 17 is half its height of 34, which makes the ends round, so change them
 * together.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(8),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  pill: {
    flex: 1,
    height: unit2x(34),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(17),
  },
  selected: { backgroundColor: color.gray_800 },
});
