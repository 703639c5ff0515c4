/*
 * Loads the picture of an event and, once there is one, hands back a function that shares the
 * event with it. Until then callers get undefined, so they can tell from the return value whether
 * sharing is possible.
 */
import { logEvent } from '@/api/logging/analytics';
import { loadEventResult } from '@/api/rest/events';
import { previewFactories, sharePreview } from '@/shared/links';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { getEventDetailShareImageUri } from '@/store/urls/content';

async function loadEventDetail(idx: number | string) {
  // The id may be text or a number: '42' and 42 both ask for event 42. An answer without a picture
  // ends as null.
  const picture = (await loadEventResult(Number.parseInt(String(idx), 10)))?.response?.mimg;
  return picture ? getEventDetailShareImageUri(picture) : null;
}

/** What shares an event; nothing for one without a picture to share it with. */
export function useEventShare(idx: number | string | undefined, title = '') {
  // The second argument is false for a missing, empty or 0 id, and the id as text otherwise.
  const { data: shareImageUrl } = useLoad(() => loadEventDetail(idx ?? ''), Boolean(idx) && String(idx));
  const share = useSingleRunCallback((id: number | string, picture: string) =>
    sharePreview(title, previewFactories.eventDetail(id, picture, title), {
      onMade: () => logEvent('share_all', { event_id: id, event_name: title }),
    }),
  );
  return idx && shareImageUrl ? () => void share(idx, shareImageUrl) : undefined;
}
