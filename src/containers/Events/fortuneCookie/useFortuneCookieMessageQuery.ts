import { logEvent } from '@/api/logging/analytics';
import { apiV4Client, problemOf } from '@/api/v4';
import { usePopup } from '@/components/Popup';
import { useFortuneCookieHistory, type FortuneCookieHistory } from '@/entities/event/fortuneCookieHistory';
import { isToday } from '@/store/dates';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';

/** Analytics knows every cookie event as the first one. */
export const cookieLog = { event_id: '491', event_name: '오늘의 행운 충전, 포춘쿠키🍀' };

type Message = { messageIdx?: number | null; message?: string; createDate: string };

async function fetchFortuneCookieMessage(eventIdx: number): Promise<FortuneCookieHistory> {
  const { data } = await apiV4Client.get<{ data?: Message }>('/fortune-cookie', { eventIdx });
  if (typeof data?.messageIdx !== 'number' || !data.message) throw new Error(t('error/share'));
  return {
    fortuneCookieIdx: eventIdx,
    messageIdx: data.messageIdx,
    message: data.message,
    createDate: new Date(data.createDate),
    like: false,
  };
}

const FAVORITE_REST = 500;
let favoriteTimer: ReturnType<typeof setTimeout> | undefined;

/** Of a series of presses only the last is sent, also when the page has been left by then. */
function updateFortuneCookieFavorite(favorite: { messageIdx: number; eventIdx: number; favorite: number }) {
  const body = { ...favorite, userIdx: getUserId() };
  clearTimeout(favoriteTimer);
  favoriteTimer = setTimeout(
    () => void apiV4Client.post('/fortune-cookie/favorite', body).catch(() => undefined),
    FAVORITE_REST,
  );
}

/** Today's message of a cookie event, which the phone keeps, and the draw that brings it. */
export function useFortuneCookieMessageQuery(eventIdx: number, onDrawn: () => void) {
  const popup = usePopup();
  const [history, setHistory] = useFortuneCookieHistory();
  const message = history?.fortuneCookieIdx === eventIdx && isToday(history.createDate) ? history : undefined;

  function dismissFailure() {
    popup.hide();
    setHistory((stored) => (isToday(stored?.createDate) ? stored : undefined));
  }

  const [loading, requestFortuneCookieMessage] = useBusyCallback(async () => {
    if (message) return;
    try {
      setHistory(await fetchFortuneCookieMessage(eventIdx));
      onDrawn();
      logEvent('Event_click_apply', cookieLog);
    } catch (error) {
      popup.show({ title: problemOf(error), onConfirm: dismissFailure });
    }
  });

  function setLike(like: boolean) {
    if (!message) return;
    setHistory({ ...message, like });
    updateFortuneCookieFavorite({ messageIdx: message.messageIdx, eventIdx, favorite: Number(like) });
  }

  return { message, loading, requestFortuneCookieMessage, setLike };
}
