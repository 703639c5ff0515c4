/*
 * Checks the scale, device and picture helpers of the theme. The scale keeps its dimensions in
 * module state, so each test of lengths sets a window before it measures.
 */
import {
  changeDimensions,
  getBottomSpaceForIPhoneX,
  getHitslop,
  getStatusBarProps,
  getUsedWidthRatio,
  unit,
  unit2x,
  vh,
} from '.';
import { getImage, imageFonts, images } from './images';

describe('lengths', () => {
  test.each([
    ['a small phone', 360, 780, 360],
    ['a large phone', 412, 915, 412],
    ['a phone on its side', 780, 360, 780],
    ['a phone whose keyboard takes half the window', 412, 430, 412],
    ['a tablet', 800, 1280, 480],
    ['a desktop window', 1280, 720, 405],
    ['a low desktop window', 1280, 520, 360],
  ])('the column of %s', (_, width, height, column) => {
    // For the tablet, nine sixteenths of 1280 are 720, cut to 480; the low desktop window's 292.5
    // are raised to 360. A shorter side under 500 skips this, so 412 by 430 keeps its full width.
    changeDimensions(width, height);

    expect(unit2x(360)).toBeCloseTo(column);
    expect(width * getUsedWidthRatio()).toBeCloseTo(column);
  });

  test.each([0, 1, 3.5, -0.2, -360])('%f points are twice as many of the older design', (length) => {
    changeDimensions(390, 844);

    expect(unit(2 * length)).toBeCloseTo(unit2x(length));
  });

  test('per cent of the height may pass a hundred', () => {
    changeDimensions(360, 780);

    // 130 per cent of 780 is 1014.
    expect(vh(130)).toBeCloseTo(1014);
  });

  test('a touch area is given clockwise from the top', () => {
    // At 360 wide a design point is one screen point, so the numbers come back unscaled.
    changeDimensions(360, 780);

    expect(getHitslop(1, 2, 3, 4)).toEqual({ top: 1, right: 2, bottom: 3, left: 4 });
  });
});

test('only notched iPhones need room at the bottom', () => {
  expect(getBottomSpaceForIPhoneX()).toBe(0);
  expect(getBottomSpaceForIPhoneX(12)).toBe(12);
});

test('the status bar is dark on white unless asked otherwise, and always translucent', () => {
  expect(getStatusBarProps()).toEqual({
    barStyle: 'dark-content',
    backgroundColor: '#FFF',
    translucent: true,
  });
  expect(getStatusBarProps('light-content', '#2C2C2C')).toMatchObject({
    backgroundColor: '#2C2C2C',
    translucent: true,
  });
});

test('pictures are found by names put together at run time, and unknown ones are nothing', () => {
  expect(imageFonts.number_w_mont(3)).toBe(images.number_w_mont_3);
  expect(imageFonts.number_y_mont(11)).toBeUndefined();
  // Plain objects inherit a property of this name, so a bare lookup would give a function.
  expect(getImage('constructor')).toBeUndefined();
});
