import { Dimensions } from 'react-native';
import { usedWidthRatio } from './usedWidthRatio';

/** Held here because the scale functions run some 14,000 times while the app starts. */
const held = { width: 0, height: 0, ratio: 1, point: 1 };

export function changeDimensions(width: number, height: number) {
  held.width = width;
  held.height = height;
  held.ratio = usedWidthRatio(width, height);
  held.point = (width * held.ratio) / 360;
}

export function resetDimensions() {
  const { width, height } = Dimensions.get('window');
  changeDimensions(width, height);
}

resetDimensions();

/** Points of the 360-wide design. */
export const unit2x = (length: number) => length * held.point;
/** Points of the older, 720-wide design. */
export const unit = (length: number) => (length * held.point) / 2;

export const windowW = () => held.width;
export const windowH = () => held.height;
/** Per cent of the window height. */
export const vh = (percent: number) => (percent * held.height) / 100;
export const aspectRatio = () => held.height / held.width;
/** The part of the window's width that the app's column takes. */
export const getUsedWidthRatio = () => held.ratio;

export const line = (height: number) => ({ lineHeight: unit(height) });
export const line2x = (height: number) => ({ lineHeight: unit2x(height) });

export const getHitslop = (top: number, right: number, bottom: number, left: number) => ({
  top: unit2x(top),
  right: unit2x(right),
  bottom: unit2x(bottom),
  left: unit2x(left),
});
