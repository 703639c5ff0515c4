/*
 * Holds the folder list behind the edit screen: the saved order as it was read, an unsaved order
 * laid over it after a drag, and the requests that delete a folder or save the order. Both
 * requests share one `isBusy` and mark the saved lists as outdated.
 */
import { useState } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { likesKey } from '@/entities/like/keys';
import { showAlert } from '@/platform/alert';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { useBusy } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { outdate } from '@/store/queryCache';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { changeFolders, logFolderEdit } from './edit';
import { foldersKey, ownFolders, type Folder } from './folder';

/** The person's folders in the order on the screen. One that was not saved lasts until the next reading. */
export function useFolderList() {
  const [isBusy, whileBusy] = useBusy();
  const userId = getUserId();
  const {
    data: all,
    hasFailed,
    retry,
  } = useLoad(() => needed(graphqlApi.listGoodsLikeFolder(userId)), !isBusy, foldersKey(userId));
  // The default folder is left out here, so it is neither drawn, counted nor sent with the order.
  const saved = all && ownFolders(all);
  const [dragged, setDragged] = useState<{ from?: Folder[]; rows: Folder[] }>();
  // Compared by identity: once a reading brings a new array, the dragged order no longer belongs
  // to it and the saved one shows again.
  const folders = dragged && dragged.from === all ? dragged.rows : saved;

  const deleteFolder = ({ folder, name }: Folder) =>
    whileBusy(async () => {
      const toast = toastForPress();
      const isDeleted = ((await changeFolders(graphqlApi.deleteGoodsLikeFolder(folder))) ?? 0) > 0;
      if (!isDeleted) {
        toastRefusal();
        return;
      }
      toast(t('toast/success/deleteFolder'));
      // `folders` is still the list from the time of the press, with the deleted one in it: 5
      // folders are logged as 4.
      logFolderEdit((folders?.length ?? 1) - 1, name);
    });

  // `isReordered` compares place by place. Saved as 3, 5, 8 and dragged to 5, 3, 8 it is true;
  // dragged back it is false again.
  return {
    folders,
    hasFailed,
    retry,
    isBusy,
    isReordered: !!folders?.some(({ folder }, place) => folder !== saved?.[place]?.folder),
    handleDragEnd: (rows: Folder[]) => setDragged({ from: all, rows }),
    handleClickDeleteFolder: (one: Folder) =>
      showAlert(t('alert/delete/folder/title', one.name), t('alert/delete/folder/desc'), [
        { text: t('delete'), onPress: () => deleteFolder(one) },
        { text: t('cancel'), style: 'cancel' },
      ]),
    onClickSortedFolder: () =>
      whileBusy(async () => {
        const toast = toastForPress();
        const isSaved = await graphqlApi.updateGoodsLikeFolderOrders(
          folders?.map(({ folder }) => folder) ?? [],
        );
        // A refused order stays on the screen, to be saved again.
        if (!isSaved) {
          toastRefusal();
          return;
        }
        void outdate(likesKey('C'));
        toast(t('toast/save/folder'));
      }),
  };
}
