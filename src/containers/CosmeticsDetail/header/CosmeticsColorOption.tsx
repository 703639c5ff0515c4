/*
 * Shows the name of the chosen colour option with its personal colour tags below. The tags can
 * also be used alone, and each part draws nothing when it has no data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Marquee } from '@/components/Marquee';
import { convertOptionPersonalColor } from '@/entities/cosmetic/goods';
import type { Option } from '@/entities/cosmetic/options/rules';
import { color, font, line2x, unit2x } from '@/theme';

/**
 * The tags are joined by spaces into one string, because the marquee moves them as a single line
 * within a box at most 300 wide. The comparison with 0 yields false for an empty list, where a
 * bare length would hand React Native a 0 outside a Text.
 */
export function PersonalColorTags({ personalColor }: { personalColor?: string | null }) {
  const tags = convertOptionPersonalColor(personalColor);
  return (
    tags.length > 0 && (
      <View style={styles.box}>
        <Marquee style={styles.tags}>{tags.join(' ')}</Marquee>
      </View>
    )
  );
}

/** The chosen option's name, and whom it suits. */
export const CosmeticsColorOption = ({ option }: { option: Option | null }) =>
  option && (
    <View style={styles.line}>
      <Text style={styles.name}>{option.colorNm}</Text>
      <PersonalColorTags personalColor={option.personalColor} />
    </View>
  );

const styles = StyleSheet.create({
  line: { gap: unit2x(2), marginTop: unit2x(12), marginHorizontal: unit2x(15) },
  name: { ...font.baseB30, ...line2x(21), color: color.gray_850 },
  box: { maxWidth: unit2x(300) },
  tags: { ...font.baseR26, ...line2x(18), color: color.gray_400 },
});
