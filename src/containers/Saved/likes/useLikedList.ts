import { graphqlApi, needed } from '@/api/graphql';
import { deleteLike, rowsOf } from '@/api/rest';
import { useLoad } from '@/store/hooks/useLoad';
import { getUserId } from '@/store/session';
import { byKey, useSelection, type Editing } from '../lists/editing';
import { removeAll } from '../lists/unlike';
import { useBusy } from '@/store/hooks/useBusy';
import { usePages } from '../lists/usePages';
import type { LikedKind } from './kinds';

/** The rows and their count load anew each time edit mode ends, and when `refresh` turns true. */
export function useLikedList<Row>(kind: LikedKind<Row>, { editMode, setEditMode }: Editing, refresh = true) {
  const { code, idsOf } = kind;
  const userId = getUserId();
  const keyOf = (row: Row) => idsOf(row).join('_');
  const selection = useSelection(editMode, byKey(keyOf));
  const [isDeleting, whileBusy] = useBusy();

  const list = usePages(kind.pageSize, (page, size) => rowsOf(kind.load(page, size, userId)), {
    refresh,
    revision: selection.round,
  });
  const fetchListCount = () => needed(graphqlApi.countLikes(code, userId));
  const count = useLoad(fetchListCount, String(selection.round));

  const onClickUnLikeButton = () =>
    whileBusy(async () => {
      await removeAll(
        selection.selected,
        (row) => deleteLike(...idsOf(row), userId, code),
        kind.onRemoved,
        kind.errorTitle,
      );
      setEditMode(false);
    });

  function retry() {
    list.retry();
    if (count.hasFailed) count.retry();
  }

  return {
    list: { ...list, retry },
    keyOf,
    selection,
    isDeleting,
    header: { listCount: count.latest, editMode, onClickEdit: () => setEditMode(true) },
    bar: { selectedItem: selection.selected, onClickSelectedReset: selection.clear, onClickUnLikeButton },
  };
}
