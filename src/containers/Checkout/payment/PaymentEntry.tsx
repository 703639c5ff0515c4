/*
 * Runs the payment of one reservation as a screen. The order comes with the route and goes to
 * usePayment, which gives the page's HTML, a stage and the handlers for the web view. Those
 * handlers move the stage, and the stage decides in turn about the leave guard, the back button
 * and the spinner.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { NavigationTitleCenter } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { received } from '@/store/navigation/handOver';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bg, color, layout } from '@/theme';
import type { OrderToPay } from '../routes';
import { closeSheet } from './leave';
import { Payment } from './Payment';
import { usePayment } from './usePayment';

export default function PaymentEntry({ route }: ScreenProps<'Payment'>) {
  // Without an order the spread passes no props. usePayment then has no page to show, logs the
  // error and leads back after an alert, so that case needs no branch here.
  const order = received(route.params?.order);
  // Another reservation is another payment.
  return <OnePayment key={JSON.stringify(order?.orderSheet)} {...order} />;
}

function OnePayment({ orderSheet, logContext }: Partial<OrderToPay>) {
  const navigation = useNavigation();
  const screen = useScreen();
  const { pgHtml, stage, ...payment } = usePayment(orderSheet, logContext);

  // Whoever has paid must not land on the order sheet again, as if they had not.
  const isPaid = stage === 'ordered';
  const isPaying = stage === 'paying';
  // Once the stage is 'ordered', askToLeave answers false without a question, so the person stays
  // until the payment has closed the sheet itself.
  useLeaveGuard(isPaying || isPaid, { ask: payment.askToLeave, close: () => closeSheet(screen) });

  return (
    <View style={[layout.flex, bg.white]}>
      <NavigationTitleCenter navigation={navigation} title={t('payment')} showLeftButton={!isPaid} />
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

/**
 * Lies over the web view and doesn't replace it: during 'reserving' the page has to be mounted for
 * its script to run, and only 'paying' uncovers it.
 */
const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: color.white } });
