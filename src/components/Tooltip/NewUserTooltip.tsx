/*
 * Draws a picture hint that fades in once and bobs, or nothing when the new-user check fails. One
 * position name picks the picture, its size and the spoken label. The fade sits on the outer view
 * and the bobbing on the inner one, so neither animation replaces the other.
 */
import Animated, { cubicBezier } from 'react-native-reanimated';
import { isNewUserInDay } from '@/store/session/newUser';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Looping } from '../Animation/Looping';
import { CachedImage } from '../Pictures';

/**
 * Sizes are in design points and are scaled only when drawn. A new key also needs a text under
 * hint/ with the same name, because the label is built from it.
 */
export const TOOLTIP_INFO = {
  personalColor: { width: 148, height: 54, image: 'icon_newUser_tooltip_1' },
  cosmetics: { width: 206, height: 42, image: 'icon_newUser_tooltip_2' },
  videoPlay: { width: 191, height: 42, image: 'icon_newUser_tooltip_3' },
  tab: { width: 184, height: 42, image: 'icon_newUser_tooltip_4' },
  videoItem: { width: 169, height: 54, image: 'icon_newUser_tooltip_5' },
  optionPopup: { width: 150, height: 42, image: 'icon_newUser_tooltip_6' },
} as const;

export interface NewUserTooltipProps {
  position?: keyof typeof TOOLTIP_INFO;
  /** Milliseconds until it fades in. */
  showDelayTime?: number;
}

/**
 * With 'both' the hint is already transparent during the delay; otherwise it would stand there in
 * full, vanish and then fade in.
 */
const fadeIn = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 300,
  animationFillMode: 'both',
} as const;

/**
 * Alternating passes avoid a jump: 3 down in 500 ms, then 3 up in the next 500.
 */
const bob = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: 3 }] } },
  animationDuration: 500,
  animationDirection: 'alternate',
  animationTimingFunction: cubicBezier(0.65, 0, 0.35, 1),
} as const;

/** A hint for people who registered today. Its caller remembers when it was closed. */
export function NewUserTooltip({ position = 'personalColor', showDelayTime = 0 }: NewUserTooltipProps) {
  if (!isNewUserInDay()) return null;
  const { width, height, image } = TOOLTIP_INFO[position];
  return (
    <Animated.View style={{ ...fadeIn, animationDelay: showDelayTime }}>
      <Looping animation={bob}>
        <CachedImage
          role="img"
          aria-label={t(`hint/${position}`)}
          source={images[image]}
          style={{ width: unit2x(width), height: unit2x(height) }}
        />
      </Looping>
    </Animated.View>
  );
}
