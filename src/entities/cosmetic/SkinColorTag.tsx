/*
 * Draws short labels on coloured grounds, singly or as a row cut to the first few. `SkinColorTag`
 * picks the tags and their colours, and `ColorTag` draws each of them.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { color as palette, font, layout, unit2x } from '@/theme';

interface ColorTagProps {
  name: string;
  color: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The container style comes after the colour, so a background set by the caller replaces `color`.
 */
export const ColorTag = ({ name, color, containerStyle, textStyle }: ColorTagProps) => (
  <View style={[styles.tag, { backgroundColor: color }, containerStyle]}>
    <Text style={[styles.name, textStyle]}>{name}</Text>
  </View>
);

interface SkinColorTagProps {
  skinTags: readonly { efficacyName: string; color?: string }[];
  /**
   * At most this many tags are shown, 3 by default: five tags give the first three, two give both.
   */
  tagSlicePosition?: number;
  tagContainerStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
}

/** The first efficacies of a cosmetic, each on its colour. */
export const SkinColorTag = ({
  skinTags,
  tagSlicePosition = 3,
  tagContainerStyle,
  tagTextStyle,
}: SkinColorTagProps) => (
  <View style={layout.flexRow}>
    {skinTags.slice(0, tagSlicePosition).map(({ efficacyName, color = palette.gray_400 }, index) => (
      <ColorTag
        key={index}
        name={efficacyName}
        color={color}
        containerStyle={[styles.gap, tagContainerStyle]}
        textStyle={tagTextStyle}
      />
    ))}
  </View>
);

/**
 * The gap follows each tag in a row, the last one too; a `ColorTag` used alone has none.
 */
const styles = StyleSheet.create({
  tag: { ...layout.center, height: unit2x(20), paddingHorizontal: unit2x(5), borderRadius: unit2x(3) },
  name: { ...font.baseR24, color: palette.gray_900 },
  gap: { marginRight: unit2x(9) },
});
