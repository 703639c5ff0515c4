/*
 * Builds the request for a short link from what the caller has, and returns the service's answer.
 * `fallbackTo` chooses where people without the app end up. A status other than 200 is logged and
 * becomes {}, but a request that breaks rejects, so callers have to handle both.
 */
import { settings } from '@/config/settings';
import { logError } from '../logging/errors';
import { postToPartner } from './post';

type LinkPreview = { title: string; description: string; imageUri: string };
type TrackingLinkAnswer = { data?: { trackingLink?: { shortURL?: string } } };

/**
 * With an address all three platforms lead there; without one only the two stores are named, and
 * no `fallbackType` is sent.
 */
const fallbackTo = (url?: string) =>
  url
    ? { fallbackData: { ios: url, android: url, web: url }, fallbackType: 3 }
    : { fallbackData: { ios: 'itunes-appstore', android: 'google-play' } };

type TrackingLinkRequest = {
  trackingData: { channel: string; params: Record<string, unknown> };
  routingData: ReturnType<typeof fallbackTo> & { deeplinkData?: { deeplinkUrl: string } };
  contentData?: { openGraph: { title: string; description: string; imageUrl: string } };
};

/** Asks for a short link that leads into the app, or to the fallback where the app is missing. */
export async function requestTrackingLink(
  channel: string,
  params: Record<string, unknown>,
  deeplinkUrl?: string,
  openGraph?: LinkPreview,
  fallbackUrl?: string,
): Promise<TrackingLinkAnswer> {
  // Spreading an absent part adds nothing, so its key is missing from the JSON.
  const body: TrackingLinkRequest = {
    trackingData: { channel, params },
    routingData: { ...fallbackTo(fallbackUrl), ...(deeplinkUrl && { deeplinkData: { deeplinkUrl } }) },
    ...(openGraph && {
      contentData: {
        openGraph: {
          title: openGraph.title,
          description: openGraph.description,
          imageUrl: openGraph.imageUri,
        },
      },
    }),
  };
  const answer = await postToPartner(settings.TRACKING_LINK_URL, settings.TRACKING_LINK_KEY, body);
  if (answer.status === 200) return answer.json();
  // If the body can't be read either, the status is still logged.
  const reason = await answer.text().catch(() => '');
  logError(`Tracking API Error ${answer.status} ${reason}`);
  return {};
}
