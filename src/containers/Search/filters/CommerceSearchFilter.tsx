/*
 * Shows the filter row for shop products: two toggles, a category sheet, a sort selector and,
 * below them, the selected categories. The values come from filters, and each handler first logs
 * the change, then sends up a copy of the record with its own fields replaced. The category sheet
 * is the one control with a step between choosing and changing, as its selection arrives when it
 * is applied.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExpandDownButton, OrderSelector } from '@/components/Choices';
import type { SheetHandle } from '@/components/Sheet';
import type { CommerceCategoryNode } from '@/entities/product/categories';
import { getIsAscending, type ProductSortKey } from '@/entities/product/search';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import type { CommerceFilters } from '../model/commerceSearch';
import type { SearchLogProps } from '../model/logs';
import type { Selection } from './categorySelection';
import { CommerceCategoryModal } from './CommerceCategoryModal';
import {
  logOnChangeCommerceCategory,
  logOnChangeCommerceSort,
  logOnChangeIsDiscountedOnly,
  logOnChangeIsFreeDelivery,
} from './logs';
import { getCommerceOrderDefinition } from './orders';
import { SelectedCategoryList } from './SelectedCategoryList';
import { ShortcutFilters } from './ShortcutFilters';

interface CommerceSearchFilterProps {
  categories: readonly CommerceCategoryNode[] | undefined;
  /** Stands in the sheet until there are categories. */
  missing: ReactNode;
  filters: CommerceFilters;
  /**
   * The handlers copy the filters of the current render, so the parent has to pass the new record
   * back in before the next change, or that change would be built on the old one.
   */
  onChangeFilters: (filters: CommerceFilters) => void;
  logProps: SearchLogProps;
}

/** The bar over the shop's products. It keeps nothing: each change goes out as a whole new record. */
export function CommerceSearchFilter({
  categories,
  missing,
  filters,
  onChangeFilters,
  logProps,
}: CommerceSearchFilterProps) {
  // The log call gets no new value, just the common log props; the new state is the opposite of
  // the one in filters.
  function toggleDiscounted() {
    logOnChangeIsDiscountedOnly(logProps);
    onChangeFilters({ ...filters, isDiscountedOnly: !filters.isDiscountedOnly });
  }

  function toggleFreeDelivery() {
    logOnChangeIsFreeDelivery(logProps);
    onChangeFilters({ ...filters, isFreeDeliveryOnly: !filters.isFreeDeliveryOnly });
  }

  // Used by the sheet's apply button and by the list under the row, so a change made in that list
  // takes effect immediately, without the sheet.
  function changeCategories(selection: Selection) {
    logOnChangeCommerceCategory(selection, logProps);
    onChangeFilters({ ...filters, categories: selection });
  }

  // The direction follows from the sort key and is written in the same record, so a new key never
  // goes out with the direction of the previous one.
  function changeSort(sort: ProductSortKey) {
    logOnChangeCommerceSort(sort, logProps);
    onChangeFilters({ ...filters, sort, isAscending: getIsAscending(sort) });
  }

  return (
    <View>
      <View style={styles.row}>
        <ShortcutFilters
          currentSaleFilter={filters.isDiscountedOnly}
          currentFreeFilter={filters.isFreeDeliveryOnly}
          onClickSaleFilter={toggleDiscounted}
          onClickFreeFilter={toggleFreeDelivery}
        />
        <CategorySelector
          categories={categories}
          missing={missing}
          selectedCategories={filters.categories}
          onApplyCategories={changeCategories}
        />
        <OrderSelector
          options={getCommerceOrderDefinition()}
          selectedOrder={filters.sort}
          onChangeSort={changeSort}
          modalHeight={unit2x(250)}
        />
      </View>
      <SelectedCategoryList
        selectedCategories={filters.categories}
        onChangeSelectedCategories={changeCategories}
      />
    </View>
  );
}

/**
 * Borrows the two props from the bar, so their types stay in step with it.
 */
interface CategorySelectorProps extends Pick<CommerceSearchFilterProps, 'categories' | 'missing'> {
  selectedCategories: Selection;
  onApplyCategories: (selection: Selection) => void;
}

function CategorySelector({
  categories,
  missing,
  selectedCategories,
  onApplyCategories,
}: CategorySelectorProps) {
  // The sheet is opened and closed through this handle, not by a prop, so it has no open state
  // here. The optional calls do nothing while no sheet is attached.
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <ExpandDownButton label={t('searchText9')} onToggle={() => sheet.current?.open()} />
      <CommerceCategoryModal
        ref={sheet}
        allCategories={categories}
        missing={missing}
        defaultSelectedCategories={selectedCategories}
        onCancel={() => sheet.current?.close()}
        onApply={(selection) => {
          // The sheet is told to close before the filters change. Applying an untouched draft
          // still logs and sends a record.
          sheet.current?.close();
          onApplyCategories(selection);
        }}
      />
    </>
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
