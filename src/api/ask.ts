import { settlePress } from './press';
import { transfer } from './uploads/transfer';

/** The longest that anybody waits for an answer, in milliseconds; a phone's own network has no limit. */
export const TIME_LIMIT = 15_000;

/** Sends a request and reads its answer, both within the time limit. */
export function within<Result>(ms: number, send: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
  const limit = new AbortController();
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new Error(`No answer within ${ms} ms`));
      limit.abort();
    }, ms);
    void send(limit.signal)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

/** `fetch` for answers of text: it gives them once they have come whole, and ends at its limit. */
export const fetchText = (url: string, init?: RequestInit, ms = TIME_LIMIT): Promise<Response> =>
  within(ms, async (signal) => {
    const answer = await fetch(url, { ...init, signal });
    const text = await answer.text();
    // Whoever stands between may give up on a server that goes on.
    if (answer.status < 500) settlePress(init?.headers);
    return new Response(text || null, { status: answer.status, headers: answer.headers });
  });

export interface Answer {
  status: number;
  ok: boolean;
  /** Undefined when it is empty, or a refusal in no JSON. */
  body: unknown;
}

function parse(text: string, isNeeded: boolean): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    // A line that breaks half way leaves a shorter text, not always an error.
    if (isNeeded) throw new Error('Only a part of the answer came');
    return undefined;
  }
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
  return { status, ok, body: parse(await answer.text(), ok) };
}
