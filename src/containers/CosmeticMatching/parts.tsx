/*
 * Supplies the building blocks that the screens of this folder share: icons, buttons, a framed
 * product picture, a blue header and a set of common styles. The pieces hold no state and take
 * their sizes in design points, which they scale with unit2x themselves, so callers pass plain
 * numbers. The icon button is built on the icon, and the exported styles are combined by the
 * screens with their own.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import { ActivitySpinner } from '@/components/Loading';
import { CachedImage, type ImageSource } from '@/components/Pictures';
import { Veil } from '@/entities/cosmetic/cardParts';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Widens the touch area by 10 on each side, as the icons themselves are small targets.
 */
export const roomy = getHitslop(10, 10, 10, 10);

interface IconProps {
  source: ImageSource;
  /** In design points. */
  size: number;
  /**
   * Falls back to size, which makes the icon square: size 24 alone gives 24 by 24 points before
   * scaling.
   */
  height?: number;
}

export const Icon = ({ source, size, height = size }: IconProps) => (
  <CachedImage source={source} contentFit="contain" style={{ width: unit2x(size), height: unit2x(height) }} />
);

interface IconButtonProps extends IconProps {
  /**
   * Read out by screen readers, since an icon has no text of its own. It has to be translated
   * already.
   */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The handler is called through an arrow so that it never receives the press event as an argument.
 * What remains of the props after the named ones is exactly what Icon takes.
 */
export const IconButton = ({ label, onPress, style, ...icon }: IconButtonProps) => (
  <Pressable role="button" aria-label={label} hitSlop={roomy} onPress={() => onPress()} style={style}>
    <Icon {...icon} />
  </Pressable>
);

interface ButtonProps {
  title: string;
  onPress: () => void;
  /** Its colour; without one it is white with a thin border. */
  fill?: string;
  /** A spinner turns beside the title, which may be a choice. */
  isBusy?: boolean;
  /**
   * Applied last, so it can override the height, the colours or the border.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * A busy button is disabled, so further presses do nothing until isBusy is false again. The fill
 * decides three things together: the background, the title's style and the spinner's colour. An
 * empty string counts as no fill.
 */
export const Button = ({ title, onPress, fill, isBusy = false, style, textStyle }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={title}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={() => onPress()}
    style={[styles.button, fill ? { backgroundColor: fill } : styles.outlined, style]}
  >
    {isBusy && <ActivitySpinner color={fill ? color.white : color.black3} />}
    <Text style={[fill ? styles.filledTitle : styles.title, textStyle]}>{title}</Text>
  </Pressable>
);

interface GoodsPictureProps {
  /**
   * Only the two numbers that the picture's address is made from, so any object that has them will
   * do.
   */
  cosmetic: { shopId: number; goodsNo: number };
  /** In design points. */
  size: number;
  /**
   * Equals size when left out, which gives a square.
   */
  height?: number;
  /**
   * When left out, CachedImage gets undefined and its own default applies.
   */
  contentFit?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
}

/** A cosmetic's picture in a frame with rounded corners. */
export const GoodsPicture = ({ cosmetic, size, height = size, contentFit, style }: GoodsPictureProps) => (
  <View style={[styles.frame, style]}>
    <CachedImage
      source={{ uri: makeGoodsDefaultRepImage(cosmetic.shopId, cosmetic.goodsNo), cache: 'web' }}
      contentFit={contentFit}
      style={{ width: unit2x(size), height: unit2x(height) }}
    />
    <Veil />
  </View>
);

interface BlueHeaderProps {
  /**
   * A text key, not a text: it is translated here, unlike the titles and labels of the buttons,
   * which arrive translated.
   */
  title?: string;
  /**
   * Off by default; a screen may then offer its own way out on the right, such as a close button.
   */
  hasWayBack?: boolean;
  right?: ReactNode;
}

/**
 * Without a title, or with an empty one, the centre is null and no empty heading is announced.
 */
export const BlueHeader = ({ title, hasWayBack = false, right }: BlueHeaderProps) => (
  <HeaderBar
    barStyle="light-content"
    containerStyle={styles.header}
    leftComponent={hasWayBack && <BackButton source={images.icon_back_24_white} />}
    centerComponent={
      title ? (
        <Text role="heading" style={styles.headerTitle}>
          {t(title)}
        </Text>
      ) : null
    }
    rightComponent={right}
  />
);

/** What the screens of this family are written and laid out with. */
export const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  bluePage: { flex: 1, backgroundColor: color.blue3 },
  row: { flexDirection: 'row', alignItems: 'center' },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  sides: { paddingHorizontal: unit2x(15) },
  centred: { textAlign: 'center' },
  headline: { ...font.baseB40, lineHeight: unit2x(28), textAlign: 'center', color: color.black3 },
  title: { ...font.baseB32, lineHeight: unit2x(23), color: color.black3 },
  text: { ...font.baseR28, lineHeight: unit2x(20), color: color.defaultFontColor },
  note: { ...font.baseR24, lineHeight: unit2x(17), color: color.gray_400 },
  whiteHeadline: { ...font.baseB44, lineHeight: unit2x(31), textAlign: 'center', color: color.white },
  whiteText: { ...font.baseM28, lineHeight: unit2x(21), textAlign: 'center', color: color.white },
});

/**
 * The titles may shrink, so a long one gives way to the spinner instead of pushing it out of the
 * row. The frame hides its overflow because the picture inside has square corners.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(8),
    height: unit2x(44),
    borderRadius: unit2x(5),
  },
  outlined: { borderWidth: 1, borderColor: color.gray_150, backgroundColor: color.white },
  title: { ...font.baseM28, flexShrink: 1, color: color.black3 },
  filledTitle: { ...font.baseB30, flexShrink: 1, color: color.white },
  frame: { borderRadius: unit2x(5), overflow: 'hidden', backgroundColor: color.white },
  header: { paddingHorizontal: unit2x(15), backgroundColor: color.blue3 },
  headerTitle: { ...font.baseB32, color: color.white },
});
