import { useCallback } from 'react';
import { View } from 'react-native';
import { loadProfile, rowsOf } from '@/api/rest';
import { RecyclingList } from '@/components/RecyclingList';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { bottomSpace, layout } from '@/theme';
import { EmptyZZimProduct } from '../cosmetic/EmptyZZimProduct';
import { convertToCosmeticsFromMyZZim } from '../cosmetic/legacy';
import type { LegacyCosmetics, LikedCosmeticsRow } from '../cosmetic/record';
import { CosmeticsRowWithOptionText } from './CosmeticsRowWithOptionText';
import { SelectedContents } from './SelectedContents';
import { isSameShade } from './selection';
import type { PickerTabProps } from './useSelection';

const PAGE_SIZE = 20;
const EVERY_FOLDER = 99999;

const useFavoriteReader = () =>
  usePaginationQuery(async (page) => {
    const rows = await rowsOf<unknown>(
      dispatchStore(loadProfile(page, PAGE_SIZE, getUserId(), 'C', EVERY_FOLDER, '')),
    );
    return {
      response: (rows as LikedCosmeticsRow[]).map(convertToCosmeticsFromMyZZim),
      isEnd: rows.length < PAGE_SIZE,
    };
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
  const press = useCallback(
    (contents: LegacyCosmetics, isSelected: boolean) =>
      isSelected ? onDeleteItem(contents.id) : onAddItem({ type: 'Cosmetics', contents }, 'wish'),
    [onAddItem, onDeleteItem],
  );

  return (
    <View style={layout.flex}>
      <SelectedContents selectedContents={selectedContents} unselectedItem={unselectedItem} />
      <RecyclingList
        pages={saved}
        data={saved.data}
        extraData={selectedCosmetics}
        keyExtractor={({ id }) => `${id.shopId}_${id.goodsNo}_${id.option}`}
        renderItem={({ item }) => (
          <CosmeticsRowWithOptionText
            cosmetics={item}
            isSelected={selectedCosmetics.some((id) => isSameShade(id, item.id))}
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
