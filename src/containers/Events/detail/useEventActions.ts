/*
 * Connects an event's detail page with the rest of the app. A web page's messages arrive as text
 * in onMessage, which reads them, checks the app's version and then passes them on to apply,
 * copying, share or follow; a template's links take the shorter way through linkHandler. The
 * result of an application lands in the outcome state through a callback handed to the toast
 * helpers, and closeOutcome empties it again. The page's fields have unknown types, so they are
 * turned into text or numbers before use.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { EventResult, EventTemplateItem } from '@/api/endpoints/events';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { orEmpty } from '@/api/rest/client';
import { eventApply, loadUserEventList } from '@/api/rest/events';
import { isDone } from '@/api/rest/isDone';
import { readPageMessage } from '@/entities/webPage/pageMessages';
import { copyText } from '@/shared/copyText';
import { loadPage, needToUpdateApp, previewFactories, sharePreview } from '@/shared/links';
import { textOf } from '@/shared/links/fields';
import { openOutside } from '@/shared/openOutside';
import { tellDone, tellRefusal, toastRefusal } from '@/shared/toasts';
import { GlobalAlert } from '@/store/buses/globalAlert';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { getEventDetailShareImageUri } from '@/store/urls/content';
import { eventTypes } from '../event';
import type { ApplyOutcome } from './EventApplyPopup';

const RECENT_APPLICATIONS = 30;

/** From a page, whose fields may be anything. */
type Fields = Readonly<Record<string, unknown>>;

/**
 * The default covers a template that asks for logging but brings no logData. Absent fields are
 * logged as empty strings.
 */
const logGoods = ({ goodsOptionId, goodsId, goodsName, optionName }: Fields = {}) =>
  logEvent('click_event_detail', {
    goods_option_id: goodsOptionId ?? '',
    goods_id: goodsId ?? '',
    goods_name: goodsName ?? '',
    option_name: optionName ?? '',
  });

/** Events may also lead into another company's app. */
const follow: typeof loadPage = (link, ...way) =>
  link?.type === 'openUri' ? void openOutside(textOf(link.uri)) : loadPage(link, ...way);

/** An event that has ended refuses everybody, also who applied in time. Nothing when nobody can tell. */
const hasApplied = async (idx: number | string) => {
  // The index may come as text while the list holds numbers, hence Number: '7' has to match 7.
  // Without a response the result is undefined, which apply tells apart from false.
  const { response } = await orEmpty(loadUserEventList(1, RECENT_APPLICATIONS, 'all'));
  return response?.some((application) => application.idx === Number(idx));
};

const toOutcome = (response: number, isApplied: boolean, fields: Fields): ApplyOutcome => ({
  response,
  hasApplied: isApplied,
  successTitle: textOf(fields.title),
  successDesc: textOf(fields.desc),
  alreadyCompletedTitle: textOf(fields.completedTitle),
  alreadyCompletedDesc: textOf(fields.completedDesc),
});

/** What an event's page can make the app do, in either of its forms. */
export function useEventActions(idx: number | string, event: EventResult | undefined) {
  const navigation = useNavigation();
  const screen = useScreen();
  const auth = useAppSelector((state) => state.auth);
  const [outcome, setOutcome] = useState<ApplyOutcome>();

  const [isApplying, apply] = useBusyCallback(async (fields: Fields) => {
    // A chasu that is absent or no number gives NaN, which becomes 0.
    const answer = await orEmpty(eventApply(idx, Number(fields.chasu) || 0));
    // An answer without ret can still count as answered, through isDone.
    const isAnswered = answer.ret !== undefined || isDone(answer);
    // Without ret, an answered call counts as 0 and an unanswered one as 1. So a bare success
    // passes the ret >= 0 test below, while the 1 can't pass for success, because isAnswered is
    // tested first. A negative ret also leads to the list of applications.
    const { ret = Number(!isAnswered) } = answer;
    // Where only the answer is missing, the list of applications knows.
    const isApplied = (isAnswered && ret >= 0) || (await hasApplied(idx));
    // Here false means that the list came without this event, and undefined that the list didn't
    // come either; the two get different texts. An answered refusal goes on, since the popup
    // explains it.
    if (!isAnswered && !isApplied) {
      logError('eventApplyError', answer);
      toastRefusal(t(isApplied === undefined ? 'error/unknown' : 'error/share'));
      return;
    }
    logEvent('Event_click_apply', { event_id: idx, event_name: event?.title });
    // The popup's texts are taken from the message that started this application, so they are
    // bound here and not read again later.
    const show = () => setOutcome(toOutcome(ret, !!isApplied, fields));
    if (isApplied) void tellDone(screen.isBack(), t('event/apply/success/title'), show);
    else tellRefusal(screen, t('event/apply/refused/title'), show);
  });

  const share = useSingleRunCallback(async (title: string, subTitle?: string) => {
    // Without the event's picture or a title there is no preview to make, so nothing happens.
    if (!event?.mimg || !title) return;
    const picture = getEventDetailShareImageUri(event.mimg);
    await sharePreview(title, previewFactories.eventDetail(idx, picture, title, subTitle), {
      onMade: () => logEvent('share_all', { event_id: idx, event_name: title }),
    });
  });

  function onMessage(text: string) {
    const message = readPageMessage(text);
    if (!message) return;
    // This comes before the logging and the actions: a message that needs a newer app does nothing
    // but raise the alert.
    if (needToUpdateApp(message)) {
      GlobalAlert.alertFor('eventVersionCheck');
      return;
    }
    // Strictly true, as the field may hold anything; the text 'true' doesn't log.
    if (message.log === true) logGoods(message);
    const type = textOf(message.type);
    if (type === 'eventApply') {
      // Dropped while the event isn't loaded, and for events of the other type.
      if (event?.eventType === eventTypes.apply) void apply(message);
    } else if (type === 'copy') {
      if (message.copyText) void copyText(textOf(message.copyText));
    } else if (type === 'systemShare') void share(textOf(message.title), textOf(message.subTitle));
    else follow({ ...message, type, link: textOf(message.link) }, navigation);
  }

  function linkHandler({ link, contents }: EventTemplateItem) {
    if (contents.log) logGoods(contents.logData);
    follow(link, navigation, auth, 'EventDetail');
  }

  return {
    isApplying,
    outcome,
    closeOutcome: () => setOutcome(undefined),
    apply,
    share,
    onMessage,
    linkHandler,
  };
}
