/** In points of the design. */
export const CONTAINER_WIDTH = 360;
export const ITEM_WIDTH = 220;
export const SHORTCUT_WIDTH = 62;
export const MIN_HEIGHT = 92;
export const MAX_HEIGHT = 350;
const SHORTCUT_PADDING = 26;
const SHORTCUT_GAP = 20;

/** Left edges of the card before the current one, of that, and of the two after it. */
const cards = [
  -ITEM_WIDTH / 1.5 - (ITEM_WIDTH / 2) * 0.1,
  CONTAINER_WIDTH / 2 - ITEM_WIDTH / 2,
  CONTAINER_WIDTH - ITEM_WIDTH / 3 - (ITEM_WIDTH / 2) * 0.05,
  CONTAINER_WIDTH + ITEM_WIDTH,
];

/** How many places a shortcut is after the current one, in a ring: one lies before it, the others after. */
export function distanceOf(index: number, place: number, count: number) {
  'worklet';
  return ((((index - place + 1.5) % count) + count) % count) - 1.5;
}

/** Where a shortcut stands, between the row of tiles (expansion 0) and the carousel of cards (1). */
export function frameOf(distance: number, expansion: number) {
  'worklet';
  const before = Math.min(2, Math.max(0, Math.floor(distance + 1)));
  const asCard = cards[before]! + (cards[before + 1]! - cards[before]!) * (distance + 1 - before);
  const asTile = SHORTCUT_PADDING + (distance + 1) * (SHORTCUT_GAP + SHORTCUT_WIDTH);
  return {
    left: asCard * expansion + asTile * (1 - expansion),
    scale: 1 - 0.114 * expansion * Math.abs(distance),
    width: SHORTCUT_WIDTH + (ITEM_WIDTH - SHORTCUT_WIDTH) * expansion,
    height: SHORTCUT_WIDTH + (MAX_HEIGHT - SHORTCUT_WIDTH) * expansion,
  };
}
