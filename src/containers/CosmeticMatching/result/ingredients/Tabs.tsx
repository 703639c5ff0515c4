/*
 * Draws a bar of equally wide tabs and reports the index of the one that is pressed. It remembers
 * no selection: the parent has to pass the new index back before the underline moves.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { c, color, font, unit2x } from '@/theme';

/**
 * The values are positions in the `tabs` array, so the labels must be passed in this order:
 * ingredients at 0, warnings at 1.
 */
export const INGREDIENTS_TAB = { INGREDIENTS: 0, WARN_INGREDIENTS: 1 } as const;
export type IngredientsTabId = (typeof INGREDIENTS_TAB)[keyof typeof INGREDIENTS_TAB];

interface TabsProps {
  /**
   * Labels double as React keys and therefore have to differ from each other.
   */
  tabs: readonly string[];
  selectedIndex: number;
  onIndexChanged: (index: number) => void;
}

export const Tabs = ({ tabs, selectedIndex, onIndexChanged }: TabsProps) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map((label, index) => {
      const isSelected = index === selectedIndex;
      return (
        <Pressable
          key={label}
          role="tab"
          aria-selected={isSelected}
          onPress={() => onIndexChanged(index)}
          style={styles.tab}
        >
          <Text style={[font.baseB28, isSelected ? c.black3 : c.gray3]}>{label}</Text>
          {isSelected && <View style={styles.underline} />}
        </Pressable>
      );
    })}
  </View>
);

/**
 * The underline is positioned absolutely, so selecting a tab doesn't shift its label.
 */
const styles = StyleSheet.create({
  bar: {
    height: unit2x(44),
    flexDirection: 'row',
    columnGap: unit2x(14),
    paddingHorizontal: unit2x(15),
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: unit2x(2),
    backgroundColor: color.black3,
  },
});
