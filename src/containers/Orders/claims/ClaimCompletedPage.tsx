/*
 * Tells the customer that a cancel or return request went through and offers the way to its
 * details. The claim type from the route selects the texts and the target screen from one table,
 * and also the notice shown in the middle.
 */
import { Text } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { CompletedPage, noticeText } from '@/entities/order/CompletedPage';
import { DottedLine } from '@/entities/order/pointGuides';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';

/**
 * The const assertion keeps each target a literal screen name, which replace needs for type
 * checking.
 */
const pages = {
  cancel: {
    heading: 'order/cancel/apply',
    title: 'order/cancel/completed/title',
    button: 'check/cancel/history',
    target: 'OrderCancelDetail',
  },
  refund: {
    heading: 'order/refund',
    title: 'order/refund/completed/title',
    button: 'check/refund/history',
    target: 'OrderRefundDetail',
  },
} as const;

export default function ClaimCompletedPage({ route }: ScreenProps<'ClaimCompletedPage'>) {
  // Opened without params, the page speaks of a cancel and has no number, so its button ends in
  // the alert.
  const { claimType = 'cancel', orderOptionNo } = route.params ?? {};
  const screen = useScreen();
  const { heading, title, button, target } = pages[claimType];
  // Replaces this page, so that going back from the details doesn't return to it.
  const showClaim = () =>
    orderOptionNo
      ? screen.replace(target, { claimOrderOptionNo: orderOptionNo })
      : alertWithOK(t('alert/claim/error'));

  return (
    <CompletedPage
      heading={t(heading)}
      title={t(title)}
      button={t(button)}
      onButton={showClaim}
      onClose={() => screen.goBack()}
    >
      {claimType === 'cancel' ? (
        <Text style={noticeText}>{t('order/cancel/desc')}</Text>
      ) : (
        ['order/refund/desc/1', 'order/refund/desc/2'].map((key) => <DottedLine key={key} text={t(key)} />)
      )}
    </CompletedPage>
  );
}
