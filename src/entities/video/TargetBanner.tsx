/*
 * Slides a banner up from the bottom edge, holds it there and lets it sink again. The slice
 * `targetbanner` opens it, and `OpenBanner` mounts it only while its page has the focus. The
 * banner then measures itself and starts to rise once it is high enough to hold its picture. After
 * sinking, by timer or by press, it reports back to the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { DynamicHeightImage } from '@/components/Pictures';
import { loadTargetBannerHook } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { contentUrl } from '@/store/urls/address';
import { folders } from '@/store/urls/folders';
import { color, isIPhoneX, unit } from '@/theme';

const SHOWN_FOR = 10_000;
/** Below this height its picture hasn't come yet. */
const LEAST_HEIGHT = 100;

/**
 * `rising` and `sinking` are durations in milliseconds.
 */
type BannerProps = { rising: number; sinking: number; hasBackdrop?: boolean };

function Banner({ bannerImg, rising, sinking, hasBackdrop }: BannerProps & { bannerImg: string }) {
  const [offset] = useState(() => new Animated.Value(200));
  const [height, setHeight] = useState(0);

  // Sinks by the measured height, or by 200 before there is one. The store is told only after the
  // animation, because the banner is drawn only while `isOpen` stands.
  const close = () =>
    Animated.timing(offset, { toValue: height || 200, duration: sinking, useNativeDriver: true }).start(() =>
      dispatchStore(loadTargetBannerHook(false)),
    );
  // Reads the latest `height` when the timer fires without being a dependency of the effect, so a
  // new layout doesn't start the waiting time again.
  const onTime = useEffectEvent(close);
  const isReady = height > LEAST_HEIGHT;
  useEffect(() => {
    // The effect follows `isReady` and not the height itself: growing from 150 to 300 changes
    // nothing here.
    if (!isReady) return undefined;
    Animated.timing(offset, { toValue: 0, duration: rising, useNativeDriver: true }).start();
    // The waiting time starts after the rise: with 600 ms of rising the banner begins to sink
    // after 10,600 ms. The cleanup stops the timer if the banner is unmounted earlier.
    const timer = setTimeout(() => onTime(), rising + SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isReady, offset, rising]);

  return (
    <>
      {hasBackdrop && isReady && (
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      )}
      <Animated.View
        style={[styles.box, { transform: [{ translateY: offset }] }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <DynamicHeightImage uri={contentUrl(folders.banner, bannerImg)} style={styles.picture} />
        <Pressable role="button" aria-label={t('close')} style={styles.close} onPress={close} />
      </Animated.View>
    </>
  );
}

function OpenBanner(props: BannerProps) {
  const { isOpen, bannerImg = '' } = useAppSelector((state) => state.targetbanner);
  // `useIsFocused` comes first so that the hook runs on every render. The key gives a new picture
  // a fresh banner, with its own offset, height and timer.
  return useIsFocused() && isOpen && <Banner key={bannerImg} bannerImg={bannerImg} {...props} />;
}

/** Rises at the bottom of a page while the slice `targetbanner` says so, and goes by itself. */
export const TargetBanner = () => <OpenBanner rising={600} sinking={500} />;

/** The same, slower, and a tap anywhere else closes it. */
export const TargetBannerModal = () => <OpenBanner rising={1000} sinking={1000} hasBackdrop />;

const corners = (radius: number) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius });

/**
 * `close` draws nothing itself; it is a press area over the upper right corner of the picture.
 */
const styles = StyleSheet.create({
  box: {
    ...corners(unit(40)),
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingBottom: isIPhoneX() ? unit(40) : 0,
    backgroundColor: color.black2,
  },
  picture: { ...corners(unit(30)), overflow: 'hidden' },
  close: { position: 'absolute', top: 0, right: 0, width: unit(160), height: unit(160) },
});
