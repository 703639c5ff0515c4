import { addressOf, toJpeg } from '../photos/browser/jpeg';
import type { CaptureView } from './contract';

export const captureView: CaptureView = async (view, { quality = 0.9 } = {}) => {
  if (!(view instanceof HTMLElement)) throw new Error('There is no view to capture');
  const { toCanvas } = await import('html-to-image');
  // Pictures that differ in their query alone would be taken for one.
  const sheet = await toCanvas(view, { pixelRatio: 2, backgroundColor: 'white', includeQueryParams: true });
  return addressOf(
    await toJpeg(sheet.width, sheet.height, (canvas) => canvas.drawImage(sheet, 0, 0), quality),
  );
};
