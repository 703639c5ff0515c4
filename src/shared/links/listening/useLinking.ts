import { useCallback, useEffect, useRef, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { appState } from '@/platform/appState';
import { push, type PushData } from '@/platform/push';
import { setDeepLink } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import type { DeepLinkState } from '@/store/slices/navigation';
import { safeJsonParse } from '@/store/utils/parse';
import { handleAFDeeplink, openedByAFDeeplink, resetAFDeeplink } from '../attribution';
import type { Navigator } from '../navigator';
import { openNotificationLink } from '../openLink';
import type { PushLink } from '../pushLink';
import { loadAppLink, openDynamicLink } from './incoming';
import { NotificationService } from './notifications';

function openLink(link: PushLink, navigator: Navigator) {
  const state = getRootStoreState();
  openNotificationLink(state?.auth, link, state?.routing.current?.name ?? '', navigator);
}

function openPush(data: PushData, navigator: Navigator) {
  const { push_id, link, shopId, goodsNo, aps } = data;
  logEvent('notification_inapp', {
    push_id,
    link,
    goods_id: shopId && goodsNo ? `${shopId}${goodsNo}` : null,
    push_name: safeJsonParse<{ alert?: { title?: string } }>(aps, {}).alert?.title,
  });
  openLink(data, navigator);
}

async function sendPushToken() {
  const token = await push.token();
  if (token) await graphqlApi.updatePushToken(token);
}

const clearDeepLink = (data: Partial<DeepLinkState>) => dispatchStore(setDeepLink(data));

function openParkedLink({ page, navigateParam, isPushLink }: DeepLinkState, navigator: Navigator) {
  if (!isPushLink) {
    handleAFDeeplink(page, navigateParam, clearDeepLink, navigator);
    return;
  }
  openLink(navigateParam, navigator);
  resetAFDeeplink(clearDeepLink);
}

/** Calls back at each return to the front. */
function onReturn(callback: () => void) {
  let last = appState.current();
  return appState.onChange((next) => {
    const returned = last !== 'active' && next === 'active';
    last = next;
    if (returned) callback();
  });
}

/**
 * Every way by which a link reaches the running app. Nothing is followed before the tabs stand:
 * their first screen starts it.
 */
export function useLinking(navigation: Navigator) {
  const [started, setStarted] = useState(false);
  const deeplink = useAppSelector((state) => state.deeplink);
  const latest = useRef({ navigation, deeplink });
  useEffect(() => {
    latest.current = { navigation, deeplink };
  });

  useEffect(() => {
    if (!started) return undefined;
    const { navigation: navigator } = latest.current;
    const stop = onReturn(() => openDynamicLink(navigator));
    loadAppLink(navigator);
    NotificationService.start(
      () => void sendPushToken(),
      (data) => openPush(data, navigator),
    );
    return stop;
  }, [started]);

  useEffect(() => {
    if (started && openedByAFDeeplink(deeplink.page)) {
      openParkedLink(latest.current.deeplink, latest.current.navigation);
    }
  }, [started, deeplink.page]);

  return useCallback(() => setStarted(true), []);
}
