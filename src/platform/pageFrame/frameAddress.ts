import type { PageSource } from './contract';
import { asScript, injectStyle, pageBridge } from './scripts';

// `public/frame.html` leads on to a data address. Unlike `srcdoc`, that has an origin that nothing shares, and leaves
// the pages after it their own.
const asAddress = (html: string) => `/frame.html#${encodeURIComponent(html.toWellFormed())}`;

const postingPage = (action: string, form: string) => `<!doctype html><body><script>
  const make = (tag, properties) => Object.assign(document.createElement(tag), properties);
  const form = make('form', { method: 'post', action: ${asScript(action)} });
  for (const [name, value] of new URLSearchParams(${asScript(form)})) form.append(make('input', { type: 'hidden', name, value }));
  document.body.append(form);
  HTMLFormElement.prototype.submit.call(form);
</script>`;

/** What a browser's frame opens to show a source. */
export function frameAddress(source: PageSource, page: { key: string; script?: string; css?: string }) {
  if ('uri' in source)
    return source.form === undefined ? source.uri : asAddress(postingPage(source.uri, source.form));
  const base = source.baseUrl ? `<base href="${source.baseUrl.replaceAll('"', '%22')}">` : '';
  const start = `${base}<script>${pageBridge(page.key)}</script>`;
  const end = `<script>${page.css ? injectStyle(page.css) : ''}${page.script ?? ''}</script>`;
  return asAddress(`${source.html.replace(/^\s*(<!doctype[^>]*>)?/i, (doctype) => doctype + start)}${end}`);
}
