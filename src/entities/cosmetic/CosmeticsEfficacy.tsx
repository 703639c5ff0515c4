import { StyleSheet, Text, View } from 'react-native';
import { color, font, unit2x } from '@/theme';
import { toEfficacyChips } from './efficacy';

/** `efficacy`: names joined by commas. */
export const CosmeticsEfficacy = ({
  efficacy,
  sliceCount = 2,
}: {
  efficacy: string;
  sliceCount?: number;
}) => (
  <View style={styles.row}>
    {toEfficacyChips(efficacy, sliceCount).map((chip) => (
      <Text key={chip.name} style={[styles.chip, { backgroundColor: chip.color }]}>
        {chip.name}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(3) },
  chip: { ...font.baseR24, lineHeight: unit2x(16), color: color.gray_850, paddingHorizontal: unit2x(2) },
});
