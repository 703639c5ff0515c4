import {
  StyleSheet,
  Text,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { CachedImage, type ImageSource } from '@/components/Pictures/CachedImage';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

export interface CosmeticOption {
  name: string;
  imageUri?: string | null;
  image?: ImageSource | null;
  /** Hexadecimal digits without "#". */
  color?: string | null;
}

interface CosmeticOptionIconProps {
  option: CosmeticOption;
  optionNameStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle & ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconTextContainerStyle?: StyleProp<ViewStyle>;
}

/** A round swatch and the name of an option. */
export const CosmeticOptionIcon = ({
  option,
  optionNameStyle,
  iconStyle = styles.icon,
  iconContainerStyle = styles.iconBox,
  iconTextContainerStyle,
}: CosmeticOptionIconProps) => {
  const { name, imageUri, image, color: rgb } = option;
  return (
    <View style={[styles.row, iconTextContainerStyle]}>
      {(imageUri || image || rgb) && (
        <View style={[iconStyle, iconContainerStyle]}>
          <CachedImage source={images.image_default_white} style={[iconStyle, styles.under]} />
          <CachedImage
            source={imageUri ? { uri: imageUri } : image}
            style={[iconStyle, { backgroundColor: rgb ? `#${rgb}` : 'transparent' }]}
          />
          {!rgb && <View style={[iconStyle, styles.ring]} />}
        </View>
      )}
      <Text numberOfLines={1} style={[styles.text, optionNameStyle ?? styles.name]}>
        {name}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: unit2x(170) },
  icon: { width: unit2x(14), height: unit2x(14), borderRadius: unit2x(7) },
  iconBox: { marginRight: unit2x(4) },
  under: { position: 'absolute' },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 1, borderColor: color.alpha_5 },
  text: { flexShrink: 1 },
  name: { color: color.gray_400, ...font.baseR26, letterSpacing: unit2x(-0.2) },
});
