import { isToday } from '@/store/dates';
import { retriveData, storeData } from '@/store/storage';

const KEY = '_MatchingFullPopup';

/** Whether the matching-discount popup was put away today. Who can't be asked is not bothered. */
export async function isClickedToday(): Promise<boolean> {
  const time = await retriveData<number>(KEY);
  return time === undefined || (time !== null && isToday(new Date(time)));
}

export const updateClickDate = () => storeData(KEY, Date.now());
