/*
 * Shows the order selector for catalogue results, with a category selector beside it unless the
 * caller leaves that out. Both controls read from filters; a choice is logged first and then sent
 * up as a copy of the record with one field replaced. The two exported variants differ in spacing
 * and in whether the category is shown.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { OrderSelector } from '@/components/Choices';
import { CategorySelector } from '@/entities/cosmetic/categories/CategorySelector';
import { unit2x } from '@/theme';
import type { SearchLogProps } from '../model/logs';
import type { QuorvelFilters } from '../model/shareSearch';
import { logOnChangedQuorvelCategory, logOnChangedQuorvelSort } from './logs';
import { getOrderDefinition } from './orders';

interface FilterProps {
  filters: QuorvelFilters;
  onChangeFilters: (filters: QuorvelFilters) => void;
  logProps: SearchLogProps;
}

/** Category and order of what the app's own catalogue found. */
function QuorvelSearchFilter({
  filters,
  onChangeFilters,
  logProps,
  showCategory = true,
  containerStyle,
}: FilterProps & { showCategory?: boolean; containerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.row, containerStyle]}>
      {showCategory && (
        <CategorySelector
          selectedCategory={filters.categories[0]}
          onChangeSelectedCategory={(category) => {
            // The record holds a list while the selector handles one category, so the list has one
            // entry or none. Clearing the choice gives an empty list, and reading its first entry
            // then yields undefined, which is no selection.
            const categories = category ? [category] : [];
            logOnChangedQuorvelCategory(categories, logProps);
            onChangeFilters({ ...filters, categories });
          }}
        />
      )}
      <OrderSelector
        options={getOrderDefinition()}
        selectedOrder={filters.sort}
        onChangeSort={(sort) => {
          logOnChangedQuorvelSort(sort, logProps);
          onChangeFilters({ ...filters, sort });
        }}
        modalHeight={unit2x(204)}
      />
    </View>
  );
}

/**
 * The container style comes after the row style, so its bottom margin of 15 replaces the row's 5
 * and the other margins stay.
 */
export const QuorvelFilterAlignRight = (props: FilterProps) => (
  <QuorvelSearchFilter {...props} containerStyle={styles.roomy} />
);

/**
 * Hides the selector but leaves filters.categories as it is: a new sort still sends the existing
 * categories along.
 */
export const QuorvelOnlySortFilter = (props: FilterProps) => (
  <QuorvelSearchFilter {...props} showCategory={false} />
);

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
