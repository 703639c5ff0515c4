/*
 * Draws the button to the top and the share bar over the report, driven by the report's scroll
 * value. A listener turns each offset into two facts, far down and going up; the first shows the
 * top button, and both together bring the bar. The two move through useLift, so the button rises
 * by just the height that the bar takes up.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, type Animated as Scrolling } from 'react-native';
import Animated, { FadeInDown, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { TopButton } from '@/components/Scroll/TopButton';
import { useHideByScroll } from '@/components/Scroll/useHideByScroll';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { isIOS } from '@/store/utils/platform';
import { bottomSpace, color, font, getHitslop, unit2x, vh } from '@/theme';

/**
 * Serves as the bar's height, its depth below the edge and the distance of the lift, so these
 * three always match.
 */
export const FLOATING_BUTTON_HEIGHT = unit2x(54) + bottomSpace;

interface FloatingButtonsProps {
  /**
   * React Native's own animated value, not a shared value of reanimated; hence the other name in
   * the import.
   */
  scrollY: Scrolling.Value;
  onClickShare: () => void;
  onClickTopButton: () => void;
}

/**
 * Further down in the report: the way to the top, and for whoever scrolls back a share bar that lifts it.
 * They follow the scrolling by themselves, so that the report isn't drawn anew.
 */
export function FloatingButtons({ scrollY, onClickShare, onClickTopButton }: FloatingButtonsProps) {
  const [isFarDown, setFarDown] = useState(false);
  const { isShow: isGoingUp, update } = useHideByScroll(false);
  useEffect(() => {
    // Runs for each reported offset, yet setting the same boolean again draws nothing new, so
    // isFarDown costs a render only when vh(40) is crossed.
    const listener = scrollY.addListener(({ value }) => {
      setFarDown(value > vh(40));
      update(value);
    });
    // Without this, a listener would outlive the buttons and go on setting their state.
    return () => scrollY.removeListener(listener);
  }, [scrollY, update]);

  // Near the top the bar stays away even when scrolling up, so it never appears without the top
  // button.
  const hasBar = isFarDown && isGoingUp;

  return (
    <>
      <CustomTopButton shouldShow={isFarDown} showMarginBottom={hasBar} onClickTopButton={onClickTopButton} />
      <FloatingShareButton shouldShow={hasBar} onClickShare={onClickShare} />
    </>
  );
}

/** Both buttons move by the bar's height, and in the same time. */
const useLift = (isLifted: boolean) =>
  useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isLifted ? -FLOATING_BUTTON_HEIGHT : 0, { duration: 500 }) }],
  }));

interface CustomTopButtonProps {
  shouldShow: boolean;
  /**
   * Moves the button up by a transform; no margin changes.
   */
  showMarginBottom: boolean;
  onClickTopButton: () => void;
}

/**
 * The outer view is always there and carries the lift, while the inner one comes and goes with
 * shouldShow. Each thus has its own animation, and the entrance plays anew every time the button
 * returns.
 */
function CustomTopButton({ shouldShow, showMarginBottom, onClickTopButton }: CustomTopButtonProps) {
  const lifted = useLift(showMarginBottom);
  const toTop = useDebouncedPress(onClickTopButton);
  return (
    <Animated.View style={[styles.top, lifted]}>
      {shouldShow && (
        <Animated.View entering={FadeInDown}>
          <TopButton withMargin={false} onScrollToTop={() => toTop()} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * Stays mounted and only slides, which lets it move out as smoothly as in. While it is below the
 * edge it is disabled and hidden from screen readers.
 */
const FloatingShareButton = ({
  shouldShow,
  onClickShare,
}: {
  shouldShow: boolean;
  onClickShare: () => void;
}) => (
  <Animated.View style={[styles.dock, useLift(shouldShow)]}>
    <Pressable
      role="button"
      aria-hidden={!shouldShow}
      disabled={!shouldShow}
      hitSlop={getHitslop(10, 10, 10, 10)}
      onPress={() => onClickShare()}
      style={styles.bar}
    >
      <Text style={styles.label}>{t('share/personalColorTest')}</Text>
    </Pressable>
  </Animated.View>
);

/**
 * The dock starts one bar height below the edge, and the lift of the same height brings it exactly
 * to the edge. With box-none the dock itself takes no touches, only the bar in it does.
 */
const styles = StyleSheet.create({
  dock: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -FLOATING_BUTTON_HEIGHT,
    pointerEvents: 'box-none',
  },
  top: { position: 'absolute', right: unit2x(8), bottom: unit2x(27.5) },
  bar: {
    height: FLOATING_BUTTON_HEIGHT,
    paddingTop: unit2x(isIOS() ? 20 : 15),
    backgroundColor: color.gray_850,
  },
  label: { ...font.baseB32, lineHeight: unit2x(24), textAlign: 'center', color: color.white },
});
