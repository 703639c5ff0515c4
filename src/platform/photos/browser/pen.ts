/**
 * Provides repeatable random numbers and the drawing tools that the scenes share. A scene gets one
 * pen, whose `between` and `pick` draw from the same sequence, so an added, removed or moved call
 * changes everything random after it. The fills made by `down`, `across` and `glow` use the
 * sheet's coordinates, not those of the shape they fill.
 */
type Random = () => number;

/** Always the same numbers for the same seed. */
export function randomFrom(seed: number): Random {
  let state = seed * 0x9e3779b1;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The shift by 0 makes the number unsigned, so the result is at least 0 and always below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

type Fill = string | CanvasGradient;

/** Draws on a sheet that is 300 wide, whatever its size in pixels. */
export function createPen(canvas: CanvasRenderingContext2D, random: Random) {
  const colored = (stops: string[], gradient: CanvasGradient) => {
    // Spreads the colors evenly: three land at 0, 0.5 and 1. The Math.max keeps a single color
    // from dividing 0 by 0.
    stops.forEach((color, index) => gradient.addColorStop(index / Math.max(1, stops.length - 1), color));
    return gradient;
  };
  const pen = {
    canvas,
    random,
    between: (low: number, high: number) => low + random() * (high - low),
    // As the random number stays below 1, the index never reaches the length. The list must not be
    // empty.
    pick: <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item,

    down: (top: number, bottom: number, ...stops: string[]) =>
      colored(stops, canvas.createLinearGradient(0, top, 0, bottom)),
    across: (left: number, right: number, ...stops: string[]) =>
      colored(stops, canvas.createLinearGradient(left, 0, right, 0)),
    glow: (x: number, y: number, radius: number, ...stops: string[]) =>
      colored(stops, canvas.createRadialGradient(x, y, 0, x, y, radius)),

    box: (x: number, y: number, width: number, height: number, fill: Fill, corner = 0) => {
      canvas.beginPath();
      canvas.roundRect(x, y, width, height, corner);
      canvas.fillStyle = fill;
      canvas.fill();
    },
    // `across` and `down` are radii, so 112 makes an oval 224 wide; `turn` is in radians.
    oval: (x: number, y: number, across: number, down: number, fill: Fill, turn = 0) => {
      canvas.beginPath();
      canvas.ellipse(x, y, across, down, turn, 0, Math.PI * 2);
      canvas.fillStyle = fill;
      canvas.fill();
    },
    shape: (path: string, fill: Fill) => {
      const outline = new Path2D(path);
      canvas.fillStyle = fill;
      // oxlint-disable-next-line unicorn/no-array-fill-with-reference-type -- a canvas is no array
      canvas.fill(outline);
    },
    line: (path: string, color: string, width: number) => {
      canvas.strokeStyle = color;
      canvas.lineWidth = width;
      canvas.lineCap = 'round';
      canvas.stroke(new Path2D(path));
    },
    /** Lets something lie on a table: a soft shadow below all that `draw` draws. */
    lying: (draw: () => void, depth = 10) => {
      // Without save and restore the shadow would stick to everything drawn later. Canvas shadows
      // ignore the scale, so a depth of 10 is a blur of 40 and an offset of 15 in pixels of the
      // file.
      canvas.save();
      canvas.shadowColor = 'rgba(70, 40, 30, 0.28)';
      canvas.shadowBlur = depth * 4;
      canvas.shadowOffsetY = depth * 1.5;
      draw();
      canvas.restore();
    },
  };
  return pen;
}

export type Pen = ReturnType<typeof createPen>;
/**
 * The height is in the units of the sheet that is 300 wide, not in pixels.
 */
export type Scene = (pen: Pen, height: number) => void;
