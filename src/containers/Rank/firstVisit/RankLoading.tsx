/*
 * Shows a small flickering icon in the middle of the rankings. A window as wide as one icon clips
 * a strip of five, and the strip jumps to the left by one icon at a time. It takes no props:
 * mounting fades it in and unmounting fades it out.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, steps } from 'react-native-reanimated';
import { Looping } from '@/components/Animation/Looping';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { isIphoneX } from '@/store/utils/platform';
import { getRankLoadingIcon } from '@/store/urls/content';
import { unit2x } from '@/theme';

/**
 * Window, icons and the shift of the strip all use this size. If one of them differed, the window
 * would rest on parts of two icons.
 */
export const IMAGE_SIZE = unit2x(54);

/**
 * Shift, duration and steps follow from the length of this list: five icons take 500 ms, and the
 * strip rests at 0, 1, 2, 3 and 4 icon widths for 100 ms each. The codes are also the React keys,
 * so none may occur twice.
 */
const icons = ['D', 'C', 'I', 'E', 'F'];

/** One icon after the other, without a way between them. */
const flick = {
  animationName: {
    from: { transform: [{ translateX: 0 }] },
    to: { transform: [{ translateX: -IMAGE_SIZE * icons.length }] },
  },
  animationDuration: icons.length * 100,
  animationTimingFunction: steps(icons.length),
} as const;

/** Lies over the rankings while one of them loads. It lets presses through: the newest choice is read next. */
export const RankLoading = memo(function RankLoading() {
  return (
    <Animated.View
      role="progressbar"
      aria-label={t('rank/loading')}
      entering={FadeIn.duration(100)}
      exiting={FadeOut.duration(100)}
      style={styles.cover}
    >
      <View style={styles.window}>
        <Looping animation={flick} style={styles.strip}>
          {icons.map((code) => (
            <CachedImage
              key={code}
              source={{ uri: getRankLoadingIcon(code), priority: 'low' }}
              style={styles.icon}
            />
          ))}
        </Looping>
      </View>
    </Animated.View>
  );
});

/**
 * The top padding shrinks the area in which the window is centred, so 84 lowers it by 42 and 50 by
 * 25.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    paddingTop: unit2x(isIphoneX() ? 84 : 50),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  window: { width: IMAGE_SIZE, height: IMAGE_SIZE, overflow: 'hidden' },
  strip: { flexDirection: 'row', width: IMAGE_SIZE * 8 },
  icon: { width: IMAGE_SIZE, height: IMAGE_SIZE },
});
