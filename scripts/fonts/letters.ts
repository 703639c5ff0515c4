import { readFileSync, readdirSync } from 'node:fs';
import path from 'node:path';

const span = (first: number, last: number) =>
  String.fromCharCode(...Array.from({ length: last - first + 1 }, (_, index) => first + index));

const ASCII = span(0x20, 0x7e);
const JAMO = span(0x3131, 0x3163);
const SIGNS = '·…“”‘’–—•※→←↑↓℃°×÷±₩€£¥©®™½♥♡★☆○●◎◇◆□■△▲▽▼♪「」『』《》〈〉、。～';

/** The 2,350 syllables of everyday Korean: rows B0 to C8 of EUC-KR. */
function everydaySyllables() {
  const decoder = new TextDecoder('euc-kr');
  let syllables = '';
  for (let row = 0xb0; row <= 0xc8; row += 1) {
    for (let cell = 0xa1; cell <= 0xfe; cell += 1) syllables += decoder.decode(Uint8Array.of(row, cell));
  }
  return syllables;
}

/** The syllables that the app itself and its sample world write: the ones that people meet first. */
function ownSyllables() {
  const files = ['src', 'backend'].flatMap((room) =>
    readdirSync(room, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.m?tsx?$/.test(file))
      .map((file) => readFileSync(path.join(room, file), 'utf8')),
  );
  return new Set(files.join('').match(/[가-힣]/g));
}

const everyday = everydaySyllables();
const own = ownSyllables();

export const figures = ASCII + '₩×·–—';
export const text = ASCII + SIGNS + JAMO + everyday;
export const frequent =
  ASCII +
  SIGNS +
  JAMO +
  Array.from(everyday)
    .filter((letter) => own.has(letter))
    .join('');
export const rare = Array.from(everyday)
  .filter((letter) => !own.has(letter))
  .join('');
