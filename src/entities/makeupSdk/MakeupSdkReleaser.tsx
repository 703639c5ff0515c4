import { useEffect } from 'react';
import { MakeupSdkLib } from '@/platform/makeupSdk';

/** Screens that hold the SDK: one may lie over another, which needs it again on return. */
let holders = 0;

/** Releases the SDK when the last screen that holds it goes away. */
export function MakeupSdkReleaser() {
  useEffect(() => {
    holders += 1;
    return () => {
      holders -= 1;
      if (holders === 0) MakeupSdkLib.release();
    };
  }, []);
  return null;
}
