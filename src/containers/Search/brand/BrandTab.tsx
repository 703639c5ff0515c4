/*
 * Draws the row of categories for the main tab that shows and keeps the selected one in view. Both
 * main tabs use the same bar, but under different keys, so React mounts a new one on a switch and
 * neither measured places nor scroll position carry over. Each tab records its left edge when laid
 * out, and these records tell the bar where to scroll. That happens at once on a press and after a
 * delay when the selection or the tabs come from elsewhere.
 */
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { bd, c, color, font, getHitslop, unit2x } from '@/theme';
import type { CosmeticCategoryTab, ShoppingCategoryTab } from './model';

/**
 * Both the padding at the ends of the row and the gap kept to the left of a tab that is scrolled
 * to.
 */
const INSET = unit2x(20);
/** Until new tabs have found their places. */
const SCROLL_DELAY = 400;

interface BrandTabProps {
  activeShoppingTab: boolean;
  /** Given when the categories of the main tab that shows could not be read. */
  onRetry?: () => void;
  isShoppingBrand: boolean;
  cosmeticCategories: readonly CosmeticCategoryTab[];
  currentCosmeticCategory: CosmeticCategoryTab;
  onClickCosmeticsCategory: (tab: CosmeticCategoryTab) => void;
  shoppingCategories: readonly ShoppingCategoryTab[];
  currentShoppingCategory: ShoppingCategoryTab;
  onClickShoppingCategory: (tab: ShoppingCategoryTab) => void;
}

/** The categories of the main tab that shows. */
export const BrandTab = (props: BrandTabProps) =>
  props.activeShoppingTab ? (
    <CategoryBar
      key="shopping"
      tabs={props.shoppingCategories}
      currentId={props.currentShoppingCategory.categoryId}
      onRetry={props.onRetry}
      onChoose={props.onClickShoppingCategory}
    />
  ) : (
    <CategoryBar
      key="cosmetics"
      tabs={props.cosmeticCategories}
      currentId={props.currentCosmeticCategory.categoryId}
      onRetry={props.onRetry}
      isOnlyRow={!props.isShoppingBrand}
      onChoose={props.onClickCosmeticsCategory}
    />
  );

interface CategoryBarProps<Tab> {
  tabs: readonly Tab[];
  currentId: string;
  onRetry?: () => void;
  /** With no main tabs above, it takes their look. */
  isOnlyRow?: boolean;
  onChoose: (tab: Tab) => void;
}

/**
 * Generic so that `onChoose` gets back the caller's full tab type; the bar itself reads only
 * `categoryId` and `categoryName`.
 */
function CategoryBar<Tab extends ShoppingCategoryTab>({
  tabs,
  currentId,
  onRetry,
  isOnlyRow = false,
  onChoose,
}: CategoryBarProps<Tab>) {
  const bar = useRef<ScrollView>(null);
  // Left edge of each tab by category id, filled by `onLayout`. It is a ref because a measurement
  // changes nothing on screen by itself.
  const lefts = useRef(new Map<string, number>());
  // False until the tabs that include the current category have arrived. The effect depends on
  // this boolean and not on `tabs`, so a new array with the same content doesn't start the timer
  // again.
  const hasCurrent = tabs.some(({ categoryId }) => categoryId === currentId);

  useEffect(() => {
    if (!hasCurrent) return undefined;
    // The edge is looked up when the timer fires, not when it is set, because `onLayout` may
    // report it in between.
    const timer = setTimeout(() => scrollTo(bar.current, lefts.current.get(currentId)), SCROLL_DELAY);
    // Drops the pending scroll if another category is chosen within the delay or the bar goes
    // away.
    return () => clearTimeout(timer);
  }, [currentId, hasCurrent]);

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={bar}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map((tab) => {
          const { categoryId, categoryName } = tab;
          const isSelected = categoryId === currentId;
          return (
            <Pressable
              key={categoryId}
              role="tab"
              aria-selected={isSelected}
              hitSlop={getHitslop(10, 10, 10, 10)}
              onLayout={({ nativeEvent }) => void lefts.current.set(categoryId, nativeEvent.layout.x)}
              onPress={() => {
                onChoose(tab);
                // The pressed tab has been laid out, so there is no need to wait. This also brings
                // the current tab back into view when it is pressed again, in which case the
                // effect doesn't run.
                scrollTo(bar.current, lefts.current.get(categoryId));
              }}
              style={[styles.tab, isSelected && isOnlyRow && bd.black3]}
            >
              <Text
                style={[
                  isSelected || isOnlyRow ? font.baseB28 : font.baseR28,
                  isSelected ? c.black3 : c.gray3,
                ]}
              >
                {categoryName}
              </Text>
            </Pressable>
          );
        })}
        {onRetry && (
          <Pressable role="button" onPress={() => onRetry()} style={styles.tab}>
            <Text style={[font.baseR28, c.gray_400]}>{t('list/brokenOff')}</Text>
          </Pressable>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Puts the tab one inset from the left edge: with an inset of 20 and a tab at 220, it scrolls to
 * 200. The first tab lies at the inset itself and gives 0, and so does a tab with no recorded
 * place, through the default.
 */
const scrollTo = (bar: ScrollView | null, left = INSET) => bar?.scrollTo({ x: left - INSET });

/**
 * The bar is pinned over the moving list, so it needs its own background to keep the goods from
 * showing through.
 */
const styles = StyleSheet.create({
  bar: {
    height: unit2x(44),
    borderBottomWidth: unit2x(1),
    borderBottomColor: color.gray_50,
    backgroundColor: color.white,
  },
  tabs: { columnGap: unit2x(36), paddingHorizontal: INSET },
  tab: {
    justifyContent: 'center',
    paddingTop: unit2x(3),
    borderBottomWidth: unit2x(3),
    borderColor: 'transparent',
  },
});
