/*
 * Shows one announcement in one of two forms, chosen by its number. Numbers below
 * `FIRST_WITH_BODY` open a page of the web site in a frame, with the access token in the address.
 * The others are loaded as a row, whose body is put into a frame as HTML under a native heading.
 * Messages from the two kinds of page go different ways: the old ones can log events, the new ones
 * are handed to `loadPage`.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { rowsOf } from '@/api/rest/isDone';
import { loadAnnouncelist } from '@/api/rest/notices';
import { useBackHandler } from '@/components/Animation/backHandler';
import { LoadingSpinner } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { PageFrame } from '@/platform/pageFrame';
import { withSchemes } from '@/platform/pageFrame/scripts';
import { loadPage } from '@/shared/links/typedLinks';
import { useLoad } from '@/store/hooks/useLoad';
import { getAccessToken } from '@/store/session';
import { languageCode, t } from '@/store/texts';
import { encode } from '@/store/utils/encode';
import { safeJsonParse } from '@/store/utils/parse';
import { AnnouncementRenderItem } from './AnnouncementRenderItem';
import { FIRST_WITH_BODY, formatHTML, isAnnouncementNumber, legacyAddress } from './model';

type Target = { idx: number | string };

export default function Announce({ route }: ScreenProps<'Announce'>) {
  const idx = route.params?.idx;
  // 249 and '249' are legacy, 250 is not. A missing number becomes NaN, which compares as false,
  // and the check below then leaves the page empty.
  const isLegacy = Number(idx) < FIRST_WITH_BODY;
  // The form is keyed by `idx`, so another number starts with a fresh load and no old failure.
  const Form = isLegacy ? LagacyAnnouce : NewAnnounceDetail;
  return (
    <Page title={isLegacy ? t('optionMenu1') : undefined}>
      {isAnnouncementNumber(idx) && <Form key={idx} idx={idx} />}
    </Page>
  );
}

const LOGEVENT = 1;

type PageMessage = { type?: number; data?: { event?: string; params?: Parameters<typeof logEvent>[1] } };

/** A page that reports its own address reports the token in it. */
const withoutToken = (text: string, token: string) =>
  token ? text.replaceAll(encode(token), '').replaceAll(token, '') : text;

function onLegacyAnnounceMessage(text: string) {
  // The token is cut from the raw text before parsing, so no field that goes on to analytics can
  // still hold it in either spelling.
  const message = safeJsonParse<PageMessage | undefined>(withoutToken(text, getAccessToken()));
  // Messages of another type or without an event name are ignored.
  if (message?.type === LOGEVENT && message.data?.event) logEvent(message.data.event, message.data.params);
}

function LagacyAnnouce({ idx }: Target) {
  const navigation = useNavigation();
  const [hasFailed, setFailed] = useState(false);
  // Returning true marks the back press as handled. The handler is active only while the screen
  // has focus.
  useBackHandler(() => {
    navigation.goBack();
    return true;
  }, useIsFocused());

  // The failure view replaces the frame, so a retry mounts a new frame, which loads the address
  // again.
  if (hasFailed) return <Waiting error onRetry={() => setFailed(false)} />;
  return (
    <PageFrame
      aria-label={t('optionMenu1')}
      source={{ uri: legacyAddress(languageCode(), idx, getAccessToken()) }}
      cover={<LoadingSpinner />}
      onMessage={onLegacyAnnounceMessage}
      onError={() => setFailed(true)}
    />
  );
}

const HEAD = '<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">';
/**
 * `height: auto !important` overrides heights set in the body's own markup, so an image narrowed
 * by `max-width` keeps its proportions.
 */
const CSS =
  'body { margin: 16px; font: 15px/1.7 QuorvelText-Regular, sans-serif; color: #3a3a3a; word-break: keep-all; } img { max-width: 100%; height: auto !important; }';

function NewAnnounceDetail({ idx }: Target) {
  const navigation = useNavigation();
  const {
    data: row,
    hasFailed,
    retry,
  } = useLoad(async () => {
    // Asks for the first page with the number as a filter, and uses only the first row of the
    // answer.
    const [found] = await rowsOf(loadAnnouncelist(1, 300, String(idx)));
    // Turns an empty answer into a failure, so that the user gets a retry and not an endless wait.
    if (!found) throw new Error('No such announcement');
    // Logged only once the announcement is found, not for failed attempts.
    logEvent('show_announce_detail', { no: idx });
    return found;
  });

  if (!row) return <Waiting error={hasFailed} onRetry={retry} />;
  return (
    <>
      <AnnouncementRenderItem row={row} />
      <PageFrame
        aria-label={t('optionMenu1')}
        source={{ html: HEAD + withSchemes(formatHTML(row)) }}
        css={CSS}
        cover={<LoadingSpinner />}
        onMessage={(text) => loadPage(safeJsonParse(text), navigation)}
      />
    </>
  );
}
