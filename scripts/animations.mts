/*
 * Builds each animation from timed shapes and writes it as one JSON file under its key in
 * `animations`. The helpers make layers or whole animations, and `steps` gives them keyframes: it
 * spreads two or more values evenly between two frames, so one value alone would divide by zero.
 * Each layer's last key has to fit the frame count of its animation. One random generator serves
 * all of them in the order of evaluation, so an extra draw early on also changes what is drawn
 * later.
 */
import { Resvg } from '@resvg/resvg-js';
// Draws every vector animation that is packaged with the app: `npm run animations`.
import { mkdirSync, writeFileSync } from 'node:fs';
import { createRandom } from '../backend/world/random';
import {
  animation,
  bar,
  bitmap,
  disc,
  fill,
  heart,
  outline,
  shape,
  sparkle,
  type Keys,
} from './animations/lottie';
import { pink, sky, white, yellow } from './pictures/draw';
import { mascot } from './pictures/mascot';
import { things, type Thing } from './pictures/scene';

const FOLDER = 'asset/animations';
/**
 * `confetti` draws from this as soon as it is defined, before the entries of `animations` do.
 */
const { whole } = createRandom(7);
const festive = [pink, yellow, sky, '#8552ff', '#ff9fdc'];
const many = <Item,>(count: number, make: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => make(index));
const tone = (index: number, tones = festive) => fill(tones[index % tones.length]!);

/** Values at even steps between two frames. */
const steps = (from: number, to: number, ...values: (number | number[])[]): Keys =>
  values.map((value, index) => [from + ((to - from) * index) / (values.length - 1), ...[value].flat()]);

/**
 * Each piece flies from one point, 180 by 340, to its own peak within nine frames, then falls and
 * fades by frame 54 of 56. The starts stay small so that the keys keep their order: the latest, 6,
 * is fully visible at 8, well before fading begins at 42.
 */
const confetti = many(36, (index) => {
  const [x, top, start] = [whole(10, 350), whole(40, 260), whole(0, 6)];
  return shape([index % 3 ? bar(6, 12) : disc(8), tone(index)], {
    at: [
      [start, 180, 340],
      [start + 9, x, top],
      [54, x + whole(-30, 30), top + whole(320, 460)],
    ],
    turn: steps(0, 54, 0, whole(-720, 720)),
    opacity: [
      [start, 0],
      [start + 2, 100],
      [42, 100],
      [54, 0],
    ],
  });
});

const twinkling = (width: number, height: number, count: number, size: number, tones = [yellow, white]) =>
  animation(
    width,
    height,
    60,
    many(count, (index) => {
      // The latest start, 32, plus 26 frames ends at 58, inside the 60 of the animation.
      const start = whole(0, 32);
      // Each sparkle has a column of its own, so they never bunch up sideways: with nine across
      // 360, the first two stand at 20 and 60. The height is random but keeps `size` away from
      // both edges.
      const at = [Math.round(((index + 0.5) * width) / count), whole(size, height - size)];
      return shape([sparkle(whole(size / 2, size)), tone(index, tones)], {
        at,
        scale: steps(start, start + 26, 0, 100, 0),
      });
    }),
  );

const drifting = (width: number, height: number, make: (index: number) => object[], rises = false) =>
  animation(
    width,
    height,
    80,
    many(14, (index) => {
      // Starting at 30 at the latest, a piece finishes its 50 frames exactly at the end, frame 80.
      const [x, start] = [whole(10, width - 10), whole(0, 30)];
      const [from, to] = rises ? [height, 0] : [0, height];
      return shape(make(index), {
        at: steps(start, start + 50, [x, from], [x + whole(-40, 40), to]),
        turn: steps(start, start + 50, 0, rises ? 20 : 300),
        opacity: steps(start, start + 50, 0, 90, 90, 0),
      });
    }),
  );

/**
 * A ring needs 20 frames from its start, which is why `round1`, with starts at 0, 10 and 20, lasts
 * 40.
 */
