import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExpandDownButton, OptionSelector } from '@/components/Choices';
import type { SheetHandle } from '@/components/Sheet';
import type { CommerceCategoryNode } from '@/entities/product/categories';
import { getIsAscending, type ProductSortKey } from '@/entities/product/search';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import type { CommerceFilters } from '../model/commerceSearch';
import { searchLogHandler, type SearchLogProps } from '../model/logs';
import type { Selection } from './categorySelection';
import { CommerceCategoryModal } from './CommerceCategoryModal';
import { SelectedCategoryList } from './SelectedCategoryList';
import { ShortcutFilters } from './ShortcutFilters';

const getOrderDefinition = (): [ProductSortKey, string][] => [
  ['Recommend', t('commerce/sort/recommend')],
  ['Popular', t('commerce/sort/popular')],
  ['Latest', t('commerce/sort/new')],
  ['LowPrice', t('commerce/sort/discountedPrice')],
];

interface CommerceSearchFilterProps {
  categories: readonly CommerceCategoryNode[] | undefined;
  filters: CommerceFilters;
  onChangeFilters: (filters: CommerceFilters) => void;
  logProps: SearchLogProps;
}

/** The bar over the shop's products. It keeps nothing: each change goes out as a whole new record. */
export function CommerceSearchFilter({
  categories,
  filters,
  onChangeFilters,
  logProps,
}: CommerceSearchFilterProps) {
  const sheet = useRef<SheetHandle>(null);
  const orders = getOrderDefinition();

  function changeCategories(selection: Selection) {
    searchLogHandler.logClickCategoryFilter(logProps, selection);
    onChangeFilters({ ...filters, categories: selection });
  }

  function changeSort(sort: ProductSortKey) {
    searchLogHandler.logClickSortFilter(logProps, new Map(orders).get(sort));
    onChangeFilters({ ...filters, sort, isAscending: getIsAscending(sort) });
  }

  return (
    <View>
      <View style={styles.row}>
        <ShortcutFilters
          filters={filters}
          onChange={(change, name) => {
            searchLogHandler.logClickCommerceToggleFilter(logProps, name);
            onChangeFilters({ ...filters, ...change });
          }}
        />
        <ExpandDownButton label={t('searchText9')} onToggle={() => sheet.current?.open()} />
        <OptionSelector
          options={orders}
          selected={filters.sort}
          onChange={changeSort}
          modalHeight={unit2x(250)}
        />
      </View>
      <SelectedCategoryList
        selectedCategories={filters.categories}
        onChangeSelectedCategories={changeCategories}
      />
      {categories && (
        <CommerceCategoryModal
          ref={sheet}
          allCategories={categories}
          defaultSelectedCategories={filters.categories}
          onCancel={() => sheet.current?.close()}
          onApply={(selection) => {
            sheet.current?.close();
            changeCategories(selection);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(15),
    height: unit2x(50),
    paddingHorizontal: unit2x(15),
  },
});
