/*
 * Checks the drawing of chips against a small made-up catalogue: the order of codes in each step,
 * the shuffling within a code, and the report of missing codes.
 */
import { personalColorMeta } from '@/entities/personalColor/scoring';
import {
  getDetailTestColorChips,
  getSeasonTestColorChips,
  getToneTestColorChips,
  lackingCodes,
  type PersonalColorChip,
} from './chips';

const chip = (name: string, color = name) => ({ name, color, product: { guid: '' }, sku: { guid: '' } });
/**
 * Gives CWT three chips, told apart by colour, and every other code a single one.
 */
const chips = [
  ...personalColorMeta.finalColor.flat().map((code) => chip(code)),
  chip('CWT', 'b'),
  chip('CWT', 'c'),
];
const names = (drawn: PersonalColorChip[]) => drawn.map(({ name }) => name).join(' ');

// 30 chips over four codes make seven full rounds and two more, hence the odd tail.
test('each step draws its codes in turn, the warm chip first', () => {
  expect(names(getToneTestColorChips(chips))).toBe(`${'WAT CWT WST CST '.repeat(7)}WAT CWT`);
  expect(names(getSeasonTestColorChips(chips, false))).toBe(`${'CWT CST '.repeat(7)}CWT`);
  expect(names(getDetailTestColorChips(chips, 'CW'))).toBe('CWT CWB CWD '.repeat(4).trim());
});

// The first three CWT draws must all differ, and so must the next three.
test('no chip comes again before all of its code have come', () => {
  const winter = getToneTestColorChips(chips).filter(({ name }) => name === 'CWT');
  expect([new Set(winter.slice(0, 3)).size, new Set(winter.slice(3, 6)).size]).toEqual([3, 3]);
});

test('a catalogue without one of the shades is not enough', () => {
  expect(lackingCodes(chips.filter(({ name }) => name !== 'WAM'))).toEqual(['WAM']);
});
