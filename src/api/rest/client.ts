import { markScreen } from '@/store/navigation/screen';
import { safeJsonParse } from '@/store/utils/parse';
import type { Answer as Whole } from '../ask';
import { address, queryOf } from '../endpoints/address';
import type { Endpoint } from '../endpoints/endpoint';
import { logSink } from '../logging/sink';
import { samePress } from '../press';
import { handleNetworkRetry } from '../retry';
import { askSigned, type SignedInit } from '../signed';
import { isDone, markRefused, unanswered } from './isDone';
import { optForm, optGet, optPost } from './options';

/** What came back: an answer with any status, or {} when there was none. */
type Reply = Whole | Record<string, never>;

const sentText = ({ body }: RequestInit) =>
  typeof body === 'string' ? safeJsonParse<unknown>(body) : undefined;

/** Sends a request and logs its failure. An error status is an answer too; without one, a person may try again. */
export async function request(url: string, init: SignedInit, retry = false): Promise<Reply> {
  const screen = retry ? markScreen() : undefined;
  try {
    const answer = await askSigned(url, init);
    if (!answer.ok) {
      logSink.error('API_NETWORK_ERROR', { url, status: answer.status, params: sentText(init) });
    }
    return answer;
  } catch (error) {
    logSink.error('API_NETWORK_ERROR', { url, error, params: sentText(init) });
    return screen && !screen.isClosed() ? handleNetworkRetry(() => request(url, init, true), {}) : {};
  }
}

const isAnswer = (reply: Reply): reply is Whole => 'status' in reply;

interface CallOptions {
  /** Offers to try again when no answer comes. */
  retry?: boolean;
  /** Gives {} when no answer comes; other calls reject. */
  guarded?: boolean;
}

/** Sends a request of the endpoint table and gives the answer as it came. */
export function send<Sent extends object>(
  endpoint: Endpoint<Sent>,
  sent: Sent,
  { retry }: CallOptions = {},
): Promise<Reply> {
  if (sent instanceof FormData) return request(address(endpoint, {}).url, optForm(sent), retry);
  const { url, rest } = address(endpoint, sent);
  if (endpoint.method === 'GET') return request(url + queryOf(rest), optGet(), retry);
  const { once, insists } = endpoint;
  const whole = url + JSON.stringify(rest);
  const press = once ? samePress(whole) : undefined;
  const value = insists === 'each' ? whole : url;
  return request(url, { ...optPost(rest, press), insists: insists ? value : undefined }, retry);
}

function read<Sent extends object, Answer>(
  { path, zeroIsDone }: Endpoint<Sent, Answer>,
  reply: Reply,
  guarded = false,
): Answer {
  if (isAnswer(reply)) {
    if (reply.body === undefined) throw new Error(`Nothing to read from ${path}`);
    const answer = reply.body as Answer;
    markRefused(answer, reply.ok, zeroIsDone);
    return answer;
  }
  if (guarded) return unanswered() as Answer;
  throw new Error(`No answer from ${path}`);
}

/**
 * Sends a request of the endpoint table, a form included, and gives the parsed answer, whatever its status: `isDone`
 * judges it.
 */
export const call = async <Sent extends object, Answer>(
  endpoint: Endpoint<Sent, Answer>,
  sent: Sent,
  options: CallOptions = {},
): Promise<Answer> => read(endpoint, await send(endpoint, sent, options), options.guarded);

const saysNothing = (body: unknown) =>
  typeof body === 'object' ? !Object.keys(body ?? {}).length : body !== false && !(Number(body) < 0);

/** The same where a server that did what it was asked may have nothing to say, as after most changes. */
export async function change<Sent extends object, Answer extends { result?: unknown }>(
  endpoint: Endpoint<Sent, Answer>,
  sent: Sent,
): Promise<Answer> {
  const reply = await send(endpoint, sent);
  if (isAnswer(reply) && reply.ok && saysNothing(reply.body)) return { result: true } as Answer;
  return read(endpoint, reply);
}

/** For changes of which only this is asked. Never rejects. */
export const done = <Sent extends object>(endpoint: Endpoint<Sent>, sent: Sent): Promise<boolean> =>
  change(endpoint as Endpoint<Sent, object>, sent).then(isDone, () => false);

/** For calls whose failure nobody needs to know: {} instead of a rejection. */
export const orEmpty = <Answer>(answer: Promise<Answer>): Promise<Partial<Answer>> =>
  answer.then(
    (given) => given ?? {},
    () => ({}),
  );
