import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';

export const TAB_HEIGHT = unit2x(44);

export const tabItems = [
  { tabName: 'tab/feed', key: 'feed' },
  { tabName: 'tab/review', key: 'review' },
] as const;

interface TabViewProps {
  /** An index; one outside the table marks no tab. */
  selectedTab: number;
  onClickTab: (index: number) => void;
  items?: readonly { tabName: string }[];
}

/** Tabs that share a row, the chosen one underlined from end to end. */
export const TabView = ({ selectedTab, onClickTab, items = tabItems }: TabViewProps) => (
  <View role="tablist" style={styles.row}>
    {items.map(({ tabName }, index) => (
      <Pressable
        key={tabName}
        role="tab"
        aria-selected={index === selectedTab}
        onPress={() => onClickTab(index)}
        style={styles.tab}
      >
        <Text style={[font.baseB28, index === selectedTab ? c.gray_800 : c.gray_400]}>{t(tabName)}</Text>
        {index === selectedTab && <View style={styles.indicator} />}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: TAB_HEIGHT,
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
