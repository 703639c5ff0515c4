import { useMemo, useState } from 'react';
import { FlatList, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { shuffled } from '@/store/utils/lists';
import { c, color, font, unit2x } from '@/theme';
import { look } from '../../parts';
import { DealCard } from './DealCard';
import { brandsOf, getDefaultTabList, MIN_BRAND_COUNT } from './deals';

/** The cards of all brands, or of one. The tabs stay those of the first items. */
export function MatchingEventTabView({ eventItemDetails: items }: { eventItemDetails: MatchingEventItem[] }) {
  const [brands] = useState(() => shuffled(brandsOf(items)));
  const [selected, setSelected] = useState<string | null>(null);
  const all = useMemo(() => getDefaultTabList(items), [items]);
  return (
    <View style={styles.view}>
      {brands.length >= MIN_BRAND_COUNT && (
        <ScrollView
          role="tablist"
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[look.sides, styles.tabs]}
        >
          {[null, ...brands].map((brand) => (
            <Pressable
              key={brand ?? ''}
              role="tab"
              aria-selected={brand === selected}
              onPress={() => setSelected(brand)}
              style={[styles.tab, brand === selected && styles.selected]}
            >
              <Text style={[font.baseM26, brand === selected ? c.white : c.black6]}>{brand ?? '전체'}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
      <FlatList
        key={selected}
        horizontal
        data={selected === null ? all : items.filter(({ brandName }) => brandName === selected)}
        keyExtractor={({ productId }) => String(productId)}
        renderItem={({ item }) => <DealCard item={item} />}
        initialNumToRender={4}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[look.sides, styles.cards]}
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
