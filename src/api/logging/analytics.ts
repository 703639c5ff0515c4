import { isProduction } from '@/config/environment';
import { settings } from '@/config/settings';
import { amplitude, facebookEvents, firebaseAnalytics } from '@/platform/analytics';
import { appState } from '@/platform/appState';
import { attribution } from '@/platform/attribution';
import { push } from '@/platform/push';
import { setUserAuthData } from '@/store/session/authData';
import { session } from '@/store/session/context';

export type EventParams = Record<string, unknown>;

/** What every analytics service gets with an event. A caller may replace the user id, but not the other two. */
export type AnalyticsPayload = EventParams & {
  user_id: unknown;
  push_id: string | undefined;
  app_current_state: string;
};

let pushId: string | undefined = '';

/** Remembers the push message that reached the app last; every later event names it. */
export function setPushSts(id: string | undefined) {
  pushId = id;
}

/** Tells every analytics service what happened. Never fails and never waits. */
export function logEvent(name: string, params: EventParams = {}): void {
  try {
    const payload: AnalyticsPayload = {
      user_id: session().userId,
      ...params,
      push_id: pushId,
      app_current_state: appState.current(),
    };
    amplitude.logEvent(name, payload);
    if (isProduction()) logAirbridge(name, payload);
    if (name !== 'first_open') firebaseAnalytics.logEvent(name, payload);
  } catch {
    // What can't be reported changes nothing for the caller.
  }
}

const attributionEvents: Record<string, (payload: EventParams) => void> = {
  signIn_success: attribution.signIn,
  Join_signup_success: attribution.signUp,
  show_home: attribution.viewHome,
  order_complete_payment: ({ order_id, revenue }) =>
    attribution.purchase({
      transactionId: String(order_id),
      inAppPurchased: true,
      currency: 'KRW',
      totalValue: Number(revenue),
    }),
};

const customAttributionEvents = [
  'Myqiv_show_main',
  'Feed_show_default',
  'wish_cosmetics',
  'click_bclass_chapterlist',
  'Ranking_click_item',
  'show_zozidud',
  'add_cart',
];

/** The attribution service hears only of the steps that its campaigns are measured by. */
export function logAirbridge(name: string, payload: EventParams): void {
  if (customAttributionEvents.includes(name)) attribution.event(name, payload);
  else if (Object.hasOwn(attributionEvents, name)) attributionEvents[name]?.(payload);
}

// Firebase's numbers for the notification permission.
const DENIED = 0;
const AUTHORIZED = 1;

/** Asks for the notification permission, unless it is there, and runs the callback that fits the answer. */
export async function processFirebaseNotification(
  onGranted: () => unknown,
  onDenied?: () => unknown,
): Promise<void> {
  const known = await push.hasPermission().catch(() => DENIED);
  const asks = known !== AUTHORIZED;
  try {
    const answer = asks ? await push.requestPermission() : known;
    if (answer === AUTHORIZED) await onGranted();
    else if (answer === DENIED) onDenied?.();
  } catch {
    if (asks) onDenied?.();
  }
}

const logAmplitude = (name: string, properties: EventParams = {}) => amplitude.logEvent(name, properties);
const facebookPrefix = isProduction() ? '' : 'staging_';
let attached: EventParams = {};

export const amplitudeLogger = {
  init: () => amplitude.init(isProduction() ? settings.AMPLITUDE_PRODUCTION_KEY : settings.AMPLITUDE_KEY),
  setUser: (userId: number) => amplitude.setUserId(String(userId)),
  logEvent: logAmplitude,
  logAmplitude,
  /** From here on the phone counts as another one, used by nobody yet. */
  async logout(userId: number) {
    logAmplitude('logout', { userId });
    amplitude.setUserId(null);
    await amplitude.regenerateDeviceId();
    setUserAuthData('');
  },
  /** Properties that also go with every later `setUserProfile`. */
  setUserProfileAttachObject(properties: EventParams) {
    attached = properties;
    amplitude.setUserProperties(properties);
  },
  setUserProfile: (properties: EventParams) => amplitude.setUserProperties({ ...properties, ...attached }),
  facebookEventLogger: (name: string, params: EventParams = {}) =>
    facebookEvents.logEvent(facebookPrefix + name, params),
};

/** Names of events that several screens send. */
export const logType = [
  'show_home',
  'show_search',
  'show_rank',
  'show_notification',
  'show_profile',
  'show_edit_profile',
  'show_question',
  'show_creator',
  'show_cosmetics',
  'show_video',
  'show_store_review_popup',
  'first_open',
  'sign_up',
  'search',
  'click_timelink',
  'click_cosmetics_timelink',
  'add_to_wishlist_video',
  'add_to_wishlist_creator',
  'add_to_wishlist_cosmetics',
  'click_camera',
  'face_match',
  'click_theme',
  'click_rank_video',
  'click_rank_creator',
  'click_rank_cosmetics',
  'click_top_banner',
  'click_btn_price_comparison',
  'click_btn_like_in_store_review_popup',
  'click_btn_dont_know_in_store_review_popup',
  'click_btn_write_review',
  'click_btn_suggest_in_store_review_popup',
  'click_btn_next_in_store_review_popup',
  'click_btn_go_makeup_kit',
  'click_btn_zuziri_search',
  'click_btn_zuziri_youtube',
  'show_zuziri_event_page',
  'click_video_on_matchpopup',
  'click_btn_set_interest',
] as const;
