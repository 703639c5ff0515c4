/*
 * Draws a saved brand or creator as a row, turning the list of ticked rows into one isChecked
 * flag.
 */
import type { SavedBrandRow, SavedCreatorRow } from '@/api/endpoints/likes';
import { clickDeletedItem } from '../lists/selection';
import { RenderBrand, RenderCreator } from './rows';

export interface RowParams<Row> {
  item: { item: Row };
  editMode: boolean;
  selectedItem: readonly Row[];
  onClickDeleteItem: (row: Row) => void;
}

/**
 * Brands are matched by C00 and creators by C01, with chasu left out; editMode and
 * onClickDeleteItem pass through in the rest.
 */
export const renderViews = {
  brand: ({ item: { item }, selectedItem, ...editing }: RowParams<SavedBrandRow>) => (
    <RenderBrand item={item} isChecked={clickDeletedItem(false, 'C00', selectedItem, item)} {...editing} />
  ),
  creator: ({ item: { item }, selectedItem, ...editing }: RowParams<SavedCreatorRow>) => (
    <RenderCreator item={item} isChecked={clickDeletedItem(false, 'C01', selectedItem, item)} {...editing} />
  ),
};
