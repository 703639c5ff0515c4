/*
 * Makes a new folder from the name typed into the form, and copes with a create whose answer never
 * came. The next try then looks for that folder first and renames it if it is there, so one visit
 * does not leave two folders behind.
 */
import { useRef } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import type { ScreenProps } from '@/components/screens';
import { stickerAction } from '@/entities/mission/stickers';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { t } from '@/store/texts';
import { changeFolders, logFolderEdit } from './edit';
import { ownFolders } from './folder';
import { FolderNameForm } from './FolderNameForm';

export default function CreateFolder({ route }: ScreenProps<'CreateFolder'>) {
  // The route's key stays the same as long as this screen is open, so each create sent from here
  // carries the same one.
  const { key, params: { folders = 0 } = {} } = route;
  /** The name that was sent last and has no answer. */
  const lost = useRef<string>(undefined);

  /** After a missing answer the folder may be there: then another one is in the list. */
  async function findLost(name: string) {
    if (lost.current === undefined) return undefined;
    const known = ownFolders(await needed(graphqlApi.listGoodsLikeFolder()));
    // With 3 folders on arrival, a list of 4 is searched by name, while a list of 3 means that
    // nothing was added.
    return known.length > folders
      ? known.find((one) => one.name === name || one.name === lost.current)
      : undefined;
  }

  async function make(name: string) {
    const there = await findLost(name);
    if (there?.name === name) return true;
    const answer = await changeFolders(
      there
        ? graphqlApi.renameGoodsLikeFolder(there.folder, name)
        : graphqlApi.createGoodsLikeFolder(name, key),
    );
    // An answer of 0 is a refusal and clears the name; only `undefined` leaves the outcome open.
    if (!there) lost.current = answer === undefined ? name : undefined;
    return (answer ?? 0) > 0;
  }

  async function create(name: string) {
    const toast = toastForPress();
    const isMade = await make(name).catch(() => false);
    if (isMade) {
      toast(t('toast/create/folder'));
      logFolderEdit(folders + 1, name);
      void stickerAction('myqiv_new_folder');
    } else toastRefusal(t('createFolder/fail'));
    return isMade;
  }
  return <FolderNameForm title="createFolder" updateFolderName={create} />;
}
