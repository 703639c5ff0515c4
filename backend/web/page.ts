import { pageBridge } from '../../src/platform/pageFrame/scripts';
import { appFont } from './fonts';

const css = () => `
  ${appFont()}
  body { margin: 0; padding: 24px 20px 48px; font: 14px/1.7 QuorvelText, sans-serif; color: #555; word-break: keep-all; }
  h1 { margin: 0 0 4px; font-size: 22px; line-height: 1.4; color: #1f1f1f; }
  h2 { margin: 28px 0 6px; font-size: 15px; color: #1f1f1f; }
  small { color: #8c8c8c; } a { color: #3f7fff; }
  button { width: 100%; height: 48px; margin-top: 12px; border: 0; border-radius: 8px; background: #1f1f1f;
    color: #fff; font: inherit; font-weight: 700; cursor: pointer; }`;

/** A page for the app's frames: it can call `sendToApp(text)`, and its links are put to the app. Both are HTML. */
export const webPage = (title: string, body: string, bridge = pageBridge()) => `<!doctype html>
<html lang="ko">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>${css()}</style>
    <script>${bridge}</script>
  </head>
  <body>${body}</body>
</html>`;

/** A button that hands the app a message. */
export const sends = (label: string, message: object, look = '') =>
  `<button class="${look}" data-message='${JSON.stringify(message)}' onclick="sendToApp(this.dataset.message)">${label}</button>`;
