/*
 * Shows the FAQ as a list of articles under category tabs, with a button to the one-to-one inquiry
 * floating over its lower end. useCommerceFAQ supplies the tabs and the paged articles, and a
 * pressed tab goes back to it to pick the category. Scroll offsets feed useHideByScroll, whose
 * isShow slides the button in or out. A separate focus timer decides when opened rows may mount
 * their web views, and that permission is handed down to each row.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Band, Separator } from '@/components/Layout';
import { Page } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { useHideByScroll } from '@/components/Scroll';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { isAndroid } from '@/store/utils/platform';
import { bd, c, color, font, layout, unit2x } from '@/theme';
import { CommerceFAQItem } from './CommerceFAQItem';
import { useCommerceFAQ, type FaqTab } from './useCommerceFAQ';

interface CommerceFAQTabProps {
  tabInfo: FaqTab[];
  currentTab: FaqTab;
  onClickTab: (tab: FaqTab) => void;
}

const CommerceFAQTab = ({ tabInfo, currentTab, onClickTab }: CommerceFAQTabProps) => (
  <View>
    <View role="tablist" style={styles.chips}>
      {tabInfo.map((tab) => {
        // Compared by number because the tab objects have no lasting identity: the tab for all is
        // built anew each time the hook runs. That tab has no number, so undefined matches
        // undefined, and its key falls back to 0.
        const isActive = tab.categoryNo === currentTab.categoryNo;
        return (
          <Pressable
            key={tab.categoryNo ?? 0}
            role="tab"
            aria-selected={isActive}
            onPress={() => onClickTab(tab)}
            style={[styles.chip, isActive ? bd.primary_pink : bd.gray_150]}
          >
            <Text style={[font.baseM26, isActive ? c.primary_pink : c.gray_800]}>{tab.label}</Text>
          </Pressable>
        );
      })}
    </View>
    <Band />
  </View>
);

function CommerceFAQFooter({ isShow }: { isShow: boolean }) {
  const inquire = useDebouncedPress(() => navigation.push('OneToOneInquiry'));
  // The footer is anchored to the bottom edge. Shown, it is raised by 40; hidden, it is pushed
  // down by 50, more than the pill's height of 44, so it leaves the body, which clips what
  // overflows.
  const target = unit2x(isShow ? -40 : 50);
  // Starting at the target lets the first render stand in place without sliding.
  const offset = useSharedValue(target);
  useEffect(() => offset.set(withTiming(target, { duration: 150 })), [offset, target]);
  // The style follows the shared value, so the slide runs without rendering the component again.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Animated.View style={[styles.footer, moved]}>
      <Pressable role="button" onPress={() => inquire()} style={styles.pill}>
        <Text style={styles.pillText}>{t('button/order/inquiry')}</Text>
      </Pressable>
    </Animated.View>
  );
}

/** Longer than a screen takes to slide in, in milliseconds. */
const TRANSITION_TIME = 400;

/** Android can crash on a web view that lies in a screen on the move. */
function useWebViewPermission() {
  const isFocused = useIsFocused();
  const [isAtRest, setAtRest] = useState(false);
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(() => setAtRest(true), TRANSITION_TIME);
    // Losing focus cancels the timer and takes the permission back, so a return waits out the
    // whole delay again before web views appear.
    return () => {
      clearTimeout(timer);
      setAtRest(false);
    };
  }, [isFocused]);
  // Off Android the result is true from the first render, whatever the timer says.
  return isAtRest || !isAndroid();
}

export default function CommerceFAQScreen({ route: { params } }: ScreenProps<'CommerceFAQ'>) {
  const { tabInfo, selectedTab, handleClickTab, boards } = useCommerceFAQ(params?.categoryNo);
  const { isShow, update } = useHideByScroll();
  const isVisibleWebview = useWebViewPermission();

  return (
    <Page title={t('FAQ/title')}>
      <View style={styles.body}>
        <RecyclingList
          pages={boards}
          data={boards.data}
          keyExtractor={boards.keyExtractor}
          renderItem={({ item }) => (
            <CommerceFAQItem
              key={boards.keyExtractor(item)}
              data={item}
              isVisibleWebview={isVisibleWebview}
            />
          )}
          ItemSeparatorComponent={Separator}
          above={[
            <CommerceFAQTab
              key="tabs"
              tabInfo={tabInfo}
              currentTab={selectedTab}
              onClickTab={handleClickTab}
            />,
          ]}
          onScroll={({ nativeEvent }) => update(nativeEvent.contentOffset.y)}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          overScrollMode="never"
          contentContainerStyle={styles.list}
        />
        <CommerceFAQFooter isShow={isShow} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  list: { paddingBottom: unit2x(100) },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: unit2x(8),
    padding: unit2x(16),
  },
  chip: {
    ...layout.center,
    height: unit2x(36),
    paddingHorizontal: unit2x(14),
    borderWidth: 1,
    borderRadius: unit2x(18),
  },
  footer: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  pill: {
    ...layout.center,
    width: unit2x(132),
    height: unit2x(44),
    borderRadius: unit2x(22),
    backgroundColor: color.primary_pink,
  },
  pillText: { ...font.baseB28, color: color.white },
});
