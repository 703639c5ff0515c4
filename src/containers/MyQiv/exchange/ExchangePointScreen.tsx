import { ScrollView, StyleSheet } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { usePointNotice } from '../points/notice';
import { ExchangePointButton, ExchangePointHeader, ExchangePointInput, ExchangePointPopup } from './parts';
import { useExchangePoint } from './useExchangePoint';

export default function ExchangePointScreen() {
  const exchange = useExchangePoint();
  usePointNotice();

  return (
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
      {exchange.showLoadingSpinner && <LoadingWindow />}
      <ExchangePointPopup
        isVisible={exchange.showCompletedPopup}
        exchangePoint={exchange.exchanged}
        onClickClose={exchange.handleClickClosePopup}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: unit2x(16), rowGap: unit2x(12) } });
