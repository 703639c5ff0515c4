import { element } from '../browser/element';
import type { Clipboard } from './contract';

/** The old way, for pages that are refused the direct one. */
function copySelected(text: string) {
  const before = document.activeElement;
  const field = element('textarea', { value: text });
  // Beside an open dialog nothing can be selected.
  const dialog = Array.from(document.querySelectorAll('dialog:modal')).at(-1);
  (dialog ?? document.body).append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  return isCopied;
}

export const clipboard: Clipboard = {
  copy: async (text) => {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return copySelected(text);
    }
  },
  read: async () => {
    try {
      return await navigator.clipboard.readText();
    } catch {
      return '';
    }
  },
};
