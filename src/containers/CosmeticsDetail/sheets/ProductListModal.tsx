import { useNavigation } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import useSingleRun from '@/store/hooks/useSingleRun';
import app from '@/store/navigation';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { uniqueBy } from '@/store/utils/lists';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { Blank } from '@/components/Layout';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import type { HomeProduct } from '@/entities/product/homeProducts';
import { ProductCard } from '@/entities/product/ProductCard';
import { openShopProduct, readOnSale } from '../model/products';

export type ProductListHandle = { open: () => void };

interface ProductListModalProps {
  ref: Ref<ProductListHandle>;
  /** Null: they could not be read. */
  productIds: readonly number[] | null;
  log: object;
}

/** The way to buy a cosmetic: straight to its one product, or through a sheet of several. */
export function ProductListModal({ ref, productIds, log }: ProductListModalProps) {
  const navigation = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  const [shown, setShown] = useState({ products: [] as HomeProduct[], next: 0 });
  const { withSingleRun } = useSingleRun();
  const read = async (from: number) => productIds && readOnSale(productIds, from).catch(() => null);

  async function open() {
    const page = await read(0);
    if (!navigation.isFocused()) return;
    if (!page) {
      oneButtonAlert(t('alertError'), '', t('confirm'));
      return;
    }
    logEvent('click_button_store', { ...log, product_name: page.products.map(({ name }) => name) });

    const [first, second] = page.products;
    if (!first) oneButtonAlert(t('cosmetics/detail/productList/empty'), '', t('confirm'));
    else if (!second) app.push('ProductDetail', { productId: first.id });
    else {
      setShown(page);
      sheet.current?.open();
    }
  }
  useImperativeHandle(ref, () => ({ open: () => void withSingleRun(open)() }));

  const loadNext = withSingleRun(async () => {
    const page = await read(shown.next);
    if (page)
      setShown({ ...page, products: uniqueBy([...shown.products, ...page.products], ({ id }) => id) });
  });
  const choose = useDebouncedPress((product: HomeProduct) => {
    sheet.current?.close();
    openShopProduct(product, log);
  });

  return (
    <CustomModalize
      ref={sheet}
      aria-label={t('cosmetics/sale/title')}
      HeaderComponent={<Blank size={unit2x(20)} />}
      flatListProps={{
        data: shown.products,
        keyExtractor: ({ id }) => String(id),
        contentContainerStyle: styles.list,
        onEndReached: () => void loadNext(),
        renderItem: ({ item }) => (
          <Pressable role="link" onPress={() => choose(item)}>
            <ProductCard product={item} />
          </Pressable>
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: {
    gap: unit2x(8),
    paddingTop: unit2x(20),
    paddingHorizontal: unit2x(14),
    paddingBottom: getBottomSpaceForIPhoneX(unit2x(20)),
  },
});
