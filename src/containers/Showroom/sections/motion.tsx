/*
 * Runs five animation helpers, each on a shelf with a press that drives it. Like,
 * InfinityLoopAnimation and SlideAnimator follow boolean state passed as props. The other two are
 * commanded directly: the fader through a ref with show and hide, and the big heart through
 * playShow from a tween hook.
 */
import { useRef, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import {
  InfinityLoopAnimation,
  Like,
  OpacityImperativeAnimator,
  SlideAnimator,
  useFullScreenLikeTween,
  type ImperativeAnimator,
} from '@/components/Animation';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { bg, c, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const title = '움직임';

/**
 * Typing the name as a key of images turns a misspelt one into a compile error. The styles
 * constant is declared further down, which works because heart is called during render, after the
 * module has loaded.
 */
const heart = (source: keyof typeof images) => <Image source={images[source]} style={styles.heart} />;

export function Content() {
  const [isOn, setOn] = useState(false);
  const [isVisible, setVisible] = useState(false);
  // Starts as true, so the arrows are told to play from the first render, while the like and the
  // slide start off.
  const [isPlay, setPlay] = useState(true);
  // Null until the animator mounts, hence the optional calls. show and hide go straight to it
  // without changing any state of Content, and initialVisible={false} gives the first show
  // something to reveal.
  const fader = useRef<ImperativeAnimator>(null);
  // The style from getStyle goes on an Animated.Image, since a plain Image can't follow animated
  // values. The heart is positioned absolutely, so it lies over the text without pushing it aside.
  const big = useFullScreenLikeTween();
  return (
    <Page>
      <Shelf name="Like">
        <Pressable role="checkbox" aria-checked={isOn} aria-label="좋아요" onPress={() => setOn(!isOn)}>
          <Like isOn={isOn} onComponent={heart('icon_like_pink')} offComponent={heart('icon_like_black')} />
        </Pressable>
      </Shelf>
      <Shelf name="useFullScreenLikeTween">
        <Pressable role="button" onPress={big.playShow} style={[styles.stage, bg.gray_10]}>
          <Text style={[font.baseR28, c.gray_400]}>사진을 눌러 보세요</Text>
          <Animated.Image source={images.icon_like_pink} style={[styles.bigHeart, big.getStyle()]} />
        </Pressable>
      </Shelf>
      <Shelf name="InfinityLoopAnimation">
        <View style={styles.strip}>
          <InfinityLoopAnimation horizontal isPlay={isPlay} duration={444} loopLength={unit2x(24)}>
            <View style={styles.arrows}>
              {[0, 1, 2, 3].map((place) => (
                <Image key={place} source={images.icon_forward_arrow} style={styles.heart} />
              ))}
            </View>
          </InfinityLoopAnimation>
        </View>
        <PressRow text={isPlay ? '멈추기' : '움직이기'} onPress={() => setPlay(!isPlay)} />
      </Shelf>
      <Shelf name="SlideAnimator">
        <PressRow text={isVisible ? '내리기' : '올리기'} onPress={() => setVisible(!isVisible)} />
        <SlideAnimator isVisible={isVisible}>
          <Text style={[font.baseR28, c.black3]}>아래에서 올라왔어요</Text>
        </SlideAnimator>
      </Shelf>
      <Shelf name="OpacityImperativeAnimator">
        <PressRow text="보이기" onPress={() => fader.current?.show()} />
        <PressRow text="숨기기" onPress={() => fader.current?.hide()} />
        <OpacityImperativeAnimator ref={fader} initialVisible={false}>
          <Text style={[font.baseR28, c.black3]}>서서히 나타났어요</Text>
        </OpacityImperativeAnimator>
      </Shelf>
    </Page>
  );
}

/**
 * The loop length of unit2x(24) equals the width of one arrow, so the picture after a full loop
 * matches the one at its start. Four arrows of 24 begin at -24 and reach 72, the width of the
 * strip: three fill it and one waits outside the left edge, clipped by overflow.
 */
const styles = StyleSheet.create({
  heart: { width: unit2x(24), height: unit2x(24) },
  stage: {
    height: unit2x(140),
    borderRadius: unit2x(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  bigHeart: { position: 'absolute', width: unit2x(72), height: unit2x(72) },
  strip: { width: unit2x(72), overflow: 'hidden', marginBottom: unit2x(12) },
  arrows: { flexDirection: 'row', marginLeft: unit2x(-24) },
});
