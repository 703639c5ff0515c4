/**
 * The query of an address. Nothing when it has none, or when any of it does not read as a pair of a
 * key and an encoded value.
 */
export function getParamsFromURL(url: string): Record<string, string> | undefined {
  const start = url.indexOf('?');
  if (start < 0) return undefined;
  const pairs = url
    .slice(start + 1)
    .replaceAll(/[\r\n]/g, '')
    .split('&')
    .map((pair) => pair.split('='));
  if (pairs.some((pair) => pair.length !== 2 || pair[1]?.includes('"'))) return undefined;
  try {
    return Object.fromEntries(pairs.map(([key, value = '']) => [key, decodeURIComponent(value)]));
  } catch {
    return undefined;
  }
}
