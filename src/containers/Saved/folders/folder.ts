import { likesKey } from '@/entities/like/keys';
import { t } from '@/store/texts';

export interface Folder {
  folder: number;
  name: string;
  count: number;
  icon?: number | string | null;
}

/** Everybody has this one, and a new heart goes into it. */
export const DEFAULT_FOLDER = 0;

export const foldersKey = (userId: number) => likesKey('C', userId, 'folders');

export const defaultFolder = (): Folder => ({
  count: 0,
  folder: DEFAULT_FOLDER,
  icon: 0,
  name: t('defaultFolderName'),
});

export const folderNameOf = ({ folder, name }: Folder) =>
  folder === DEFAULT_FOLDER ? t('defaultFolderName') : name;

/** Those that a person made, and may rename, move and delete. */
export const ownFolders = (all: readonly Folder[]) => all.filter(({ folder }) => folder !== DEFAULT_FOLDER);
