import { settings } from '@/config/settings';
import { t } from '@/store/texts';
import { toPath } from '@/store/urls/address';
import { queryOf } from '../endpoints/address';
import { opt, optForm, optPost } from '../rest/options';
import { askSigned, type SignedInit } from '../signed';

type Failure = { message?: string } | null;
/** Gets the answer of a request that the server refused. By default the request then rejects. */
type OnError = (answer: Failure) => unknown;

class Refusal extends Error {}

const raise: OnError = (answer) => {
  throw new Refusal(answer?.message || t('error/share'));
};

/** The server's own words for a refusal. Those of a lost connection or an unreadable answer are for developers. */
export const problemOf = (error: unknown) => (error instanceof Refusal ? error.message : t('error/share'));

async function send<Answer>(path: string, init: SignedInit, onError: OnError = raise, query = {}) {
  const { ok, body } = await askSigned(
    `${settings.API_V4_URL}/api/v4/${toPath(path)}${queryOf(query)}`,
    init,
  );
  if (!ok) onError(body ?? null);
  // What was changed needs no words.
  else if (body === undefined && !init.body) throw new Error(`Nothing to read from ${path}`);
  return body as Answer;
}

/** The version-4 family: unlike the other REST calls, these reject when the server refuses. */
export const apiV4Client = {
  get: <Answer>(path: string, query?: object, onError?: OnError) => send<Answer>(path, opt(), onError, query),
  post: <Answer>(path: string, body: unknown, onError?: OnError) =>
    send<Answer>(path, optPost(body), onError),
  put: <Answer>(path: string, body: unknown, onError?: OnError) =>
    send<Answer>(path, { ...optPost(body), method: 'PUT' }, onError),
  postWithFormData: <Answer>(path: string, formData: FormData, onError?: OnError) =>
    send<Answer>(path, optForm(formData), onError),
};
