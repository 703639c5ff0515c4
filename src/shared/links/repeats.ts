/** In milliseconds. */
const MOMENT = 1000;

/** Tells whether the same link came just now: fast fingers press twice, and some services deliver twice. */
export function createRepeatFilter() {
  let last = { url: '', at: -Infinity };
  return function isRepeated(url: string) {
    const at = Date.now();
    const isSame = url === last.url && at - last.at < MOMENT;
    last = { url, at };
    return isSame;
  };
}
