import { StyleSheet, View } from 'react-native';
import { OptionSelector } from '@/components/Choices';
import { CategorySelector } from '@/entities/cosmetic/categories/CategorySelector';
import type { SearchCategoryEntry } from '@/entities/cosmetic/categories/entries';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { searchLogHandler, type SearchLogProps } from '../model/logs';
import type { QuorvelFilters, ShareSearchSort } from '../model/shareSearch';

const getOrderDefinition = (): [ShareSearchSort, string][] => [
  ['Accuracy', t('searchText21')],
  ['Popular', t('searchText26')],
];

interface QuorvelSearchFilterProps {
  filters: QuorvelFilters;
  onChangeFilters: (filters: QuorvelFilters) => void;
  logProps: SearchLogProps;
  showCategory?: boolean;
}

/** Category and order of what the app's own catalogue found. */
export function QuorvelSearchFilter({
  filters,
  onChangeFilters,
  logProps,
  showCategory = true,
}: QuorvelSearchFilterProps) {
  const orders = getOrderDefinition();

  function changeSort(sort: ShareSearchSort) {
    searchLogHandler.logClickSortFilter(logProps, new Map(orders).get(sort));
    onChangeFilters({ ...filters, sort });
  }

  function changeCategory(category: SearchCategoryEntry | undefined) {
    const categories = category ? [category] : [];
    searchLogHandler.logClickCategoryFilter(logProps, categories);
    onChangeFilters({ ...filters, categories });
  }

  return (
    <View style={[styles.row, showCategory && styles.roomy]}>
      {showCategory && (
        <CategorySelector
          selectedCategory={filters.categories[0]}
          onChangeSelectedCategory={changeCategory}
        />
      )}
      <OptionSelector
        options={orders}
        selected={filters.sort}
        onChange={changeSort}
        modalHeight={unit2x(204)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    columnGap: unit2x(20),
    marginTop: unit2x(20),
    marginBottom: unit2x(5),
    marginHorizontal: unit2x(15),
  },
  roomy: { marginBottom: unit2x(15) },
});
