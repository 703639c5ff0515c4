/*
 * Lists the user's saved cosmetics for the picker, with the current selection above them. Pages
 * are read as the list asks for them, and a press goes straight to the parent's add or delete
 * handler, which owns the selection.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { loadLikeCosmetics, rowsOf } from '@/api/rest';
import { RecyclingList } from '@/components/RecyclingList';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { getUserId } from '@/store/session';
import { bottomSpace, layout } from '@/theme';
import { EmptyZZimProduct } from '../cosmetic/EmptyZZimProduct';
import { isSameCosmetic, keyOfCosmetic } from '../cosmetic/identity';
import { convertToCosmeticsFromMyZZim, type LegacyCosmetics } from '../cosmetic/record';
import { CosmeticsRowWithOptionText } from './CosmeticsRowWithOptionText';
import { SelectedContents } from './SelectedContents';
import type { PickerTabProps } from './useSelection';

const PAGE_SIZE = 20;

const useFavoriteReader = () =>
  usePaginationQuery(async (page) => {
    const rows = await rowsOf(loadLikeCosmetics(page, PAGE_SIZE, getUserId()));
    // A short page is the last one. With exactly 40 saved, pages 1 and 2 are full and an empty
    // page 3 ends the list.
    return { response: rows.map(convertToCosmeticsFromMyZZim), isEnd: rows.length < PAGE_SIZE };
  });

/** The saved cosmetics, one row a shade. */
export function Favorite({
  selectedCosmetics,
  selectedContents,
  onAddItem,
  onDeleteItem,
  unselectedItem,
}: PickerTabProps) {
  const saved = useFavoriteReader();
  // Removing needs just the id, while adding passes the whole record and 'wish' as its source.
  const press = useCallback(
    (contents: LegacyCosmetics, isSelected: boolean) =>
      isSelected ? onDeleteItem(contents.id) : onAddItem({ type: 'Cosmetics', contents }, 'wish'),
    [onAddItem, onDeleteItem],
  );

  // `extraData` makes the list redraw its rows when the selection changes, since `data` itself
  // stays the same. Rows are compared by the full id, so picking one shade leaves the others
  // unchecked.
  return (
    <View style={layout.flex}>
      <SelectedContents selectedContents={selectedContents} unselectedItem={unselectedItem} />
      <RecyclingList
        pages={saved}
        data={saved.data}
        extraData={selectedCosmetics}
        keyExtractor={({ id }) => keyOfCosmetic(id)}
        renderItem={({ item }) => (
          <CosmeticsRowWithOptionText
            cosmetics={item}
            isSelected={selectedCosmetics.some((id) => isSameCosmetic(id, item.id))}
            onClickAdd={press}
          />
        )}
        ListEmptyComponent={<EmptyZZimProduct loading={false} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottomSpace }}
      />
    </View>
  );
}
