import { settings } from '@/config/settings';
import { toastBus } from '@/store/buses/toasts';
import { markScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import type { Answer } from '../ask';
import { address, queryOf } from '../endpoints/address';
import type { Endpoint } from '../endpoints/endpoint';
import { formFile, type LocalFile } from '../formFile';
import { logSink } from '../logging/sink';
import type { OneRecord } from '../oneRecord';
import { newPress, samePress, settlePress, sinceLost, type IsNewer } from '../press';
import { handleNetworkRetry } from '../retry';
import { Http_BadRequest } from './constants';
import {
  type CommerceErrorHandler,
  isRefusing,
  makeError,
  makeErrorHandler,
  makeStatusErrorHandler,
  type ShopFailure,
} from './result';
import { isCommerceRunning } from './session';
import { sendSigned } from './signed';

const RETRY_ALERT_DELAY = 1000;

export type AlertStyle = 'alert' | 'toast' | 'custom' | 'none';

export interface CallOptions {
  /** Offers to try again when no answer comes. */
  canRetry?: boolean;
  /** The answer's body is the result; otherwise only its status matters. */
  isJson?: boolean;
  /** The result where the answer has no body. Without it, that is a failure. */
  ifEmpty?: object;
  /** How a refusal is shown. */
  alertStyle?: AlertStyle;
  /** Shows a refusal of the style "custom". */
  errorCallback?: { show(body: ShopFailure): void };
  version?: string;
  /** As in the endpoint table, or what `samePress` takes. */
  once?: boolean | string | OneRecord<unknown>;
  /**
   * Asked before a person sends it again after a lost answer: gives what stands for that answer, or nothing when it has
   * to be sent. Rejects when it can't tell.
   */
  find?: (isNewer: IsNewer) => Promise<object | undefined>;
}

const shownRefusals = new Set<string>();

/** Calls that fail together with the same words are told of once. */
function alertOnce(message: string) {
  if (shownRefusals.has(message)) return;
  shownRefusals.add(message);
  oneButtonAlert(message, '', t('ok'), () => shownRefusals.delete(message));
}

/** Shows why the shop refused a call. */
export function handleApiError(style: AlertStyle, body?: ShopFailure): void {
  const message = body?.message || t('system/network_error_body');
  if (style === 'toast')
    toastBus.emit({
      type: 'commonToast',
      position: 'bottom',
      props: { title: message, buttonTitle: null },
    });
  else alertOnce(message);
}

function showRefusal(body: ShopFailure, { alertStyle = 'alert', errorCallback }: CallOptions) {
  if (alertStyle === 'custom') errorCallback?.show(body);
  else if (alertStyle !== 'none') handleApiError(alertStyle, body);
}

/** A refusal may come with any body or none: its status alone makes it one. So does what the body says. */
function refusalOf({ status, ok, body }: Answer): ShopFailure | undefined {
  if (!ok) return { ...(body as ShopFailure), status };
  return isRefusing(body) ? { status: Http_BadRequest, ...body } : undefined;
}

/** Sends one call to the shop. Never rejects: the result says whether it worked. No alert outlives its screen. */
export function externalRequest<Value>(path: string, init: RequestInit, options?: CallOptions) {
  if (init.method === 'GET') return request<Value>(path, init, options);
  // Every repetition of the call is the same press.
  const once = options?.once ?? init.method === 'DELETE';
  const content = once === true ? JSON.stringify([init.method, path, init.body]) : once;
  const lost = () => (content ? sinceLost(content) : undefined);
  let isNewer = lost();
  const press = content ? samePress(content) : newPress();
  async function find(): Promise<Answer | undefined> {
    const body = isNewer && (await options?.find?.(isNewer));
    isNewer = lost();
    if (!body) return undefined;
    settlePress(press, () => true);
    const { status = 200 }: ShopFailure = body;
    return { status, ok: status < 400, body };
  }
  return request<Value>(path, { ...init, headers: press }, options, find);
}

async function request<Value>(
  path: string,
  init: RequestInit,
  options: CallOptions = {},
  find?: () => Promise<Answer | undefined>,
): Promise<CommerceErrorHandler<Value>> {
  const { canRetry = true, isJson = true, ifEmpty, version } = options;
  const url = settings.SHOP_URL + path;
  const params = typeof init.body === 'string' ? JSON.parse(init.body) : undefined;
  const screen = markScreen();
  const isRead = init.method === 'GET';
  function tell(refusal: ShopFailure) {
    // Who has written something hears of it wherever they are, and may go back to it as long as it is open.
    if (isRead) screen.whenBack(() => showRefusal(refusal, options));
    else if (!screen.isClosed()) showRefusal(refusal, options);
    else if (options.alertStyle !== 'none') void screen.isHere().then(() => handleApiError('toast', refusal));
  }

  let answer: Answer;
  try {
    answer = (await find?.()) ?? (await sendSigned(url, init, version));
  } catch (error) {
    logSink.error('API_NETWORK_ERROR', { url, error, params });
    if (!canRetry || !isCommerceRunning()) return makeError('TIMEOUT', t('system/network_error_body'));
    await yieldFor(RETRY_ALERT_DELAY);
    const givenUp = makeError<Value>('TIMEOUT', '');
    // A covered screen reads again on return, or offers it. Over another one the question would make no sense.
    if (isRead && !screen.isShown()) return givenUp;
    if (screen.isClosed()) {
      tell({});
      return givenUp;
    }
    return handleNetworkRetry(() => request<Value>(path, init, options, find), givenUp);
  }

  const { status, body } = answer;
  const refusal = refusalOf(answer);
  if (refusal) {
    logSink.error('API_NETWORK_ERROR', { url, status, params });
    tell(refusal);
    return makeErrorHandler<Value>(refusal);
  }
  if (!isJson) return makeStatusErrorHandler<Value>(status);
  const value = body ?? ifEmpty;
  if (value === undefined || value === null) logSink.error('DATA_IS_NULL', { url, status, params });
  return makeErrorHandler<Value>(value);
}

/** Sends what it is given in the address: the fields that the path names there, the others as the query. */
export function requestWithParam<Sent extends object, Answer>(
  endpoint: Endpoint<Sent, Answer>,
  sent: Sent,
  options?: CallOptions,
) {
  const { path, rest } = address(endpoint, sent);
  return externalRequest<Answer>(path + queryOf(rest), { method: endpoint.method }, options);
}

export const requestGet = <Sent extends object, Answer>(
  endpoint: Endpoint<Sent, Answer>,
  query: Sent,
  canRetry = true,
) => requestWithParam(endpoint, query, { canRetry });

/** The same in another version of the shop's API. */
export const requestGetVersion = <Sent extends object, Answer>(
  endpoint: Endpoint<Sent, Answer>,
  query: Sent,
  canRetry = true,
  version = '1.0',
) => requestWithParam(endpoint, query, { canRetry, version });

/** A refusal is the caller's to tell. */
export const requestGetWithoutAlert = <Sent extends object, Answer>(
  endpoint: Endpoint<Sent, Answer>,
  query: Sent,
) => requestWithParam(endpoint, query, { alertStyle: 'none' });

/** For reads that nobody waits for, or whose screen offers to try again: no failure brings up an alert. */
export const requestGetSilently = <Sent extends object, Answer>(
  endpoint: Endpoint<Sent, Answer>,
  query: Sent,
) => requestWithParam(endpoint, query, { canRetry: false, alertStyle: 'none' });

/** `find` tells whether it is gone already: the shop may refuse to remove that again. */
export const requestDelete = <Sent extends object>(
  endpoint: Endpoint<Sent, null>,
  query: Sent,
  find?: CallOptions['find'],
) => requestWithParam(endpoint, query, { isJson: false, find });

function withBody<Sent extends object>(endpoint: Endpoint<Sent>, sent: Sent) {
  const { path, rest } = address(endpoint, sent);
  const body = JSON.stringify(Array.isArray(sent) ? sent : rest);
  return [path, { method: endpoint.method, body }] as const;
}

export const requestPost = <Sent extends object, Answer>(
  endpoint: Endpoint<Sent, Answer>,
  body: Sent,
  options?: CallOptions,
) => externalRequest<Answer>(...withBody(endpoint, body), { once: endpoint.once, ...options });

/** For what only has to be done: its status alone counts, and the answer may be empty. */
export const requestChange = <Sent extends object>(
  endpoint: Endpoint<Sent, null>,
  body: Sent,
  options?: CallOptions,
) => requestPost(endpoint, body, { isJson: false, ...options });

/** Sends one file, in a form. */
export async function requestForm<Value>(path: string, file: LocalFile, options?: CallOptions) {
  const part = await formFile(file).catch(() => undefined);
  if (!part) return makeError<Value>('UNREADABLE_FILE', t('system/network_error_body'));
  const form = new FormData();
  form.append('file', part);
  return externalRequest<Value>(path, { method: 'POST', body: form }, options);
}
