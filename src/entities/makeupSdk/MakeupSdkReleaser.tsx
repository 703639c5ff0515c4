import { useEffect } from 'react';
import { MakeupSdkLib } from '@/platform/makeupSdk';

/** Releases the SDK when the screen that holds it goes away. */
export function MakeupSdkReleaser() {
  useEffect(() => () => MakeupSdkLib.release(), []);
  return null;
}
