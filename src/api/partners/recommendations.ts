/*
 * Sends shop products to the recommendation service and returns its parsed answer. Address and
 * authorization are chosen once, when the module loads; the user is read from the session at each
 * call. Whatever goes wrong is logged and gives {}, so a caller can't tell a failure from an empty
 * answer.
 */
import { isProduction } from '@/config/environment';
import { settings } from '@/config/settings';
import { session } from '@/store/session/context';
import { commerceCriticalError, logError } from '../logging/errors';
import { logSink } from '../logging/sink';
import { postToPartner } from './post';

const [url, authorization] = isProduction()
  ? [settings.RECOMMENDATION_PRODUCTION_URL, `Bearer ${settings.RECOMMENDATION_PRODUCTION_KEY}`]
  : [settings.RECOMMENDATION_URL, `ApiKey ${settings.RECOMMENDATION_KEY}`];

const TITLE = 'Recommendation API Error';

/** What a person did with the products: opened, put into the cart, paid. */
type ShopAction = 'view' | 'cart' | 'order';

type RecoLiteRequest = { session_id: string; item_list: string[]; top_k: number };

/** Tells the recommendation service what a person did with shop products. Never fails. */
export async function requestShopSuggest(
  tag: ShopAction,
  item_list: string[],
  top_k = 0,
): Promise<Record<string, unknown>> {
  const body: RecoLiteRequest = { session_id: String(session().userId), item_list, top_k };
  try {
    const answer = await postToPartner(url, authorization, body);
    // The `await` keeps a parsing failure inside this `try`; a bare return would hand the
    // rejection to the caller.
    if (answer.status === 200) return await answer.json();
    logError(TITLE, { tag, status: answer.status });
    logSink.error('API_NETWORK_ERROR', { url, status: answer.status, params: JSON.stringify(body) });
  } catch (error) {
    commerceCriticalError(TITLE, { tag, error });
  }
  return {};
}
