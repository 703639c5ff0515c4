/*
 * Downloads a small settings file and, if it says so, shows its text as an alert.
 */
import { useEffect } from 'react';
import { downloadJson } from '@/api/files';
import { isJudge } from '@/config/environment';
import { GlobalAlert } from '@/store/buses/globalAlert';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { getPointNoticeUri } from '@/store/urls/content';

type PointNoticeSettings = { show?: boolean; content?: string[] };

async function showGlobalNotificationAlert(isStillThere: () => boolean) {
  if (isJudge()) return;
  const notice = await downloadJson<PointNoticeSettings>(getPointNoticeUri());
  // The download takes time, so the screen is asked again here; otherwise the alert could come up
  // over another screen. The content is a list of lines.
  if (notice?.show && isStillThere()) GlobalAlert.alert('', notice.content?.join('\n'), { text: t('ok') });
}

/** What the operators have to say about points, once as a screen opens. */
export function usePointNotice() {
  const screen = useScreen();
  // void drops the promise, as an effect may return nothing but a cleanup function.
  useEffect(() => void showGlobalNotificationAlert(screen.isShown), [screen]);
}
