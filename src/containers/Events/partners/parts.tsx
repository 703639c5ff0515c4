/*
 * Holds the pieces that the partner pages share: sizes in design units, pictures looked up by
 * name, picture buttons, the ID field and the styles of the sheet. The field keeps nothing itself
 * but reads and writes the coupon, which is how the submit buttons see the typed text. A change
 * here shows in the pages of both the fashion and the music partner.
 */
import { Pressable, StyleSheet, Text, TextInput, type ImageStyle, type StyleProp } from 'react-native';
import { Announced } from '@/components/Layout';
import { CachedImage, DynamicHeightImage, type ImageSource } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { getSpecialEventImage } from '@/store/urls/media';
import { bd, bottomSpace, c, color, font, line2x, unit2x } from '@/theme';
import type { Coupon } from './PartnerPage';

/** In design units. */
export const box = (width: number, height: number) => ({ width: unit2x(width), height: unit2x(height) });

/**
 * The result is used as an image source and is also spread into props, so the key has to stay uri.
 */
export const named = (name: string) => ({ uri: getSpecialEventImage(name) });

export const WideImage = ({ name }: { name: string }) => (
  <DynamicHeightImage {...named(name)} additionalHeight={1} />
);

interface ImageButtonProps {
  source: ImageSource;
  /** What a screen reader calls it. */
  label: string;
  style: StyleProp<ImageStyle>;
  onPress: () => void;
}

/**
 * The style goes to the picture and the Pressable takes its size from it. To place a button over
 * something, callers position a View around it.
 */
export const ImageButton = ({ source, label, style, onPress }: ImageButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress}>
    <CachedImage source={source} style={style} />
  </Pressable>
);

/**
 * Capitals and corrections are turned off because an ID must stay as it was typed. The placeholder
 * doubles as the label, so the field keeps its name for screen readers once text has replaced the
 * hint.
 */
export const PartnerIdField = ({ coupon, placeholder }: { coupon: Coupon; placeholder: string }) => (
  <TextInput
    aria-label={placeholder}
    placeholder={placeholder}
    placeholderTextColor={color.placeholderDefaultColor}
    autoCapitalize="none"
    autoCorrect={false}
    value={coupon.partnerId}
    onChangeText={coupon.setPartnerId}
    style={sheetStyles.field}
  />
);

/** In the sheet, once nothing is left to leave an ID for. */
export const SoldOut = ({ title, text }: { title: string; text: string }) => (
  <Announced role="status" style={sheetStyles.sheet}>
    <Text style={sheetStyles.title}>{title}</Text>
    <RichText text={text} style={[sheetStyles.text, sheetStyles.centred]} />
  </Announced>
);

/**
 * bottomSpace is added to the sheet's own padding after scaling.
 */
export const sheetStyles = StyleSheet.create({
  sheet: {
    gap: unit2x(12),
    paddingTop: unit2x(40),
    paddingHorizontal: unit2x(16),
    paddingBottom: unit2x(20) + bottomSpace,
  },
  title: { ...font.baseB32, ...c.gray_800, ...line2x(24), textAlign: 'center' },
  text: { ...font.baseR26, ...c.gray_400, ...line2x(19) },
  centred: { textAlign: 'center' },
  field: {
    ...font.baseR28,
    ...c.gray_800,
    ...bd.gray_150,
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderRadius: unit2x(5),
  },
  button: { alignItems: 'center', justifyContent: 'center', height: unit2x(44), borderRadius: unit2x(5) },
});
