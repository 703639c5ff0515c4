/*
 * Draws still lifes on a sheet 300 wide and as high as the caller says. Later shapes cover earlier
 * ones, so the order of the calls decides what lies in front. Colors and positions come from the
 * pen's random numbers, so the order of those calls matters too: moving one changes the picture of
 * every seed.
 */
import type { Pen, Scene } from './pen';

const cloths = ['#f4ece4', '#e9eef0', '#f3e3df', '#e6e9df', '#dccbbb', '#f7f5f1'];
/**
 * Six digits each, because `swatches` appends two more for the opacity.
 */
const shades = ['#c9545f', '#e58c8a', '#b5606b', '#d98a6a', '#a34a52', '#edb2a5', '#8f4a4a', '#d6a18c'];

/**
 * Has to come first in a scene, as it fills the whole sheet: a cloth, then light from the upper
 * left that darkens outwards.
 */
function cover({ box, glow, pick }: Pen, height: number) {
  box(0, 0, 300, height, pick(cloths));
  box(0, 0, 300, height, glow(60, 40, height, 'rgba(255,255,255,.75)', 'rgba(120,90,70,.16)'));
}

export const coffee: Scene = (pen, height) => {
  const { between, glow, lying, line, oval, shape } = pen;
  cover(pen, height);
  const x = between(135, 165);
  const y = height * between(0.44, 0.54);
  lying(() => oval(x, y, 112, 112, glow(x - 30, y - 30, 150, '#ffffff', '#dcd6d0')));
  // The handle begins 78 from the middle, inside the cup's radius of 80, so the cup drawn next
  // hides where it is joined.
  line(`M${x + 78} ${y - 8}q44 -14 40 18q-6 24 -44 12`, '#f4f0ec', 13);
  lying(() => oval(x, y, 80, 80, '#fdfcfa'), 4);
  oval(x, y, 70, 70, glow(x, y, 70, '#c98f5c', '#a86b3d', '#7d4a28'));
  // Two curves from the lower tip to the notch and back. At size 44 the tip lies 44 below the
  // middle and the notch 15.4 above it.
  const heart = (size: number) =>
    `M${x} ${y + size}C${x - size * 1.5} ${y - size * 0.1} ${x - size * 0.7} ${y - size} ${x} ${y - size * 0.35}` +
    `C${x + size * 0.7} ${y - size} ${x + size * 1.5} ${y - size * 0.1} ${x} ${y + size}`;
  // From large to small, so that each heart leaves a rim of the one before.
  shape(heart(44), '#f7e7d2');
  shape(heart(29), '#b67a49');
  shape(heart(19), '#fbf0e0');
};

export const flowers: Scene = (pen, height) => {
  const { between, down, across, glow, line, lying, oval, pick, box } = pen;
  cover(pen, height);
  const rim = height * 0.62;
  const petals = pick([
    ['#f4a9b8', '#e0708c'],
    ['#ffe0a3', '#f0b23e'],
    ['#cdb7ea', '#9673c7'],
    ['#ffffff', '#efd9d9'],
  ] as const);
  for (let stem = 0; stem < 13; stem += 1) {
    const x = between(60, 240);
    const y = rim - between(50, 178);
    // Stems end 20 below the rim and are drawn before the vase, which hides their ends.
    line(`M150 ${rim + 20}Q${150 + (x - 150) * 0.3} ${y + 60} ${x} ${y}`, '#6f8f5f', 2.4);
    oval(x + 12, y + 34, 5, 17, '#84a472', between(-1, 1));
  }
  lying(() => box(114, rim, 72, height * 0.26, across(114, 186, '#e9f1f3', '#ffffff', '#c4d3d8'), 16));
  box(
    118,
    rim + 34,
    64,
    height * 0.26 - 38,
    down(rim, height, 'rgba(150,190,200,.35)', 'rgba(110,150,160,.5)'),
    12,
  );
  for (let bloom = 0; bloom < 12; bloom += 1) {
    // Blooms wind outwards in a spiral: number 0 sits in the middle, number 11 is 11 * 7.4 = 81.4
    // away at most sideways.
    const x = 150 + Math.cos(bloom * 2.4) * bloom * 7.4;
    const y = rim - 96 + Math.sin(bloom * 2.4) * bloom * 6.4;
    const size = between(15, 23);
    for (let leaf = 0; leaf < 8; leaf += 1) {
      // Eight petals an eighth of a turn apart. Adding the bloom's number turns each flower
      // differently.
      const turn = (leaf / 8) * Math.PI * 2 + bloom;
      const [px, py] = [x + Math.cos(turn) * size * 0.62, y + Math.sin(turn) * size * 0.62];
      // The glow is centred on the flower, not on the petal, so all eight shade from the same
      // middle outwards.
      oval(px, py, size * 0.62, size * 0.36, glow(x, y, size * 1.4, petals[1], petals[0]), turn);
    }
    oval(x, y, size * 0.24, size * 0.24, '#f3d27a');
  }
};

