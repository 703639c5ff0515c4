import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_RETURN_KEY } from '@/api/shop';
import { useBackHandler } from '@/components/Animation/backHandler';
import { NavigationTitleCenter } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { bg, color, layout } from '@/theme';
import { Payment } from './Payment';
import { usePayment } from './usePayment';

export default function PaymentEntry({ route }: ScreenProps<'Payment'>) {
  // Another reservation is another payment.
  return <OnePayment key={JSON.stringify(route.params?.orderSheet)} route={route} />;
}

function OnePayment({ route: { params } }: ScreenProps<'Payment'>) {
  const screen = useNavigation();
  const { pgHtml, stage, ...payment } = usePayment(params?.orderSheet, params?.logContext);

  // Whoever has paid must not land on the order sheet again, as if they had not.
  const isPaid = stage === 'paid';
  useBackHandler(() => screen.isFocused(), isPaid);
  useEffect(() => screen.setOptions({ gestureEnabled: !isPaid }), [screen, isPaid]);

  return (
    <View style={[layout.flex, bg.white]}>
      <NavigationTitleCenter navigation={screen} title={t('payment')} showLeftButton={!isPaid} />
      <View style={layout.flex}>
        {pgHtml !== undefined && (
          <Payment
            pgHtml={pgHtml}
            resultKey={PAYMENT_RETURN_KEY}
            onProviderPage={payment.startPaying}
            openCardApp={payment.openCardApp}
            onEndPayment={payment.endPaymentProcess}
            onSuccessOpenKCP={payment.handleSuccessOpenKCP}
            onFailOpenKCP={payment.handleFailPayment}
          />
        )}
        {stage !== 'paying' && <LoadingSpinner customStyle={styles.cover} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: color.white } });
