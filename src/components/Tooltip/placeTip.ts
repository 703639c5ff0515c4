import type { ViewStyle } from 'react-native';
import { unit2x } from '@/theme';

export type TipDirection = 'vertical' | 'horizontal';
/** Where the arrow sits: first from top to bottom, then from left to right. */
export type TipPosition = readonly [
  vertical?: 'top' | 'center' | 'bottom',
  horizontal?: 'left' | 'center' | 'right',
];

const NEAR_THE_END = '15%';

/** The arrow lies half outside of one edge, and at the start, the middle or the end of it. */
export function placeTip(direction: TipDirection, position: TipPosition, size: number): ViewStyle {
  const outside = -size / 2 + unit2x(0.75);
  if (direction === 'vertical') {
    const [edge = 'top', along = 'center'] = position;
    return {
      [edge === 'bottom' ? 'bottom' : 'top']: outside,
      ...(along === 'center' ? { alignSelf: 'center' } : { [along]: NEAR_THE_END }),
    };
  }
  const [along = 'center', edge = 'right'] = position;
  return {
    [edge === 'left' ? 'left' : 'right']: outside,
    ...(along === 'center' ? { alignSelf: 'center' } : { [along]: NEAR_THE_END }),
  };
}