const ripple = (color: string, start: number, at = [60, 60]) =>
  shape([disc(110), outline(color, 4)], {
    at,
    scale: steps(start, start + 20, 10, 100),
    opacity: steps(start, start + 20, 0, 100, 50, 0),
  });

const burst = (color: string, frames: number) =>
  many(8, (index) => {
    // Eight dots leave the centre 45 degrees apart. The first goes from 60, 60 to 112, 60.
    const angle = (index * Math.PI) / 4;
    const at = steps(0, frames, [60, 60], [60 + 52 * Math.cos(angle), 60 + 52 * Math.sin(angle)]);
    return shape([disc(9), fill(color)], { at, scale: steps(0, frames, 0, 100, 0) });
  });

/** A palm with fingers of these lengths. */
const hand = (...fingers: number[]) => [
  ...fingers.map((length, index) => bar(11, length, 6, [index * 12 - 18, -length / 2])),
  bar(47, 40, 14, [0, 10]),
  fill('#ffd0a8'),
];

/**
 * The pictures are drawn at the full 970 by 390 of `matchOnboarding`, so things keep their
 * coordinates there without any shift.
 */
const stage = (list: Thing[]) =>
  new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="970" height="390">${things(list)}</svg>`)
    .render()
    .asPng();
/**
 * With anchor and position equal, a full-size picture stays where it was drawn, while scaling and
 * turning happen around this point.
 */
const middle = { anchor: [485, 300], at: [485, 300] };

const animations = {
  sticker_hand: animation(120, 120, 30, [
    shape(hand(34, 42, 40, 32), { at: [60, 100], anchor: [0, 30], turn: steps(0, 30, -14, 14, -14) }),
  ]),
  sticker_off: animation(120, 120, 20, [
    shape([sparkle(90), fill(yellow)], {
      at: [60, 60],
      scale: steps(0, 20, 100, 115, 0),
      turn: steps(0, 20, 0, 90),
    }),
  ]),
  sticker_twinkle: twinkling(360, 240, 9, 24),
  sticker_confetti: animation(360, 720, 56, confetti),
  challenge_top_100: twinkling(360, 420, 12, 22),
  pc_bc_flowerpowder: drifting(360, 360, (index) => [
    bar(7, 12, 6),
    tone(index, ['#ffc4e4', white, '#ff9fdc']),
  ]),
  round1: animation(120, 120, 40, [ripple(pink, 0), ripple(sky, 10), ripple(yellow, 20)]),
  zzim_motion: animation(120, 120, 14, [
    shape([heart(56), fill(pink)], { at: [60, 60], scale: steps(0, 14, 0, 120, 100, 0) }),
    ...burst('#ff9fdc', 14),
  ]),
  social_login_top_lottie: drifting(360, 300, (index) => [heart(whole(12, 24)), tone(index)], true),
  white_splash: animation(120, 120, 20, [ripple(white, 0), ...burst(white, 20)]),
  finger_pointer: animation(120, 120, 30, [
    shape(hand(46, 20, 18, 16), { at: steps(0, 30, [72, 90], [72, 80], [72, 90]) }),
    ripple(pink, 10, [54, 40]),
  ]),
  matchOnboarding: animation(
    970,
    390,
    60,
    [
      bitmap(0, { ...middle, scale: steps(0, 16, 0, 112, 100), turn: steps(16, 52, 0, -5, 5, -3, 0) }),
      bitmap(1, { ...middle, scale: steps(8, 24, 40, 106, 100), opacity: steps(8, 16, 0, 100) }),
    ],
    [
      stage([[mascot('proud', 120), 485, 200, 360]]),
      stage([
        ['party-popper', 220, 250, 150],
        ['wrapped-gift', 750, 255, 140],
      ]),
    ],
  ),
  matchOnboardingBg: twinkling(970, 390, 10, 60, festive),
};

mkdirSync(FOLDER, { recursive: true });
// A file of the same name is overwritten, but renaming or removing an entry leaves its old file in
// the folder.
for (const [name, data] of Object.entries(animations))
  writeFileSync(`${FOLDER}/${name}.json`, JSON.stringify(data));
