import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import { deleteLike } from '@/api/rest';
import type { SheetHandle } from '@/components/Sheet';
import { cosmeticHearts } from '@/entities/cosmetic/hearts';
import { toCosmeticsFromLikeCosmetics, type Cosmetics } from '@/entities/cosmetic/record';
import { readSavedCosmetics } from '@/entities/saved/folders';
import { selectedTabApiCode } from '@/entities/saved/kinds';
import { alreadyClickCosmeticItem, filterDeletedItemWithParameter } from '@/entities/saved/selection';
import { showShortToast } from '@/shared/toasts';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { useSelection, type Editing } from '../lists/editing';
import { removeAll } from '../lists/unlike';
import { useBusy } from '@/store/hooks/useBusy';
import { usePages } from '../lists/usePages';

const SHEET_CLOSING = 500;

/** The cosmetics of one folder, and what editing does to them. `onChange` follows every try, failed or not. */
export function useFolderContents(
  userId: number,
  shown: number,
  { editMode, setEditMode }: Editing,
  onChange: () => void,
) {
  const picker = useRef<SheetHandle>(null);
  const [isBusy, whileBusy] = useBusy();
  const selection = useSelection<Cosmetics>(editMode, {
    holds: alreadyClickCosmeticItem,
    without: filterDeletedItemWithParameter,
  });
  const list = usePages(
    30,
    async (page, size) =>
      (await readSavedCosmetics(page, size, userId, shown)).map(toCosmeticsFromLikeCosmetics),
    { refresh: useIsFocused() },
  );

  function reload() {
    void list.reload();
    onChange();
  }

  function finish(toast: string) {
    setEditMode(false);
    showShortToast(t(toast));
  }

  const onClickUnLikeButton = () =>
    whileBusy(async () => {
      const kept = await removeAll(
        selection.selected,
        ({ id, chasu }) => deleteLike(id.shopId, id.goodsNo, userId, selectedTabApiCode.cosmetics, chasu),
        ({ id, chasu = 0 }) => cosmeticHearts.set({ ...id, chasu, isLike: true }, false),
      );
      reload();
      if (kept.length > 0) selection.setSelected(kept);
      else finish('delete/folder/cosmetics');
    });

  function handleClickSelectedItemMoveFolder(folder: number) {
    if (folder === shown) return;
    whileBusy(async () => {
      const answers = await Promise.all(
        selection.selected.map(({ id, chasu = 0 }) =>
          graphqlApi.addToGoodsLikeFolder(id.shopId, id.goodsNo, chasu, folder),
        ),
      );
      if (answers.some((answer) => typeof answer !== 'number')) return;
      picker.current?.close();
      reload();
      await yieldFor(SHEET_CLOSING);
      finish('cosmeticMoveToFolder');
    });
  }

  return { list, selection, picker, isBusy, onClickUnLikeButton, handleClickSelectedItemMoveFolder };
}
