/*
 * Lays out one row of the grid, and turns the shared selection into a single number for each
 * photo.
 */
import { View } from 'react-native';
import type { LibraryItem } from '@/platform/photos';
import { layout } from '@/theme';
import { ImageItem, type CellProps } from './ImageItem';
import { numberIn } from './selection';

interface RowProps extends CellProps {
  /**
   * The last row may end in undefined, for which no cell is drawn.
   */
  rowData: (LibraryItem | undefined)[];
  /** The place of the first photo in the library, from 0. */
  start: number;
  selection: LibraryItem[];
  selectImage: (item: LibraryItem) => void;
}

/**
 * With 3 per row, the row at index 2 has start 6, so its middle photo gets place 6 + 1 + 1 = 8.
 */
export const Row = ({ rowData, start, selection, selectImage, ...cell }: RowProps) => (
  <View style={layout.flexRow}>
    {rowData.map(
      (item, column) =>
        item && (
          <ImageItem
            key={item.uri}
            item={item}
            place={start + column + 1}
            seqNo={numberIn(selection, item)}
            onClick={selectImage}
            {...cell}
          />
        ),
    )}
  </View>
);
