const PHONE_SIDE = 500;
const NARROWEST = 360;
const WIDEST = 480;

/**
 * Phones use their whole width, also lying on their side or with a keyboard taking half the window. On larger
 * screens the app keeps the proportions of a phone instead of drawing everything at double size.
 */
export function usedWidthRatio(width: number, height: number) {
  if (Math.min(width, height) < PHONE_SIDE || width <= 0) return 1;
  const column = Math.min(WIDEST, Math.max(NARROWEST, (height * 9) / 16));
  return Math.min(1, column / width);
}
