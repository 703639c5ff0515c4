import { openDialog } from '../browser/dialog';
import { button, element } from '../browser/element';
import { closingButton, type ShowAlert } from './contract';

export type { AlertButton, AlertOptions, ShowAlert } from './contract';

export const showAlert: ShowAlert = (title, message, buttons = [], options = {}) => {
  // Android has room for three.
  const shown = buttons.length ? buttons.slice(0, 3) : [closingButton];
  openDialog(
    {
      look: 'alert',
      role: 'alertdialog',
      title,
      message,
      onBack: options.cancelable ? () => options.onDismiss?.() : undefined,
    },
    (close) => [
      element(
        'footer',
        {},
        ...shown.map(({ text, style = '', onPress }, place) =>
          button(
            text,
            () => {
              close();
              onPress?.();
            },
            shown.length === 3 && place === 0 ? `neutral ${style}` : style,
          ),
        ),
      ),
    ],
  );
};
