import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NothingHere } from '@/components/Page';
import { MissionStatus } from '@/entities/mission/onboarding/MissionStatus';
import { moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { useBalanceLog, type HistoryReason } from '../history/balance';
import { HistoryItem } from '../history/HistoryItem';
import { HistoryPage } from '../history/HistoryPage';
import { moneyReasonText } from './service';
import { useShoppingMoney } from './useShoppingMoney';

export default function ShoppingMoneyScreen() {
  const [reason, setReason] = useState<HistoryReason>('ADD');
  const { shoppingMoney, ...list } = useShoppingMoney(reason);
  const isFocused = useIsFocused();
  useBalanceLog('money', shoppingMoney, reason);

  return (
    <HistoryPage
      credit="money"
      balance={moneyWon(shoppingMoney ?? 0)}
      belowBalance={<MissionStatus isFocused={isFocused} containerStyle={styles.mission} />}
      reason={reason}
      onChangeReason={setReason}
      list={list}
      empty={list.refreshLoading ? null : <NothingHere title={t(`empty/shoppingMoney/${reason}`)} />}
      renderRow={(row) => (
        <HistoryItem
          credit="money"
          isUsed={row.isUsedMoney}
          amount={(row.isUsedMoney ? '-' : '+') + moneyWon(row.accumulationAmt)}
          date={row.historyDate}
          reason={moneyReasonText(row.historyReason)}
          expiry={row.expireYmdt}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ mission: { marginTop: unit2x(12) } });
