/*
 * Shows trends as two lists side by side in a strip that slides behind a clipping window:
 * everything on the left, open campaigns on the right. `currentTab` holds the API code of the
 * chosen list, and undefined means the left one. A route parameter can choose the list too; it is
 * copied into the state and then cleared. The left list's pages are read by the screen itself,
 * because they also decide between the loader and the content, while the right list reads its own
 * once the content is mounted.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { useAppearance } from '@/components/Animation';
import { OutlinePill } from '@/components/Choices/pills';
import { ScaleRect, Skeleton } from '@/components/Loading';
import { Page } from '@/components/Page';
import { redDotNames, useServerRedDot } from '@/components/RedDot';
import type { ScreenProps } from '@/components/screens';
import { TabBar } from '@/components/TabBar';
import { outOfReach } from '@/platform/focus';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bd, bg, c, font, layout, unit2x } from '@/theme';
import { TrendPane } from './TrendPane';
import { useTrendPages } from './useTrendPages';

/**
 * Width of one pane. The slide distance and the strip's width both derive from it, so they can't
 * drift apart.
 */
const PANE = unit2x(360);

/**
 * The first entry has no `apiCode` on purpose: undefined equals the initial `currentTab`, which
 * makes it the active tab at the start.
 */
const tabs = [{ name: 'all' }, { name: 'recruiting', apiCode: 'open' }];

const TrendTab = ({
  currentTab,
  onClickTab,
}: {
  currentTab?: string;
  onClickTab: (code?: string) => void;
}) => (
  <View role="tablist" style={styles.tabs}>
    {tabs.map(({ name, apiCode }) => {
      const isActive = apiCode === currentTab;
      return (
        <Pressable
          key={name}
          role="tab"
          aria-selected={isActive}
          onPress={() => onClickTab(apiCode)}
          style={[styles.tab, isActive && bd.gray_850]}
        >
          <Text style={isActive ? [font.baseB30, c.gray_850] : [font.baseR30, c.gray_400]}>{t(name)}</Text>
        </Pressable>
      );
    })}
  </View>
);

function StatusButton() {
  const open = useDebouncedPress(() => {
    logEvent('Trend_click_status');
    navigation.push('TrendStatus');
  });
  return <OutlinePill label={t('trend/recruitingStatus')} onPress={open} />;
}

const TrendLoader = () => (
  <Skeleton backgroundColor="#f3f3f3" foregroundColor="#dbdbdb" speed={1}>
    <ScaleRect x={12} y={64} width={336} height={336} rx={10} />
    <ScaleRect x={12} y={420} width={336} height={336} rx={10} />
    <ScaleRect x={12} y={776} width={336} height={190} rx={10} />
  </Skeleton>
);

/** Whoever looks at a pane has seen what is new. */
function useViewLog(tab: string, isViewed: boolean) {
  const [, offRedDot] = useServerRedDot(redDotNames.trendNew);
  // An effect event reads the latest `tab` and `offRedDot` without being a dependency, so a new
  // text or callback doesn't log the same view twice.
  const noteView = useEffectEvent(() => {
    logEvent('Trend_show_default', { tab });
    void offRedDot();
  });
  useEffect(() => {
    // Each change from false to true counts as a view, so leaving a pane and coming back logs
    // again.
    if (isViewed) noteView();
  }, [isViewed]);
}

/**
 * A component of its own, so that its query starts when the panes mount and not while the loader
 * is up.
 */
function TrendApplyList({ isFocused }: { isFocused: boolean }) {
  useViewLog('모집중', isFocused);
  return <TrendPane pages={useTrendPages('open')} isSelected={isFocused} duration={800} stagger={300} />;
}

export default function TrendList({ route }: ScreenProps<'Trend'>) {
  const screen = useNavigation();
  const trendTab = route.params?.trendTab;
  const [currentTab, setCurrentTab] = useState<string>();
  const pages = useTrendPages();
  useViewLog(t('all'), useIsFocused() && !currentTab);

  const takeParameter = useEffectEvent((tab: string) => {
    setCurrentTab(tab);
    // Clearing the parameter lets a later navigation with the same value count as a change. The
    // effect then runs once more with undefined and does nothing.
    screen.setParams({ trendTab: undefined });
  });
  useEffect(() => {
    if (trendTab) takeParameter(trendTab);
  }, [trendTab]);

  // The parameter is looked at before the state, so the very first render already stands on the
  // right pane, before the effect has copied the value.
  const isRecruiting = Boolean(trendTab ?? currentTab);
  const { progress } = useAppearance({ isVisible: isRecruiting, duration: 300 });
  // At progress 0 the left pane fills the window, at 0.5 the strip has moved by half a pane, and
  // at 1 the right pane fills it.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -PANE * progress.get() }] }));

  return (
    <Page title={t('home/shortCut/trend')} buttons={[<StatusButton key="status" />]} showHeaderBottom={false}>
      {!pages.data && !pages.hasFailed ? (
        <TrendLoader />
      ) : (
        <>
          <TrendTab currentTab={currentTab} onClickTab={setCurrentTab} />
          <View style={styles.window}>
            <Animated.View style={[styles.panes, slide]}>
              <View {...outOfReach(isRecruiting)} style={styles.pane}>
                <TrendPane pages={pages} isSelected={!isRecruiting} duration={500} stagger={200} />
              </View>
              <View {...outOfReach(!isRecruiting)} style={styles.pane}>
                <TrendApplyList isFocused={Boolean(currentTab)} />
              </View>
            </Animated.View>
          </View>
          <TabBar />
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { ...bg.white, ...bd.gray_50, flexDirection: 'row', height: unit2x(44), borderBottomWidth: 1 },
  tab: { ...layout.center, flex: 1, borderBottomWidth: unit2x(2), borderColor: 'transparent' },
  window: { flex: 1, overflow: 'hidden' },
  panes: { flex: 1, flexDirection: 'row', width: 2 * PANE },
  pane: { width: PANE },
});
