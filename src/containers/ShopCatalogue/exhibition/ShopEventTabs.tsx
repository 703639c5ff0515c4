/*
 * Draws the tabs of an exhibition and marks one of them. A press reports the tab's index to the
 * parent, which scrolls the list; the mark comes back from the parent through the handle, so the
 * two meet in the scroll position and not in here.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { c, color, font, unit2x } from '@/theme';
import type { SectionTab } from './model';

/**
 * The index may be one that no tab has, such as -1, and then no tab is marked.
 */
export type ShopEventTabsHandle = { setSectionTab: (index: number) => void };

interface ShopEventTabsProps {
  ref: Ref<ShopEventTabsHandle>;
  sectionTabs: SectionTab[];
  onClickTab: (index: number) => void;
}

/** The mark follows the scrolling, not the press. */
export function ShopEventTabs({ ref, sectionTabs, onClickTab }: ShopEventTabsProps) {
  // The state sits here so that a new mark redraws the tabs without the list around them.
  const [active, setSectionTab] = useState(0);
  // The empty list is enough, because React keeps a state setter the same for the component's
  // life.
  useImperativeHandle(ref, () => ({ setSectionTab }), []);
  return (
    <View role="tablist" style={styles.tabs}>
      {sectionTabs.map(({ tabName }, index) => (
        <Pressable
          key={index}
          role="tab"
          aria-selected={index === active}
          onPress={() => onClickTab(index)}
          style={[styles.tab, index === active && styles.active]}
        >
          <Text style={[font.baseM26, index === active ? c.white : c.gray_800]}>{tabName}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: unit2x(8),
    paddingHorizontal: unit2x(16),
    paddingVertical: unit2x(12),
    backgroundColor: color.white,
  },
  tab: {
    height: unit2x(34),
    paddingHorizontal: unit2x(14),
    justifyContent: 'center',
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  active: { borderColor: color.gray_800, backgroundColor: color.gray_800 },
});
