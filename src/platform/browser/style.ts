/*
 * Holds one style sheet for the dialogs and notes that openDialog and showInTray build, and puts
 * it into the page when the first of them asks. The class `device` resets an element and sets the
 * shared look, and a second class such as `device-alert` or `device-tray` adds the shape. Many of
 * these rules weigh the same, so their order decides: a button in `device-closed` gets the padding
 * 8px 24px over the earlier 8px 14px, yet keeps the shared min-height of 44px. No rule sets a
 * z-index, because showModal and showPopover lift their elements into the browser's top layer.
 */
import { element } from './element';

// Drawn as the phone's system draws: plain, and above everything of the app.
const css = `
.device { all: revert; box-sizing: border-box; border: 0; padding: 0; color: #1f1f1f; background: #fff;
  font: 400 15px/1.5 QuorvelText-Regular, 'Noto Sans KR', 'Noto Sans CJK KR', sans-serif; word-break: keep-all; overflow-wrap: anywhere;
  user-select: none; }
.device * { box-sizing: border-box; }
.device :is(input, .address) { user-select: text; }
dialog.device::backdrop { background: rgb(0 0 0 / 0.5); }
.device h2 { margin: 0; font-size: 17px; line-height: 1.4; font-weight: 700; white-space: pre-line; }
.device p { margin: 8px 0 0; color: #5c5c5c; white-space: pre-line; }
.device button { font: inherit; color: inherit; background: none; border: 0; border-radius: 8px; min-height: 44px;
  padding: 8px 14px; cursor: pointer; }
.device button:hover { background: #f3f3f3; }
.device button:focus-visible { outline: 2px solid #3f7fff; outline-offset: -2px; }
.device footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin-top: 16px; }
.device footer button { font-weight: 700; }

.device-alert { width: min(312px, calc(100vw - 32px)); max-height: calc(100dvh - 48px); margin: auto;
  padding: 24px 16px 12px; border-radius: 16px; overflow: auto; box-shadow: 0 8px 32px rgb(0 0 0 / 0.2); }
.device-alert > h2, .device-alert > p { padding: 0 8px; }
.device-alert .stacked { flex-direction: column; align-items: flex-end; }
.device-alert .three button:first-child { margin-right: auto; }
.device-alert .stars { display: flex; justify-content: center; margin-top: 12px; }
.device-alert .star { padding: 8px; color: #ffb400; font-size: 28px; line-height: 1; }
.device-alert .destructive { color: #e0245e; }

.device-sheet { width: min(480px, 100vw); max-width: none; max-height: 80dvh; margin: auto auto 0; padding: 24px 24px 16px;
  border-radius: 20px 20px 0 0; overflow: auto; }
.device-sheet button { display: block; width: 100%; }
.device-sheet .main { margin-top: 20px; color: #fff; background: #1f1f1f; font-weight: 700; }
.device-sheet .main:hover { background: #3a3a3a; }
.device-sheet .address { padding: 12px; border-radius: 8px; background: #f8f8f8; font-size: 13px; }
.device-sheet label { display: flex; align-items: center; justify-content: space-between; min-height: 48px; cursor: pointer; }
.device-sheet input { width: 20px; height: 20px; accent-color: #1f1f1f; }
.device-sheet input[type=email] { width: 100%; height: 44px; margin-top: 8px; padding: 0 12px; border: 1px solid #e6e6e6;
  border-radius: 8px; font: inherit; }

.device-sheet .photos { display: grid; grid-template-columns: repeat(3, 1fr); grid-auto-rows: max-content; gap: 3px; height: 52dvh; margin: 16px -24px 0;
  align-content: start; overflow: auto; }
.device-sheet .photos[aria-busy=true]:empty::after { content: '잠시만 기다려주세요~!'; grid-column: 1 / -1; padding: 24px; text-align: center; color: #5c5c5c; }
.device-sheet .photos button { position: relative; padding: 0; border-radius: 0; background: #f3f3f3; }
.device-sheet .photos :is(img, video) { display: block; width: 100%; aspect-ratio: 1; object-fit: cover; }
.device-sheet .photos [aria-pressed=true]::after { content: attr(data-number); position: absolute; inset: 0; padding: 6px 10px;
  border: 3px solid #3f7fff; color: #fff; background: rgb(0 0 0 / 0.35); font-weight: 700; text-align: right; }
.device-sheet .main:disabled { background: #cccccc; }
.device-sheet :is(.crop, .lens) { position: relative; width: 100%; margin-top: 16px; overflow: hidden; border-radius: 8px;
  background: #1f1f1f; touch-action: none; cursor: grab; }
.device-sheet .crop img { position: absolute; max-width: none; }
.device-sheet .circle::after { content: ''; position: absolute; inset: 0; border-radius: 50%; box-shadow: 0 0 0 999px rgb(0 0 0 / 0.5); }
.device-sheet .lens { aspect-ratio: 3 / 4; max-height: 56dvh; }
.device-sheet .lens :is(img, video) { width: 100%; height: 100%; object-fit: cover; }
.device-sheet input[type=range] { width: 100%; margin-top: 16px; }

.device-closed { width: 100vw; height: 100dvh; max-width: none; max-height: none; }
.device-closed[open] { display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 16px; }
.device-closed button { padding: 8px 24px; background: #1f1f1f; color: #fff; font-weight: 700; }
.device-closed button:hover { background: #3a3a3a; }

.device-tray { position: fixed; inset: 8px 0 auto; width: min(480px, calc(100vw - 16px)); margin: 0 auto; padding: 4px;
  display: flex; border-radius: 16px; box-shadow: 0 4px 24px rgb(0 0 0 / 0.25); }
.device-tray button:first-child { flex: 1; text-align: left; }
.device-tray small { display: block; color: #666; font-size: 13px; }
`;

/**
 * Lives as long as the loaded page, just like the style element: a reload drops both, so the flag
 * and the document's head stay in step.
 */
let added = false;

/**
 * Callers run this each time before they build their element, and calls after the first cost
 * nothing. It needs a document, but importing the module does not, since the sheet is only a
 * string until then.
 */
export function addStyle() {
  if (added) return;
  added = true;
  // The head is the place for it because close() in the lifecycle module empties the body and then
  // opens one more dialog. That dialog's call returns early at the flag, so it relies on the rules
  // added before; inside the body they would be gone by then. The sheet goes in as a text node, so
  // nothing in it is parsed as HTML.
  document.head.append(element('style', {}, css));
}
