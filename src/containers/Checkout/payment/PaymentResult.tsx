/*
 * Thanks the person for a paid order and logs the purchase. The payment comes with the route;
 * where there is none, the page for things that are gone shows in its place. Logging runs beside
 * the display: a failure there is logged as an error and changes nothing on the screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { logError } from '@/api/logging/errors';
import { useGuardedBack } from '@/components/Animation/backHandler';
import { Gone, Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { CompletedPage, noticeText } from '@/entities/order/CompletedPage';
import { loadEventItems } from '@/entities/product/matchingEvents';
import { useAppSelector } from '@/store/hooks/state';
import { received } from '@/store/navigation/handOver';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { PaidOrder } from '../routes';
import { logOrderCompletePayment, logOrderCompleteProduct } from './logs';

export default function PaymentResult({ route }: ScreenProps<'PaymentResult'>) {
  const payment = received(route.params?.payment);
  if (payment) return <Paid {...payment} />;
  return (
    <Page>
      <Gone />
    </Page>
  );
}

function Paid({ orderNo, PayType, logContext: { logContext, payAmount } }: PaidOrder) {
  const screen = useScreen();
  // A skinMatch that is null or undefined both count as not qualified.
  const isQualified = useAppSelector((state) => (state.auth.skinMatch ?? null) !== null);
  useGuardedBack();

  // As an effect event it reads the current props and isQualified, though the effect below has no
  // dependencies and so doesn't run again when they change. Adding dependencies there could log
  // one purchase twice.
  const logPurchase = useEffectEvent(async () => {
    if (!logContext) return;
    // Both logs need these items to tell matching coupons from others, so if loading them fails
    // neither log is sent.
    const items = await loadEventItems(isQualified);
    logOrderCompletePayment(orderNo, { payAmount, logContext }, PayType, items);
    logOrderCompleteProduct(orderNo, { logContext }, items);
  });
  useEffect(() => void logPurchase().catch((error: unknown) => logError('logPurchase', error)), []);

  // Replaces this screen, so going back from the order's details doesn't lead to the result again.
  // The button and closing the page both come here.
  const showOrder = () => screen.replace('OrderShippingDetail', { orderNo });

  return (
    <CompletedPage
      heading={t('payment/Result/done')}
      title={`${t('paymentResult/desc1')}\n${t('paymentResult/desc2')}`}
      button={t('paymentResult/detail')}
      onButton={showOrder}
      onClose={showOrder}
    >
      <Image source={images.emo_100_partying} style={styles.face} />
      <Text style={noticeText}>{t('paymentSuccess/shippingGuide')}</Text>
    </CompletedPage>
  );
}

const styles = StyleSheet.create({ face: { alignSelf: 'center', width: unit2x(40), height: unit2x(40) } });
