import { loadProfile, rowsOf } from '@/api/rest';
import { dispatchStore } from '@/store/rootStore';

/** The data type under which a profile lists each kind of saved thing. */
const selectedTabType = { cosmetics: 'C', brand: 'F', creator: 'E' } as const;

export const ALL_FOLDERS = 99_999;

export const readSavedCosmetics = (page: number, size: number, userId: number, folder: number) =>
  rowsOf(dispatchStore(loadProfile(page, size, userId, selectedTabType.cosmetics, folder)));
