import { StackActions } from '@react-navigation/native';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { settings } from '@/config/settings';
import {
  loadPage,
  previewFactories,
  sharePreview,
  shareSystem,
  type LinkAuth,
  type Navigator,
} from '@/shared/links';
import { textOf } from '@/shared/links/fields';
import { movesOf } from '@/shared/links/navigator';
import { encode } from '@/store/utils/encode';
import { csvToArray, safeJsonParse } from '@/store/utils/parse';

/** The `type` of a message that carries an analytics event. */
export const LOGEVENT = 1;

/** Only pages of the service itself may steer the app. */
export const ownSites = [
  settings.HOME_URL,
  settings.WEBAPP_URL,
  settings.API_URL,
  ...csvToArray(settings.OWN_SITES),
];

/** Lets pages that were written for a desk fit a phone. */
export const PAGE_CSS = 'img { height: auto !important; display: block; } p { margin: 0; }';

/** What a page sends: a link with its parameters, an event or an action word in `data`, or all of them. */
export type WebViewerMessage = Readonly<Record<string, unknown>>;

const asRecord = (value: unknown) =>
  typeof value === 'object' && value && !Array.isArray(value) ? (value as EventParams) : undefined;

/** Nothing for a text that is no JSON object. */
export const readPageMessage = (text: string): WebViewerMessage | undefined => asRecord(safeJsonParse(text));

async function onShareKakao(share: WebViewerMessage | undefined) {
  if (!share) return;
  const title = textOf(share.title);
  await sharePreview(title, previewFactories.webViewer(title, textOf(share.imageUri), textOf(share.desc)));
}

const shareSystemPopup = () => shareSystem('닮은 뷰튜버 찾기', `${settings.HOME_URL}/faceEvent/web`);

function shareSystemPopupBeginner(score: unknown) {
  const title = '[쿼벨] 화장 레벨 테스트 결과\n나의 화장 레벨은 이거래, 너도 해볼래?';
  void shareSystem(title, `${settings.HOME_URL}/quiz/share/${encode(textOf(score))}`);
  logEvent('click_class_test_result_share');
}

interface Host {
  navigation: Navigator;
  /** Of the host's route: a link of the same message may have put another screen on top by now. */
  routeKey: string;
  stackKey: string | undefined;
  auth?: LinkAuth;
}

/** Opens a message's link, logs its event and does what its action word says, in this order. */
export function actOnPageMessage(message: WebViewerMessage, { navigation, routeKey, stackKey, auth }: Host) {
  const { link, type, data } = message;
  const leave = () => navigation.dispatch({ ...StackActions.pop(), source: routeKey, target: stackKey });

  if (link)
    loadPage(
      { ...message, link: textOf(link), type: typeof type === 'string' ? type : undefined },
      navigation,
      auth,
    );

  const { event, params } = asRecord(data) ?? {};
  if (type === LOGEVENT && typeof event === 'string') logEvent(event, asRecord(params));

  if (data === 'kakao') void onShareKakao(asRecord(message.share));
  if (data === 'SelfieCamera') movesOf(navigation).navigate('SelfieCamera');
  if (data === 'socialShare') void shareSystemPopup();
  if (data === 'beginnerShare') shareSystemPopupBeginner(message.score);
  if (data === 'again') logEvent('click_class_test_result_tryagain');
  if (data === 'register') logEvent('click_class_register_in_test');
  if (data === 'close' || data === 'toHome' || data === 'register' || data === 'toCourse') leave();
}
