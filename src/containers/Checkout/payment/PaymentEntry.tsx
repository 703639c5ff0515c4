import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/components/Animation/backHandler';
import { NavigationTitleCenter } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { received } from '@/store/navigation/handOver';
import { t } from '@/store/texts';
import { bg, color, layout } from '@/theme';
import type { OrderToPay } from '../routes';
import { Payment } from './Payment';
import { usePayment } from './usePayment';

export default function PaymentEntry({ route }: ScreenProps<'Payment'>) {
  const order = received(route.params?.order);
  // Another reservation is another payment.
  return <OnePayment key={JSON.stringify(order?.orderSheet)} {...order} />;
}

function OnePayment({ orderSheet, logContext }: Partial<OrderToPay>) {
  const navigation = useNavigation();
  const { pgHtml, stage, ...payment } = usePayment(orderSheet, logContext);

  // Whoever has paid must not land on the order sheet again, as if they had not.
  const isPaid = stage === 'ordered';
  const isPaying = stage === 'paying';
  function goBack() {
    if (isPaying) payment.askToLeave();
    else if (!isPaid) navigation.goBack();
    return true;
  }
  useBackHandler(goBack, useIsFocused());
  useEffect(
    () => navigation.setOptions({ gestureEnabled: !isPaid && !isPaying }),
    [navigation, isPaid, isPaying],
  );

  return (
    <View style={[layout.flex, bg.white]}>
      <NavigationTitleCenter
        navigation={navigation}
        title={t('payment')}
        showLeftButton={!isPaid}
        onClickBackButton={goBack}
      />
      <View style={layout.flex}>
        {pgHtml !== undefined && (
          <Payment
            pgHtml={pgHtml}
            onProviderPage={payment.startPaying}
            onLostPage={payment.handleLostPage}
            openCardApp={payment.openCardApp}
            onEndPayment={payment.endPaymentProcess}
            onSuccessOpenKCP={payment.handleSuccessOpenKCP}
            onFailOpenKCP={payment.handleFailPayment}
          />
        )}
        {!isPaying && <LoadingSpinner customStyle={styles.cover} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: color.white } });
