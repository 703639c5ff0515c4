import { element } from './element';

// Drawn as the phone's system draws: plain, and above everything of the app.
const css = `
.device { all: revert; box-sizing: border-box; border: 0; padding: 0; color: #1f1f1f; background: #fff;
  font: 400 15px/1.5 QuorvelText-Regular, 'Noto Sans KR', 'Noto Sans CJK KR', sans-serif; word-break: keep-all; overflow-wrap: anywhere; }
.device * { box-sizing: border-box; }
dialog.device::backdrop { background: rgb(0 0 0 / 0.5); }
.device h2 { margin: 0; font-size: 17px; line-height: 1.4; font-weight: 700; }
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

.device-closed { width: 100vw; height: 100dvh; max-width: none; max-height: none; }
.device-closed[open] { display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 16px; }
.device-closed button { padding: 8px 24px; background: #1f1f1f; color: #fff; font-weight: 700; }
.device-closed button:hover { background: #3a3a3a; }

.device-tray { position: fixed; inset: 8px 0 auto; width: min(480px, calc(100vw - 16px)); margin: 0 auto; padding: 4px;
  display: flex; border-radius: 16px; box-shadow: 0 4px 24px rgb(0 0 0 / 0.25); }
.device-tray button:first-child { flex: 1; text-align: left; }
.device-tray small { display: block; color: #666; font-size: 13px; }
`;

let added = false;

export function addStyle() {
  if (added) return;
  added = true;
  document.head.append(element('style', {}, css));
}
