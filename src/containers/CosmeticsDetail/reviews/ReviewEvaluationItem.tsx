/*
 * Draws a title of fixed width beside a description that fills the rest of the row, with a picture
 * between them on request.
 */
import { Image, StyleSheet, Text, View, type ImageSourcePropType, type ImageStyle } from 'react-native';
import { color, font, layout, line2x, unit2x } from '@/theme';

interface EvaluationItemProps {
  title: string;
  description: string | number;
  /** Shown before the description, where it has a style. */
  itemImages?: ImageSourcePropType;
  /**
   * This decides whether the picture is drawn: `itemImages` alone shows nothing.
   */
  imageStyle?: ImageStyle;
}

/**
 * Only an empty string hides the row. The number 0 passes the strict comparison and is shown as 0.
 */
export const ReviewEvaluationItem = ({ title, description, itemImages, imageStyle }: EvaluationItemProps) =>
  description !== '' && (
    <View style={layout.flexRow}>
      <Text style={styles.title}>{title}</Text>
      {imageStyle && <Image source={itemImages} style={imageStyle} />}
      <Text style={styles.description}>{description}</Text>
    </View>
  );

const styles = StyleSheet.create({
  title: {
    ...font.baseR26,
    ...line2x(20),
    width: unit2x(50),
    marginRight: unit2x(10),
    color: color.gray_400,
  },
  description: { ...font.baseM26, ...line2x(20), flex: 1, color: color.gray_850 },
});
