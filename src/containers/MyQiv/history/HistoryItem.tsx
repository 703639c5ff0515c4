/*
 * Draws one row of a balance history, for points and shopping money alike: icon, amount and the
 * facts about it. The caller hands over finished texts, sign included, so nothing is calculated or
 * formatted here but the expiry line.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { Credit } from './balance';

/**
 * Looked up by credit and then by direction, so a new Credit needs both pictures here.
 */
const icons = {
  point: { added: images.icon_30_px_point, used: images.icon_30_px_point_gray },
  money: { added: images.icon_30_px_money_pink, used: images.icon_30_px_money_gray },
};

interface HistoryItemProps {
  credit: Credit;
  isUsed: boolean;
  amount: string;
  date: string;
  /**
   * A missing or empty reason leaves out its line, and so does an expiry that is null or empty;
   * the date always shows.
   */
  reason?: string;
  expiry?: string | null;
}

export const HistoryItem = ({ credit, isUsed, amount, date, reason, expiry }: HistoryItemProps) => (
  <View role="article" style={styles.row}>
    <Image source={icons[credit][isUsed ? 'used' : 'added']} style={styles.icon} />
    <Text numberOfLines={1} style={[styles.amount, isUsed ? c.gray_400 : c.primary_pink]}>
      {amount}
    </Text>
    <View style={styles.facts}>
      <Text style={styles.small}>{date}</Text>
      {!!reason && (
        <Text numberOfLines={1} style={styles.reason}>
          {reason}
        </Text>
      )}
      {!!expiry && <Text style={styles.small}>{t('shoppingMoney/history/expiredDate', expiry)}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { ...layout.flexRow, padding: unit2x(16), columnGap: unit2x(8) },
  icon: { width: unit2x(30), height: unit2x(30) },
  amount: { ...font.baseB32, flex: 1 },
  facts: { width: unit2x(170) },
  reason: { ...font.baseM28, ...line2x(22), color: color.gray_800 },
  small: { ...font.baseR24, ...line2x(18), color: color.gray_400 },
});
