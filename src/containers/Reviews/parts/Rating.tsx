/*
 * Turns a touch on a row of stars into a score and draws the stars filled up to it. The finger's
 * place is measured in star widths from the row's left edge and kept unrounded in `raw`; rounding
 * and clamping happen when a score is needed for drawing or submitting. During a drag just the
 * drawing changes, and `settle` hands the score out at the end. Each `Item` animates itself from
 * its share of the score and from whether the finger is over it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { slider } from '@/components/slider';
import { useOnMount } from '@/store/hooks/timing';
import { t } from '@/store/texts';

/**
 * These values are spread into each star before the caller's own props, so a prop that is passed
 * wins. Leave a prop out to get its default: one passed as undefined would still replace it.
 */
export const DefaultRatingProps = {
  smallScale: 0.8,
  bigScale: 1.1,
  scaleUpDuration: 100,
  scaleDownDuration: 250,
  /** For this share of its growing a star ignores that the finger has moved on. */
  scaleUpLockTimeRatio: 0.5,
  /** How far the star under the finger is lifted, in star heights. */
  positionOffsetRatio: 0.25,
};

type Motion = typeof DefaultRatingProps;

interface StarLook {
  width: number;
  height: number;
  renderForeground: () => ReactNode;
  renderBackground: () => ReactNode;
}

interface RatingProps extends StarLook, Partial<Motion> {
  /**
   * The score at the start, and the one a blur goes back to if `resetOnLoseFocus` is set.
   */
  initPoint?: number;
  maxPoint: number;
  /** Scores are rounded up to it. */
  step?: number;
  /** Gets the starting score once, and then one score for each touch, when the finger is lifted. */
  onSubmitValue?: (score: number) => void;
  /**
   * The reset changes the stars alone; `onSubmitValue` isn't called for it.
   */
  resetOnLoseFocus?: boolean;
}

/**
 * The lower bound is 0 for both uses: the whole score, and the filled share of one star.
 */
const clamp = (value: number, most: number) => Math.min(most, Math.max(0, value));

/** Stars to tap or to drag across. */
export function Rating({
  initPoint = 0,
  maxPoint,
  step,
  onSubmitValue,
  resetOnLoseFocus,
  ...star
}: RatingProps) {
  const navigation = useNavigation();
  // Counted in star widths. It may fall below 0 or rise above `maxPoint` while the finger is
  // outside the row, so read it through `scoreOf` when a score is wanted.
  const [raw, setRaw] = useState(initPoint);
  const [isTouching, setTouching] = useState(false);
  const rowLeft = useRef(0);
  // With a step of 0.5 and a maximum of 5, place 3.2 gives ceil(6.4) * 0.5 = 3.5, place 5.2 gives
  // 5.5 and is cut to 5, and place -0.3 gives 0. Without a step the place is only clamped.
  const scoreOf = (place: number) => clamp(step ? Math.ceil(place / step) * step : place, maxPoint);
  const shown = scoreOf(raw);

  useOnMount(() => onSubmitValue?.(shown));
  useEffect(
    () => (resetOnLoseFocus ? navigation.addListener('blur', () => setRaw(initPoint)) : undefined),
    [navigation, resetOnLoseFocus, initPoint],
  );

  // By the page, because a finger that has left the row is located in whatever lies under it.
  const placeOf = ({ nativeEvent }: GestureResponderEvent) =>
    (nativeEvent.pageX - rowLeft.current) / star.width;
  // The common end of a lifted finger, a touch that was taken away and a change through the slider
  // props. The score is worked out from `place`, because `raw` keeps its old value until the next
  // render.
  function settle(place: number) {
    setRaw(place);
    setTouching(false);
    onSubmitValue?.(scoreOf(place));
  }

  // With 3.5 shown, stars 0 to 2 get a ratio of 1, star 3 gets 0.5 and star 4 gets 0. The lifted
  // star follows the unrounded place: at 2.3 it is star 2, and beyond either end of the row it is
  // none.
  return (
    <View
      {...slider({ label: t('reviewPoint'), value: shown, most: maxPoint, onChange: settle })}
      style={styles.row}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        // Must be set before `placeOf` is used. The stars take no pointer events, so `locationX`
        // counts from the row itself: a touch at page 130 and location 30 puts the left edge at
        // 100.
        rowLeft.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
        setRaw(placeOf(event));
        setTouching(true);
        // Keeps Android's scroll view from taking the drag.
        return true;
      }}
      onResponderMove={(event) => setRaw(placeOf(event))}
      onResponderRelease={(event) => settle(placeOf(event))}
      onResponderTerminate={() => settle(raw)}
    >
      {Array.from({ length: maxPoint }, (_, index) => (
        <Item
          key={index}
          {...DefaultRatingProps}
          {...star}
          ratio={clamp(shown - index, 1)}
          isEmphasis={isTouching && Math.floor(raw) === index}
        />
      ))}
    </View>
  );
}

function Item({
  width,
  height,
  ratio,
  isEmphasis,
  ...star
}: StarLook & Motion & { ratio: number; isEmphasis: boolean }) {
  const { scaleUpDuration, scaleDownDuration, scaleUpLockTimeRatio } = star;
  // Made once by the initializer, so later renders keep the running animation's value.
  const [emphasis] = useState(() => new Animated.Value(0));
  // The time until which the star may not start to shrink, in milliseconds as `Date.now()` gives
  // them.
  const lockedUntil = useRef(0);

  useEffect(() => {
    const move = (toValue: number, duration: number, easing: (share: number) => number) =>
      Animated.timing(emphasis, {
        toValue,
        duration,
        easing,
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    const scaleUp = () => move(1, scaleUpDuration, Easing.out(Easing.quad));
    const scaleDown = () => move(0, scaleDownDuration, Easing.in(Easing.quad));
    if (isEmphasis) {
      // With the defaults the lock lasts 100 * 0.5 = 50 ms. If the finger moves on after 20 ms,
      // shrinking waits for the other 30, so a quick drag still makes each star it stops on
      // visibly grow.
      lockedUntil.current = Date.now() + scaleUpDuration * scaleUpLockTimeRatio;
      scaleUp();
      return undefined;
    }
    // The cleanup matters when the finger comes back during the wait: without it the old timer
    // would shrink a star that has just begun to grow.
    const lock = setTimeout(scaleDown, Math.max(0, lockedUntil.current - Date.now()));
    return () => clearTimeout(lock);
  }, [isEmphasis, emphasis, scaleUpDuration, scaleDownDuration, scaleUpLockTimeRatio]);

  const between = (from: number, to: number) =>
    emphasis.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // The lift comes after the scale in the list and is therefore scaled too: a star 40 high moves
  // 10 * 1.1 = 11 at full size.
  const transform = [
    { scale: between(star.smallScale, star.bigScale) },
    { translateY: between(0, -height * star.positionOffsetRatio) },
  ];
  // The foreground lies over the background in a box cut to the filled share, so it has to be
  // drawn at full width and not fitted to its parent.
  return (
    <Animated.View style={[styles.star, { width, height, transform }]}>
      {star.renderBackground()}
      <View style={[styles.filled, { width: width * ratio, height }]}>{star.renderForeground()}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center' },
  star: { pointerEvents: 'none' },
  filled: { position: 'absolute', overflow: 'hidden' },
});
