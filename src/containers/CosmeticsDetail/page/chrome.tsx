/*
 * Draws the parts that frame the page: the header that hides by scrolling, the button back to the
 * top, and the tab bar. The header and the top button keep their visibility in their own state and
 * expose it through refs, so the scroll handler can call them directly. The tab bar keeps no state
 * and draws what its props say.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnimatedTopButton, HomeButton, SearchButton, ShareButton } from '@/components/Header';
import { AnimatedNavigationTitleCenterWithButtons } from '@/components/Header/AnimatedHeader';
import { Icon } from '@/components/Pictures/Icon';
import { useHideByScroll } from '@/components/Scroll';
import { bottomSpace, c, color, font, getHitslop, unit2x } from '@/theme';
import { cosmeticMainTab, getTabCountText, type TabKey } from '../model/tabs';

// The header and the top button follow the scrolling through handles, so that the page is not drawn again for it.

export type HeaderHandle = { update: (offset: number) => void };

/**
 * `ref` is an ordinary prop here. The caller passes each scroll offset to `update`, and a change
 * of `isShow` draws only this header again.
 */
export function CosmeticsHeader({ ref, onClickShare }: { ref: Ref<HeaderHandle>; onClickShare: () => void }) {
  const { isShow, update } = useHideByScroll(true, true, unit2x(70));
  // The handle is rebuilt only when `update` changes; a longer-lived handle could call an outdated
  // function.
  useImperativeHandle(ref, () => ({ update }), [update]);
  return (
    <AnimatedNavigationTitleCenterWithButtons
      visible={isShow}
      showHeaderBottom={false}
      buttons={[
        <ShareButton key="share" onClickButton={onClickShare} />,
        <SearchButton key="search" />,
        <HomeButton key="home" />,
      ]}
    />
  );
}

export type TopButtonHandle = { show: () => void; hide: () => void };

export function AnimatedTopButtonWithRef({
  ref,
  onScrollToTop,
}: {
  ref: Ref<TopButtonHandle>;
  onScrollToTop: () => void;
}) {
  const [isVisible, setVisible] = useState(false);
  // The empty list is enough because a state setter keeps its identity. Scrolling may call `show`
  // over and over: setting the value that is already there brings no new drawing.
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide: () => setVisible(false) }), []);
  return (
    <AnimatedTopButton
      isVisibleButton={isVisible}
      onScrollToTop={onScrollToTop}
      customButtonContainerStyle={styles.topButton}
    />
  );
}

interface NewCosmeticsTabProps {
  currentTab: TabKey;
  isPossibleCosmeticMatching: boolean;
  totalReviews: number;
  /**
   * Null stands for a count that isn't known, which is not the same as 0.
   */
  totalVideoCount: number | null;
  onClickTab: (tab: TabKey) => void;
}

export function NewCosmeticsTab({
  currentTab,
  isPossibleCosmeticMatching,
  totalReviews,
  totalVideoCount,
  onClickTab,
}: NewCosmeticsTabProps) {
  // Tabs that have no entry here give undefined and so show no number. With `totalReviews` 0 and
  // `totalVideoCount` null, the review tab passes 0 on to `getTabCountText` and the video tab
  // shows its label alone.
  const counts: Partial<Record<TabKey, number | null>> = {
    rozozaReview: totalReviews,
    youtubeReview: totalVideoCount,
  };
  // The underline sits at `bottom: -1`, over the bar's border of width 1, so the current tab's
  // line covers the grey one instead of standing above it.
  return (
    <View role="tablist" style={styles.tabs}>
      {cosmeticMainTab(isPossibleCosmeticMatching).map(({ key, label }) => {
        const isCurrent = key === currentTab;
        const count = counts[key];
        const tone = isCurrent ? c.gray_850 : c.gray_400;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isCurrent}
            hitSlop={getHitslop(0, 10, 0, 10)}
            onPress={() => onClickTab(key)}
            style={styles.tab}
          >
            {key === 'youtubeReview' && <Icon name="ic_etc_youtube" size={[12, 9]} style={styles.icon} />}
            <Text style={[font.baseB28, tone]}>{label}</Text>
            {typeof count === 'number' && <Text style={[styles.count, tone]}>{getTabCountText(count)}</Text>}
            {isCurrent && <View style={styles.underline} />}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  topButton: { bottom: bottomSpace + unit2x(70) },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: unit2x(44),
    paddingHorizontal: unit2x(30),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
    backgroundColor: color.white,
  },
  tab: { flexDirection: 'row', alignItems: 'center', maxWidth: unit2x(230), paddingHorizontal: unit2x(2) },
  icon: { marginRight: unit2x(2) },
  count: { ...font.baseR26, marginLeft: unit2x(4) },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -1,
    height: unit2x(2),
    backgroundColor: color.gray_850,
  },
});
