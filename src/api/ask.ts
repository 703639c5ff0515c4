import { settlePress } from './press';
import { transfer } from './uploads/transfer';

export const UNAUTHORIZED = 401;

/** The longest that anybody waits for an answer, in milliseconds; a phone's own network has no limit. */
export const TIME_LIMIT = 15_000;

/** Sends a request and reads its answer, both within the time limit. */
export function fetchWithin<Result>(
  url: string,
  init: RequestInit | undefined,
  read: (answer: Response) => Promise<Result>,
  ms = TIME_LIMIT,
): Promise<Result> {
  const limit = new AbortController();
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new Error(`No answer within ${ms} ms`));
      limit.abort();
    }, ms);
    void fetch(url, { ...init, signal: limit.signal })
      .then(read)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/**
 * Whether this status is the server's own no. Whoever stands between may give up on a server that goes on, and who comes
 * with an ended token comes again with another one.
 */
export const saysNo = (status: number) => status < 500 && status !== UNAUTHORIZED;

/** A line that breaks half way leaves a shorter text. What only has to be done may be answered with a plain "OK". */
const isWhole = (text: string) => !text || parse(text) !== undefined || /^\w+$/.test(text);
const isFinal = ({ status, ok }: Response, text: string) => (ok ? isWhole(text) : saysNo(status));

/** `fetch` for answers of text: it gives them once they have come whole, and ends at its limit. */
export const fetchText = (url: string, init?: RequestInit, ms?: number): Promise<Response> =>
  fetchWithin(
    url,
    init,
    async (answer) => {
      const text = await answer.text();
      // Android gives what had come of a broken answer as if it were whole.
      if (answer.ok && !text && init?.method !== 'HEAD' && Number(answer.headers.get('content-length')) > 0)
        throw new Error('The answer broke off');
      settlePress(init?.headers, () => isFinal(answer, text));
      return new Response(text || null, { status: answer.status, headers: answer.headers });
    },
    ms,
  );

export interface Answer {
  status: number;
  ok: boolean;
  /** Undefined when it is empty, or a refusal in no JSON. */
  body: unknown;
}

async function sendForm(url: string, { method = 'POST', headers }: RequestInit, body: FormData) {
  // What the browser sets itself must not be set here.
  const { 'Accept-Encoding': _, ...own } = headers as Record<string, string>;
  const { status, text } = await transfer({ method, url, body, headers: own });
  return new Response(text || null, { status });
}

/**
 * The way of all requests that are answered in JSON. Rejects when no whole answer came in time; a form with files
 * has as long as it moves.
 */
export async function ask(url: string, init: RequestInit, ms = TIME_LIMIT): Promise<Answer> {
  const answer = await (init.body instanceof FormData
    ? sendForm(url, init, init.body)
    : fetchText(url, init, ms));
  const { status, ok } = answer;
  const text = await answer.text();
  const body = parse(text);
  if (ok && !isWhole(text)) throw new Error('Only a part of the answer came');
  return { status, ok, body };
}

function dropNulls(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  const record = value as Record<string, unknown>;
  for (const name of Object.keys(record)) {
    if (record[name] === null && !Array.isArray(value)) record[name] = undefined;
    else dropNulls(record[name]);
  }
}

/** The same for the service's own servers, which write null where they hold nothing: here such a field is missing. */
export async function askCore(...request: Parameters<typeof ask>): Promise<Answer> {
  const answer = await ask(...request);
  dropNulls(answer.body);
  return answer;
}
