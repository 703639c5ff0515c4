/*
 * Draws the picture at the top of the report and the bar of buttons over it, both driven by the
 * page's scroll offset. The offset is read inside animated styles, so scrolling moves them without
 * rendering the component again. The picture layer ignores touches, which lets a drag that begins
 * on it reach the list below, while the bar stays pressable.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { HeaderIcon } from '@/components/Header';
import { CachedImage } from '@/components/Pictures';
import { calculateTypeNo } from '@/entities/skinType/skinType';
import { t } from '@/store/texts';
import { getSkinMatchingResultThumbnail } from '@/store/urls/media';
import { getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const HEADER_HEIGHT = 380;
const BAR = 44;
/**
 * Read once when the module loads. The bar adds it to its own height and pads by it, which keeps
 * the icons below the status bar.
 */
const TOP = getStatusBarHeight();
const { CLAMP, EXTEND } = Extrapolation;

interface HeaderProps extends Record<'onClickInfo' | 'onClickShare' | 'onClickClose', () => void> {
  skinType: number;
  /** How far the page is scrolled. */
  animatedValue: SharedValue<number>;
}

/** The type's picture, which folds away as the page scrolls, and a bar that turns white in its place. */
export function SkinMatchingResultHeader({ skinType, animatedValue, ...presses }: HeaderProps) {
  // At offset 0 the picture has its full height, full opacity and a scale of 1. By 190 the opacity
  // is down to 0.1, and at 380 it is 0. Pulling the page down gives negative offsets, which
  // enlarge it: 1.1 at -30, 1.4 at -100 and still growing beyond, since that side is extended and
  // not clamped.
  const folding = useAnimatedStyle(() => {
    const y = animatedValue.get();
    return {
      height: interpolate(y, [0, HEADER_HEIGHT + TOP], [HEADER_HEIGHT + TOP, TOP + BAR], CLAMP),
      opacity: interpolate(
        y,
        [0, HEADER_HEIGHT / 3, HEADER_HEIGHT / 2, HEADER_HEIGHT],
        [1, 0.9, 0.1, 0],
        CLAMP,
      ),
      transform: [
        {
          scale: interpolate(y, [-100, -30, 0], [1.4, 1.1, 1], {
            extrapolateLeft: EXTEND,
            extrapolateRight: CLAMP,
          }),
        },
        { translateY: interpolate(y, [0, HEADER_HEIGHT], [0, -HEADER_HEIGHT], CLAMP) },
      ],
    };
  });
  const whitening = useAnimatedStyle(() => {
    // The stops must rise. Taking off at least 1 keeps the last two apart when the status bar has
    // no height: 190, 379, 380. The bar thus stays nearly clear for most of the way and turns
    // white at the very end.
    const stops = [HEADER_HEIGHT / 2, HEADER_HEIGHT - Math.max(1, TOP), HEADER_HEIGHT];
    // Three fixed decimals keep a tiny value from being written with an exponent inside the colour
    // string.
    return {
      backgroundColor: `rgba(255, 255, 255, ${interpolate(animatedValue.get(), stops, [0, 0.1, 1], CLAMP).toFixed(3)})`,
    };
  });

  return (
    <>
      <Animated.View style={[styles.layer, folding]}>
        <CachedImage
          source={{ uri: getSkinMatchingResultThumbnail(calculateTypeNo(skinType)) }}
          style={styles.picture}
        />
      </Animated.View>
      <Animated.View style={[styles.bar, whitening]}>
        <HeaderIcon
          source={images.ic_24_info}
          label={t('skinMatching/result/info')}
          onPress={presses.onClickInfo}
        />
        <HeaderIcon source={images.ic_24_url} label={t('header/share')} onPress={presses.onClickShare} />
        <HeaderIcon source={images.ic_24_close} label={t('close')} onPress={presses.onClickClose} />
      </Animated.View>
    </>
  );
}

const atTop = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  layer: { ...atTop, pointerEvents: 'none' },
  picture: { width: '100%', height: unit2x(HEADER_HEIGHT) },
  bar: {
    ...atTop,
    ...layout.flexRow,
    justifyContent: 'flex-end',
    gap: unit2x(16),
    height: TOP + BAR,
    paddingTop: TOP,
    paddingHorizontal: unit2x(15),
  },
});
