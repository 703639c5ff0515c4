import { StyleSheet, View } from 'react-native';
import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import { getGoodsChasuColorUrl } from '@/store/urls/content';
import { attachWebCache } from '@/store/webCache';
import { color, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CachedImage } from '@/components/Pictures';
import type { OptionColumns } from '../record';

export interface CosmeticOptionColorIconProps {
  shopId: number;
  goodsNo: number;
  option: OptionColumns;
  size: number;
}

/** An option's colour in a circle: its picture, else its swatch, else the sign that it has none. */
export function CosmeticOptionColorIcon({
  shopId,
  goodsNo,
  option: { chasu, colorImg, rgbCd },
  size,
}: CosmeticOptionColorIconProps) {
  const circle = [
    styles.circle,
    { width: unit2x(size), height: unit2x(size), borderRadius: unit2x(size / 2) },
  ];
  if (colorImg === COSMETIC_OPTION_COLOR_IMAGE) {
    return (
      <CachedImage
        source={attachWebCache({ uri: getGoodsChasuColorUrl(shopId, goodsNo, chasu) })}
        style={circle}
      />
    );
  }
  return rgbCd ? (
    <View style={[circle, { backgroundColor: `#${rgbCd}` }]} />
  ) : (
    <CachedImage source={images.icon_option_noimg} style={circle} />
  );
}

const styles = StyleSheet.create({ circle: { borderWidth: 1, borderColor: color.alpha_5 } });
