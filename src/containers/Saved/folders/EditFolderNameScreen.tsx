/*
 * Renames an existing folder through the shared name form, which stays open when `rename` gives
 * back false.
 */
import { graphqlApi } from '@/api/graphql';
import type { ScreenProps } from '@/components/screens';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { t } from '@/store/texts';
import { changeFolders, logFolderEdit } from './edit';
import { FolderNameForm } from './FolderNameForm';

export default function EditFolderName({ route }: ScreenProps<'EditFolderName'>) {
  const { folder = 0, name: initialName = '', folders = 0 } = route.params ?? {};
  async function rename(name: string) {
    const toast = toastForPress();
    // A missing answer counts as 0 and so as a refusal: the name can be sent again, and nothing is
    // logged for it.
    const isRenamed = ((await changeFolders(graphqlApi.renameGoodsLikeFolder(folder, name))) ?? 0) > 0;
    if (isRenamed) {
      logFolderEdit(folders, name);
      toast(t('toast/edit/folder'));
    } else toastRefusal(t('alertError'));
    return isRenamed;
  }
  return <FolderNameForm title="changeFolderName" initialName={initialName} updateFolderName={rename} />;
}
