import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, steps } from 'react-native-reanimated';
import { Looping } from '@/components/Animation/Looping';
import { LoadingSpinner } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { getRankLoadingIcon } from '@/store/urls/content';
import { isIphoneX } from '@/store/utils/platform';
import { unit2x } from '@/theme';

export const IMAGE_SIZE = unit2x(54);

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

/** The icons come over the network. Once they were there they are kept, and come with the next loading. */
const arrived = new Set<string>();

/** Lies over the rankings while one of them loads. It lets presses through: the newest choice is read next. */
export const RankLoading = memo(function RankLoading() {
  const [hasIcons, setHasIcons] = useState(arrived.size === icons.length);
  const note = (code: string) => {
    arrived.add(code);
    setHasIcons(arrived.size === icons.length);
  };
  return (
    <Animated.View
      role="progressbar"
      aria-label={t('rank/loading')}
      entering={FadeIn.duration(100)}
      exiting={FadeOut.duration(100)}
      style={styles.cover}
    >
      {!hasIcons && (
        <View aria-hidden>
          <LoadingSpinner />
        </View>
      )}
      <View style={[styles.window, !hasIcons && styles.unseen]}>
        <Looping animation={flick} style={styles.strip}>
          {icons.map((code) => (
            <CachedImage
              key={code}
              source={{ uri: getRankLoadingIcon(code), priority: 'low' }}
              onLoad={() => note(code)}
              style={styles.icon}
            />
          ))}
        </Looping>
      </View>
    </Animated.View>
  );
});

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
  unseen: { position: 'absolute', opacity: 0 },
  strip: { flexDirection: 'row', width: IMAGE_SIZE * 8 },
  icon: { width: IMAGE_SIZE, height: IMAGE_SIZE },
});