export const palette: Scene = (pen, height) => {
  const { across, between, box, canvas, down, glow, lying, pick } = pen;
  cover(pen, height);
  // Half of the case's height of 192 above the middle of the sheet.
  const top = height * 0.5 - 96;
  canvas.save();
  // A canvas turns about its origin, so the middle of the sheet is moved there and back again
  // around the rotation.
  canvas.translate(150, height / 2);
  canvas.rotate(between(-0.3, 0.3));
  canvas.translate(-150, -height / 2);
  lying(() => box(48, top, 204, 192, down(top, top + 192, '#3a3034', '#211b1e'), 16));
  for (let pan = 0; pan < 9; pan += 1) {
    // Three columns 61 apart and three rows 57 apart: pan 5 is in column 2, row 1, at x = 184 and
    // y = top + 71. This leaves 14 to the case on every side.
    const [x, y] = [62 + (pan % 3) * 61, top + 14 + Math.floor(pan / 3) * 57];
    box(x, y, 54, 50, pick(shades), 7);
    box(
      x,
      y,
      54,
      50,
      glow(x + 16, y + 12, 52, 'rgba(255,255,255,.5)', 'rgba(255,255,255,0)', 'rgba(60,20,20,.2)'),
      7,
    );
  }
  lying(() => box(60, top + 210, 150, 9, across(60, 210, '#e8c9a0', '#c79a68', '#3a3034'), 5), 3);
  canvas.restore();
};

export const swatches: Scene = (pen, height) => {
  const { between, box, down, line, pick } = pen;
  box(
    0,
    0,
    300,
    height,
    down(
      0,
      height,
      ...pick([
        ['#fbe4d5', '#f0c9b1'],
        ['#f7d9c4', '#e5b697'],
      ] as const),
    ),
  );
  for (let stripe = 0; stripe < 6; stripe += 1) {
    const y = height * 0.16 + stripe * height * 0.135;
    const color = pick(shades);
    // Five strokes 5 apart but 9 wide: they overlap, and being translucent they look denser there.
    for (let stroke = -2; stroke <= 2; stroke += 1) {
      const [from, to] = [between(54, 70), between(214, 246)];
      line(
        `M${from} ${y + stroke * 5}Q150 ${y + stroke * 5 - 9} ${to} ${y + stroke * 5 + 4}`,
        `${color}c8`,
        9,
      );
    }
    line(`M78 ${y - 7}Q150 ${y - 15} 206 ${y - 6}`, 'rgba(255,255,255,.35)', 2.4);
  }
};

export const bottles: Scene = (pen, height) => {
  const { across, between, box, down, lying, oval, pick } = pen;
  const floor = height * 0.78;
  const [wall, ground] = pick([
    ['#f3dfd9', '#e7c8bf'],
    ['#dfe9e4', '#c3d6cc'],
    ['#e5e3f1', '#cbc7e2'],
    ['#f6ead2', '#ead6ae'],
  ] as const);
  box(0, 0, 300, height, down(0, floor, '#ffffff', wall));
  // Starts 26 above the line where the bottles stand, so they stand on the ground and not at its
  // edge. What reaches below the sheet is cut off.
  box(0, floor - 26, 300, height, down(floor - 26, height, ground, wall));
  lying(() => oval(150, floor + 6, 122, 25, '#ffffff'), 5);
  [66, 128, 190].forEach((x, index) => {
    const tall = between(78, 168);
    const [light, dark] = pick([
      ['#fdf6ee', '#dcc7b2'],
      ['#f2b8b5', '#d98f8d'],
      ['#bcd4c6', '#8fb09f'],
      ['#f6dfa9', '#dcb56b'],
    ] as const);
    // The middle bottle stands 8 lower than its neighbours, which makes it look nearer.
    const foot = floor + (index === 1 ? 12 : 4);
    // Dark at both edges and light between them, so that a flat box looks round.
    lying(() => box(x, foot - tall, 46, tall, across(x, x + 46, dark, light, light, dark), 9), 3);
    // The cap is 24 high but begins 22 above the bottle; the overlap of 2 leaves no gap.
    box(x + 12, foot - tall - 22, 22, 24, across(x + 12, x + 34, '#b9a182', '#f5e6cd', '#b9a182'), 4);
    box(x + 11, foot - tall * 0.6, 24, 3, 'rgba(80,50,40,.5)', 1);
    box(x + 15, foot - tall * 0.6 + 8, 16, 2, 'rgba(80,50,40,.35)', 1);
  });
};
