/*
 * Stacks the texts on one line and shows one at a time by opacity. A step counter picks the text,
 * and each step sets the timer for the next, so the chain ends by itself at the last step or while
 * the screen is hidden.
 */
import { useEffect, useState } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';

interface BlinkingAnimatedTextProps {
  /** Text keys. */
  textList: readonly string[];
  /** Rounds through the list, endless without a number; the durations are milliseconds. */
  animationConfig: { repeatCount?: number; showDuration: number; changeDuration: number };
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Serves as both line height and negative top margin, so each text lands exactly on the one before
 * it. The two must stay equal.
 */
const LINE = unit2x(20);

/** Texts that take turns in one place, as wide as the widest, and come to rest on the last. */
export function BlinkingAnimatedText({
  textList,
  animationConfig,
  textStyle,
  containerStyle,
}: BlinkingAnimatedTextProps) {
  const { repeatCount = -1, showDuration, changeDuration } = animationConfig;
  // Two rounds of three texts give 2 * 3 - 1 = 5, and 5 % 3 = 2 is the last text.
  const lastStep = repeatCount < 0 ? Infinity : Math.max(1, repeatCount * textList.length - 1);
  const [step, setStep] = useState(0);
  const isFocused = useIsShown();
  useEffect(() => {
    if (!isFocused || step >= lastStep) return undefined;
    // The first text is there without a fade; later ones get the fade's time on top. A timer cut
    // off by hiding starts over in full for the same step.
    const timer = setTimeout(() => setStep(step + 1), showDuration + (step > 0 ? changeDuration : 0));
    return () => clearTimeout(timer);
  }, [isFocused, step, lastStep, showDuration, changeDuration]);

  return (
    <View style={containerStyle}>
      {textList.map((key, index) => {
        const isShown = index === step % textList.length;
        return (
          <Animated.View
            key={key}
            aria-hidden={!isShown}
            style={{
              marginTop: index > 0 ? -LINE : 0,
              opacity: isShown ? 1 : 0,
              transitionProperty: 'opacity',
              transitionDuration: changeDuration,
            }}
          >
            <Animated.Text numberOfLines={1} style={[textStyle, { lineHeight: LINE }]}>
              {t(key)}
            </Animated.Text>
          </Animated.View>
        );
      })}
    </View>
  );
}
