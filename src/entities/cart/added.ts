import { facebookEvents } from '@/platform/analytics';
import { commonToast, hideToast, showToast } from '@/shared/toasts';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';

export function showCartToast() {
  let isPressed = false;
  showToast(
    commonToast({
      title: t('toast/addCart'),
      buttonTitle: t('toast/addCart/button'),
      bottomOffset: unit2x(85) + getBottomSpaceForIPhoneX(),
      onPress() {
        if (isPressed) return;
        isPressed = true;
        navigation.push('Cart', { logType: 'product_popup' });
        hideToast();
      },
    }),
  );
}

export const logFacebookAddedToCart = (productNo: number) =>
  facebookEvents.logEvent('fb_mobile_add_to_cart', { fb_content_id: productNo, fb_currency: 'KRW' });
