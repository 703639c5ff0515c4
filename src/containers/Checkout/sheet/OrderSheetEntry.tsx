import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { logError } from '@/api/logging/errors';
import { useBackHandler } from '@/components/Animation/backHandler';
import { NavigationTitleCenter } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { showAlert } from '@/platform/alert';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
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
  const isFocused = useIsFocused();
  const phoneNumber = useAppSelector((state) => state.auth.phoneNumber);

  const { data, hasFailed } = useLoad(() =>
    new OrderSheetEntryController(orderSheetNo).loadOrderSheet({ phoneNumber }).catch((error: unknown) => {
      logError('InitializeOrderSheet', error);
      throw error;
    }),
  );
  useEffect(() => {
    if (hasFailed) screen.whenBack(() => screen.goBack());
  }, [hasFailed, screen]);

  const question = useRef(Promise.resolve());
  function askToLeave() {
    question.current = new Promise((answer) => {
      const leave = () => {
        screen.goBack();
        answer();
      };
      showAlert(t('payment/alert/goback'), '', [
        { text: t('cancel'), style: 'cancel', onPress: () => answer() },
        { text: t('ok'), onPress: leave },
      ]);
    });
  }
  function backButtonHandler() {
    if (data) askToLeave();
    else screen.goBack();
    return true;
  }
  useBackHandler(backButtonHandler, isFocused);

  return (
    <View style={[layout.flex, bg.white]}>
      <NavigationTitleCenter
        navigation={navigation}
        title={t('payment')}
        showHeaderBottom={false}
        onClickBackButton={backButtonHandler}
      />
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
