/*
 * Draws an option of an article as a small round chip followed by its name. The chip is a picture
 * if `imgPath` is given, otherwise a disc in the colour `rgb`, and without both the name stands
 * alone. The two components share their props and the way to the picture's address. They differ in
 * the look of the name and the chip, and in that only the first one passes its picture through
 * `attachWebCache` and draws a ring over it.
 */
import type { ImageStyle } from 'expo-image';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { getGoodsChasuColorUrl } from '@/store/urls/content';
import { attachWebCache } from '@/store/webCache';
import { c } from '@/theme/colors';
import { font } from '@/theme/font';
import { line2x, unit2x } from '@/theme/scale';
import { CachedImage } from './CachedImage';
import type { Id } from './GoodsImage';

interface GoodsOptionProps {
  name?: string | null;
  /** The option whose colour chip is a picture. */
  imgPath?: { shopId: Id; goodsNo: Id; chasu: Id } | null;
  /** Its colour without "#", when there is no picture. */
  rgb?: string | null;
  /**
   * Joined to the name as it is, so a space has to be part of it: "Red" with " (2)" gives "Red
   * (2)".
   */
  suffix?: string;
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * In `GoodsOption` it reaches the picture and the plain disc, though the disc's colour is set
   * after it and stays. In `GoodsOptionColorChip` it reaches only the picture.
   */
  optionImgStyle?: StyleProp<ImageStyle & ViewStyle>;
  optionNameStyle?: StyleProp<TextStyle>;
}

/** The colour chip and the name of an option. */
export function GoodsOption({
  name,
  imgPath,
  rgb,
  suffix = '',
  numberOfLines = 1,
  containerStyle,
  optionImgStyle,
  optionNameStyle,
}: GoodsOptionProps) {
  // Without a name the whole row goes, even if there is a picture or a colour to show.
  if (!name) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      {imgPath ? (
        <View style={styles.chipBox}>
          <CachedImage
            source={attachWebCache({ uri: chipUri(imgPath) })}
            contentFit="cover"
            style={[styles.chip, optionImgStyle]}
          />
          <View style={styles.ring} />
        </View>
      ) : (
        rgb && (
          <View
            style={[
              styles.chip,
              styles.chipBox,
              styles.swatch,
              optionImgStyle,
              { backgroundColor: `#${rgb}` },
            ]}
          />
        )
      )}
      <Text numberOfLines={numberOfLines} style={[styles.name, optionNameStyle]}>
        {name + suffix}
      </Text>
    </View>
  );
}

/** The same with a bold name, for lists of colours. */
export function GoodsOptionColorChip({
  name,
  imgPath,
  rgb,
  suffix = '',
  numberOfLines = 1,
  containerStyle,
  optionImgStyle,
  optionNameStyle,
}: GoodsOptionProps) {
  if (!name) return null;
  return (
    <View style={[styles.colorRow, containerStyle]}>
      {imgPath ? (
        <CachedImage
          source={{ uri: chipUri(imgPath) }}
          style={[styles.chip, styles.colorChip, optionImgStyle]}
        />
      ) : (
        rgb && <View style={[styles.chip, styles.colorChip, { backgroundColor: `#${rgb}` }]} />
      )}
      <Text numberOfLines={numberOfLines} style={[font.baseB28, c.gray_800, styles.text, optionNameStyle]}>
        {name + suffix}
      </Text>
    </View>
  );
}

/**
 * Takes no null, so callers check `imgPath` first, as both components do when they choose between
 * picture and disc.
 */
const chipUri = ({ shopId, goodsNo, chasu }: NonNullable<GoodsOptionProps['imgPath']>) =>
  getGoodsChasuColorUrl(shopId, goodsNo, chasu);

/**
 * The disc gets `swatch` after `chip`, so its radius is 8 and not 6. On a side of 12 both give a
 * full circle, since half the side is 6; the larger radius matters once `optionImgStyle` makes the
 * disc bigger.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '90%', marginTop: unit2x(2) },
  chipBox: { marginRight: unit2x(3) },
  chip: { width: unit2x(12), height: unit2x(12), borderRadius: unit2x(6) },
  swatch: { borderRadius: unit2x(8) },
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: unit2x(6),
    borderColor: 'rgba(0,0,0,0.1)',
  },
  text: { flexShrink: 1 },
  name: { ...font.baseR26, ...line2x(18), ...c.gray3, flexShrink: 1 },
  colorRow: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '90%',
    height: unit2x(20),
    marginLeft: unit2x(2),
    paddingTop: unit2x(2),
  },
  colorChip: { marginRight: unit2x(2) },
});
