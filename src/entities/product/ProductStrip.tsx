import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { unit2x } from '@/theme';

interface ProductStripProps<Item> {
  products: readonly Item[];
  renderCard: (product: Item, index: number) => ReactElement;
}

/** Product cards in one line that scrolls sideways. */
export const ProductStrip = <Item extends { productId: number }>({
  products,
  renderCard,
}: ProductStripProps<Item>) => (
  <FlatList
    // In a row that a list uses again, another line of products starts at its beginning.
    key={products[0]?.productId}
    horizontal
    data={products}
    keyExtractor={({ productId }, index) => `${productId}_${index}`}
    renderItem={({ item, index }) => renderCard(item, index)}
    initialNumToRender={4}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
  />
);

const styles = StyleSheet.create({ strip: { paddingHorizontal: unit2x(16), columnGap: unit2x(8) } });
