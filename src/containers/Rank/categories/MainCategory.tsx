/*
 * Draws the strip of main tabs, with the Pick put before the categories of the code tree. A press
 * reports the id to the caller and, on a tab that counts as new, stores the flag that takes its
 * badge away. The tabs hand their places to useCentredTab, which scrolls to the selected one.
 */
import { useMemo } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import type { RankConditions } from '@/store/storage/rankConditions';
import { t } from '@/store/texts';
import { getRankMainCategoryIcon } from '@/store/urls/content';
import { attachWebCache } from '@/store/webCache';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { HOME_RANK_TYPE, SKIN_TYPE } from '../constants';
import type { HandleRankStorage } from '../firstVisit/useRankStorage';
import type { RankCategoryNode } from './tree';
import { useCentredTab } from './useCentredTab';

interface MainCategoryProps {
  mainCategory: readonly RankCategoryNode[];
  selectedMainCate: string;
  /**
   * Gets the bare id; useRankCategory goes on from it to the first categories below.
   */
  handleSelectedCategory: (cateId: string) => void;
  rankStorage: RankConditions;
  handleRankStorage: HandleRankStorage;
}

/** Tabs that count as new until they were pressed once, and where that is remembered. */
const newTabs: Readonly<Record<string, 'isPressNewTab' | 'isPressSkinTypeTab'>> = {
  [HOME_RANK_TYPE]: 'isPressNewTab',
  [SKIN_TYPE]: 'isPressSkinTypeTab',
};

/** The kinds of rankings; the Pick leads them. */
export const MainCategory = memo(function MainCategory({
  mainCategory,
  selectedMainCate,
  handleSelectedCategory,
  rankStorage,
  handleRankStorage,
}: MainCategoryProps) {
  // The Pick is there even when the tree is empty, so the strip has at least one tab.
  const tabs = useMemo(
    () => [{ cateId: HOME_RANK_TYPE, cateName: t('rank/pick') }, ...mainCategory],
    [mainCategory],
  );
  // The strip stays still until isShowTutorial is set. Boolean matters here: an undefined flag
  // passed on as it is would fall back to the hook's default of true.
  const { strip, measure } = useCentredTab(selectedMainCate, Boolean(rankStorage.isShowTutorial));

  // The flag is stored even when the tab is already selected, because the Pick can be selected
  // from the start and would otherwise keep its badge after a press.
  function press(cateId: string) {
    if (cateId !== selectedMainCate) handleSelectedCategory(cateId);
    // Undefined for tabs outside newTabs. For the Pick this stores { isPressNewTab: true }, and a
    // second press stores nothing.
    const flag = newTabs[cateId];
    if (flag && !rankStorage[flag]) handleRankStorage({ [flag]: true });
  }

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map(({ cateId, cateName }) => {
        const isSelected = cateId === selectedMainCate;
        const flag = newTabs[cateId];
        // The badge needs a tab from newTabs whose flag isn't set yet, and a person who isn't new
        // to the app.
        const isNew = flag !== undefined && !rankStorage[flag] && !rankStorage.isNewUser;
        return (
          <Pressable
            key={cateId}
            role="tab"
            aria-selected={isSelected}
            onLayout={measure(cateId)}
            onPress={() => press(cateId)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <CachedImage
              source={attachWebCache({ uri: getRankMainCategoryIcon(cateId) })}
              style={styles.icon}
            />
            <Text numberOfLines={1} style={styles.name}>
              {cateName}
            </Text>
            {isNew && (
              <Image role="img" source={images.pink_new} aria-label={t('rank/new')} style={styles.new} />
            )}
          </Pressable>
        );
      })}
    </ScrollView>
  );
});

/**
 * Tabs have a fixed size, so the selected one's border of 2 instead of 1 grows inwards and its
 * neighbours stay in place. The badge stands out 5 units above its tab; the strip's top padding of
 * 6 leaves room for it, and with less the scroll view could cut it off.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: color.white },
  tabs: {
    columnGap: unit2x(10),
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(6),
    paddingBottom: unit2x(14),
  },
  tab: {
    width: unit2x(65),
    height: unit2x(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: unit2x(5),
    borderColor: color.gray_100,
  },
  selected: { borderWidth: 2, borderColor: color.black3, backgroundColor: color.white },
  icon: { width: unit2x(32), height: unit2x(32) },
  name: { ...font.baseR24, marginTop: unit2x(8), color: color.black3 },
  new: { position: 'absolute', top: unit2x(-5), right: unit2x(5), width: unit2x(14), height: unit2x(14) },
});
