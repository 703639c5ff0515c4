/*
 * Turns a base64 PNG into plain RGB bytes and back. Reading gathers the compressed chunks, unpacks
 * them and undoes the filter of each row; writing uses no filter and wraps the packed rows in
 * chunks with checksums. Transparency is dropped on reading, so a picture that had it comes back
 * opaque.
 */
import { unzlibSync, zlibSync } from 'fflate';

// A phone has no canvas: its pixels are reached through a PNG, which is read and written here.

/** Three bytes a pixel: red, green, blue. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
}

const SIGNATURE = [137, 80, 78, 71, 13, 10, 26, 10];
const [RGB, RGBA] = [2, 6];

const join = (parts: ArrayLike<number>[]) => {
  const whole = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  parts.reduce((at, part) => (whole.set(part, at), at + part.length), 0);
  return whole;
};

/** What a filter expects a byte to be, from its neighbours. */
function predict(filter: number, left: number, up: number, corner: number) {
  if (filter < 4) return filter === 1 ? left : filter === 2 ? up : filter === 3 ? (left + up) >> 1 : 0;
  // These are the distances from left + up - corner to each neighbour. With left 10, up 20 and
  // corner 12 they are 8, 2 and 6, so up is taken. On a tie the order left, up, corner is part of
  // the format.
  const [toLeft, toUp, toCorner] = [
    Math.abs(up - corner),
    Math.abs(left - corner),
    Math.abs(left + up - 2 * corner),
  ];
  if (toLeft <= toUp && toLeft <= toCorner) return left;
  return toUp <= toCorner ? up : corner;
}

/** Reads the PNGs that phones and browsers write: eight bits a colour, not interlaced. */
export function decodePng(base64: string): Pixels {
  const file = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  const view = new DataView(file.buffer);
  // The header chunk comes first, so its fields lie at fixed offsets: sizes at 16 and 20, depth at
  // 24, colour type at 25, interlacing at 28.
  const [width, height, type] = [view.getUint32(16), view.getUint32(20), file[25]];
  if (file[24] !== 8 || (type !== RGB && type !== RGBA) || file[28])
    throw new Error('An unknown kind of PNG');

  const packed: Uint8Array[] = [];
  // A chunk is its content plus 12 bytes: length, name and checksum, four each. The checksums are
  // not compared.
  for (let at = 8; at < file.length; at += view.getUint32(at) + 12) {
    const name = String.fromCharCode(...file.subarray(at + 4, at + 8));
    if (name === 'IDAT') packed.push(file.subarray(at + 8, at + 8 + view.getUint32(at)));
  }
  const rows = unzlibSync(join(packed));
  const step = type === RGB ? 3 : 4;
  const data = new Uint8Array(width * height * 3);
  for (let y = 0, at = 0; y < height; y += 1) {
    // Each row has one extra byte in front, which names its filter.
    const row = y * (width * step + 1);
    for (let x = 0; x < width; x += 1) {
      for (let channel = 0; channel < 3; channel += 1, at += 1) {
        const above = at - width * 3;
        // Neighbours are the same channel of the pixels around, taken from bytes already restored.
        // Outside the picture they count as 0.
        const expected = predict(
          rows[row]!,
          x && data[at - 3]!,
          y && data[above]!,
          x && y && data[above - 3]!,
        );
        // The byte array wraps the sum at 256, as the filters need: 200 + 100 is stored as 44.
        data[at] = rows[row + 1 + x * step + channel]! + expected;
      }
    }
  }
  return { width, height, data };
}

const crcTable = Array.from({ length: 256 }, (_, byte) => {
  let sum = byte;
  for (let bit = 0; bit < 8; bit += 1) sum = sum & 1 ? 0xedb88320 ^ (sum >>> 1) : sum >>> 1;
  return sum;
});
const crc = (bytes: Uint8Array) =>
  ~bytes.reduce((sum, byte) => crcTable[(sum ^ byte) & 255]! ^ (sum >>> 8), -1);
const fourBytes = (value: number) => [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);

function chunk(name: string, content: ArrayLike<number>) {
  // The checksum covers the name and the content, but not the length.
  const named = join([Array.from(name, (letter) => letter.charCodeAt(0)), content]);
  return join([fourBytes(content.length), named, fourBytes(crc(named))]);
}

export function encodePng({ width, height, data }: Pixels) {
  // The leading 0 says that the row is unfiltered.
  const rows = Array.from({ length: height }, (_, y) => [
    [0],
    data.subarray(y * width * 3, (y + 1) * width * 3),
  ]);
  const file = join([
    SIGNATURE,
    chunk('IHDR', [...fourBytes(width), ...fourBytes(height), 8, RGB, 0, 0, 0]),
    chunk('IDAT', zlibSync(join(rows.flat()), { level: 1 })),
    chunk('IEND', []),
  ]);
  let text = '';
  // Spreading a whole file into one call can exceed the limit on arguments, so it goes in pieces.
  for (let at = 0; at < file.length; at += 8192) text += String.fromCharCode(...file.subarray(at, at + 8192));
  return btoa(text);
}
