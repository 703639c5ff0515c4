import { retriveData, storeData } from './index';

export const RANK_KEY = 'rankConditions';

/** Which hints of the rankings this device has already seen. */
export interface RankConditions {
  /** The sign-in that wrote the record had just made the account. */
  isNewUser?: boolean;
  isPressNewTab?: boolean;
  isPressSkinTypeTab?: boolean;
  isShowTutorial?: boolean;
  isShowMotionExample?: boolean;
}

/** Starts the record over for a new account, and where there is none. */
export async function manageStorageRankInfo({ isNewUser }: { isNewUser: boolean }): Promise<void> {
  const known = await retriveData<RankConditions>(RANK_KEY);
  if (!isNewUser && Object.keys(known ?? {}).length > 0) return;
  const fresh: RankConditions = {
    isNewUser,
    isPressNewTab: isNewUser,
    isShowTutorial: false,
    isShowMotionExample: false,
  };
  await storeData(RANK_KEY, fresh);
}
