/*
 * Draws the channel's tabs and passes a press on to its owner, which holds the selection. The
 * channel page renders this row in two places with the same props, so it keeps no state of its
 * own.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { stickerAction } from '@/entities/mission/stickers';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { pouchTabKey, tabs, type ChannelTab } from '../model';

type TabProps = { selectedTab: ChannelTab; setSelectedTab: (tab: ChannelTab) => void; tabScroll: () => void };

export const Tab = ({ selectedTab, setSelectedTab, tabScroll }: TabProps) => (
  <View role="tablist" style={styles.row}>
    {tabs.map((tab) => (
      <Pressable
        key={tab}
        role="tab"
        aria-selected={tab === selectedTab}
        style={styles.tab}
        onPress={() => {
          // Not awaited: the tab changes at once, whatever becomes of this call. It runs on each
          // press, even when the pouch is already chosen.
          if (tab === pouchTabKey) void stickerAction('click_creator_pouch');
          setSelectedTab(tab);
          tabScroll();
        }}
      >
        <View style={[styles.label, tab === selectedTab && styles.underlined]}>
          <Text style={tab === selectedTab ? styles.chosen : styles.text}>{t(tab)}</Text>
        </View>
      </Pressable>
    ))}
  </View>
);

/**
 * Every label has the 3 unit border, transparent unless chosen, so choosing a tab only colours it
 * and the text does not move.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: unit2x(40),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_90,
    backgroundColor: color.white,
  },
  tab: { flex: 1, alignItems: 'center' },
  label: {
    ...layout.center,
    flex: 1,
    paddingHorizontal: unit2x(12),
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  underlined: { borderColor: color.primary_pink },
  text: { ...font.baseR30, color: color.gray_400 },
  chosen: { ...font.baseB30, color: color.black3 },
});
