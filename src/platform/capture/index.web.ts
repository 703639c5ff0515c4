/*
 * Renders the view's element onto a canvas at pixel ratio 2, then paints that canvas onto a second
 * one of the same size to be encoded, so a view of 100 by 50 gives a picture of 200 by 100.
 */
import { addressOf, toJpeg } from '../photos/browser/jpeg';
import type { CaptureView } from './contract';

export const captureView: CaptureView = async (view, { quality = 0.9 } = {}) => {
  if (!(view instanceof HTMLElement)) throw new Error('There is no view to capture');
  const { toCanvas } = await import('html-to-image');
  // Pictures that differ in their query alone would be taken for one.
  const sheet = await toCanvas(view, { pixelRatio: 2, includeQueryParams: true });
  // JPEG keeps no transparency, so the white has to lie there before the sheet is drawn over it.
  const onWhite = (canvas: CanvasRenderingContext2D) => {
    canvas.fillStyle = 'white';
    canvas.fillRect(0, 0, sheet.width, sheet.height);
    canvas.drawImage(sheet, 0, 0);
  };
  return addressOf(await toJpeg(sheet.width, sheet.height, onWhite, quality));
};
