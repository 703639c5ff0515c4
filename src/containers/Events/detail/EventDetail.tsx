/*
 * Loads an event and shows it in one of two forms: native blocks if it has template content,
 * otherwise a web page in a frame. Both forms feed the same actions from useEventActions, which
 * supplies applying, sharing, link handling and the outcome for the popup. The load has three
 * results that must stay distinct: an event, null for one that does not exist, and a failure that
 * can be retried. Blocks appear from the top down as their pictures become ready.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EventResult, EventTemplateItem } from '@/api/endpoints/events';
import { logEvent } from '@/api/logging/analytics';
import { loadEventResult } from '@/api/rest/events';
import { isDone } from '@/api/rest/isDone';
import { ShareButton } from '@/components/Header';
import { LoadingSpinner, LoadingWindow } from '@/components/Loading';
import { Gone, Page, Waiting } from '@/components/Page';
import { useStandingRows } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { settings } from '@/config/settings';
import type { OnAddComment } from '@/entities/comment/board/types';
import { getContentsLog } from '@/entities/comment/contents';
import { ownSites, PAGE_CSS } from '@/entities/webPage/pageMessages';
import { PageFrame } from '@/platform/pageFrame';
import { copyText } from '@/shared/copyText';
import { useLoad } from '@/store/hooks/useLoad';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { safeJsonParse } from '@/store/utils/parse';
import { layout, unit2x } from '@/theme';
import { statusOf } from '../event';
import { CommentBanner } from './CommentBanner';
import { ContentsRenderer, ImageContent, type ItemProps } from './contents';
import { EventApplyPopup } from './EventApplyPopup';
import { useEventActions } from './useEventActions';

/**
 * Types not listed here are logged with an empty post_type.
 */
const postTypes: Partial<Record<string, string>> = { A: 'apply', J: 'auto' };

/** Nothing when there is no such event. */
async function loadEvent(idx: number | string) {
  // The id may come as text from a route, so it is parsed as a decimal number: '42' becomes 42.
  const answer = await loadEventResult(Number.parseInt(String(idx), 10));
  // Throwing marks the load as failed and offers a retry, whereas the null below leads to the Gone
  // view, which offers none.
  if (!isDone(answer)) throw new Error(`Event ${idx} could not be read`);
  const event = answer.response;
  if (!event?.stsCd) return null;
  // Logged here and not on mount, because title, type and status are known only now. A missing or
  // failed event is therefore not logged as shown.
  logEvent('Event_show_detail', {
    event_id: idx,
    event_name: event.title,
    post_type: postTypes[event.eventType ?? ''] ?? '',
    place: getCurrentRouteName().prevRouteName,
    status: statusOf(event.stsCd).logged ?? '',
  });
  return event;
}

function WebForm({
  event,
  isWebEvent,
  onMessage,
}: {
  event: EventResult;
  isWebEvent: boolean;
  onMessage: (text: string) => void;
}) {
  const [hasFailed, setFailed] = useState(false);
  // The parameter is parsed only for a web event. If it is not one, or the parameter has no link,
  // uri is falsy and the event's own HTML is shown, with the home address as its base.
  const uri = isWebEvent && safeJsonParse<{ link?: string }>(event.param, {}).link;
  // The failure view replaces the frame, so clearing the flag mounts a new frame, which starts
  // loading afresh.
  if (hasFailed) return <Waiting error onRetry={() => setFailed(false)} />;
  return (
    <PageFrame
      aria-label={t('event')}
      source={uri ? { uri } : { html: event.content ?? '', baseUrl: settings.HOME_URL }}
      css={PAGE_CSS}
      trustedSites={uri ? [...ownSites, uri] : ownSites}
      cover={<LoadingSpinner />}
      onMessage={onMessage}
      onError={() => setFailed(true)}
    />
  );
}

/**
 * Returns a list so that a block without a picture gives an empty group. That keeps one group per
 * row, and the groups line up with the rows.
 */
const pictureOf = ({ type, contents }: EventTemplateItem) => (type === 'image' ? [contents.uri] : []);

function TemplateForm({ items, ...actions }: Omit<ItemProps, 'item'> & { items: EventTemplateItem[] }) {
  const floating = items.filter(({ contents }) => contents.isFloating);
  // Order is kept within both lists. The floating pictures together form the first group to wait
  // for, followed by one group for each row.
  const rows = items.filter(({ contents }) => !contents.isFloating);
  // What floats comes up first, or it would come up under a finger.
  const standing = useStandingRows([floating.flatMap(pictureOf), ...rows.map(pictureOf)]) - 1;
  // One is taken off the count for the floating group. With 4 rows and 3 groups standing, 2 rows
  // are drawn and the spinner follows them. With nothing standing the value is -1, and the clamp
  // to 0 matters, as slice(0, -1) would draw all rows but the last.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {rows.slice(0, Math.max(0, standing)).map((item) => (
          <ContentsRenderer key={item.id} item={item} {...actions} />
        ))}
        {standing < rows.length && <LoadingSpinner customStyle={styles.coming} />}
      </ScrollView>
      {floating.map((item) => (
        <ImageContent key={item.id} item={item} {...actions} />
      ))}
    </>
  );
}

export default function EventDetail({ route: { params = {} } }: ScreenProps<'EventDetail'>) {
  const { idx = 0 } = params;
  // The id is turned into text for the second argument, so 42 and '42' count as the same event.
  const { data: event, hasFailed, retry } = useLoad(() => loadEvent(idx), String(idx));
  // Called before the early return below because hooks must run in the same order on every render.
  // Until there is an event, it is given undefined.
  const { isApplying, outcome, closeOutcome, apply, share, onMessage, linkHandler } = useEventActions(
    idx,
    event ?? undefined,
  );
  // Here null means that the server has no such event, and undefined that it is still loading or
  // has failed.
  if (!event) {
    return <Page>{event === null ? <Gone /> : <Waiting error={hasFailed} onRetry={retry} />}</Page>;
  }

  const { templateContent } = event;
  const title = event.title ?? '';
  // A missing board id becomes 0, which leaves out the comment banner.
  const bbsId = event.bbsId ?? 0;
  const onAddComment: OnAddComment = (_isRoot, contents) =>
    logEvent('write_comment', {
      event_id: idx,
      event_name: title,
      place: 'EventDetail',
      ...getContentsLog(contents),
    });
  // Sharing is offered only for an event with mimg. The presence of templateContent decides the
  // form, and an empty list still counts as present. The loading window shows while an application
  // is under way, and the popup stays until closeOutcome clears the outcome.
  return (
    <Page buttons={event.mimg ? [<ShareButton key="share" onClickButton={() => void share(title)} />] : []}>
      <View style={layout.flex}>
        {templateContent ? (
          <TemplateForm
            items={templateContent}
            onCopyText={copyText}
            onClickPopupButton={apply}
            linkHandler={linkHandler}
          />
        ) : (
          <WebForm event={event} isWebEvent={params.stsCd === 'M'} onMessage={onMessage} />
        )}
        {isApplying && <LoadingWindow />}
      </View>
      {bbsId > 0 && <CommentBanner bbsId={bbsId} onAddComment={onAddComment} params={params} />}
      {outcome && <EventApplyPopup response={outcome} onClose={closeOutcome} />}
    </Page>
  );
}

/**
 * The spinner grows to fill what the rows leave free, but keeps a height of 150 when they already
 * fill the page.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  coming: { flexGrow: 1, minHeight: unit2x(150) },
});
