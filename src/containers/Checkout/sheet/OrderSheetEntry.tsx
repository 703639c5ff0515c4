/*
 * Loads an order sheet for its screen and shows a spinner until the data is there, then hands it
 * to OrderSheet. A failed load is logged and leads back from the screen. Once the sheet shows,
 * leaving it raises a question, whose answer is shared with the payment through a ref.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { logError } from '@/api/logging/errors';
import { NavigationTitleCenter } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { askFor } from '@/store/utils/alerts';
import { bg, layout } from '@/theme';
import { OrderSheetEntryController } from './controllers/OrderSheetEntryController';
import { OrderSheet } from './OrderSheet';

export default function OrderSheetEntry({ route }: ScreenProps<'OrderSheet'>) {
  // What was read and chosen for one sheet must never be paid under the number of another.
  return <LoadedSheet key={route.params?.orderSheetNo} route={route} />;
}

function LoadedSheet({ route }: ScreenProps<'OrderSheet'>) {
  const { orderSheetNo = '', applyMaxDiscount = false } = route.params ?? {};
  const navigation = useNavigation();
  const screen = useScreen();
  const phoneNumber = useAppSelector((state) => state.auth.phoneNumber);

  const { data, hasFailed } = useLoad(() =>
    new OrderSheetEntryController(orderSheetNo).loadOrderSheet({ phoneNumber }).catch((error: unknown) => {
      // Logged here and thrown on, because useLoad must still see the failure: hasFailed is what
      // starts the way back below.
      logError('InitializeOrderSheet', error);
      throw error;
    }),
  );
  useEffect(() => {
    if (hasFailed) screen.whenBack(() => screen.goBack());
  }, [hasFailed, screen]);

  // Starts as a settled false, so whoever awaits it before a question was raised goes on at once.
  // Being a ref, it can take a new question without rendering the sheet, and readers find the
  // newest one in it.
  const question = useRef(Promise.resolve(false));
  // Leaving is guarded only once there is data; a screen that still loads or has failed closes
  // without a question.
  useLeaveGuard(data !== undefined, {
    ask: () => (question.current = askFor(t('payment/alert/goback'), '', t('cancel'), t('ok'))),
  });

  return (
    <View style={[layout.flex, bg.white]}>
      <NavigationTitleCenter navigation={navigation} title={t('payment')} showHeaderBottom={false} />
      {data ? (
        <OrderSheet
          orderSheetNo={orderSheetNo}
          defaultOrderSheet={data}
          initApplyMaxDiscount={applyMaxDiscount}
          question={question}
        />
      ) : (
        <LoadingSpinner customStyle={layout.flex} />
      )}
    </View>
  );
}
