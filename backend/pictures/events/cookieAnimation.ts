type Point = [x: number, y: number];

const FRAMES = 48;

const still = <Value>(k: Value) => ({ a: 0, k });
const moving = (...keys: [frame: number, value: number[]][]) => ({
  a: 1,
  k: keys.map(([t, s]) => ({ t, s, i: { x: 0.4, y: 1 }, o: { x: 0.4, y: 0 } })),
});
const unmoved = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) };

/** Each corner with the tangents that lead into it and out of it. */
const shape = (color: number[], corners: [corner: Point, into: Point, out: Point][]) => ({
  ty: 'gr',
  it: [
    {
      ty: 'sh',
      ks: still({
        c: true,
        v: corners.map(([v]) => v),
        i: corners.map(([, i]) => i),
        o: corners.map((corner) => corner[2]),
      }),
    },
    { ty: 'fl', c: still([...color, 1]), o: still(100) },
    { ty: 'tr', ...unmoved },
  ],
});

const fold = shape(
  [0.78, 0.5, 0.2],
  [
    [
      [0, -26],
      [0, 0],
      [6, 26],
    ],
    [
      [46, 56],
      [-24, -14],
      [-26, 0],
    ],
    [
      [0, 14],
      [8, 20],
      [0, 0],
    ],
  ],
);

const dough = shape(
  [0.95, 0.7, 0.35],
  [
    [
      [-1, -66],
      [0, 0],
      [52, 0],
    ],
    [
      [92, 26],
      [0, -50],
      [0, 24],
    ],
    [
      [46, 56],
      [24, 6],
      [-24, -8],
    ],
    [
      [-1, 14],
      [8, 20],
      [0, 0],
    ],
  ],
);

/** The left half is the right one in a mirror. Both shake, then fall apart. */
const half = (side: 1 | -1, ind: number) => ({
  ty: 4,
  ind,
  ip: 0,
  op: FRAMES + 1,
  st: 0,
  ks: {
    ...unmoved,
    s: still([100 * side, 100]),
    p: moving([26, [180, 170]], [40, [180 + 56 * side, 180]]),
    r: moving([0, [0]], [6, [-8]], [13, [8]], [20, [-5]], [26, [0]], [40, [24 * side]]),
  },
  shapes: [fold, dough],
});

/** A fortune cookie that breaks, in the Lottie format. */
export const cookieAnimation = () => ({
  v: '5.7.0',
  nm: 'cookie',
  fr: 30,
  ip: 0,
  op: FRAMES,
  w: 360,
  h: 340,
  assets: [],
  layers: [half(1, 1), half(-1, 2)],
});
