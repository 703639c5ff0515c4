// Just enough of the Lottie format for shapes and pictures that move by keyframes.

export type Keys = [frame: number, ...value: number[]][];
type Value = number | number[] | Keys;

/**
 * Only the first element is looked at: `[0, 0]` is a plain value, `[[0, 100], [10, 50]]` is
 * keyframes. An empty list counts as plain.
 */
const isKeys = (value: Value): value is Keys => Array.isArray(value) && Array.isArray(value[0]);
const ease = { i: { x: 0.6, y: 1 }, o: { x: 0.4, y: 0.2 } };

/**
 * Keyframes are rounded to whole frames and whole values, so `[4.6, 99.5]` becomes `t: 5, s:
 * [100]`. A fixed value passes unrounded, which the fractions of a colour depend on.
 */
const property = (value: Value) =>
  isKeys(value)
    ? { a: 1, k: value.map(([t, ...s]) => ({ t: Math.round(t), s: s.map(Math.round), ...ease })) }
    : { a: 0, k: value };

/**
 * Needs `#` and six digits: `#ff8000` gives `[1, 0.5, 0, 1]`, the last being alpha. With three
 * digits the blue channel would be NaN.
 */
const channels = (hex: string) =>
  [1, 3, 5].map((at) => Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(2))).concat(1);

export const fill = (color: string) => ({ ty: 'fl', c: property(channels(color)), o: property(100) });
export const outline = (color: string, width: number) => ({
  ty: 'st',
  c: property(channels(color)),
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});

export const disc = (size: number) => ({ ty: 'el', p: property([0, 0]), s: property([size, size]) });
export const bar = (width: number, height: number, radius = 1, at = [0, 0]) => ({
  ty: 'rc',
  p: property(at),
  s: property([width, height]),
  r: property(radius),
});

type Points = number[][];

/**
 * `i` and `o` are handles relative to their own point, one for each. Left out, they are all zero,
 * which makes the sides straight.
 */
function path(v: Points, i: Points = v.map(() => [0, 0]), o = i) {
  return { ty: 'sh', ks: { a: 0, k: { c: true, v, i, o } } };
}

/**
 * Takes x and y in turn from a flat list and rounds to tenths: `[0, -5, 10, -3]` by 1.2 gives
 * `[[0, -6], [12, -3.6]]`.
 */
const scaled = (points: number[], by: number): Points =>
  Array.from({ length: points.length / 2 }, (_, n) =>
    points.slice(n * 2, n * 2 + 2).map((value) => Math.round(value * by * 10) / 10),
  );

/**
 * Drawn from -4 to 4 around the origin, hence the division by 8.
 */
export const sparkle = (size: number) =>
  path(scaled([0, -4, 1, -1, 4, 0, 1, 1, 0, 4, -1, 1, -4, 0, -1, -1], size / 8));

/**
 * The points span 20 units across. The handles must grow by the same factor, or the curves would
 * change their form.
 */
export const heart = (size: number) =>
  path(
    scaled([0, -5, 10, -3, 0, 9, -10, -3], size / 20),
    scaled([-3, -6, 0, -7, 5, -3, 0, 5], size / 20),
    scaled([3, -6, 0, 5, -5, -3, 0, -7], size / 20),
  );

interface Motion {
  at?: Value;
  /** Per cent. */
  scale?: Keys;
  turn?: Value;
  opacity?: Value;
  anchor?: number[];
}

/**
 * A scale key has one number, doubled here for both axes: `[10, 50]` becomes `[10, 50, 50]`.
 */
const transform = ({ at = [0, 0], scale, turn = 0, opacity = 100, anchor = [0, 0] }: Motion) => ({
  a: property(anchor),
  p: property(at),
  s: property(scale?.map(([frame, size = 100]): Keys[number] => [frame, size, size]) ?? [100, 100]),
  r: property(turn),
  o: property(opacity),
});

export const shape = (shapes: object[], motion: Motion) => ({ ty: 4, shapes, ks: transform(motion) });
/**
 * `index` counts from 0 in the `pictures` given to `animation`, whose asset ids are built the same
 * way.
 */
export const bitmap = (index: number, motion: Motion) => ({
  ty: 2,
  refId: `image_${index}`,
  ks: transform(motion),
});

/** Twenty frames make a second. The first layer lies on top; each picture is as large as the animation. */
export const animation = (
  w: number,
  h: number,
  frames: number,
  layers: object[],
  pictures: Buffer[] = [],
) => ({
  v: '5.10.2',
  fr: 20,
  ip: 0,
  op: frames,
  w,
  h,
  nm: 'lottie',
  ddd: 0,
  assets: pictures.map((png, index) => ({
    id: `image_${index}`,
    w,
    h,
    u: '',
    p: `data:image/png;base64,${png.toString('base64')}`,
    e: 1,
  })),
  layers: layers.map((layer, index) => ({ ind: index + 1, ip: 0, op: frames, st: 0, ...layer })),
});
