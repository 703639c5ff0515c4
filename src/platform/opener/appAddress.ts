const HARMFUL = ['javascript', 'data', 'file', 'blob', 'about', 'content', 'intent', 'android-app'];

const isAppScheme = (scheme = '') =>
  /^[a-z][a-z\d+.-]*$/i.test(scheme) && !HARMFUL.includes(scheme.toLowerCase());

/**
 * The addresses to try, one after the other, for an app that a page calls. Of an intent only the plain
 * address and the app's store page are taken: it can name no component, selector or extra.
 */
export function appAddresses(url: string): string[] {
  const intent = /^intent:([^#]*)#Intent;(.*)$/i.exec(url);
  if (!intent) return url.includes(':') && isAppScheme(url.split(':')[0]) ? [url] : [];

  const [, rest = '', extras = ''] = intent;
  const fields = extras.split(/(?:^|;)SEL;/)[0] ?? '';
  const field = (name: string) => new RegExp(`(?:^|;)${name}=([\\w+.-]+)(?:;|$)`).exec(fields)?.[1];
  const [scheme, app] = [field('scheme'), field('package')];
  return [
    ...appAddresses(scheme ? `${scheme}:${rest}` : rest),
    ...(app ? [`market://details?id=${app}`] : []),
  ];
}
