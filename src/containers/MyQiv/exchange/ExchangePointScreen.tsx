/*
 * Turns points into shopping money on one screen: the balance, the amount to type or take whole,
 * the button and the popup that confirms it. All state and every handler come from one hook, and
 * the parts only draw them. While an exchange is on its way the leave guard is told so and a
 * loading window is shown.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { usePointNotice } from '../points/notice';
import { ExchangePointButton, ExchangePointHeader, ExchangePointInput, ExchangePointPopup } from './parts';
import { useExchangePoint } from './useExchangePoint';

export default function ExchangePointScreen() {
  const exchange = useExchangePoint();
  // What is on its way can't be taken back.
  useLeaveGuard(false, { isSending: exchange.isExchanging });
  usePointNotice();

  // The form waits for the balance, because the hook gives 0 for an unknown one and the rules
  // would refuse that as having no points. It comes after the hooks, which have to run in the same
  // order on each render.
  if (!exchange.isKnown) {
    return (
      <Page title={t('exchange/shoppingMoney')} showHeaderBottom={false}>
        <Waiting error={exchange.hasFailed} onRetry={exchange.reload} />
      </Page>
    );
  }
  return (
    <View style={layout.flex}>
      <Page title={t('exchange/shoppingMoney')} showHeaderBottom={false}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          <ExchangePointHeader qivPoint={exchange.qivPoint} />
          <ExchangePointInput
            textValue={exchange.exchangePoint}
            checked={exchange.allExchangePointCheck}
            onChangeText={exchange.handleChangePoint}
            onClickAllExchangeButton={exchange.handleClickAllExchangePoints}
          />
        </ScrollView>
        <ExchangePointButton onClickExchangeButton={() => void exchange.handleClickExchangePoint()} />
        <ExchangePointPopup
          isVisible={exchange.showCompletedPopup}
          exchangePoint={exchange.exchanged}
          onClickClose={exchange.handleClickClosePopup}
        />
      </Page>
      {exchange.isExchanging && <LoadingWindow />}
    </View>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: unit2x(16), rowGap: unit2x(12) } });
