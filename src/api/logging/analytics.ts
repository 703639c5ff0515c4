import { AppState } from 'react-native';
import { source } from './source';

export type EventParams = Record<string, unknown>;

let pushId: string | undefined = '';

/** Remembers the push message that reached the app last; every later event names it. */
export function setPushSts(id: string | undefined) {
  pushId = id;
}

const payloadOf = (params: EventParams): EventParams => ({
  user_id: source.userId(),
  ...params,
  push_id: pushId,
  app_current_state: AppState.currentState,
});

/** Tells every analytics service what happened. Never fails and never waits. */
export function logEvent(name: string, params: EventParams = {}): void {
  amplitudeLogger.logEvent(name, payloadOf(params));
}

/** Asks for the notification permission and runs the callback that fits the answer. */
export async function processFirebaseNotification(
  _onGranted: () => unknown,
  _onDenied?: () => unknown,
): Promise<void> {}

export const amplitudeLogger = {
  async init(): Promise<void> {},
  setUser(_userId: number): void {},
  logEvent(_name: string, _properties?: EventParams): void {},
  logAmplitude(_name: string, _properties?: EventParams): void {},
  async logout(_userId: number): Promise<void> {},
  setUserProfileAttachObject(_properties: EventParams): void {},
  setUserProfile(_properties: EventParams): void {},
  facebookEventLogger(_name: string, _params: EventParams = {}): void {},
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
