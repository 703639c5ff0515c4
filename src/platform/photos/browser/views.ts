/*
 * Draws varied pictures of a sea, mountains, a city and a face on a sheet 300 units wide and as
 * high as the caller says. Each scene takes its drawing tools and its choices from the pen it is
 * handed, and works from back to front, so the order of the calls decides what covers what. The
 * large parts are placed by shares of `height`, while small details have fixed sizes.
 */
import type { Scene } from './pen';

const skies = [
  ['#2b3a67', '#8d5b8c', '#f2916b', '#ffd9a0'],
  ['#5aa9e6', '#a9d6f5', '#eef7fb'],
  ['#f7b7c5', '#fcd9cf', '#fff4e3'],
  ['#35477d', '#6c5b7b', '#c06c84', '#f9a97f'],
] as const;

export const sea: Scene = ({ between, box, down, glow, oval, pick }, height) => {
  const horizon = height * between(0.48, 0.62);
  const sky = pick(skies);
  const sunX = between(80, 220);
  box(0, 0, 300, horizon, down(0, horizon, ...sky));
  oval(
    sunX,
    horizon - 34,
    90,
    90,
    glow(sunX, horizon - 34, 90, 'rgba(255,250,225,.9)', 'rgba(255,240,200,0)'),
  );
  oval(sunX, horizon - 34, 19, 19, '#fffbe8');
  // The water begins in the sky's second colour, so each palette needs at least two.
  box(0, horizon, 300, height, down(horizon, height, sky[1], '#3d6d8c', '#24506e'));
  // Glints spread out towards the viewer: the step is about 5.2 just below the horizon and 11 at
  // 100 units below it, while `reach` grows from about 7 to 41.
  for (let y = horizon + 3; y < height; y += 5 + (y - horizon) * 0.06) {
    const reach = 6 + (y - horizon) * 0.35;
    box(sunX - between(0.4, 1.1) * reach, y, reach * between(0.8, 2), 1.6, 'rgba(255,247,220,.55)', 1);
  }
};

export const mountains: Scene = ({ between, box, down, oval, pick, shape }, height) => {
  const sky = pick(skies);
  const [far, near] = pick([
    ['#a9bfd1', '#274257'],
    ['#b9c9b4', '#2f4a3a'],
    ['#c9b3cf', '#4a3557'],
  ] as const);
  box(0, 0, 300, height, down(0, height * 0.7, ...sky));
  oval(between(60, 240), height * 0.2, 17, 17, 'rgba(255,255,255,.85)');
  for (let layer = 0; layer < 4; layer += 1) {
    const foot = height * (0.44 + layer * 0.13);
    let ridge = `M0 ${foot}`;
    // Eleven points from edge to edge; the peaks rise up to 62 units in the first layer and up to
    // 38 in the last.
    for (let x = 0; x <= 300; x += 30) ridge += `L${x} ${foot - between(0, 62 - layer * 8)}`;
    // The same outline is filled twice. This opaque fill hides the ridges behind; the second lays
    // `near` over it, from a faint `30` to a solid `ff`, so closer layers look darker.
    shape(`${ridge}L300 ${height}L0 ${height}Z`, far);
    shape(`${ridge}L300 ${height}L0 ${height}Z`, `${near}${['30', '70', 'b0', 'ff'][layer]}`);
  }
};

export const city: Scene = ({ between, box, down, oval, random }, height) => {
  box(0, 0, 300, height, down(0, height, '#10172f', '#2c2f5b', '#7d5a86', '#e79a7b'));
  oval(between(40, 260), height * 0.16, 13, 13, '#fdf3d3');
  // Starts left of the sheet so that the edge cuts into a building; `x` moves on at the end of the
  // body, by the width and a gap.
  for (let x = -10; x < 300;) {
    const width = between(30, 56);
    const top = height * between(0.34, 0.66);
    box(x, top, width, height, down(top, height, '#1d2444', '#0d1126'));
    for (let row = top + 9; row < height; row += 12) {
      // A window is 5 wide, so this limit keeps it more than 2 units from the right wall.
      for (let column = x + 6; column < x + width - 7; column += 10) {
        if (random() < 0.45) box(column, row, 5, 7, random() < 0.8 ? '#ffd98a' : '#bfe3ff', 0.5);
      }
    }
    x += width + between(0, 5);
  }
};

const skins = ['#f8dcc8', '#fce6d6', '#efc9ae', '#f5d3bb'];

/** A face that looks into the camera, as the face screens want it. */
export const selfie: Scene = ({ between, box, down, glow, line, oval, pick, shape }, height) => {
  const skin = pick(skins);
  const hair = pick(['#2d2020', '#4a3128', '#6b4a3a', '#1f1b20']);
  const lips = pick(['#d4576b', '#c9515a', '#e27a83', '#b8444f']);
  const y = height * 0.46;
  const long = between(0, 1) < 0.7;
  box(
    0,
    0,
    300,
    height,
    down(
      0,
      height,
      ...pick([
        ['#e9eef3', '#cfd9e2'],
        ['#f7e9e4', '#e8cfc8'],
        ['#e8efe4', '#cddbc9'],
      ] as const),
    ),
  );
  oval(150, y - 12, 92, 106, hair);
  if (long) box(60, y - 20, 180, 190, hair, 50);
  // The last curve is relative: it starts at x 174 and ends at 282 on the bottom edge, mirroring
  // the left end at 18.
  shape(
    `M18 ${height}C24 ${y + 150} 92 ${y + 132} 126 ${y + 122}h48c34 10 102 28 108 ${height - y - 122}Z`,
    pick(['#ffffff', '#9db6d3', '#e7b7bd', '#3d4250']),
  );
  shape(`M124 ${y + 60}h52v62q-26 30-52 0Z`, '#e3b79d');
  oval(150, y + 8, 70, 86, skin);
  // Mirrors cheek, brow and eye around the middle line at 150, which puts the eyes at 120 and 180.
  for (const side of [-1, 1]) {
    const x = 150 + side * 30;
    oval(
      x + side * 8,
      y + 34,
      22,
      22,
      glow(x + side * 8, y + 34, 22, 'rgba(240,120,120,.35)', 'rgba(240,120,120,0)'),
    );
    line(`M${x - 13} ${y - 17}q13 -8 26 0`, hair, 3.6);
    oval(x, y + 2, 12, 7, '#ffffff');
    oval(x, y + 2, 6.4, 6.8, '#4a2f25');
    oval(x + 2, y, 1.8, 1.8, '#ffffff');
    line(`M${x - 13} ${y + 1}q13 -11 26 0`, '#2b1d1b', 2.6);
  }
  line(`M150 ${y + 8}q5 18 -4 21`, '#d9a78c', 2.2);
  shape(`M130 ${y + 52}q10 -8 20 -3q10 -5 20 3q-20 17 -40 0`, lips);
  // The fringe comes last to lie over the forehead; it runs from 80 to 220, the full width of the
  // face.
  shape(`M80 ${y}q2 -80 70 -84q70 4 70 84q-14 -40 -50 -58q-34 40 -90 58`, hair);
};
