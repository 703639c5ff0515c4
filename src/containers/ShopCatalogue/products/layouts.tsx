/*
 * Lays out products in three ways: a strip that scrolls sideways, a small grid drawn at once, and
 * a long recycled list. The strip and the grid leave the press to the caller, so that it can be
 * logged with its block. The list opens each product itself and cuts the products into lines
 * first, because one row of the recycler is a whole line of cards.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { Grid } from '@/components/Layout';
import { RecyclingList, type RecyclingListProps } from '@/components/RecyclingList';
import {
  ProductCardW100,
  ProductCardW104,
  ProductCardW128,
  ProductCardW156,
  type ProductCardProps,
} from '@/entities/product/cards';
import { openProduct } from '@/entities/product/openProduct';
import type { Product } from '@/entities/product/product';
import { ProductStrip } from '@/entities/product/ProductStrip';
import { chunk } from '@/store/utils/lists';
import { unit2x } from '@/theme';

export type ImagePriority = 'high' | 'low';

interface ProductsProps {
  products: readonly Product[];
  onPressItem: ProductCardProps['onPressItem'];
  /**
   * When left out, it counts as 'low' in both the strip and the grid. In the strip, 'high' is
   * worked out anew for each card from its index.
   */
  imageLoadingPriority?: ImagePriority;
}

/** One line of cards that scrolls sideways. */
export const ProductRow = ({ products, onPressItem, imageLoadingPriority }: ProductsProps) => (
  <ProductStrip
    products={products}
    renderCard={(product, index) => (
      <ProductCardW128
        product={product}
        onPressItem={onPressItem}
        isShowLike={false}
        priority={imageLoadingPriority === 'high' ? getImagePriorityWithIndex(index, 3, true) : 'low'}
      />
    )}
  />
);

/** A few cards, two or three to a line. */
export function ProductGrid({
  products,
  perRow,
  onPressItem,
  imageLoadingPriority = 'low',
}: ProductsProps & { perRow: 2 | 3 }) {
  // The card and the gap in lineStyle are chosen by the same perRow and have to change together.
  const Card = perRow === 2 ? ProductCardW156 : ProductCardW104;
  return (
    <Grid
      items={products}
      lineLimit={perRow}
      containerStyle={styles.grid}
      lineStyle={perRow === 2 ? styles.two : styles.three}
      renderItem={(product) => (
        <Card
          product={product}
          onPressItem={onPressItem}
          isShowLike={false}
          priority={imageLoadingPriority}
        />
      )}
    />
  );
}

/**
 * Both line renderers stand outside the component, so their identity stays the same between
 * renders. Cards are keyed by place: a recycled line keeps its cards and gives them new products,
 * and a product that occurs twice causes no clash.
 */
const wideLine = ({ item }: { item: Product[] }) => (
  <View style={[styles.line, styles.two]}>
    {item.map((product, place) => (
      <ProductCardW156 key={place} product={product} onPressItem={openProduct} />
    ))}
  </View>
);

const smallLine = ({ item }: { item: Product[] }) => (
  <View style={[styles.line, styles.small]}>
    {item.map((product, place) => (
      <ProductCardW100
        key={place}
        product={product}
        onPressItem={openProduct}
        isShowLike={false}
        isShowSticker={false}
      />
    ))}
  </View>
);

/**
 * The list makes data and renderItem itself, so callers can't pass them. Other list props go
 * through and win over the defaults set here.
 */
interface ProductListProps extends Omit<RecyclingListProps<Product[]>, 'data' | 'renderItem'> {
  products: readonly Product[] | null | undefined;
  perRow?: 2 | 3;
}

/** Many cards, each leading to its product. */
export function ProductList({ products, perRow = 2, ...list }: ProductListProps) {
  // Seven products make lines of 2, 2, 2 and 1, or of 3, 3 and 1 with perRow 3. Null or undefined
  // gives no lines. The memo keeps the lines the same until the products change.
  const lines = useMemo(() => chunk(products ?? [], perRow), [products, perRow]);
  return (
    <RecyclingList
      data={lines}
      renderItem={perRow === 2 ? wideLine : smallLine}
      showsVerticalScrollIndicator={false}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: unit2x(16), rowGap: unit2x(22) },
  line: { flexDirection: 'row', paddingHorizontal: unit2x(16), paddingBottom: unit2x(24) },
  two: { columnGap: unit2x(16) },
  three: { columnGap: unit2x(8) },
  small: { columnGap: unit2x(14) },
});
