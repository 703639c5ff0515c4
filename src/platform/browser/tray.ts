import { button, element } from './element';
import { addStyle } from './style';

/** Lays a notification over the top of the page until it is pressed or put away, or its time is over. */
export function showInTray({ title = 'Quorvel', message = '' }, onPress: () => void, milliseconds?: number) {
  addStyle();
  const put = (then?: () => void) => () => {
    note.remove();
    then?.();
  };
  const text = button('', put(onPress));
  text.append(element('strong', {}, title), element('small', {}, message));
  const away = button('✕', put());
  away.ariaLabel = '알림 지우기';
  const note = element(
    'div',
    { className: 'device device-tray', role: 'status', popover: 'manual' },
    text,
    away,
  );
  note.ariaLabel = '알림';
  document.body.append(note);
  note.showPopover();
  if (milliseconds) setTimeout(put(), milliseconds);
}

export const clearTray = () => document.querySelectorAll('.device-tray').forEach((note) => note.remove());
