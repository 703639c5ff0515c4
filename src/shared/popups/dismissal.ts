import { isToday } from '@/store/dates';
import { retriveData, storeData } from '@/store/storage';

export const MATCHING_POPUP_KEY = '_MatchingFullPopup';

/** Whether the matching-discount popup was put away today. Who can't be asked is not bothered. */
export async function isClickedToday(): Promise<boolean> {
  const time = await retriveData<number>(MATCHING_POPUP_KEY);
  return time === undefined || (time !== null && isToday(new Date(time)));
}

export const updateClickDate = () => storeData(MATCHING_POPUP_KEY, Date.now());
