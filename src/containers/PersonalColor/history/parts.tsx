/*
 * Holds what the history and the select screen share: the row for one colour, the empty state and
 * the way to a new test. The empty state's button and the history's own rematch both call the same
 * function, so they lead to the same place.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptyHistory } from '@/components/History';
import { CachedImage } from '@/components/Pictures';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import type { NamedColor } from './items';

/**
 * With skipIntro the test's screen starts at the update stage.
 */
export const rematch = () => navigation.push('PersonalColor', { skipIntro: true });

export const Empty = () => (
  <EmptyHistory
    text={t('personalColor/history/empty')}
    label={t('personalColor/history/match')}
    onPress={rematch}
  />
);

/**
 * Optional fields shape the row: a past test shows its date, the kept colour its pill and no date,
 * a choice in the select screen neither. The empty default keeps uri a string.
 */
export const PersonalColor = ({
  name,
  image = '',
  createdAt,
  isMyColor,
}: NamedColor & { createdAt?: string; isMyColor?: boolean }) => (
  <View style={styles.row}>
    <CachedImage source={{ uri: image }} style={styles.picture} />
    <View style={styles.lines}>
      {isMyColor && (
        <View style={styles.pill}>
          <Text style={styles.mine}>내 퍼컬</Text>
        </View>
      )}
      <Text style={styles.name}>{name}</Text>
      {createdAt !== undefined && <Text style={styles.date}>{createdAt}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { ...layout.flexRow, flex: 1, gap: unit2x(14) },
  picture: { width: unit2x(80), height: unit2x(80), borderRadius: unit2x(5) },
  lines: { flex: 1, gap: unit2x(4) },
  pill: {
    ...layout.center,
    width: unit2x(40),
    height: unit2x(18),
    borderRadius: unit2x(9),
    backgroundColor: color.primary_pink,
  },
  mine: { ...font.baseB20, color: color.white },
  name: { ...font.baseB32, color: color.gray_900 },
  date: { ...font.baseR24, color: color.gray_400 },
});
