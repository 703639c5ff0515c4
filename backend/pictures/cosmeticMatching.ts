/*
 * Draws two sets of pictures for skin matching: badges of single efficacies and the pages of a
 * short guide. Both functions read what to draw from the file's name, which must come without its
 * extension, and return undefined when the name leads to no entry. Colours and names of efficacies
 * come from the shared dictionary, while their icons are matched here by position.
 */
import { efficacyDict } from '../../src/entities/cosmetic/efficacy';
import { darker } from './color';
import { iconAt } from './icons';
import { box, koreanFonts, Sketch, text } from './sketch';

/**
 * Ordered by efficacy id, counted from 1: id 3 takes 'sparkles'. Moving an entry gives other
 * efficacies the wrong icon.
 */
const icons = [
  'droplet',
  'herb',
  'sparkles',
  'hourglass-done',
  'flexed-biceps',
  'magnifying-glass-tilted-left',
  'leaf-fluttering-in-wind',
  'adhesive-bandage',
  'bubbles',
  'shield',
  'sun',
  'lotion-bottle',
];

/** "1w" is the badge of the first efficacy on white, "1" the same on its own colour, "1_round" a disc. */
export function drawEfficacyBadge(file: string): string | undefined {
  // parseInt stops at the first character that is no digit, so "1", "1w" and "1_round" all give 1.
  const id = Number.parseInt(file, 10);
  const efficacy = efficacyDict[id];
  if (!efficacy) return undefined;
  if (file.endsWith('_round')) {
    const name = text(104, 192, efficacy.efficacyName, {
      size: 28,
      weight: 700,
      color: '#333333',
      family: koreanFonts,
    });
    // The icon's corner is half its size from the disc's centre: 64 + 40 = 104 and 36 + 40 = 76.
    const badge = `<circle cx="104" cy="76" r="72" fill="${efficacy.color}"/>`;
    return new Sketch().svg(208, 208, badge + iconAt(64, 36, icons[id - 1] ?? '', 80) + name);
  }
  const style = { size: 26, weight: 700, color: '#333333', family: koreanFonts, anchor: 'start' } as const;
  // The box is inset by 1 because its stroke of 2 reaches 1 beyond its edge and would otherwise be
  // cut off.
  return new Sketch().svg(
    316,
    80,
    box(
      1,
      1,
      314,
      78,
      10,
      file.endsWith('w') ? '#ffffff' : efficacy.color,
      'stroke="#ededed" stroke-width="2"',
    ) +
      `<circle cx="48" cy="40" r="27" fill="${efficacy.color}"/>` +
      iconAt(31, 23, icons[id - 1] ?? '', 34) +
      text(92, 50, efficacy.efficacyName, style),
  );
}

/**
 * Icon, background tone and title, then the lines of text; drawMatchingGuide unpacks them in this
 * order.
 */
const steps = [
  [
    'magnifying-glass-tilted-left',
    '#dff3ff',
    '성분을 하나하나 읽어요',
    '전성분에서 효능이 있는 성분을 찾아',
    '어떤 효능이 얼마나 들었는지 살펴봐요.',
  ],
  [
    'droplet',
    '#ece4fb',
    '내 피부와 맞춰 봐요',
    '피부타입과 고민에 필요한 효능이 많을수록,',
    '주의 성분이 적을수록 점수가 높아요.',
  ],
  [
    'sparkles',
    '#fff6d6',
    '여덟 단계로 알려 드려요',
    '결과는 제품을 고를 때 참고만 해 주세요.',
    '실제 사용감은 사람마다 다를 수 있어요.',
  ],
] as const;

/** "cosmeticMatching_info_2" is the second page of the guide. */
export function drawMatchingGuide(file: string): string | undefined {
  // The number after the last underscore counts from 1. Without a number there it is NaN, which
  // finds no step.
  const place = Number(file.split('_').at(-1));
  const step = steps[place - 1];
  if (!step) return undefined;
  const [icon, tone, title, ...lines] = step;
  const style = { family: koreanFonts, width: 620 };
  // Two lines stand at 190 and 230. A third, at 270, would nearly touch the coloured panel that
  // starts at 280.
  return new Sketch().svg(
    720,
    680,
    text(360, 70, `STEP ${place}`, { size: 24, weight: 700, color: darker(tone, 0.5), spacing: 2 }) +
      text(360, 130, title, { ...style, size: 42, weight: 700, color: '#222222' }) +
      lines
        .map((line, index) => text(360, 190 + index * 40, line, { ...style, size: 27, color: '#666666' }))
        .join('') +
      box(30, 280, 660, 350, 28, tone) +
      '<circle cx="360" cy="455" r="125" fill="#fff" opacity=".7"/>' +
      iconAt(280, 375, icon, 160),
  );
}
