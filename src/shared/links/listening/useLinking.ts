/*
 * Connects the sources of links to the navigation: dynamic links, the launch address, tapped push
 * messages and the link parked in the store. `useLinking` returns a callback that switches all of
 * it on, and until that is called a parked link just waits. Push data and parked push links go
 * through `openLink`, while other parked links go to the attribution code.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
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
import { appNavigator } from '../navigator';
import { openNotificationLink } from '../openLink';
import type { PushLink } from '../pushLink';
import { loadAppLink, openDynamicLink } from './incoming';
import { NotificationService } from './notifications';

function openLink(link: PushLink) {
  // The state is read at the moment of opening, because the push callback outlives the render that
  // attached it.
  const state = getRootStoreState();
  openNotificationLink(state?.auth, link, state?.routing.current?.name ?? '', appNavigator);
}

function openPush(data: PushData) {
  const { push_id, link, shopId, goodsNo, aps } = data;
  logEvent('notification_inapp', {
    push_id,
    link,
    goods_id: shopId && goodsNo ? `${shopId}${goodsNo}` : null,
    push_name: safeJsonParse<{ alert?: { title?: string } }>(aps, {}).alert?.title,
  });
  openLink(data);
}

async function sendPushToken() {
  // Without a token there is nothing to register, so the server isn't called.
  const token = await push.token();
  if (token) await graphqlApi.updatePushToken(token);
}

const clearDeepLink = (data: Partial<DeepLinkState>) => dispatchStore(setDeepLink(data));

function openParkedLink({ page, navigateParam, isPushLink }: DeepLinkState) {
  if (!isPushLink) {
    handleAFDeeplink(page, navigateParam, clearDeepLink);
    return;
  }
  // The effect in `useLinking` runs on a change of `deeplink.page`. A page left parked would keep
  // the next link to the same page from opening, hence the reset below.
  openLink(navigateParam);
  resetAFDeeplink(clearDeepLink);
}

/** Calls back at each return to the front. */
function onReturn(callback: () => void) {
  let last = appState.current();
  return appState.onChange((next) => {
    // Only the step into 'active' counts: background to inactive is silent, and so is a repeated
    // 'active'.
    const returned = last !== 'active' && next === 'active';
    last = next;
    if (returned) callback();
  });
}

/**
 * Every way by which a link reaches the running app. Nothing is followed before the tabs stand:
 * their first screen starts it.
 */
export function useLinking() {
  const [started, setStarted] = useState(false);
  const deeplink = useAppSelector((state) => state.deeplink);
  // An effect event sees the latest parked link without making the effect run again for its other
  // fields.
  const openParked = useEffectEvent(() => openParkedLink(deeplink));

  useEffect(() => {
    if (!started) return undefined;
    const stop = onReturn(openDynamicLink);
    loadAppLink();
    NotificationService.start(() => void sendPushToken(), openPush);
    // Leaving ends only the watch on returns; the push and dynamic link handlers stay attached.
    return stop;
  }, [started]);

  useEffect(() => {
    // Runs at the start too, so a link parked earlier opens then.
    if (started && openedByAFDeeplink(deeplink.page)) openParked();
  }, [started, deeplink.page]);

  return useCallback(() => setStarted(true), []);
}
