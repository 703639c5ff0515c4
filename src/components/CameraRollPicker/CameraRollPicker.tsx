/*
 * Shows the library's photos as a grid in which taps build up a numbered selection. Pages of
 * photos come from useLibrary, are cut into rows, and each row gets the current selection to
 * number its cells. A tap travels back through one unchanging function to tapPhoto, whose result
 * is stored here and reported to the owner. Loading, an empty library and a failed first read each
 * replace the grid.
 */
import { useCallback, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import type { AssetType, LibraryItem } from '@/platform/photos';
import { showShortToast } from '@/shared/toasts';
import { emptyFunc } from '@/store/utils/navigation';
import { color, font, layout, unit2x } from '@/theme';
import { LoadingSpinner, RetryButton } from '../Loading';
import { ListEnd } from '../RecyclingList';
import { getCellSide, type CellProps } from './ImageItem';
import { Row } from './Row';
import { tapPhoto, toRows } from './selection';
import { useLibrary } from './useLibrary';

interface CameraRollPickerProps extends Partial<CellProps> {
  /** Rows drawn before the list scrolls. */
  initialNumToRender?: number;
  /** Which groups an iPhone reads; other phones have none. */
  groupTypes?: 'Album' | 'All' | 'Event' | 'Faces' | 'Library' | 'PhotoStream' | 'SavedPhotos';
  assetType?: AssetType;
  /**
   * A tap beyond it is refused with a toast and leaves the selection as it was.
   */
  maximum?: number;
  /** A tap replaces the selection. */
  selectSingleItem?: boolean;
  backgroundColor?: string;
  /** Selected from the start; another list replaces the selection. */
  selected?: LibraryItem[];
  /** Told of every tap. */
  callback?: (selection: LibraryItem[], tapped: LibraryItem) => void;
  emptyText?: string;
  emptyTextStyle?: StyleProp<TextStyle>;
  loader?: ReactNode;
}

/**
 * One shared array, so that an owner who passes no selection doesn't cause a new one to be made on
 * each draw.
 */
const nothing: LibraryItem[] = [];
/**
 * Compares selections by content and order, so an owner may pass a fresh array with the same
 * photos without resetting the grid.
 */
const namesOf = (photos: LibraryItem[]) => photos.map(({ uri }) => uri).join('\n');

/** The grid's own selection, until its owner hands it another one. */
function useSelection(selected: LibraryItem[]) {
  const given = namesOf(selected);
  const [state, setState] = useState({ given, selection: selected });
  // Setting state while drawing makes React draw again at once, before the old selection shows. It
  // stops there, because given then matches. Example: the owner gives [a] and a tap makes it [a,
  // b]; that stays while the owner still gives [a], but [] from the owner replaces it.
  if (state.given !== given) setState({ given, selection: selected });
  return [state.selection, (selection: LibraryItem[]) => setState({ given, selection })] as const;
}

/** The photos of the phone's library, to choose from. */
export function CameraRollPicker({
  initialNumToRender = 5,
  assetType = 'Photos',
  maximum = 15,
  imagesPerRow = 3,
  imageMargin = 5,
  selectSingleItem = false,
  backgroundColor = 'white',
  selected = nothing,
  callback = emptyFunc,
  emptyText = 'No photos.',
  emptyTextStyle,
  loader = <LoadingSpinner />,
  hasMark = true,
  containerWidth = unit2x(360),
  selectedMarker,
}: CameraRollPickerProps) {
  const pages = useLibrary(assetType);
  const items = pages.data;
  const [selection, setSelection] = useSelection(selected);
  const rows = useMemo(() => toRows(items ?? [], imagesPerRow), [items, imagesPerRow]);
  // The same measures go to the cells and to the row height below, so both come to the same side.
  const cell = { imageMargin, imagesPerRow, containerWidth, selectedMarker, hasMark };

  const latest = useRef<(item: LibraryItem) => void>(emptyFunc);
  // Without a dependency list it runs after each draw, so a tap works with the newest selection,
  // limits and callback although selectImage keeps its identity.
  useEffect(() => {
    latest.current = (item) => {
      const tapped = tapPhoto(selection, item, { maximum, selectSingleItem });
      if (tapped.refusal) showShortToast(tapped.refusal);
      // Also done after a refusal, since a photo that is too heavy empties a single choice. The
      // owner is told in that case too.
      setSelection(tapped.selection);
      callback(tapped.selection, item);
    };
  });
  // Stays the same, so that a tap draws only the photos whose number changes.
  const selectImage = useCallback((item: LibraryItem) => latest.current(item), []);

  if (pages.isLoading) return <View style={[styles.middle, { backgroundColor }]}>{loader}</View>;
  // A failure ends here only while there are no photos; later ones leave the grid standing, and
  // the list's end is handed the pages.
  if (!items?.length) {
    return (
      <View style={[styles.middle, { backgroundColor }]}>
        <Text style={[styles.empty, emptyTextStyle]}>{emptyText}</Text>
        {pages.hasFailed && <RetryButton onPress={pages.retry} />}
      </View>
    );
  }
  // Has to equal a cell's height with its bottom margin, or getItemLayout sends the list to wrong
  // offsets. With a width of 360, 3 per row and a margin of 5, a side is 340 / 3 = 113.3 and a row
  // 118.3, so row 2 starts at 5 + 236.7 = 241.7.
  const rowHeight = getCellSide(cell) + imageMargin;
  return (
    <FlatList
      data={rows}
      keyExtractor={([first], index) => first?.uri ?? String(index)}
      renderItem={({ item, index }) => (
        <Row
          rowData={item}
          start={index * imagesPerRow}
          selection={selection}
          selectImage={selectImage}
          {...cell}
        />
      )}
      extraData={selection}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: imageMargin + rowHeight * index, index })}
      initialNumToRender={initialNumToRender}
      onEndReached={pages.loadNextQuery}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<ListEnd pages={pages} />}
      style={[layout.flex, { backgroundColor }]}
      contentContainerStyle={{
        paddingTop: imageMargin,
        paddingLeft: imageMargin,
        paddingBottom: imageMargin,
      }}
    />
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: unit2x(12) },
  empty: { ...font.baseR28, color: color.gray3 },
});
