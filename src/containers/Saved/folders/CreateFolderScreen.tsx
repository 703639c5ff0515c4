import { graphqlApi } from '@/api/graphql';
import type { ScreenProps } from '@/components/screens';
import { stickerAction } from '@/entities/mission/stickers';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { t } from '@/store/texts';
import { changeFolders, logFolderEdit } from './edit';
import { FolderNameForm } from './FolderNameForm';

export default function CreateFolder({ route }: ScreenProps<'CreateFolder'>) {
  async function create(name: string) {
    const toast = toastForPress();
    const isMade = ((await changeFolders(graphqlApi.createGoodsLikeFolder(name, route.key))) ?? 0) > 0;
    if (isMade) {
      toast(t('toast/create/folder'));
      logFolderEdit((route.params?.folders ?? 0) + 1, name);
      void stickerAction('myqiv_new_folder');
    } else toastRefusal(t('createFolder/fail'));
    return isMade;
  }
  return <FolderNameForm title="createFolder" updateFolderName={create} />;
}
