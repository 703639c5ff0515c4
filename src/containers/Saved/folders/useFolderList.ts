import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { graphqlApi, succeeded } from '@/api/graphql';
import type { Folder } from '@/entities/saved/folders';
import { showAlert } from '@/platform/alert';
import { toastForPress } from '@/shared/toasts';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { t } from '@/store/texts';
import { useBusy } from '@/store/hooks/useBusy';
import { logFolderEdit, ownFolders } from './rules';

async function fetchFolderList() {
  const all = await graphqlApi.listGoodsLikeFolder();
  return all && ownFolders(all);
}

/** The person's folders in the order on the screen. One that was not saved lasts until the next reading. */
export function useFolderList() {
  const [isBusy, whileBusy] = useBusy();
  const { data: saved, hasFailed, reload } = useFreshRead(fetchFolderList, useIsFocused() && !isBusy);
  const [dragged, setDragged] = useState<{ from?: Folder[]; rows: Folder[] }>();
  const folders = dragged && dragged.from === saved ? dragged.rows : saved;

  const deleteFolder = ({ folder, name }: Folder) =>
    whileBusy(async () => {
      const toast = toastForPress();
      if (!(((await graphqlApi.deleteGoodsLikeFolder(folder)) ?? 0) > 0)) return;
      toast(t('toast/success/deleteFolder'));
      logFolderEdit((folders?.length ?? 1) - 1, name);
    });

  return {
    folders,
    hasFailed,
    reload,
    isBusy,
    isReordered: !!folders?.some(({ folder }, place) => folder !== saved?.[place]?.folder),
    handleDragEnd: (rows: Folder[]) => setDragged({ from: saved, rows }),
    handleClickDeleteFolder: (one: Folder) =>
      showAlert(t('alert/delete/folder/title', one.name), t('alert/delete/folder/desc'), [
        { text: t('delete'), onPress: () => deleteFolder(one) },
        { text: t('cancel'), style: 'cancel' },
      ]),
    onClickSortedFolder: () =>
      whileBusy(async () => {
        const toast = toastForPress();
        const answer = await graphqlApi.updateGoodsLikeFolderOrders(
          folders?.map(({ folder }) => folder) ?? [],
        );
        if (succeeded(answer)) toast(t('toast/save/folder'));
      }),
  };
}
