/*
 * Draws a round mascot on a 120 by 120 grid and scales it to the size asked for. The body stays
 * the same for each mood; only the face, looked up in a table of ready-made SVG strings, changes.
 */
import { centred, circle, emoji, gradient, path, picture, stroke, type Picture } from './draw';

type Mood = 'happy' | 'proud' | 'sorry' | 'sad' | 'curious' | 'asleep';

const face = '#5b2a55';
const puff = gradient(70, '#ffe3fa', '#ffb9ef');
/**
 * Nine discs, 40 degrees apart on a slightly flat ellipse around (60, 64). Taking off a quarter
 * turn puts the first at the top, at (60, 36).
 */
const lobes = Array.from({ length: 9 }, (_, index) => {
  const angle = (index / 9) * 2 * Math.PI - Math.PI / 2;
  return circle(Math.round(60 + 30 * Math.cos(angle)), Math.round(64 + 28 * Math.sin(angle)), 17, puff.paint);
});

const eyes = stroke('M46 60v3M74 60v3', face, 6);
const closed = stroke('M41 62c2.5-3.5 7.5-3.5 10 0M69 62c2.5-3.5 7.5-3.5 10 0', face, 3.4);
/**
 * Brows slanting up towards the middle, shared by both unhappy faces.
 */
const worried = eyes + stroke('M40 51l7-3M80 51l-7-3', face, 2.8);
const faces: Record<Mood, string> = {
  happy: eyes + stroke('M52 70c3.5 5 12.5 5 16 0', face, 3.4),
  proud:
    closed +
    path('M51 69h18c0 6-4 10-9 10s-9-4-9-10z', face) +
    path('M55 76c2-2.5 8-2.5 10 0-1.3 2-3 3-5 3s-3.7-1-5-3z', '#ff7b9c'),
  sorry: worried + stroke('M54 74c3-3 9-3 12 0', face, 3.4),
  sad:
    worried +
    stroke('M53 75c3.5-4 10.5-4 14 0', face, 3.4) +
    path('M80 66c3 4.5 4.5 6.7 4.5 9a4.5 4.5 0 0 1-9 0c0-2.3 1.5-4.5 4.5-9z', '#7fd0ff'),
  curious: eyes + circle(60, 74, 3.6, face),
  asleep:
    stroke('M41 61c2.5 3.5 7.5 3.5 10 0M69 61c2.5 3.5 7.5 3.5 10 0', face, 3.4) +
    stroke('M56 72c2 2 6 2 8 0', face, 3.4),
};

/** The mascot, a powder puff, says how things stand. */
export const mascot = (mood: Mood, size: number): Picture => {
  // Later parts cover earlier ones: the large disc hides the inner edges of the lobes, and the
  // face has to come last or the disc would hide it.
  const body = [
    `<defs>${puff.define}</defs>`,
    stroke('M60 22c-1-5 1-9 5-11', '#8fcf8a', 3.4),
    path('M64 12c2-6 9-8 15-5-2 6-9 8-15 5z', '#a8dfa0'),
    ...lobes,
    circle(60, 64, 32, puff.paint),
    circle(37, 71, 6, '#ff9fdc', 'opacity=".7"'),
    circle(83, 71, 6, '#ff9fdc', 'opacity=".7"'),
    faces[mood],
  ].join('');
  return picture(size, size, centred({ width: 120, height: 120, body }, size / 2, size / 2, size));
};

/** The mascot with something beside it. */
export const mascotWith = (mood: Mood, thing: string, size: number) =>
  picture(
    size,
    size,
    mascot(mood, size).body,
    centred(emoji(thing, size * 0.34), size * 0.8, size * 0.8, size * 0.34),
  );
