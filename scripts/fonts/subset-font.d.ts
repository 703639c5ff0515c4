/**
 * Types for what the font script uses of `subset-font`, which works on buffers.
 */
declare module 'subset-font' {
  interface Options {
    targetFormat?: 'sfnt' | 'woff2';
    keepAllGlyphs?: boolean;
    noHinting?: boolean;
    keepFeatures?: string[];
  }
  export default function subsetFont(font: Buffer, text?: string, options?: Options): Promise<Buffer>;
}
