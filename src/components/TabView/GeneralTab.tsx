/*
 * Draws a row of equally wide text tabs that keeps no state of its own. A press reports the
 * pressed value through onChanged, and the look changes only when the caller passes that value
 * back as selectedTab.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { c, color, font, layout, unit2x } from '@/theme';

interface GeneralTabProps<Tab> {
  /**
   * Each value is also the React key, so it must not occur twice.
   */
  tabs: readonly Tab[];
  /** The labels; a tab without one shows its value. */
  dict: Record<string, string | undefined>;
  /**
   * Compared with ===, so the number 1 doesn't select a tab '1'.
   */
  selectedTab: Tab;
  /**
   * Runs for a press on the selected tab too.
   */
  onChanged: (tab: Tab) => void;
  style?: StyleProp<ViewStyle>;
}

/** Tabs that share a row, the chosen one underlined from end to end. */
export const GeneralTab = <Tab extends string | number>({
  tabs,
  dict,
  selectedTab,
  onChanged,
  style,
}: GeneralTabProps<Tab>) => (
  <View role="tablist" style={[styles.row, style]}>
    {tabs.map((tab) => (
      <Pressable
        key={tab}
        role="tab"
        aria-selected={tab === selectedTab}
        onPress={() => onChanged(tab)}
        style={styles.tab}
      >
        <Text style={[font.baseB28, tab === selectedTab ? c.gray_800 : c.gray_400]}>
          {dict[String(tab)] ?? tab}
        </Text>
        {tab === selectedTab && <View style={styles.indicator} />}
      </Pressable>
    ))}
  </View>
);

/**
 * The indicator is placed absolutely, so selecting a tab doesn't shift its text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: unit2x(44),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
    backgroundColor: color.white,
  },
  tab: { ...layout.center, flex: 1 },
  indicator: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: unit2x(2),
    backgroundColor: color.gray_800,
  },
});
