/*
 * Offers the Facebook logger of `amplitudeLogger` by itself, with names of events to send through
 * it.
 */
import { amplitudeLogger } from './analytics';

/**
 * Works detached from its object because it uses no `this`.
 */
export const { facebookEventLogger } = amplitudeLogger;

/** Our own app events, and the standard ones. */
export const facebookLogEventName = {
  matchingPersonalColor: 'matching_personalcolor',
  matchingCosmetic: 'matching_cosmetic',
  matchingSkin: 'matching_skin',
  viewedContent: 'fb_mobile_content_view',
  addedToCart: 'fb_mobile_add_to_cart',
  purchased: 'fb_mobile_purchase',
  completedRegistration: 'fb_mobile_complete_registration',
} as const;
