/*
 * Describes the folders of saved cosmetics and reads a page of what one of them holds. The default
 * folder gets its name from the app's texts, not from its record.
 */
import { loadProfile, rowsOf } from '@/api/rest';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { likesKey } from '../like/keys';
import { selectedTabType } from './kinds';

export interface Folder {
  folder: number;
  name: string;
  count: number;
  icon?: number | string | null;
}

/** Everybody has this one, and a new heart goes into it. */
export const DEFAULT_FOLDER = 0;
export const ALL_FOLDERS = 99_999;

export const foldersKey = (userId: number) => likesKey('C', userId, 'folders');

/**
 * A function, so that the name is looked up at each call and not once while the module loads.
 */
export const defaultFolder = (): Folder => ({
  count: 0,
  folder: DEFAULT_FOLDER,
  icon: 0,
  name: t('defaultFolderName'),
});

/**
 * For folder 0 the stored name is ignored, whatever it says.
 */
export const folderNameOf = ({ folder, name }: Folder) =>
  folder === DEFAULT_FOLDER ? t('defaultFolderName') : name;

export const readSavedCosmetics = (page: number, size: number, userId: number, folder: number) =>
  rowsOf(dispatchStore(loadProfile(page, size, userId, selectedTabType.cosmetics, folder)));
