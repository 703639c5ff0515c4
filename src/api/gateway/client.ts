import { settings } from '@/config/settings';
import { getAccessToken } from '@/store/session';
import { objectToParams, safeJsonParse } from '@/store/utils/parse';
import { askCore } from '../ask';
import { logSink } from '../logging/sink';
import { newPress } from '../press';
import { askSigned } from '../signed';

/** What a screen can do without has little time, in milliseconds. */
const SHORT_LIMIT = 1500;

/** Gives the data of the answer, or null for every failure; never rejects. */
async function send<Data>(
  url: string,
  method: string,
  body?: string,
  ms = SHORT_LIMIT,
  sendIt = askSigned,
): Promise<Data | null> {
  const params = safeJsonParse<unknown>(body);
  const headers = {
    'Content-Type': 'application/json',
    'Accept-Encoding': 'gzip',
    'x-access-token': getAccessToken(),
    ...(method !== 'GET' && newPress()),
  };
  try {
    const answer = await sendIt(url, { method, body, headers, credentials: 'include' }, ms);
    if (!answer.ok) {
      logSink.error('API_NETWORK_ERROR', { url, status: answer.status, params });
      return null;
    }
    const data = answer.body ?? null;
    if (data === null) logSink.error('DATA_IS_NULL', { url, status: answer.status, params });
    return data as Data | null;
  } catch {
    logSink.error('API_NETWORK_ERROR', { url, params });
    return null;
  }
}

export const httpGet = <Data>(path: string, params: Record<string, unknown> | null = {}) =>
  send<Data>(`${settings.API_GATEWAY}${path}${params ? `?${objectToParams(params)}` : ''}`, 'GET');

/** With `absolute` the path is a whole address already, of a call that a sign-in begins with: it needs no token. */
export const httpPost = <Data>(path: string, body: unknown, absolute = false, ms?: number) =>
  absolute
    ? send<Data>(path, 'POST', JSON.stringify(body), ms, askCore)
    : send<Data>(settings.API_GATEWAY + path, 'POST', JSON.stringify(body), ms);

export const httpPut = <Data>(path: string, body: unknown = null) =>
  send<Data>(settings.API_GATEWAY + path, 'PUT', JSON.stringify(body));
