import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useRedDot } from '../RedDot/useRedDot';
import { TweenedHint } from './TooltipTweenView';

interface CountedTooltipProps {
  /** Under this name the phone counts the showings. */
  name: string;
  limitShowCount: number;
  /** False leaves the hint standing. */
  blink?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A hint that appears only the first few times. */
export function TooltipTweenCountView({
  name,
  limitShowCount,
  blink = true,
  style,
  children,
}: CountedTooltipProps) {
  const [count, setCount] = useRedDot(name, 0);
  const [isVisible] = useState(count < limitShowCount);

  const countShowing = useEffectEvent(() => setCount(count + 1));
  useEffect(() => {
    if (isVisible) countShowing();
  }, [isVisible]);

  return (
    isVisible && (
      <TweenedHint blink={blink} style={style}>
        {children}
      </TweenedHint>
    )
  );
}
