/*
 * Lays out policy texts as a column of headings, each with its content below, for both the
 * delivery and the refund screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color, font, line2x, unit2x } from '@/theme';
import type { PolicyRow } from './model';

/**
 * The title doubles as the key, so titles must differ within one list. A row with empty content
 * still shows its heading.
 */
export const PolicyRows = ({ rows }: { rows: PolicyRow[] }) => (
  <View style={styles.rows}>
    {rows.map(({ title, content }) => (
      <View key={title}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.content}>{content}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { padding: unit2x(16), rowGap: unit2x(22) },
  title: { ...font.baseB28, marginBottom: unit2x(4), color: color.gray_800 },
  content: { ...font.baseR26, ...line2x(20), color: color.gray_400 },
});
