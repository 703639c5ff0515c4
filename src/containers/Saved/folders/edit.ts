import { useNavigation } from '@react-navigation/native';
import { logEvent } from '@/api/logging/analytics';
import { likesKey } from '@/entities/like/keys';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { outdate } from '@/store/queryCache';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';

/** Besides the default folder. */
const MOST_FOLDERS = 29;

/** Sends a change of the folders. The lists of saved cosmetics follow, also when it failed: it may be done all the same. */
export async function changeFolders<Answer>(request: Promise<Answer>) {
  const answer = await request;
  void outdate(likesKey('C'));
  return answer;
}

export const logFolderEdit = (count: number, name: string) =>
  logEvent('Save_edit_folder', { folder_count: count, folder_name: name });

export function useAddFolder(folders: number) {
  const navigation = useNavigation();
  return useDebouncedPress(() =>
    folders >= MOST_FOLDERS
      ? alertWithOK('', t('create/folder/limit'))
      : navigation.navigate('CreateFolder', { folders }),
  );
}
