/*
 * Runs one kind of liked list for a screen: rows in pages, their count, the ticks of edit mode and
 * the removal of what is ticked. The given kind supplies the loader, the ids and the page size, so
 * nothing here depends on a row type. Control runs in a circle: a removal switches edit mode off,
 * the selection answers with a higher round, and the effect on that round asks for rows and count.
 */
import { useEffect, useEffectEvent } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { deleteLike, rowsOf } from '@/api/rest';
import { likesKey } from '@/entities/like/keys';
import { useBusy } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { getUserId } from '@/store/session';
import { byKey, useSelection, type Editing } from '../lists/editing';
import { removeAll } from '../lists/unlike';
import { usePages } from '../lists/usePages';
import type { LikedKind } from './kinds';

/** The rows and their count, which load anew each time edit mode ends. */
export function useLikedList<Row>(kind: LikedKind<Row>, { editMode, setEditMode }: Editing) {
  const { code, idsOf, errorTitle } = kind;
  const userId = getUserId();
  // Ids 3 and 7 give '3_7'; the same ids address the row in deleteLike.
  const keyOf = (row: Row) => idsOf(row).join('_');
  const selection = useSelection(editMode, byKey(keyOf));
  const [isDeleting, whileBusy] = useBusy();

  const list = usePages(kind.pageSize, (page, size) => rowsOf(kind.load(page, size, userId)), {
    queryKey: likesKey(code, userId, 'rows'),
  });
  const count = useLoad(
    () => needed(graphqlApi.countLikes(code, userId)),
    true,
    likesKey(code, userId, 'count'),
  );

  const reload = useEffectEvent(() => {
    // After a removal it is on its way.
    if (!list.refreshLoading) void list.reload();
    count.retry();
  });
  // The round starts at 0, so mounting doesn't load a second time.
  useEffect(() => {
    if (selection.round > 0) reload();
  }, [selection.round]);

  const onClickUnLikeButton = () =>
    whileBusy(async () => {
      // Refused rows don't stop the next step: removeAll reports them itself, and edit mode ends
      // all the same.
      await removeAll(selection.selected, {
        send: (row) => deleteLike(...idsOf(row), userId, code),
        onRemoved: kind.onRemoved,
        outdates: likesKey(code, userId),
        errorTitle,
      });
      setEditMode(false);
    });

  // While there is no count, the number of loaded rows stands in, but only once the last page is
  // there, as a partial length would be too low.
  return {
    list,
    keyOf,
    selection,
    isDeleting,
    header: {
      listCount: count.data ?? (list.isEnded ? list.data?.length : undefined),
      editMode,
      onClickEdit: () => setEditMode(true),
    },
    bar: { selectedItem: selection.selected, onClickSelectedReset: selection.clear, onClickUnLikeButton },
  };
}
