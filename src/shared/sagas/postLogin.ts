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

async function loadCodesAndAds() {
  const [categories, login, ads] = await Promise.all([
    needed(graphqlApi.allCategories()),
    needed(graphqlApi.postLoginQuery()),
    filterAd('goods', 'home'),
  ]);
  setCodeCategories(JSON.parse(categories));
  dispatchStore({ type: 'SET_SERVER_RED_DOT', data: safeJsonParse(login.fullRedDot) ?? {} });
  dispatchStore({ type: 'UPDATE_AD', data: { home: ads ?? [] } });
}

async function signInToShop() {
  const failure = await shopAuth(getAccessToken());
  if (failure) commerceCriticalError('auth', failure);
}

async function loadAfterLogin() {
  await loadCodesAndAds().catch((error: unknown) => logError('post-login', error));
  await checkUser().catch(() => undefined);
  dispatchStore({ type: 'POST_LOGIN', data: true });
  await yieldFor(200);
  await signInToShop();
  // Home asks for it too, but the Store can be reached without passing Home.
  dispatchStore({ type: 'FETCH_CART' });
  savePostLogin();
}

export function* watchAllPostLoginAsync() {
  yield startOn('FETCH_POST_LOGIN', loadAfterLogin);
  yield startOn('FETCH_POST_NEW_USER', signInToShop);
  yield startOn('FETCH_USER_CHECKING', checkUser);
}
