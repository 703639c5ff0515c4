/*
 * Shapes text with HarfBuzz and writes the glyph outlines as one SVG path. The font files are read
 * when the module loads, relative to the working directory, so a missing one fails the import.
 * Positions stay in font units until each coordinate is written out.
 */
import * as hb from 'harfbuzzjs';
import { readFileSync } from 'node:fs';
import { ink, path } from './draw';

function load(name: string) {
  const face = new hb.Face(new hb.Blob(readFileSync(`asset/fonts/${name}.ttf`)));
  return { font: new hb.Font(face), em: face.upem };
}

const faces = {
  regular: load('QuorvelText-Regular'),
  medium: load('QuorvelText-Medium'),
  bold: load('QuorvelText-Bold'),
  number: load('QuorvelNumber-Bold'),
};

interface Lettering {
  size: number;
  fill?: string;
  face?: keyof typeof faces;
  /** In parts of the size. */
  spacing?: number;
  anchor?: 'start' | 'middle' | 'end';
}

/** Letters as outlines: a picture cannot use the app's fonts. `y` is the middle of the capitals. */
export function letters(text: string, x: number, y: number, options: Lettering) {
  const { size, fill = ink, face = 'bold', spacing = -0.01, anchor = 'middle' } = options;
  const { font, em } = faces[face];
  const buffer = new hb.Buffer();
  buffer.addText(text);
  buffer.guessSegmentProperties();
  hb.shape(font, buffer);
  const advances = buffer.getGlyphPositions().map((glyph) => glyph.xAdvance + spacing * em);
  // Every advance carries spacing, and the last one is taken off again so that trailing space does
  // not push centred words aside.
  const width = advances.reduce((sum, advance) => sum + advance, 0) - spacing * em;
  const scale = size / em;
  const start = { start: 0, middle: width / 2, end: width }[anchor];
  // SVG y grows downwards, so the baseline lies below the middle: size 20 at y 10 gives 17.1.
  // Glyph heights are subtracted from it for the same reason.
  const baseline = y + 0.355 * size;
  let pen = -start;
  const outlines = buffer.getGlyphInfos().map((glyph, index) => {
    const at = pen;
    pen += advances[index] ?? 0;
    return font
      .glyphToPath(glyph.codepoint)
      .replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, right: string, up: string) =>
        [x + (at + Number(right)) * scale, baseline - Number(up) * scale]
          .map((value) => Number(value.toFixed(2)))
          .join(' '),
      );
  });
  return path(outlines.join(''), fill);
}
