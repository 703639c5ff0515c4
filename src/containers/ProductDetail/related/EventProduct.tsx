/*
 * Shows a strip of products with a matching discount next to the one being viewed. The event items
 * are loaded once for the section and kept unfiltered in its state; each render narrows them to
 * the product's categories. Every card gets a copy of its item in which the expected coupon price
 * takes the place of the current one.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { ProductCardW128, type ProductCardProps } from '@/entities/product/cards';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { loadEventItems } from '@/entities/product/matchingEvents';
import { ProductStrip } from '@/entities/product/ProductStrip';
import { SeeAllButton, StoreSectionHeader } from '@/entities/product/SectionHeader';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { useProductPress } from './useProductPress';

interface EventProductProps {
  /**
   * Null means that the categories are unknown and switches the filter off; an empty list lets
   * nothing through.
   */
  categories: { categoryNo: number }[] | null;
  productId: number;
}

/**
 * With categories 3 and 5 on the page of product 7, an item 8 of category 5 stays, an item 9 of
 * category 6 goes, and product 7 itself goes even if its category fits.
 */
const filterByCategory = (items: MatchingEventItem[], { categories, productId }: EventProductProps) =>
  categories
    ? items.filter(
        (item) =>
          item.productId !== productId && categories.some(({ categoryNo }) => categoryNo === item.category),
      )
    : items;

/** A card with the lowest price that the matching discount can give. */
function MatchingDiscountDisplayW128({
  product: item,
  ...card
}: Omit<ProductCardProps, 'product'> & { product: MatchingEventItem }) {
  // The three prices come after the spread so that they override the item's own. The actual price
  // moves to priceWithoutCoupon, and the copy stays the same object for as long as the item does.
  const product = useMemo(
    () => ({
      ...item,
      discountedPrice: item.maxExpectedDiscountedPrice,
      discountedRate: item.maxExpectedDiscountRate,
      priceWithoutCoupon: item.actualPrice,
    }),
    [item],
  );
  return <ProductCardW128 {...card} product={product} isUpToRate />;
}

/** Other products of the same shelves that have a matching discount. */
export function EventProduct({ onPressMore, ...shown }: EventProductProps & { onPressMore: () => void }) {
  // Starts empty, so the header with its button is drawn before the items arrive, and also when
  // none do.
  const [items, setItems] = useState<MatchingEventItem[]>([]);
  // The empty dependency list means one load for each mount, and void keeps the promise from being
  // returned to React as a cleanup. Filtering while rendering lets a change of product or
  // categories take effect without a new load.
  useEffect(() => void loadEventItems(false).then((loaded) => setItems(loaded ?? [])), []);
  const press = useProductPress('matchdiscount');
  return (
    <View style={styles.block}>
      <StoreSectionHeader
        title={t('productDetail/matchingSection/title')}
        rightComponent={<SeeAllButton label={t('seeMore')} onClick={onPressMore} />}
      />
      <ProductStrip
        products={filterByCategory(items, shown)}
        renderCard={(item, index) => (
          <MatchingDiscountDisplayW128
            product={item}
            onPressItem={press}
            priority={getImagePriorityWithIndex(index, 3, true)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { paddingBottom: unit2x(28) } });
