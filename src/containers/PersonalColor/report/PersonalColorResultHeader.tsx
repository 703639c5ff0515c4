/*
 * Draws the top of the report in two layers pinned to the same edge: the picture with its shadow,
 * and a button bar over it. Neither layer moves by itself; one animated value, handed in by the
 * owner, fades in the bar's white background and the dark icons together. The owner also picks the
 * base icon and gets the presses back through two callbacks.
 */
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getPersonalColorResultImage } from '@/store/urls/media';
import { color, getHitslop, getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** How much of the picture shows above the report. */
export const IMAGE_HEIGHT = unit2x(265) + getStatusBarHeight() - unit2x(19);

interface HeaderProps {
  personalColorCode: string;
  /**
   * Must count in the same units as IMAGE_HEIGHT, since the stops of the fade are measured from
   * it.
   */
  animatedScrollValue: Animated.Value;
  isDarkHeaderButton: boolean;
  onClickShareButton: () => void;
  onClickClose: () => void;
}

/** The colour's picture behind the report, and a bar before it that turns white as the report covers the picture. */
export function PersonalColorResultHeader({
  personalColorCode,
  animatedScrollValue,
  isDarkHeaderButton,
  onClickShareButton,
  onClickClose,
}: HeaderProps) {
  // The white comes quickly and finishes slowly: halfway between the first two stops gives 0.35,
  // and the full height gives 1. The clamp keeps the opacity within 0 and 1 when the value runs
  // past either end.
  const opacity = animatedScrollValue.interpolate({
    inputRange: [IMAGE_HEIGHT - unit2x(130), IMAGE_HEIGHT - unit2x(110), IMAGE_HEIGHT],
    outputRange: [0, 0.7, 1],
    extrapolate: 'clamp',
  });
  // The labels double as React keys, so they must differ. Each entry needs both icons, because the
  // dark one is also laid over the base icon and fades in with the white.
  const buttons = [
    {
      label: t('header/share'),
      dark: images.ic_24_url,
      light: images.ic_24_url_dark,
      onPress: onClickShareButton,
    },
    { label: t('close'), dark: images.ic_24_close, light: images.icon_close_white, onPress: onClickClose },
  ];

  return (
    <>
      <View style={styles.top}>
        <CachedImage
          source={{ uri: getPersonalColorResultImage(personalColorCode) }}
          style={styles.picture}
        />
        <Image source={images.rectangle_shadow} style={styles.shadow} />
      </View>
      <View style={[styles.top, styles.bar]}>
        <Animated.View style={[styles.white, { opacity }]} />
        {buttons.map(({ label, dark, light, onPress }) => (
          <Pressable
            key={label}
            role="button"
            aria-label={label}
            hitSlop={getHitslop(10, 10, 10, 10)}
            onPress={() => onPress()}
          >
            <Image source={isDarkHeaderButton ? dark : light} style={styles.icon} />
            <Animated.Image source={dark} style={[StyleSheet.absoluteFill, styles.icon, { opacity }]} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { width: '100%', height: unit2x(318) },
  shadow: { width: unit2x(360), height: unit2x(164), marginTop: unit2x(-20) },
  bar: {
    ...layout.flexRow,
    zIndex: 1,
    justifyContent: 'flex-end',
    gap: unit2x(15),
    height: unit2x(44) + getStatusBarHeight(),
    paddingTop: getStatusBarHeight(),
    paddingRight: unit2x(15),
  },
  white: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
  icon: { width: unit2x(24), height: unit2x(24) },
});
