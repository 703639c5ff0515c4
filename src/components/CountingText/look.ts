import { font, unit2x, vh } from '@/theme';
import type { LineAlign } from './template';

/** Width to height of the screen that the splash is designed on. */
export const virtualRatio = 9 / 19.5;

const lineAlign: LineAlign[] = ['right', 'space-between'];

/** How the sentence of the splash looks, there and on the first sign-in screen. */
export const SplashReCountingTextProps = {
  numberStyle: { fontFamily: font.baseB28.fontFamily, fontSize: unit2x(36) },
  charStyle: { fontSize: unit2x(34) },
  lineStyle: { height: unit2x(48) },
  thousandSeparator: ',',
  separateNumber: false,
  textAlign: lineAlign,
};

const BLOCK_HEIGHT = 146;

/** Above the sentence, so that it stands at the same height on both screens. */
export const splashSpacer = () => vh(26 - (100 * (BLOCK_HEIGHT / 360) * virtualRatio) / 2);
