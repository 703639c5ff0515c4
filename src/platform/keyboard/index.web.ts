import { createEmitter } from '../emitter';
import type { Keyboard, KeyboardShown } from './contract';

export type { KeyboardShown } from './contract';

const appeared = createEmitter<KeyboardShown>();
const gone = createEmitter();
let shown = false;

const PRESSED = ['button', 'checkbox', 'color', 'file', 'image', 'radio', 'range', 'reset', 'submit'];

function takesText(target: Element | null) {
  if (target instanceof HTMLInputElement) return !PRESSED.includes(target.type) && !target.readOnly;
  if (target instanceof HTMLTextAreaElement) return !target.readOnly;
  return target instanceof HTMLElement && target.isContentEditable;
}

/** Only a browser with a keyboard on the screen shows less of the page. */
const height = () => Math.max(0, window.innerHeight - (window.visualViewport?.height ?? window.innerHeight));

function keepFocus(event: MouseEvent) {
  if (event.target instanceof Element && !takesText(event.target)) event.preventDefault();
}

function update() {
  const now = takesText(document.activeElement);
  if (now === shown) return;
  shown = now;
  if (!shown) {
    gone.emit();
    return;
  }
  appeared.emit({ endCoordinates: { height: height() } });
}

// Moving from one field to the next leaves the keyboard up: look once the focus has settled.
globalThis.document?.addEventListener('focusin', () => setTimeout(update));
globalThis.document?.addEventListener('focusout', () => setTimeout(update));

export const keyboard: Keyboard = {
  // The one that closes at this moment takes no back key any more.
  isShown: () => shown && takesText(document.activeElement),
  height,
  onShown: appeared.listen,
  onHidden: gone.listen,
  dismiss() {
    if (shown && document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
  keepUp(view) {
    if (!(view instanceof HTMLElement)) return undefined;
    view.addEventListener('mousedown', keepFocus);
    return () => view.removeEventListener('mousedown', keepFocus);
  },
};
