import { Easing } from 'react-native-reanimated';

const overshooting = Easing.bezierFn(0.32, 1.03, 0.68, 1);
const leaving = Easing.bezierFn(0.65, 0, 0.35, 1);
const cubic = Easing.inOut(Easing.cubic);

function lerp(
  value: number,
  min: number,
  max: number,
  from: number,
  to: number,
  easing: (share: number) => number,
) {
  'worklet';
  return from + easing(Math.min(1, Math.max(0, (value - min) / (max - min)))) * (to - from);
}

/** The top of a card that the deck is `n` cards past: 0 in the middle of the page, -1 peeking in by `peek`. */
export function moveEase(n: number, page: number, card: number, peek: number) {
  'worklet';
  const middle = (page - card) / 2;
  if (n <= -1) return lerp(n, -22 / 15, -18 / 15, 2 * page - peek, page - peek, overshooting);
  if (n < 0) return lerp(n, -13 / 15, -5 / 15, page - peek, middle, cubic);
  return lerp(n, 1 / 15, 9 / 15, middle, -card, leaving);
}

export function opacityEase(n: number) {
  'worklet';
  return lerp(n, -9 / 15, -5 / 15, 0, 1, cubic);
}
