/*
 * Captures natively into a temporary JPEG file. As the function is async, a null view rejects
 * instead of throwing at the caller.
 */
import { captureRef } from 'react-native-view-shot';
import type { CaptureView } from './contract';

export const captureView: CaptureView = async (view, { quality = 0.9 } = {}) => {
  if (!view) throw new Error('There is no view to capture');
  return captureRef(view, { format: 'jpg', quality, result: 'tmpfile' });
};
