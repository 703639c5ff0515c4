/*
 * Shows the point balance and its history, one tab of reasons at a time. The chosen reason lives
 * in the screen and goes into useMyQivPoint, whose balance, list and reason codes come back and
 * are handed to the shared HistoryPage along with the header, the empty state and the row
 * renderer. The guide sheet is reached through a ref that the header's icon and HistoryPage share.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { DOT_DATE_FORMAT } from '@/api/shop/constants';
import type { SheetHandle } from '@/components/Sheet';
import { isStaging } from '@/config/environment';
import { convertDate } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { HistoryReason } from '../history/balance';
import { BalanceHeader, balanceText } from '../history/BalanceHeader';
import { HistoryItem } from '../history/HistoryItem';
import { HistoryPage } from '../history/HistoryPage';
import { pointReasonText, pointText, type PointHistoryReasonCode } from './model';
import { usePointNotice } from './notice';
import { QivPoint } from './QivPoint';
import { useMyQivPoint, type QivPointHistoryRow } from './useMyQivPoint';

interface MyQivPointHeaderProps {
  qivPoint: number;
  onClickExchangePoint: () => void;
  onClickPointGuideIcon: () => void;
}

/**
 * Puts the balance and the exchange button on one line: QivPoint takes layout.flex, while the
 * button keeps the width of its content. Both presses are left to the screen.
 */
const MyQivPointHeader = ({
  qivPoint,
  onClickExchangePoint,
  onClickPointGuideIcon,
}: MyQivPointHeaderProps) => (
  <BalanceHeader
    label={t('holdingQivPoint')}
    guideIcon={images.ic_24_info}
    onClickGuideIcon={onClickPointGuideIcon}
  >
    <View style={layout.flexRow}>
      <QivPoint point={qivPoint} textStyle={[balanceText, layout.flex]} />
      <Pressable role="button" onPress={onClickExchangePoint} style={styles.button}>
        <Image source={images.icon_30_px_change} style={styles.icon} />
        <Text style={styles.buttonText}>{t('exchangePoint')}</Text>
      </Pressable>
    </View>
  </BalanceHeader>
);

/**
 * The sign of the amount alone decides whether a row counts as used: -300 does, 300 and 0 don't.
 * The codes come in as a prop because the reason's wording may have to be looked up in them.
 */
const MyQivPointHistoryItem = ({
  historyInfo: row,
  historyCodes,
}: {
  historyInfo: QivPointHistoryRow;
  historyCodes: PointHistoryReasonCode[];
}) => (
  <HistoryItem
    credit="point"
    isUsed={row.point < 0}
    amount={pointText(row.point)}
    date={convertDate(row.createdAt, DOT_DATE_FORMAT)}
    reason={pointReasonText(row.reason, historyCodes)}
    expiry={convertDate(row.expireAt, DOT_DATE_FORMAT)}
  />
);

function MyQivPointEmpty() {
  // The guide is an event page with a different idx in each environment, 389 in staging and 410
  // elsewhere, so both have to be kept up.
  const openGuide = useDebouncedPress(() => navigation.push('EventDetail', { idx: isStaging() ? 389 : 410 }));
  return (
    <View style={styles.empty}>
      <Text style={styles.emptyTitle}>{t('empty/myQivPoint/title')}</Text>
      <Pressable role="link" onPress={() => openGuide()} style={styles.button}>
        <Text style={styles.buttonText}>{t('detailsButton')}</Text>
      </Pressable>
    </View>
  );
}

export default function MyQivPointScreen() {
  // HistoryPage receives this ref as guideRef. Until a sheet is attached to it, a press on the
  // icon does nothing.
  const guide = useRef<SheetHandle>(null);
  // Begins with ADD. HistoryPage sets another reason through onChangeReason, and the list depends
  // on it, so the change leads to a new read.
  const [reason, setReason] = useState<HistoryReason>('ADD');
  const { qivPoint, historyCodes, list } = useMyQivPoint(reason);
  const openExchange = useDebouncedPress(() => navigation.push('ExchangePoint'));
  usePointNotice();

  // HistoryPage gets the balance as it is, undefined until it has been read, while the header
  // needs a number and is given 0 in the meantime.
  return (
    <HistoryPage
      credit="point"
      balance={qivPoint}
      header={
        <MyQivPointHeader
          qivPoint={qivPoint ?? 0}
          onClickExchangePoint={() => openExchange()}
          onClickPointGuideIcon={() => guide.current?.open()}
        />
      }
      guideRef={guide}
      reason={reason}
      onChangeReason={setReason}
      list={list}
      empty={<MyQivPointEmpty />}
      renderRow={(row) => <MyQivPointHistoryItem historyInfo={row} historyCodes={historyCodes} />}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    ...layout.flexRow,
    height: unit2x(36),
    columnGap: unit2x(4),
    paddingHorizontal: unit2x(14),
    borderWidth: 1,
    borderColor: color.gray_150,
    borderRadius: unit2x(18),
  },
  buttonText: { ...font.baseM26, color: color.gray_800 },
  icon: { width: unit2x(20), height: unit2x(20) },
  empty: {
    ...layout.center,
    flexGrow: 1,
    minHeight: unit2x(251),
    paddingBottom: unit2x(40),
    rowGap: unit2x(16),
  },
  emptyTitle: { ...font.baseM30, ...line2x(22), textAlign: 'center', color: color.gray_400 },
});
