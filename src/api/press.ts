import { platformCrypto } from '@/platform/crypto';
import { millisecondsUntil, trueNow } from '@/store/dates';
import { getUserId } from '@/store/session';

const HEADER = 'Idempotency-Key';

/** For so many milliseconds a press without an answer is known again. */
const KNOWN_FOR = 10 * 60_000;

/** Servers tell whole seconds, and their clocks differ a little. */
const TOLERANCE = 60_000;

type Press = { [HEADER]: string };

/**
 * The header of a press that writes. Whoever sends the same press again sends it unchanged: a server that knows it then
 * gives its first answer again, and does nothing twice.
 */
export const newPress = (): Press => ({ [HEADER]: platformCrypto.randomUUID() });

/** Tells whether a time of the server is newer than something. */
export type IsNewer = (time: string) => boolean;

export function sinceNow(): IsNewer {
  const now = trueNow();
  return (time) => trueNow() + millisecondsUntil(time) > now - TOLERANCE;
}

const unanswered = new Map<string | object, { press: Press; isNewer: IsNewer; until: number }>();

// Whoever signs in next presses for themselves.
const keyOf = (content: string | object) =>
  typeof content === 'string' ? `${getUserId()} ${content}` : content;

function find(content: string | object) {
  const known = unanswered.get(keyOf(content));
  return known && known.until > Date.now() ? known : undefined;
}

/**
 * For what adds something each time, or can be done once only. Sent again unchanged while its answer is missing, it
 * is the same press: the server may have done it. What sets a state needs none of this, and may be set back and forth.
 * What a form writes as `OneRecord` is the same press for as long as the form is open and says the same.
 */
export function samePress(content: string | object): Press {
  const known = find(content);
  if (known) return known.press;
  const press = newPress();
  const until = typeof content === 'string' ? Date.now() + KNOWN_FOR : Infinity;
  unanswered.set(keyOf(content), { press, isNewer: sinceNow(), until });
  return press;
}

/**
 * Says whether a press has no answer yet, and what is newer than its first try. A server that doesn't know its number
 * would do it again: what it may have brought is looked for first.
 */
export const sinceLost = (content: string | object): IsNewer | undefined => find(content)?.isNewer;

/** Once the press with these headers has a final answer, the next one is another. */
export function settlePress(headers: HeadersInit | undefined, isFinal: () => boolean): void {
  const number = new Headers(headers).get(HEADER);
  for (const [content, { press }] of unanswered) {
    if (press[HEADER] === number && isFinal()) unanswered.delete(content);
  }
}
