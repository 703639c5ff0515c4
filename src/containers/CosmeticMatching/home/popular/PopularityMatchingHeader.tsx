/*
 * Draws the head of the popular list, either a plain title or two tabs with a moving underline. It
 * keeps no state: the selected index and the scroll offset come in, and a press only reports its
 * index. The list below shares these props and hands the same offset to its carousel, which is how
 * the underline follows a swipe.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { clamp, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { look } from '../../parts';

export interface PopularityTabs {
  skinType: number | undefined;
  selectedTabIndex: number;
  handleTabSelection: (index: number) => void;
  /** From 0 on the first page to 1 on the second. */
  horizontalScrollOffset: SharedValue<number>;
}

/**
 * Also the way the underline travels from one tab to the other.
 */
const TAB_WIDTH = unit2x(180);

/** In place of the tabs, for people without a skin type. */
export const OnlyTitleHeader = () => (
  <Text role="heading" style={[look.title, look.sides, font.baseB36, styles.title]}>
    {t('cosmeticMatching/popularity/total')}
  </Text>
);

export function PopularityMatchingHeader({
  skinType,
  selectedTabIndex,
  handleTabSelection,
  horizontalScrollOffset,
}: PopularityTabs & { skinType: number }) {
  const rows = useCodeRows(contentCode.skinType);
  // Follows the shared value without a React render. The clamp keeps the underline within the tabs
  // when the offset runs past an end: 0.5 moves it by half a tab, 1.2 counts as 1.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: clamp(horizontalScrollOffset.get(), 0, 1) * TAB_WIDTH }],
  }));
  const total = t('cosmeticMatching/popularity/total');

  // Where there is no row for the skin type the second tab reads '-', and it can still be pressed.
  const row = rows[skinType];
  return (
    <View role="tablist" style={styles.bar}>
      {[total, row ? `${row.cdEtc2} ${t('cosmeticMatching/popularity')}` : '-'].map((label, index) => (
        <Pressable
          key={label}
          role="tab"
          aria-selected={index === selectedTabIndex}
          onPress={() => handleTabSelection(index)}
          style={styles.tab}
        >
          <Text numberOfLines={1} style={[font.baseB28, index === selectedTabIndex ? c.black3 : c.gray3]}>
            {label}
          </Text>
        </Pressable>
      ))}
      <Animated.View style={[styles.underline, moved]} />
    </View>
  );
}

/**
 * The underline is centred in its tab: 11 on either side of 158 makes 180.
 */
const styles = StyleSheet.create({
  title: { marginTop: unit2x(20) },
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: color.gray_50 },
  tab: { width: TAB_WIDTH, alignItems: 'center', paddingVertical: unit2x(12) },
  underline: {
    position: 'absolute',
    left: unit2x(11),
    bottom: 0,
    width: unit2x(158),
    height: unit2x(2),
    backgroundColor: color.black3,
  },
});
