/*
 * Finds the drawing for a picture by its name alone. One function splits a path into directory and
 * file and tries a chain of tests, where the first that fits decides; undefined tells the caller
 * to draw something else. The other reads a group and a number and has a picture for any name.
 */
import { drawEfficacyBadge, drawMatchingGuide } from './cosmeticMatching';
import { drawIcon, rankIcons } from './icons';
import { drawShortcutPoster, drawSkinAnswer } from './matchings';
import { drawPersonalColorFile } from './personalColor';
import { drawSkinType, drawSkinTypeGuide } from './skinTypes';
import { drawChip } from './swatches';

const feelings = [
  'smiling-face-with-hearts',
  'face-with-tears-of-joy',
  'pleading-face',
  'star-struck',
  'thinking-face',
  'clapping-hands',
  'red-heart',
  'party-popper',
  'sparkles',
  'lipstick',
  'folded-hands',
  'loudly-crying-face',
];
const darlings = [
  'peach',
  'rabbit-face',
  'bear',
  'cat-face',
  'hatching-chick',
  'tulip',
  'cherry-blossom',
  'strawberry',
  'shortcake',
  'ribbon',
  'nail-polish',
  'wrapped-gift',
];

/** Pictures that belong to a screen: "rank/230822_C.webp", "signup/f27e6b.png". */
export function drawFixedFile(name: string): string | undefined {
  // Without a directory and an extension nothing matches: the topic stays undefined, the file
  // empty, and the tests below fail.
  const [, topic, file = ''] = /^(\w+)\/(.+)\.\w+$/.exec(name) ?? [];
  if (topic === 'rank') {
    const icon = rankIcons[file.split('_').at(-1) ?? ''];
    return icon && drawIcon(icon, 108);
  }
  if (topic === 'efficacy') return drawEfficacyBadge(file);
  // Tested by file name, so the directory does not matter unless a test above has taken it.
  if (file.startsWith('cosmeticMatching_info')) return drawMatchingGuide(file);
  if (topic === 'shortcut') return drawShortcutPoster(file);
  if (topic === 'skinType') return drawSkinType(file);
  if (topic === 'skinMatching') return drawSkinAnswer(file);
  if (file.startsWith('skinTypeGuide')) return drawSkinTypeGuide(file);
  if (topic === 'signup') return drawChip(`#${file}`, false);
  if (topic === 'personalColor') return drawPersonalColorFile(file);
  return undefined;
}

/** "1/3.png" is the third picture of the first group; the small one ends in "_s". */
export function drawEmoticonFile(name: string): string {
  const [group = '1', file = '1'] = name.split('/');
  const pictures = group === '2' ? darlings : feelings;
  // A group's tab shows its first picture.
  const place = Math.max(1, Number.parseInt(file, 10) || 1) - 1;
  // The place wraps around: with twelve pictures, "13.png" shows the first again. "3.png" is drawn
  // at 280, "3_s.png" at 160.
  return drawIcon(pictures[place % pictures.length]!, /^\d+\./.test(file) ? 280 : 160);
}
