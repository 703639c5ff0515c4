/*
 * Draws an option's colour as a circle: its picture when the row is marked as having one, else a
 * swatch from the RGB text, else a fixed icon. `CosmeticOptionColorIcon` makes the choice and
 * works out the size, and passes both to the chip component.
 */
import { StyleSheet, View, type ImageStyle } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import { getGoodsChasuColorUrl } from '@/store/urls/content';
import { attachWebCache } from '@/store/webCache';
import { color, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { OptionColumns } from '../record';

export interface CosmeticOptionColorIconProps {
  shopId: number;
  goodsNo: number;
  option: OptionColumns;
  size: number;
}

interface ChipProps {
  /** Of an option whose chip is a picture. */
  imgPath: { shopId: number; goodsNo: number; chasu: number } | null;
  /**
   * Hex digits without the leading '#', which is added when the swatch is drawn.
   */
  rgb?: string | null;
  optionImgStyle?: ImageStyle;
}

/** An option's picture, else its swatch, else nothing. */
function GoodsOptionChipWithoutName({ imgPath, rgb, optionImgStyle }: ChipProps) {
  // Later styles win, so the size passed in replaces the default of 26.
  const circle = [styles.circle, optionImgStyle];
  // `!!` turns an empty text into false, which draws nothing; a bare text outside `Text` is an
  // error in React Native.
  if (!imgPath) return !!rgb && <View style={[circle, { backgroundColor: `#${rgb}` }]} />;
  const uri = getGoodsChasuColorUrl(imgPath.shopId, imgPath.goodsNo, imgPath.chasu);
  return <CachedImage source={attachWebCache({ uri })} style={circle} />;
}

/** An option's colour in a circle, or the sign that it has none. */
export function CosmeticOptionColorIcon({
  shopId,
  goodsNo,
  option: { chasu, colorImg, rgbCd },
  size,
}: CosmeticOptionColorIconProps) {
  const colorOptionStyle = { width: unit2x(size), height: unit2x(size), borderRadius: unit2x(size / 2) };
  // The marker in `colorImg` outranks the RGB text, so a marked option shows its picture even when
  // it has both.
  const imgPath = colorImg === COSMETIC_OPTION_COLOR_IMAGE ? { shopId, goodsNo, chasu } : null;
  return imgPath || rgbCd ? (
    <GoodsOptionChipWithoutName imgPath={imgPath} rgb={rgbCd} optionImgStyle={colorOptionStyle} />
  ) : (
    <CachedImage source={images.icon_option_noimg} style={[styles.circle, colorOptionStyle]} />
  );
}

const styles = StyleSheet.create({
  circle: {
    width: unit2x(26),
    height: unit2x(26),
    borderRadius: unit2x(13),
    borderWidth: 1,
    borderColor: color.alpha_5,
  },
});
