/*
 * Shows the coupon cards in a horizontal list, under a bar of brand tabs where there are enough
 * brands. The tab selected here decides which items the list gets: the first stands for all
 * brands, the others filter by their title. The bar and the list keep no state; a press only hands
 * its tab back.
 */
import { useMemo, useState } from 'react';
import { FlatList, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { c, color, font, unit2x } from '@/theme';
import { look } from '../../parts';
import { getDefaultTabList, getRoutes, MIN_BRAND_COUNT } from './deals';
import { MatchingDiscountStatusW118 } from './MatchingDiscountStatusW118';

type Tab = ReturnType<typeof getRoutes>[number];

const MatchingEventTabBar = ({
  routes,
  selectedTab,
  onPress,
}: {
  routes: Tab[];
  /**
   * Has to be one of the objects in `routes`, as tabs are compared by identity.
   */
  selectedTab: Tab;
  onPress: (tab: Tab) => void;
}) => (
  <ScrollView
    role="tablist"
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[look.sides, styles.tabs]}
  >
    {routes.map((tab) => (
      <Pressable
        key={tab.key}
        role="tab"
        aria-selected={tab === selectedTab}
        onPress={() => onPress(tab)}
        style={[styles.tab, tab === selectedTab && styles.selected]}
      >
        <Text style={[font.baseM26, tab === selectedTab ? c.white : c.black6]}>{tab.title}</Text>
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * The caller keys it by tab, so another tab mounts a new list that starts at its first card.
 */
const MatchingEventTabViewScreen = ({ details }: { details: MatchingEventItem[] }) => (
  <FlatList
    horizontal
    data={details}
    keyExtractor={({ productId }) => String(productId)}
    renderItem={({ item }) => <MatchingDiscountStatusW118 item={item} />}
    initialNumToRender={4}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[look.sides, styles.cards]}
  />
);

/** The cards of all brands, or of one. The tabs stay those of the first items. */
export function MatchingEventTabView({ eventItemDetails: items }: { eventItemDetails: MatchingEventItem[] }) {
  // getRoutes shuffles and makes new objects. Calling it again would move the tabs, and none would
  // equal the selected one.
  const [routes] = useState(() => getRoutes(items));
  // The tab for all brands is there even without items, so the first route exists.
  const [selected, setSelected] = useState(routes[0]!);
  // Chance orders equal items, so without the memo a press on a tab would shuffle the cards anew.
  const all = useMemo(() => getDefaultTabList(items), [items]);
  // `routes` has one entry more than there are brands: three brands make four routes and get tabs,
  // two make three and get none. getBgHeight gives the room for tabs from the same number of
  // brands on.
  return (
    <View style={styles.view}>
      {routes.length > MIN_BRAND_COUNT && (
        <MatchingEventTabBar routes={routes} selectedTab={selected} onPress={setSelected} />
      )}
      <MatchingEventTabViewScreen
        key={selected.key}
        details={selected === routes[0] ? all : items.filter(({ brandName }) => brandName === selected.title)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { rowGap: unit2x(15) },
  tabs: { columnGap: unit2x(6) },
  tab: {
    height: unit2x(30),
    justifyContent: 'center',
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(18),
    backgroundColor: color.white,
  },
  selected: { backgroundColor: color.black6 },
  cards: { columnGap: unit2x(10) },
});
