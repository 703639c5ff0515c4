import { platformCrypto } from '@/platform/crypto';
import { getUserId } from '@/store/session';

const HEADER = 'Idempotency-Key';

/** For so many milliseconds a press without an answer is known again. */
const KNOWN_FOR = 10 * 60_000;

type Press = { [HEADER]: string };

/**
 * The header of a press that writes. Whoever sends the same press again, the phone's own network included, sends it
 * unchanged: the server then gives its first answer again, and does nothing twice.
 */
export const newPress = (): Press => ({ [HEADER]: platformCrypto.randomUUID() });

const unanswered = new Map<string | object, { press: Press; until: number }>();

/**
 * For what adds something each time, or can be done once only. Sent again unchanged while its answer is missing, it
 * is the same press: the server may have done it. What sets a state needs none of this, and may be set back and forth.
 * What a form writes as `OneRecord` is the same press whatever it says by then, for as long as the form is open.
 */
export function samePress(content: string | object): Press {
  const isText = typeof content === 'string';
  // Whoever signs in next presses for themselves.
  const key = isText ? `${getUserId()} ${content}` : content;
  const known = unanswered.get(key);
  if (known && known.until > Date.now()) return known.press;
  const press = newPress();
  unanswered.set(key, { press, until: isText ? Date.now() + KNOWN_FOR : Infinity });
  return press;
}

export const isUnanswered = (record: object) => unanswered.has(record);

/** Once the press with these headers has a final answer, the next one is another. */
export function settlePress(headers: HeadersInit | undefined, isFinal: () => boolean): void {
  const number = new Headers(headers).get(HEADER);
  for (const [content, { press }] of unanswered) {
    if (press[HEADER] === number && isFinal()) unanswered.delete(content);
  }
}
