/*
 * Shows the shopping money of the user and the history of what came in or went out. The chosen tab
 * is held here and drives both the read and the log; switching it gives the hook another reason,
 * and with it come the rows and the empty text. The shared history page does the layout, while
 * this screen supplies the header, the rows and the way to open the guide.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { NothingHere } from '@/components/Page';
import type { SheetHandle } from '@/components/Sheet';
import { moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { useBalanceLog, type HistoryReason } from '../history/balance';
import { BalanceHeader, balanceText } from '../history/BalanceHeader';
import { HistoryItem } from '../history/HistoryItem';
import { HistoryPage } from '../history/HistoryPage';
import { MissionStatus } from './MissionStatus';
import { moneyReasonText, type ShoppingMoneyHistoryRow } from './service';
import { useShoppingMoney } from './useShoppingMoney';

function ShoppingMoneyHeader({
  shoppingMoneyCount = 0,
  onClickGuideIcon,
}: {
  /**
   * Optional because the balance is undefined while it is being read. The 0 isn't seen then, since
   * the history page draws no header before the balance is known.
   */
  shoppingMoneyCount?: number;
  onClickGuideIcon: () => void;
}) {
  // Handed to the mission card, so that it picks a new picture when the user comes back to this
  // screen.
  const isFocused = useIsFocused();
  return (
    <BalanceHeader
      label={t('hasShoppingMoney')}
      guideIcon={images.ic_24_info_black}
      onClickGuideIcon={onClickGuideIcon}
    >
      <Text numberOfLines={1} style={balanceText}>
        {moneyWon(shoppingMoneyCount)}
      </Text>
      <MissionStatus isFocused={isFocused} containerStyle={styles.mission} />
    </BalanceHeader>
  );
}

/**
 * The reason goes into the key unchanged, so these texts end in ADD and SUB in capitals, unlike
 * those of the tabs.
 */
const ShoppingMoneyEmpty = ({ historyReason }: { historyReason: HistoryReason }) => (
  <NothingHere title={t(`empty/shoppingMoney/${historyReason}`)} />
);

/**
 * The sign comes from isUsedMoney and not from the number: an amount of 3000 gets "-" before its
 * formatted text when used and "+" when added. The amount therefore has to arrive without a sign
 * of its own.
 */
const ShoppingMoneyItem = ({ data: row }: { data: ShoppingMoneyHistoryRow }) => (
  <HistoryItem
    credit="money"
    isUsed={row.isUsedMoney}
    amount={(row.isUsedMoney ? '-' : '+') + moneyWon(row.accumulationAmt)}
    date={row.historyDate}
    reason={moneyReasonText(row.historyReason)}
    expiry={row.expireYmdt}
  />
);

export default function ShoppingMoneyScreen() {
  // Shared by two places: the history page attaches it to the guide popup, and the icon in the
  // header opens the popup through it.
  const guide = useRef<SheetHandle>(null);
  const [reason, setReason] = useState<HistoryReason>('ADD');
  const { shoppingMoney, list } = useShoppingMoney(reason);
  useBalanceLog('money', shoppingMoney, reason);

  return (
    <HistoryPage
      credit="money"
      balance={shoppingMoney}
      header={
        <ShoppingMoneyHeader
          shoppingMoneyCount={shoppingMoney}
          onClickGuideIcon={() => guide.current?.open()}
        />
      }
      guideRef={guide}
      reason={reason}
      onChangeReason={setReason}
      list={list}
      empty={<ShoppingMoneyEmpty historyReason={reason} />}
      renderRow={(row) => <ShoppingMoneyItem data={row} />}
    />
  );
}

const styles = StyleSheet.create({ mission: { marginTop: unit2x(12) } });
