import { settings } from '@/config/settings';
import { csvToArray } from '@/store/utils/parse';

/** Members who wear the partner badge without a partner account. */
export const whiteList: readonly number[] = csvToArray(settings.WHITE_LIST).map(Number);

export const isWhiteListUser = (userId: number | string) => whiteList.includes(Number(userId));
