/*
 * Carries out the scrap and share buttons of a video. A scrap goes through the shared `videoLikes`
 * switch, whose outcome decides on log and toast; a share builds a preview and logs once it is
 * made.
 */
import type { VideoRow } from '@/api/endpoints/videos';
import { logEvent } from '@/api/logging/analytics';
import { videoLikes } from '@/entities/like/switches';
import { previewFactories, sharePreview } from '@/shared/links';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { getCurrentRouteName } from '@/store/navigation';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { getYoutubeThumbnailDefaultUrl } from '@/store/urls/content';
import { movKey, type VideoDetailParams, type VideoId } from './model';

const CALLBACK_DELAY = 300;

/**
 * `me` goes through `Number`, so 1 and '1' both count as scrapped.
 */
export const scrapOf = ({ memId, movId }: VideoId, video: VideoRow) => ({
  memId,
  movId,
  isLike: Number(video.me) === 1,
  record: video,
});

export function toggleScrap({ item, callbacklike }: VideoDetailParams, video: VideoRow) {
  // Read before the press, while the switch still has its old state. A refusal is worded as
  // already scrapped only if this press meant to add.
  const isScrapping = !videoLikes.get(scrapOf(item, video));
  const toast = toastForPress();
  const place = getCurrentRouteName().currentRouteName;
  videoLikes.press(scrapOf(item, video), {
    onTaken(isOn) {
      if (!isOn) return;
      logEvent('wish_video', { mov_id: movKey(item), place, mov_name: video.title, ce_name: 'wish_video' });
      toast(t('toast/scrap'));
    },
    onRefused: () => toastRefusal(isScrapping ? t('toast/alreadyScraped') : undefined),
  });
  // Waits for neither outcome: it runs 300 ms after the press, even if the scrap is refused.
  if (callbacklike) setTimeout(callbacklike, CALLBACK_DELAY);
}

export async function showSharePopup(id: VideoId, { url, title, nm }: VideoRow) {
  const preview = previewFactories.video(id.memId, id.movId, getYoutubeThumbnailDefaultUrl(url), title, nm);
  await sharePreview(title, preview, {
    hasCard: true,
    onMade: () => logEvent('share_all', { user_id: String(getUserId()), mov_id: movKey(id), type: 'Video' }),
  });
}
