import type { Orientation, OrientationName } from './contract';

// A wide window on a desk still shows a phone held upright; only what lies in a hand can be turned.
const turned = globalThis.matchMedia?.('(orientation: landscape) and (pointer: coarse)');
const current = (): OrientationName => (turned?.matches ? 'LANDSCAPE' : 'PORTRAIT');

type LockableScreen = ScreenOrientation & { lock(orientation: string): Promise<void> };

export const orientation: Orientation = {
  current: async () => current(),
  async lock(to) {
    try {
      await (screen.orientation as LockableScreen).lock(to.toLowerCase());
    } catch {
      // Only phones can, and most only in full screen.
    }
  },
  async unlock() {
    globalThis.screen?.orientation?.unlock?.();
  },
  onChange(listener) {
    const report = () => listener(current());
    turned?.addEventListener('change', report);
    return () => turned?.removeEventListener('change', report);
  },
};
