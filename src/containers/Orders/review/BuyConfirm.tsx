/*
 * Confirms that a purchase was accepted and offers to write a review of the product.
 */
import { RichText } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import { CompletedPage, noticeText } from '@/entities/order/CompletedPage';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';

export default function BuyConfirm({ route }: ScreenProps<'BuyConfirm'>) {
  // Without both infos the button does nothing, as the review screen needs them.
  const { productInfo, orderInfo } = route.params ?? {};
  // Going on replaces this page, so going back from the review does not return to it.
  const screen = useScreen();
  return (
    <CompletedPage
      heading={t('buyConfirm/title')}
      title={t('buyConfirm/desc')}
      button={t('buyConfirm/button/text')}
      onButton={() =>
        productInfo && orderInfo && screen.replace('OrderProductReview', { productInfo, orderInfo })
      }
      onClose={() => screen.goBack()}
    >
      <RichText text={t('buyConfirm/notice')} style={noticeText} />
    </CompletedPage>
  );
}
