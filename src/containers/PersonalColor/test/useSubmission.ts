/*
 * Sends the last step's picks, lets a failed save be asked about again, and opens the report once
 * the save is done.
 */
import { useState } from 'react';
import { resultsChanged } from '@/entities/matching/changes';
import { stickerAction } from '@/entities/mission/stickers';
import { submit } from '@/entities/personalColor/client';
import { showShortToast } from '@/shared/toasts';
import { untilDone } from '@/shared/untilDone';
import { useAfter } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';

const question = {
  title: 'personalColor/notSaved/title',
  message: 'personalColor/notSaved/kept',
  giveUp: 'personalColor/stopPopup/stop',
  later: 'later',
  again: 'system/retry',
};

/** Saves a finished test, also when this screen was left, and then puts its report in the screen's place. */
export function useSubmission() {
  const screen = useScreen();
  const [isSaved, setSaved] = useState(false);
  // Waits for `isSaved`, so the delay counts from the finished save and not from the last pick.
  useAfter(4000, () => screen.replace('PersonalColorResult'), isSaved);

  return async (picks: number[]) => {
    const [, saved] = await submit(picks, (save) => untilDone(save, question, () => screen.goBack()));
    // Without a save there is no sticker, no change notice and no report.
    if (!saved) return;
    void stickerAction('personal_color_match');
    resultsChanged('personal_color');
    // A closed screen can't be replaced, so a toast tells of the result instead.
    if (screen.isClosed()) showShortToast(t('personalColor/saved'));
    else setSaved(true);
  };
}
