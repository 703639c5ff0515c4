/*
 * Draws a small colour chip beside an option's name, in two looks that share one private layout.
 * Both exported components hand `Option` their styles and a `chip` function; `Option` decides
 * whether anything is drawn and whether the chip is asked for. A picture wins over a plain colour
 * when both are given.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { CachedImage } from '@/components/Pictures/CachedImage';
import { getGoodsChasuColorUrl } from '@/store/urls/content';
import { attachWebCache } from '@/store/webCache';
import { c, color, font, unit2x } from '@/theme';
import type { Id } from './GoodsImage';

interface GoodsOptionProps {
  name?: string | null;
  /** The option whose colour chip is a picture. */
  imgPath?: { shopId: Id; goodsNo: Id; chasu: Id } | null;
  /** Its colour without "#", when there is no picture. */
  rgb?: string | null;
  /**
   * Joined to the name without a space, so a separator has to be part of it.
   */
  suffix?: string;
  /**
   * One line when left out.
   */
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  optionImgStyle?: StyleProp<ImageStyle & ViewStyle>;
  optionNameStyle?: StyleProp<TextStyle>;
}

/** The colour chip and the name of an option. */
export const GoodsOption = (props: GoodsOptionProps) => (
  <Option
    {...props}
    containerStyle={[styles.row, props.containerStyle]}
    optionNameStyle={[styles.name, props.optionNameStyle]}
    chip={({ imgPath, rgb, optionImgStyle }) =>
      imgPath ? (
        <View style={styles.gap}>
          <CachedImage source={attachWebCache(chipOf(imgPath))} style={[styles.chip, optionImgStyle]} />
          <View style={styles.ring} />
        </View>
      ) : (
        <View
          style={[styles.chip, styles.swatch, styles.gap, optionImgStyle, { backgroundColor: `#${rgb}` }]}
        />
      )
    }
  />
);

/** The same with a bold name, for lists of colours. */
export const GoodsOptionColorChip = (props: GoodsOptionProps) => (
  <Option
    {...props}
    containerStyle={[styles.colorRow, props.containerStyle]}
    optionNameStyle={[font.baseB28, c.gray_800, props.optionNameStyle]}
    chip={({ imgPath, rgb, optionImgStyle }) =>
      imgPath ? (
        <CachedImage source={chipOf(imgPath)} style={[styles.chip, styles.colorGap, optionImgStyle]} />
      ) : (
        <View style={[styles.chip, styles.colorGap, { backgroundColor: `#${rgb}` }]} />
      )
    }
  />
);

/**
 * Extends the public props, so both looks can spread theirs in first and then replace the two
 * styles with merged ones; spreading last would drop the built-in styles.
 */
interface OptionProps extends GoodsOptionProps {
  /** Draws the option's colour; it is asked only when there is one. */
  chip: (option: GoodsOptionProps) => ReactNode;
}

/**
 * Without a name the whole row is left out, even if there is a colour. With a name but neither
 * picture nor colour, only the text is drawn, which keeps `chip` from building the colour "#null".
 * For the name "Rose" and the suffix " +2" the text is "Rose +2".
 */
const Option = ({ chip, ...option }: OptionProps) =>
  option.name ? (
    <View style={option.containerStyle}>
      {(option.imgPath || option.rgb) && chip(option)}
      <Text numberOfLines={option.numberOfLines ?? 1} style={[styles.text, option.optionNameStyle]}>
        {option.name + (option.suffix ?? '')}
      </Text>
    </View>
  ) : null;

/**
 * Builds just the source, so each look chooses for itself whether to pass it through
 * `attachWebCache`.
 */
const chipOf = ({ shopId, goodsNo, chasu }: NonNullable<GoodsOptionProps['imgPath']>) => ({
  uri: getGoodsChasuColorUrl(shopId, goodsNo, chasu),
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '90%', marginTop: unit2x(2) },
  gap: { marginRight: unit2x(3) },
  chip: { width: unit2x(12), height: unit2x(12), borderRadius: unit2x(6) },
  swatch: { borderRadius: unit2x(8) },
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: unit2x(6),
    borderColor: 'rgba(0,0,0,0.1)',
  },
  text: { flexShrink: 1 },
  name: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray3 },
  colorRow: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '90%',
    height: unit2x(20),
    marginLeft: unit2x(2),
    paddingTop: unit2x(2),
  },
  colorGap: { marginRight: unit2x(2) },
});
