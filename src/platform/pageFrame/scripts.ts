/** A value as a literal of a script. Inside a script element "</script>" would end it, wherever it stands. */
export const asScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** A script that adds a style sheet to its page. */
export const injectStyle = (css: string) =>
  `document.head.append(Object.assign(document.createElement('style'), { textContent: ${asScript(css)} }));`;

/** What a page in a browser's frame tells the app. */
export type BridgeNote = { key: string; kind: 'message' | 'leave' | 'arrive'; text: string };

/**
 * Lets a page in a browser's frame do what a phone's web view does for it. `leadTo(url)` is for pages given
 * as text, whose own changes of `location` can't be noticed. A page proves with `key` that it is that text.
 */
export const pageBridge = (key = '') => `(() => {
  window.sendToApp = (text) => window.ReactNativeWebView?.postMessage(text);
  window.leadTo = (url) => location.assign(url);
  if (parent === window) return;
  const tell = (kind, text) => parent.postMessage({ key: ${asScript(key)}, kind, text }, '*');
  window.ReactNativeWebView = { postMessage: (text) => tell('message', text) };
  window.leadTo = (url) => tell('leave', URL.parse(url, document.baseURI)?.href ?? url);
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    leadTo(link.href);
  });
  window.navigation?.addEventListener('navigate', (event) => {
    if (!event.cancelable || event.formData || event.destination.sameDocument) return;
    event.preventDefault();
    leadTo(event.destination.url);
  });
  addEventListener('message', ({ source, data }) => {
    if (source !== parent || typeof data?.css !== 'string') return;
    document.head.append(Object.assign(document.createElement('style'), { textContent: data.css }));
  });
  if (location.protocol !== 'data:') tell('arrive', location.href);
})();`;

/** Brings the app's font into a page, from where it lies on this platform. */
export const fontFace = (address: string) =>
  `@font-face { font-family: QuorvelText-Regular; src: url(${address}); }`;

/** Addresses that begin with "//" take the scheme of their page. Here that would be the one of packaged files, or none. */
export const withSchemes = (html: string) =>
  html.replaceAll(/\b(src|href)(\s*=\s*["']?)\/\//gi, '$1$2https://');

/**
 * The page around a piece of HTML that is measured. What follows its content wins over the content's own. It comes
 * from sellers, so no script of it runs, nor one of a page inside it, and it leads nowhere by itself.
 */
export const blockPage = (html: string, css = '') => `<!doctype html>
<meta charset="utf-8" />
<meta http-equiv="Content-Security-Policy" content="script-src 'none'; frame-src 'none'; object-src 'none'; form-action 'none'" />
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0" />
<style>body { margin: 0; font: 14px/1.5 QuorvelText-Regular, sans-serif; word-break: keep-all; overflow-wrap: anywhere; } img { max-width: 100%; height: auto; }</style>
${withSchemes(html).replaceAll(/<meta\b/gi, '<wbr')}
<style>${css} html, body { height: auto !important; overflow: hidden; } body { display: flow-root; }</style>`;
