/*
 * Shows the payment page in a web view and turns what happens there into calls to its owner.
 * Addresses about to load go through handleUrlChange, which answers whether the web view may open
 * them, and messages posted by the page go through handleMessage. No state is kept here: whether a
 * payment may still go on is the owner's to say.
 */
import { PageFrame } from '@/platform/pageFrame';
import { t } from '@/store/texts';
import { safeJsonParse } from '@/store/utils/parse';
import type { PaymentPageMessage } from './page';
import { isReturnAddress, type ExtraData } from './returnAddress';

interface PaymentProps {
  pgHtml: string;
  /** Tells whether a provider's page may load. */
  onProviderPage: () => boolean;
  /** A provider's page can't be had. */
  onLostPage: () => void;
  openCardApp: (url: string) => void;
  onEndPayment: (url: string) => void;
  onSuccessOpenKCP: (extraData?: ExtraData) => void;
  onFailOpenKCP: (message?: string) => void;
}

/** The web view in which people pay. */
export function Payment({
  pgHtml,
  onProviderPage,
  onLostPage,
  openCardApp,
  onEndPayment,
  onSuccessOpenKCP,
  onFailOpenKCP,
}: PaymentProps) {
  // A return address is a web address too, so it is tested first, or it would load like a
  // provider's page. Both it and an app's address are handed on and answer false, which keeps the
  // web view where it is.
  function handleUrlChange(url: string) {
    if (isReturnAddress(url)) onEndPayment(url);
    else if (/^https?:\/\//.test(url)) return onProviderPage();
    else if (url.startsWith('about:blank')) return true;
    else openCardApp(url);
    return false;
  }

  function handleMessage(text: string) {
    const message = safeJsonParse<PaymentPageMessage | null>(text, null);
    // Only an exact true is a success. Any other message that parses to something truthy ends as a
    // failure, even one without data.
    if (message?.res === true) onSuccessOpenKCP(message.data?.extraData);
    else if (message) onFailOpenKCP(message.data?.message);
  }

  return (
    <PageFrame
      aria-label={t('payment')}
      source={{ html: pgHtml }}
      onShouldLoad={handleUrlChange}
      onMessage={handleMessage}
      onError={onLostPage}
    />
  );
}
