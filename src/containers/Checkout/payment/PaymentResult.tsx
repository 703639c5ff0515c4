import { StackActions, useNavigation, type StackActionType } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { logError } from '@/api/logging/errors';
import { ORDER_PAGE_ROUTE_NAME } from '@/api/shop';
import { useGuardedBack } from '@/components/Animation/backHandler';
import type { ScreenProps } from '@/components/screens';
import { CompletedPage, noticeText } from '@/entities/order/CompletedPage';
import { loadEventItems } from '@/entities/product/matchingEvents';
import { useAppSelector } from '@/store/hooks/state';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { logOrderCompletePayment, logOrderCompleteProduct } from './logs';

type Routes = readonly { name: string }[];

/** The screens from the top down to the last order sheet. Without one this page alone, or there is no leaving it. */
function getPopCount(routes: Routes = []) {
  if (!routes.length) return 3;
  const place = routes.findLastIndex(({ name }) => name === ORDER_PAGE_ROUTE_NAME);
  return place < 0 ? 1 : routes.length - place;
}

function popNavigationStackUptoOrderSheet(
  screen: { dispatch: (action: StackActionType) => void },
  routes?: Routes,
) {
  screen.dispatch(StackActions.pop(getPopCount(routes)));
}

export default function PaymentResult({ route }: ScreenProps<'PaymentResult'>) {
  const { orderNo = '', PayType, logContext: { logContext, payAmount } = {} } = route.params;
  const screen = useNavigation();
  const isQualified = useAppSelector((state) => (state.auth.skinMatch ?? null) !== null);
  useGuardedBack();

  const logPurchase = useEffectEvent(async () => {
    if (!logContext) return;
    const items = await loadEventItems(isQualified);
    logOrderCompletePayment(orderNo, { payAmount, logContext }, PayType, items);
    logOrderCompleteProduct(orderNo, { logContext }, items);
  });
  useEffect(() => void logPurchase().catch((error: unknown) => logError('logPurchase', error)), []);

  function showOrder() {
    popNavigationStackUptoOrderSheet(screen, screen.getState()?.routes);
    navigation.push('OrderShippingDetail', { orderNo });
  }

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
