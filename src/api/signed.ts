import { actionsBegun } from '@/store/hooks/useSingleRun';
import { getAccessToken, getUserId } from '@/store/session';
import { askCore, fetchText, TIME_LIMIT, UNAUTHORIZED } from './ask';

const TOKEN = 'x-access-token';

/**
 * Gets another token for whoever is signed in, and puts it into the session. Gives nothing when the person has to
 * sign in anew, and rejects when nobody could tell.
 */
type Renew = () => Promise<string | undefined>;

let renew: Renew = async () => undefined;

export function setRenewal(renewal: Renew) {
  renew = renewal;
}

interface Renewal {
  ended: string;
  token: Promise<string | undefined>;
  /** How many actions had begun when the person was refused. */
  refusedAt?: number;
}
let latest: Renewal | undefined;

function start(ended: string): Renewal {
  const started: Renewal = { ended, token: renew() };
  const forget = () => {
    if (latest === started) latest = undefined;
  };
  started.token.then((token) => {
    if (!token) started.refusedAt = actionsBegun();
    if (token === ended) forget();
  }, forget);
  return started;
}

/**
 * The token that takes the place of one that the back end no longer takes. All who come with the same one share the
 * answer. After a refusal nobody asks again before the person has begun something else.
 */
export async function replaceToken(ended: string): Promise<string | undefined> {
  const hasPressedSince = latest?.refusedAt !== undefined && latest.refusedAt !== actionsBegun();
  if (latest?.ended !== ended || hasPressedSince) {
    // Nobody is in yet, or its owner has left: nothing of theirs may go on in the name of the next one.
    if (!ended || ended !== getAccessToken()) return undefined;
    latest = start(ended);
  }
  const token = await latest.token.catch(() => undefined);
  return token === getAccessToken() ? token : undefined;
}

export interface SignedInit extends RequestInit {
  /** The name of the whole value that it sets. After a lost answer it is sent once more, unless a newer one was. */
  insists?: string;
}

type Send<Reply> = (url: string, init: SignedInit, ms?: number) => Promise<Reply>;

/** A request whose token was ended before its time is sent once more, with another one and otherwise unchanged. */
const renewing =
  <Reply extends { status: number }>(send: Send<Reply>): Send<Reply> =>
  async (url, init, ms) => {
    const answer = await send(url, init, ms);
    const ended = new Headers(init.headers).get(TOKEN);
    if (answer.status !== UNAUTHORIZED || !ended) return answer;
    const token = await replaceToken(ended);
    if (!token) return answer;
    const headers = Object.entries(init.headers as Record<string, string>).map(([name, value]) => [
      name,
      value.replace(ended, () => token),
    ]);
    return send(url, { ...init, headers: Object.fromEntries(headers) }, ms);
  };

/** How long the second try has at least, in milliseconds. */
const SECOND_TRY = 5000;

/** What each person has set last, by its name. */
const newest = new Map<string, SignedInit['body']>();

/** Why a lost change was given up. */
export const overruled = new Error('Something else was chosen since');

/**
 * What sets a whole value is sent once more before anybody hears of a failure. Where nothing has come back yet, a slow
 * first answer counts as well. Nothing else is repeated: a server may do it twice.
 */
const insisting =
  <Reply>(send: Send<Reply>): Send<Reply> =>
  (url, init, ms = TIME_LIMIT) => {
    const { insists, body } = init;
    if (!insists) return send(url, init, ms);
    const name = `${getUserId()} ${insists}`;
    newest.set(name, body);
    const isOverruled = () => newest.get(name) !== body;
    const end = Date.now() + ms;
    return new Promise((resolve, reject) => {
      let second: Promise<Reply> | undefined;
      const repeat = () =>
        (second ??= isOverruled() ? Promise.reject(overruled) : send(url, init, end - Date.now()));
      const timer = setTimeout(() => void repeat().then(resolve, () => {}), ms - SECOND_TRY);
      void send(url, init, ms)
        .then(resolve, () => repeat().then(resolve, (error) => reject(isOverruled() ? overruled : error)))
        .finally(() => clearTimeout(timer));
    });
  };

/** `askCore` and `fetchText` for requests that carry the back end's token. */
export const askSigned = insisting(renewing(askCore));
export const fetchSigned = insisting(renewing(fetchText));
