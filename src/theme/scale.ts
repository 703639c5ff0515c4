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

/** How far the app has to shrink as a whole to fit a window that was made narrower than its column. */
export const fitInto = (width: number) => (width > 0 ? Math.min(1, width / (360 * held.point)) : 1);

/** The width of the app's column in a window: the design's, but on a phone that lies on its side. */
export const columnIn = (width: number, height: number) =>
  width > height && usedWidthRatio(width, height) === 1
    ? Math.max(width, 360 * held.point)
    : 360 * held.point;

/** Styles are made once, so a window that changes keeps the size of a design point. */
export function followWindow(width: number, height: number) {
  if (width <= 0) return;
  held.width = width / fitInto(width);
  held.height = height / fitInto(width);
  held.ratio = columnIn(width, height) / held.width;
}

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
