/*
 * Draws the heading block of an announcement, both as a row of the list and at the top of the
 * detail page.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AnnouncementRow } from '@/api/endpoints/notices';
import { color, font, unit2x } from '@/theme';

export function AnnouncementRenderItem({ row, onClick }: { row: AnnouncementRow; onClick?: () => void }) {
  // `!!` keeps an empty C01 from being rendered as bare text inside a View, which React Native
  // does not allow.
  const block = (
    <View style={styles.block}>
      <Text style={styles.title}>{row.C00}</Text>
      {!!row.C01 && (
        <Text numberOfLines={1} style={styles.subTitle}>
          {row.C01}
        </Text>
      )}
      <Text style={styles.date}>{row.C03}</Text>
    </View>
  );
  // Without `onClick`, as on the detail page, the block is not presented as a button.
  return onClick ? (
    <Pressable role="button" onPress={onClick}>
      {block}
    </Pressable>
  ) : (
    block
  );
}

const styles = StyleSheet.create({
  block: {
    padding: unit2x(16),
    rowGap: unit2x(4),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.gray_150,
  },
  title: { ...font.baseB32, color: color.black3 },
  subTitle: { ...font.baseR34, color: color.black3 },
  date: { ...font.baseR32, color: color.gray_400 },
});
