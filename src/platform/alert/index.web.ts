/*
 * Shows an alert as a browser dialog with its buttons in a footer row. There is no waiting line
 * here: each call opens its dialog at once.
 */
import { openDialog } from '../browser/dialog';
import { button, element } from '../browser/element';
import { closingButton, type ShowAlert } from './contract';

export type { AlertButton } from './contract';

const ONE_ROW = 60;

export const showAlert: ShowAlert = (title, message, buttons = [], { cancelable, onDismiss } = {}) => {
  // Android has room for three.
  const shown = buttons.length ? buttons.slice(0, 3) : [closingButton];
  const row = element('footer', { className: shown.length === 3 ? 'three' : '' });
  // Without `cancelable` there is no way back, so `onDismiss` is never called.
  const onBack = cancelable ? () => onDismiss?.() : undefined;

  openDialog({ look: 'alert', role: 'alertdialog', title, message, onBack }, (close) => {
    for (const { text, style, onPress } of shown) {
      const press = () => {
        close();
        onPress?.();
      };
      row.append(button(text, press, style));
    }
    return [row];
  });
  // An element outside the page has no height, so this can only be measured after `openDialog`.
  if (row.offsetHeight > ONE_ROW) row.className = 'stacked';
};
