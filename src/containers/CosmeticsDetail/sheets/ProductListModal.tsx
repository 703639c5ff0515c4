/*
 * Reads the products on sale for a list of ids, page by page, and decides from the first page
 * where the person goes. An empty page or a failure ends in an alert, a single product opens its
 * own page, and several fill a sheet that reads on as it is scrolled. The position in the ids
 * lives in a ref shared by the first read and the later ones, so `open` must rewind it before
 * reading.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Blank } from '@/components/Layout';
import { ListEnd } from '@/components/RecyclingList';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import type { HomeProduct } from '@/entities/product/homeProducts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { usePagination } from '@/store/hooks/usePagination';
import app from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { uniqueBy } from '@/store/utils/lists';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { openShopProduct, readOnSale, saleTitle } from '../model/products';
import { ProductCard } from './ProductCard';

/** `open` ends once the person sees where to buy, or why not. */
export type ProductListHandle = { open: () => Promise<void> };

interface ProductListModalProps {
  ref: Ref<ProductListHandle>;
  /** Null: they could not be read yet. */
  productIds: readonly number[] | null;
  /**
   * Asked only when `productIds` is null; a null answer ends in the error alert.
   */
  readProducts: () => Promise<readonly number[] | null>;
  log: object;
}

/** The way to buy a cosmetic: straight to its one product, or through a sheet of several. */
export function ProductListModal({ ref, productIds, readProducts, log }: ProductListModalProps) {
  const screen = useScreen();
  const sheet = useRef<SheetHandle>(null);
  const [products, setProducts] = useState<HomeProduct[]>([]);
  const [hasFailed, setFailed] = useState(false);
  const { reset, read, retry, isMoreLoad } = usePagination();
  // Index in the ids where the next page starts. It is a ref because moving it should not redraw
  // anything, and a late read must see the newest value.
  const place = useRef(0);

  // Runs one page through `read` or `retry` and turns a thrown error into null plus the failed
  // flag, so callers need no try of their own.
  async function readWith(reader: typeof read, ids = productIds) {
    if (!ids) return null;
    setFailed(false);
    try {
      return await reader(async () => {
        const page = await readOnSale(ids, place.current);
        // Moved only after the read succeeds, so a retry starts again from the same place. With 25
        // ids, a `next` of 20 means more is to come and 25 means the end.
        place.current = page.next;
        return { response: page.products, isEnd: page.next >= ids.length };
      });
    } catch {
      setFailed(true);
      return null;
    }
  }
  async function append(reader: typeof read) {
    const next = await readWith(reader);
    // A product already listed is dropped, since its id is also the row's key: 1, 2 followed by 2,
    // 3 gives 1, 2, 3.
    if (next?.length) setProducts((old) => uniqueBy([...old, ...next], ({ id }) => id));
  }

  async function open() {
    reset();
    place.current = 0;
    const found = await readWith(read, productIds ?? (await readProducts()));
    // The person may have left during the reads; then neither an alert nor a new page should
    // appear.
    if (!screen.isShown()) return;
    if (!found) {
      oneButtonAlert(t('alertError'), '', t('confirm'));
      return;
    }
    logEvent('click_button_store', { ...log, product_name: found.map(({ name }) => name) });

    // Two names are enough to tell none, one and several apart.
    const [first, second] = found;
    if (!first) oneButtonAlert(t('cosmetics/detail/productList/empty'), '', t('confirm'));
    else if (!second) app.push('ProductDetail', { productId: first.id });
    else {
      // The list is replaced, not extended, so nothing remains from an earlier opening.
      setProducts(found);
      sheet.current?.open();
    }
  }
  // Without a dependency list the handle is renewed on each render, so `open` sees the current
  // `productIds`.
  useImperativeHandle(ref, () => ({ open }));

  const choose = useDebouncedPress((product: HomeProduct) => {
    sheet.current?.close();
    openShopProduct(product, log);
  });

  return (
    <CustomModalize
      ref={sheet}
      aria-label={saleTitle(products)}
      HeaderComponent={<Blank size={unit2x(20)} />}
      flatListProps={{
        data: products,
        keyExtractor: ({ id }) => String(id),
        contentContainerStyle: styles.list,
        onEndReached: () => void append(read),
        ListFooterComponent: (
          <ListEnd
            pages={{ isNextDataFetching: isMoreLoad, isError: hasFailed, retry: () => void append(retry) }}
          />
        ),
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
