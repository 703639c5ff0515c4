/*
 * Shows a liked or plain heart and reports presses, while the liked state itself comes from
 * `useHeart`. The only state kept here is the item last pressed, which decides between the
 * bouncing heart and the still one.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getHitslop } from '@/theme';
import { images } from '@/theme/images';
import { useHeart, type LikedCosmetic } from './hearts';

interface HeartButtonProps {
  item: Parameters<typeof useHeart>[0];
  onPress: () => void;
  size: number;
}

/**
 * Grows from 0.3 to 1.25 at 60%, about 168 ms, then settles at the view's own scale, as no end
 * frame is given.
 */
const bounce = {
  animationName: { from: { transform: [{ scale: 0.3 }] }, '60%': { transform: [{ scale: 1.25 }] } },
  animationDuration: 280,
} as const;

/** Bounces when a finger turns it on, but not when its row goes on to a cosmetic that is liked already. */
export function HeartButton({ item, onPress, size }: HeartButtonProps) {
  const isOn = useHeart(item);
  // Compared by reference, so the caller must pass the same object between renders; a fresh copy
  // would stop the bounce.
  const [pressedItem, setPressedItem] = useState<LikedCosmetic>();
  const icon = { width: size, height: size };
  return (
    <Pressable
      role="checkbox"
      aria-label={t('rank/like')}
      aria-checked={isOn}
      hitSlop={getHitslop(10, 10, 10, 10)}
      onPress={() => {
        setPressedItem(item);
        onPress();
      }}
    >
      {isOn && pressedItem === item ? (
        <Animated.View style={bounce}>
          <CachedImage source={images.icon_like_pink} style={icon} />
        </Animated.View>
      ) : (
        <CachedImage source={isOn ? images.icon_like_pink : images.icon_like_black} style={icon} />
      )}
    </Pressable>
  );
}
