/*
 * Draws a picture with two stickers, a greeting by nickname and a button that opens the personal
 * colour test. One flag, isSeen, drives all movement: until InViewPort reports the block in view,
 * fixed styles hold everything at its start, and then the animations of Reanimated take their
 * place. The flag isn't reset while the block is mounted.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { InViewPort } from '@/components/AdTracking';
import { RichText } from '@/components/RichText';
import { memo } from '@/platform/memo';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Serves as a keyframe and as the resting style, so that both have the same shape.
 */
const at = (translateY: number) => ({ transform: [{ translateY }] });
/**
 * The picture starts 10 below its place, is 10 above it after 600 ms and settles after 1200 ms.
 */
const rise = {
  animationName: { from: at(10), '50%': at(-10), to: at(0) },
  animationDuration: 1200,
  animationFillMode: 'both',
} as const;
/**
 * The fill mode "both" keeps the opacity at 0 during the delay. Without it a sticker would be
 * visible until its fade begins, since the hidden style is gone by then. The first is called with
 * 1200, just when the picture settles, and is done at 1500; the second runs from 1900 to 2200.
 */
const fadeIn = (animationDelay: number) =>
  ({
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: 300,
    animationDelay,
    animationFillMode: 'both',
  }) as const;

/** Invites people who don't know their personal colour to find it out. It moves once, when it is first seen. */
export const HomeEmptyPersonalColor = memo(function HomeEmptyPersonalColor() {
  const nickname = useAppSelector(({ auth }) => auth.nickname);
  // Lives as long as the block is mounted; after a remount the movement plays again.
  const [isSeen, setSeen] = useState(false);
  const openTest = useDebouncedPress(() => navigation.push('PersonalColor', { skipIntro: true }));
  // A report that the block is out of view is ignored, and after the first sighting the watching
  // is switched off. The resting styles, at(10) and hidden, equal the first keyframes, so nothing
  // jumps when the animations start.
  return (
    <InViewPort disabled={isSeen} onChange={(vertical) => vertical && setSeen(true)} style={styles.block}>
      <View>
        <Animated.View style={isSeen ? rise : at(10)}>
          <Image source={images.rankPersonalColor} style={styles.picture} />
        </Animated.View>
        <Animated.View style={[styles.firstSticker, isSeen ? fadeIn(1200) : styles.hidden]}>
          <Image source={images.rankPersonalColorSticker_1} style={styles.sticker} />
        </Animated.View>
        <Animated.View style={[styles.secondSticker, isSeen ? fadeIn(1900) : styles.hidden]}>
          <Image source={images.rankPersonalColorSticker_2} style={styles.sticker} />
        </Animated.View>
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {t('codeInput/userName', { name: nickname })}
      </Text>
      <RichText text={t('rankHome/matching/personalColor')} style={styles.invitation} />
      <Pressable role="button" onPress={openTest} style={styles.button}>
        <Text style={styles.buttonText}>{t('matching/personalColor')}</Text>
      </Pressable>
    </InViewPort>
  );
});

/**
 * The height is fixed and the content stands at the bottom, 40 above the edge, so a longer
 * invitation grows upwards. The negative offsets let the stickers stick out of the picture, the
 * first by 17 at the top and the second by 20 on the right.
 */
const styles = StyleSheet.create({
  block: {
    height: unit2x(317),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: unit2x(40),
    backgroundColor: color.gray_10,
  },
  picture: { width: unit2x(270), height: unit2x(117) },
  sticker: { width: unit2x(64), height: unit2x(37) },
  firstSticker: { position: 'absolute', left: unit2x(54), top: unit2x(-17) },
  secondSticker: { position: 'absolute', right: unit2x(-20), top: unit2x(60) },
  hidden: { opacity: 0 },
  name: {
    ...font.baseB32,
    width: unit2x(220),
    marginTop: unit2x(20),
    textAlign: 'center',
    color: color.primary_pink,
  },
  invitation: { ...font.baseR32, lineHeight: unit2x(23), textAlign: 'center', color: color.black3 },
  button: {
    width: unit2x(260),
    height: unit2x(44),
    marginTop: unit2x(16),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.black3,
  },
  buttonText: { ...font.baseB28, color: color.white },
});
