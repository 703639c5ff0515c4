/*
 * Does the work that follows a login. The full run loads categories, red dots and home ads side by
 * side, checks the user, marks the login as done in the store, and only then signs in to the shop
 * and asks for the cart. Shop sign-in and user check can also be started alone, by actions of
 * their own.
 */
import { filterAd } from '@/api/gateway';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { commerceCriticalError, logError } from '@/api/logging/errors';
import { shopAuth } from '@/api/shop';
import { dispatchStore } from '@/store/rootStore';
import { getAccessToken, savePostLogin, setCodeCategories } from '@/store/session';
import { safeJsonParse } from '@/store/utils/parse';
import { yieldFor } from '@/store/utils/wait';
import { startOn } from './startOn';
import { checkUser } from './userCheck';

export async function loadHomeAds() {
  const ads = await filterAd('goods', 'home');
  dispatchStore({ type: 'UPDATE_AD', data: { home: ads ?? [] } });
}

/** None of them needs another. */
const loaders = [
  async () => setCodeCategories(JSON.parse(await needed(graphqlApi.allCategories()))),
  async () => {
    const { fullRedDot } = await needed(graphqlApi.postLoginQuery());
    dispatchStore({ type: 'SET_SERVER_RED_DOT', data: safeJsonParse(fullRedDot) ?? {} });
  },
  loadHomeAds,
];

/**
 * Each loader has its own catch: one failure is logged, and the others still finish instead of the
 * whole `Promise.all` rejecting.
 */
const loadCodesAndAds = () =>
  Promise.all(loaders.map((load) => load().catch((error: unknown) => logError('post-login', error))));

async function signInToShop() {
  // A failure comes back as a value; it is reported, and the caller goes on.
  const failure = await shopAuth(getAccessToken());
  if (failure) commerceCriticalError('auth', failure);
}

async function loadAfterLogin() {
  // The token check has brought the person's record, and Home waits for no more than that.
  savePostLogin();
  await loadCodesAndAds();
  // A failed check is swallowed, or POST_LOGIN would never be dispatched.
  await checkUser().catch(() => undefined);
  dispatchStore({ type: 'POST_LOGIN', data: true });
  await yieldFor(200);
  await signInToShop();
  // Home asks for it too, but the Store can be reached without passing Home.
  dispatchStore({ type: 'FETCH_CART' });
}

export function* watchAllPostLoginAsync() {
  yield startOn('FETCH_POST_LOGIN', loadAfterLogin);
  yield startOn('FETCH_POST_NEW_USER', signInToShop);
  yield startOn('FETCH_USER_CHECKING', checkUser);
}
