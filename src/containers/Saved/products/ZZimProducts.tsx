/*
 * Shows the wished products in pages and lets the ticked ones be removed. The query gives rows and
 * total, SavedList draws them, and each card sits in a Tickable that toggles the selection by
 * product id. A removal shows a loading cover until it is done, then ends edit mode, which clears
 * the ticks and takes the bar away.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingCover } from '@/components/Loading';
import { likesKey } from '@/entities/like/keys';
import { ProductCardW100, ProductCardW156 } from '@/entities/product/cards';
import { requestWishProducts } from '@/entities/product/lists';
import type { Product } from '@/entities/product/product';
import { useBusy } from '@/store/hooks/useBusy';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { byKey, useSelection, type Editing } from '../lists/editing';
import { ZZimProductsLoader } from '../lists/loaders';
import { NothingYet } from '../lists/NothingYet';
import { SavedList } from '../lists/SavedList';
import { Tickable } from '../lists/Tickable';
import { ZZimEditButton } from '../lists/ZZimEditButton';
import { ZZimListHeader } from '../lists/ZZimListHeader';
import { removeWishes } from './removeWishes';

const keyOf = ({ productId }: Product) => String(productId);

const PAGE_SIZE = 20;

async function readWishes(pageNumber: number) {
  // The total comes with the page; the header reads it from the first one.
  const page = await requestWishProducts({ pageNumber, pageSize: PAGE_SIZE, hasTotalCount: true });
  // Thrown, so that a missing answer counts as a failed load and not as an empty wish list.
  if (!page) throw new Error('The wish list did not come');
  const { products, totalCount } = page;
  // A short page ends the list: 45 wishes come as 20, 20 and 5. With exactly 40, a third and empty
  // page is what ends it.
  return { response: products, isEnd: products.length < PAGE_SIZE, totalCount };
}

/** The wish list of the shop. */
export function ZZimProducts({ editMode, setEditMode, isInHub = false }: Editing & { isInHub?: boolean }) {
  // removeWishes outdates this same key, so the two must stay alike for removed products to leave
  // the list.
  const list = usePaginationQuery(readWishes, { queryKey: likesKey('product') });
  const selection = useSelection(editMode, byKey(keyOf));
  const [isBusy, whileBusy] = useBusy();
  // The card has to fit the columns below: two in the hub, three otherwise.
  const Card = isInHub ? ProductCardW156 : ProductCardW100;

  const onPressItem = ({ productId }: Product) => navigation.push('ProductDetail', { productId });
  const onClickUnLikeButton = () =>
    whileBusy(async () => {
      // Waited for before edit mode ends: if it throws, the next line isn't reached, and mode and
      // ticks stay.
      await removeWishes(selection.selected.map(({ productId }) => productId));
      setEditMode(false);
    });

  return (
    <View style={layout.flex}>
      <SavedList
        list={list}
        columns={isInHub ? 2 : 3}
        editMode={editMode}
        keyOf={keyOf}
        skeleton={<ZZimProductsLoader />}
        header={
          <ZZimListHeader
            listCount={list.first?.totalCount}
            editMode={editMode}
            onClickEdit={() => setEditMode(true)}
          />
        }
        empty={isInHub && <NothingYet of="product" desc={t('save/recent/carousel/product/empty/desc')} />}
        renderRow={(row) => (
          <Tickable
            editMode={editMode}
            isChecked={selection.isChecked(row)}
            name={row.name}
            onToggle={() => selection.toggle(row)}
            style={styles.cell}
          >
            <Card
              product={row}
              isCornerTaken={editMode}
              onPressItem={onPressItem}
              isShowLike={false}
              isShowSticker={isInHub}
            />
          </Tickable>
        )}
      />
      {editMode && (
        <ZZimEditButton
          selectedItem={selection.selected}
          onClickSelectedReset={selection.clear}
          onClickUnLikeButton={onClickUnLikeButton}
        />
      )}
      {isBusy && <LoadingCover />}
    </View>
  );
}

const styles = StyleSheet.create({ cell: { marginBottom: unit2x(40) } });
