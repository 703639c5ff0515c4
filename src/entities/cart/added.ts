import { facebookLogEventName } from '@/api/logging/facebook';
import { facebookEvents } from '@/platform/analytics';
import { commonToast, hideToast, showToast } from '@/shared/toasts';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bottomSpace, unit2x } from '@/theme';

/** `bottomOffset` leaves room for what stands at the bottom. */
export function showCartToast(bottomOffset = unit2x(85) + bottomSpace) {
  let isPressed = false;
  showToast(
    commonToast({
      title: t('toast/addCart'),
      buttonTitle: t('toast/addCart/button'),
      bottomOffset,
      onPress() {
        if (isPressed) return;
        isPressed = true;
        navigation.push('Cart', { logType: 'product_popup' });
        hideToast();
      },
    }),
  );
}

/** Wherever it was put there from, it is one event. */
export const logFacebookAddedToCart = (productNo: number) =>
  facebookEvents.logEvent(facebookLogEventName.addedToCart, { fb_content_id: productNo, fb_currency: 'KRW' });
