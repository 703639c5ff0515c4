/*
 * Gets today's fortune-cookie message and keeps it, together with its like, in the stored history.
 * A draw fetches the message, stores it and then tells the page through onDrawn; a failure ends in
 * a popup instead. Likes run through a switch shared by the whole module, and the side on which it
 * stands is copied back into the history after a press and after a refusal.
 */
import type { Id } from '@/api/endpoints/shapes';
import { logEvent } from '@/api/logging/analytics';
import { apiV4Client, problemOf } from '@/api/v4';
import { usePopup } from '@/components/Popup';
import { useFortuneCookieHistory, type FortuneCookieHistory } from '@/entities/event/fortuneCookieHistory';
import { toastRefusal } from '@/shared/toasts';
import { isToday } from '@/store/dates';
import { createSwitch } from '@/store/hooks/switch';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';

/** Analytics knows every cookie event as the first one. */
export const cookieLog = { event_id: '491', event_name: '오늘의 행운 충전, 포춘쿠키🍀' };

type Message = { messageIdx?: Id | null; message?: string };

async function fetchFortuneCookieMessage(eventIdx: number): Promise<FortuneCookieHistory> {
  const { data } = await apiV4Client.get<{ data?: Message }>('/fortune-cookie', { eventIdx });
  // An id of 0 is accepted, as just null and undefined fail here; an empty message fails like a
  // missing one.
  if (data?.messageIdx == null || !data.message) throw new Error(t('error/share'));
  return {
    fortuneCookieIdx: eventIdx,
    messageIdx: Number(data.messageIdx),
    message: data.message,
    // The phone's own moment: by its clock the message is today's.
    createDate: new Date(),
    like: false,
  };
}

const favorites = createSwitch<FortuneCookieHistory>({
  // Another day may bring the same message.
  keyOf: ({ createDate }) => createDate.getTime(),
  isOn: ({ like }) => like,
  async send({ fortuneCookieIdx: eventIdx, messageIdx }, isOn) {
    const body = { messageIdx, eventIdx, favorite: Number(isOn), userIdx: getUserId() };
    await apiV4Client.post('/fortune-cookie/favorite', body);
    return true;
  },
  rest: 500,
});

/** Today's message of a cookie event, which the phone keeps, and the draw that brings it. */
export function useFortuneCookieMessageQuery(eventIdx: number, onDrawn: () => void) {
  const popup = usePopup();
  const [history, setHistory] = useFortuneCookieHistory();
  // The history has room for one message. One of another event or another day counts as not drawn,
  // which makes the cookie whole again.
  const message = history?.fortuneCookieIdx === eventIdx && isToday(history.createDate) ? history : undefined;

  function dismissFailure() {
    popup.hide();
    // A failed draw also clears a stored message of another day; today's stays, even if it belongs
    // to another event.
    setHistory((stored) => (isToday(stored?.createDate) ? stored : undefined));
  }

  const [loading, requestFortuneCookieMessage] = useBusyCallback(async () => {
    // With today's message at hand there is nothing to fetch, so a further press neither draws nor
    // logs.
    if (message) return;
    try {
      // Stored before onDrawn, because the paper needs the message when the animation ends. The
      // log comes last, so a failed fetch is not counted.
      setHistory(await fetchFortuneCookieMessage(eventIdx));
      onDrawn();
      logEvent('Event_click_apply', cookieLog);
    } catch (error) {
      popup.show({ title: problemOf(error), onConfirm: dismissFailure });
    }
  });

  /** The phone remembers the side on which the switch stands. */
  const keepLike = () => setHistory((stored) => stored && { ...stored, like: favorites.get(stored) });

  // The switch is pressed first and its side stored afterwards, since keepLike reads it from the
  // switch; the other way round the old side would be kept. A refusal stores the side once more.
  function pressLike() {
    if (!message) return;
    favorites.press(message, {
      onRefused() {
        keepLike();
        toastRefusal();
      },
    });
    keepLike();
  }

  return { message, loading, requestFortuneCookieMessage, pressLike };
}
