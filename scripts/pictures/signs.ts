import { color } from '../../src/theme/colors';
import { circle, bloom, ink, path, picture, rect, white, type Picture } from './draw';
import { letters } from './lettering';

interface PillOptions {
  fill?: string;
  text?: string;
  border?: string;
  r?: number;
  size?: number;
  define?: string;
}

/** Words on a rounded ground: labels, badges and whole buttons. */
export function pill(width: number, height: number, words: string, options: PillOptions = {}): Picture {
  const { fill = ink, text = white, border, r = height / 2, size = height * 0.58, define = '' } = options;
  const edge = border
    ? rect(0.5, 0.5, width - 1, height - 1, Math.max(0, r - 0.5), fill, `stroke="${border}"`)
    : rect(0, 0, width, height, r, fill);
  return picture(
    width,
    height,
    define && `<defs>${define}</defs>`,
    edge,
    letters(words, width / 2, height / 2, { size, fill: text }),
  );
}

/** A button that invites: the app's two colours meet on it. */
export const invitation = (width: number, height: number, words: string, size = 15) =>
  pill(width, height, words, { fill: bloom.paint, define: bloom.define, size, r: Math.min(12, height / 2) });

interface BubbleOptions {
  fill?: string;
  text?: string;
  size?: number;
  /** Where the tail stands along the edge, from 0 to 1, and on which edge. */
  tail?: number;
  edge?: 'top' | 'bottom';
}

/** A speech bubble of one or two lines that points at what it explains. */
export function bubble(width: number, height: number, words: string, options: BubbleOptions = {}): Picture {
  const { fill = color.purple, text = white, size = 12, tail = 0.5, edge = 'bottom' } = options;
  const body = height - 6;
  const top = edge === 'top' ? 6 : 0;
  const x = Math.min(width - 16, Math.max(16, width * tail));
  const tip =
    edge === 'top'
      ? `M${x - 6} 7L${x - 1} 1c.6-.7 1.4-.7 2 0l5 6z`
      : `M${x - 6} ${body - 1}l5 6c.6.7 1.4.7 2 0l5-6z`;
  const lines = words.split('\n');
  const leading = size * 1.4;
  const first = top + body / 2 - ((lines.length - 1) * leading) / 2;
  return picture(
    width,
    height,
    rect(0, top, width, body, Math.min(8, body / 2), fill),
    path(tip, fill),
    ...lines.map((words, index) => letters(words, width / 2, first + index * leading, { size, fill: text })),
  );
}

/** A word on a plain disc, such as the small "N" of what is new. */
export const dot = (size: number, word: string, fill: string) =>
  picture(
    size,
    size,
    circle(size / 2, size / 2, size / 2, fill),
    letters(word, size / 2, size / 2, { size: size * 0.62, fill: white, face: 'number' }),
  );
