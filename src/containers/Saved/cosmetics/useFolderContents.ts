/*
 * Reads one folder's saved cosmetics page by page and carries out the two edits on the ticked
 * ones: letting them go and moving them to another folder. Both edits run under the same
 * `whileBusy` and end by putting what did not go through back into the selection. While something
 * is left there, edit mode stays on and another press takes up just those; when nothing is left,
 * edit mode ends and a toast follows.
 */
import { useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import { deleteLike, loadLikeCosmetics, rowsOf } from '@/api/rest';
import type { SheetHandle } from '@/components/Sheet';
import { cosmeticHearts } from '@/entities/cosmetic/hearts';
import { toCosmeticsFromLikeCosmetics, type Cosmetics } from '@/entities/cosmetic/record';
import { likesKey } from '@/entities/like/keys';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { useBusy } from '@/store/hooks/useBusy';
import { outdate } from '@/store/queryCache';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { selectedTabApiCode } from '../likes/kinds';
import { useSelection, type Editing } from '../lists/editing';
import { alreadyClickCosmeticItem, filterDeletedItemWithParameter } from '../lists/selection';
import { removeAll } from '../lists/unlike';
import { usePages } from '../lists/usePages';

const SHEET_CLOSING = 500;

/** The cosmetics of one folder, and what editing does to them. */
export function useFolderContents(userId: number, shown: number, { editMode, setEditMode }: Editing) {
  const picker = useRef<SheetHandle>(null);
  const [isBusy, whileBusy] = useBusy();
  const list = usePages(
    30,
    async (page, size) =>
      (await rowsOf(loadLikeCosmetics(page, size, userId, shown))).map(toCosmeticsFromLikeCosmetics),
    { queryKey: likesKey('C', userId, 'folder', shown) },
  );
  const selection = useSelection<Cosmetics>(
    editMode,
    { holds: alreadyClickCosmeticItem, without: filterDeletedItemWithParameter },
    list.data,
  );

  const onClickUnLikeButton = () =>
    whileBusy(async () => {
      const toast = toastForPress();
      const kept = await removeAll(selection.selected, {
        send: ({ id }) => deleteLike(id.shopId, id.goodsNo, userId, selectedTabApiCode.cosmetics, id.chasu),
        onRemoved: ({ id }) => cosmeticHearts.set({ ...id, isLike: true }, false),
        outdates: likesKey('C', userId),
      });
      // The rows handed back as kept stay ticked, so the same button tries them again.
      selection.setSelected(kept);
      if (kept.length > 0) return;
      setEditMode(false);
      toast(t('delete/folder/cosmetics'));
    });

  function handleClickSelectedItemMoveFolder(folder: number) {
    // The folder on the screen holds these rows already, so choosing it sends nothing.
    if (folder === shown) return;
    whileBusy(async () => {
      const toast = toastForPress();
      const { selected } = selection;
      const answers = await Promise.all(
        selected.map(({ id }) => graphqlApi.addToGoodsLikeFolder(id.shopId, id.goodsNo, id.chasu, folder)),
      );
      void outdate(likesKey('C', userId));
      // `Promise.all` keeps the order of the requests, so an answer belongs to the row at the same
      // place. With three rows ticked and no number for the second, only the second stays ticked.
      const left = selected.filter((_, place) => typeof answers[place] !== 'number');
      selection.setSelected(left);
      if (left.length > 0) {
        toastRefusal();
        return;
      }
      picker.current?.close();
      // The picker gets this pause to close before edit mode ends and the screen beneath it
      // changes.
      await yieldFor(SHEET_CLOSING);
      setEditMode(false);
      toast(t('cosmeticMoveToFolder'));
    });
  }

  return { list, selection, picker, isBusy, onClickUnLikeButton, handleClickSelectedItemMoveFolder };
}
