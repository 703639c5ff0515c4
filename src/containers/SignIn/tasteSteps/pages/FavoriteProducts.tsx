/*
 * Shows the suggested products in two columns and lets up to ten be chosen. The selection lives in
 * this page and goes to the flow through useReport while the page is in front. Leaving the page
 * empties it, so the next visit starts with nothing chosen.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { unit2x } from '@/theme';
import type { SignUpProductItem } from '../model/options';
import type { StepPlace } from '../parts/motion';
import { PageContainer } from '../parts/PageContainer';
import { ProductItem } from '../parts/ProductItem';
import { useReport } from './useReport';
import { useSelection } from './useSelection';

const LIMIT = 10;
const ROW = unit2x(234);

interface FavoriteProductsProps extends StepPlace {
  productList: readonly SignUpProductItem[];
  onSelectProduct: (chosen: readonly SignUpProductItem[]) => void;
}

/** Begins anew each time it comes, as other answers bring other products. */
export function FavoriteProducts({ productList, onSelectProduct, ...place }: FavoriteProductsProps) {
  const { selected, isSelected, press, clear } = useSelection<SignUpProductItem>(LIMIT);
  const list = useRef<FlatList<SignUpProductItem>>(null);
  useReport(selected, place.isFocused, onSelectProduct);

  // As an effect event it can use the current clear without becoming a dependency of the effect
  // below.
  const beginAnew = useEffectEvent(() => {
    clear();
    list.current?.scrollToOffset({ offset: 0, animated: false });
  });
  const { isFocused } = place;
  // Runs on leaving, not on coming back. The list is then already empty and at the top when the
  // page returns, and useReport passes the empty choice on in place of the old one.
  useEffect(() => {
    if (!isFocused) beginAnew();
  }, [isFocused]);

  const take = (item: SignUpProductItem, index: number) => {
    press(item);
    // Brings the row of the pressed item to the top: index 5 is in row 2, so the offset is two
    // rows. selected is still the list from before the press, so the tenth choice scrolls too, but
    // with ten chosen neither a refused press nor a removal does.
    if (selected.length < LIMIT) list.current?.scrollToOffset({ offset: Math.floor(index / 2) * ROW });
  };

  return (
    <PageContainer {...place}>
      <FlatList
        ref={list}
        data={productList}
        extraData={selected}
        numColumns={2}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.grid}
        renderItem={({ item, index }) => (
          <ProductItem item={item} isSelected={isSelected(item)} onPress={() => take(item, index)} />
        )}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ grid: { paddingHorizontal: unit2x(11), paddingVertical: unit2x(12) } });
