import { StyleSheet } from 'react-native';
import { color, font, layout, unit2x } from '@/theme';

/** What the sections of the order sheet have in common. */
export const section = StyleSheet.create({
  rows: { rowGap: unit2x(16) },
  close: { rowGap: unit2x(8) },
  head: { ...layout.flexRow, justifyContent: 'space-between' },
  row: { ...layout.flexRow, columnGap: unit2x(8) },
  label: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_800 },
  hint: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
  wrong: { borderColor: '#e5322d' },
  smallIcon: { width: unit2x(12), height: unit2x(12) },
});
