import { element } from './element';
import { addStyle } from './style';

interface DialogOptions {
  look: 'alert' | 'sheet' | 'closed';
  role?: 'alertdialog' | 'dialog';
  title: string;
  message?: string;
  /** What the back key does; without it the dialog stays. */
  onBack?: () => void;
}

interface OpenDialog {
  close: () => void;
  onBack: () => void;
}

const open: OpenDialog[] = [];
let sealed = false;

/** The second half of a double press comes within this time, in milliseconds, and was meant for what lies below. */
const DOUBLE_PRESS = 500;

// A press on the backdrop reaches the dialog itself.
function isOutside(dialog: HTMLDialogElement, { target, clientX, clientY }: MouseEvent) {
  const { left, right, top, bottom } = dialog.getBoundingClientRect();
  return target === dialog && (clientX < left || clientX > right || clientY < top || clientY > bottom);
}

/**
 * Shows a dialog of the phone's system. The browser keeps the focus inside and gives it back afterwards.
 * Returns the function that closes it.
 */
export function openDialog(options: DialogOptions, content: (close: () => void) => HTMLElement[]) {
  if (sealed) return () => {};
  addStyle();
  const heading = element('h2', { id: `device-title-${Math.random()}` }, options.title);
  const dialog = element('dialog', { className: `device device-${options.look}` }, heading);
  const message = options.message && element('p', { id: `${heading.id}-text` }, options.message);
  if (message) {
    dialog.append(message);
    dialog.setAttribute('aria-describedby', message.id);
  }
  dialog.role = options.role ?? 'dialog';
  dialog.setAttribute('aria-labelledby', heading.id);
  // The back key decides when a dialog closes, not the browser.
  dialog.setAttribute('closedby', 'none');
  dialog.addEventListener('cancel', (event) => event.preventDefault());

  const entry: OpenDialog = {
    close() {
      if (!open.includes(entry)) return;
      open.splice(open.indexOf(entry), 1);
      dialog.close();
      dialog.remove();
    },
    onBack() {
      if (!options.onBack) return;
      entry.close();
      options.onBack();
    },
  };
  const openedAt = performance.now();
  dialog.addEventListener('click', (event) => {
    if (performance.now() - openedAt > DOUBLE_PRESS && isOutside(dialog, event)) entry.onBack();
  });
  dialog.append(...content(entry.close));
  document.body.append(dialog);
  dialog.showModal();
  open.push(entry);
  return entry.close;
}

/** Hands the back key to the dialog on top. Answers false when there is none. */
export function backFromDialog() {
  const top = open.at(-1);
  top?.onBack();
  return top !== undefined;
}

/** From here on no dialog opens any more. */
export function sealDialogs() {
  sealed = true;
}
