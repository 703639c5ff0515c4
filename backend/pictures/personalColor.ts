/*
 * Draws the pictures that go with a personal colour, from the large portrait to the small tips of
 * the report. A file name is split into a code and a kind; the code brings the colour guide and
 * the theme, which are merged with a skin tone into one look, and the kind picks the drawing.
 * Every drawing but the notice works from that look alone and adds its gradients to the sketch it
 * is given. Larger pictures share the same wheel at different scales.
 */
import { createAvatar } from '@dicebear/core';
import * as lorelei from '@dicebear/lorelei';
import { PersonalColorTheme } from '../../src/entities/personalColor/theme';
import { colorNameOf, personalColors } from '../world/codes/traits';
import { guideOf, type ColorGuide } from '../world/colorGuides';
import { darker, inkOn, lighter, mix } from './color';
import { drawIcon } from './icons';
import { box, koreanFonts, Sketch, text } from './sketch';

// The pictures of a personal colour, laid out in design points and drawn twice as large.

type Look = ColorGuide & { code: string; ground: string; skin: string };

/**
 * The guide stores its colours without the leading #, which SVG needs.
 */
const hex = (colors: string[]) => colors.map((color) => `#${color}`);
/**
 * The extra transform comes after the move, so a scale or turn works around the point x, y and not
 * around the corner of the sheet.
 */
const at = (x: number, y: number, drawing: string, more = '') =>
  `<g transform="translate(${x} ${y}) ${more}">${drawing}</g>`;
const disc = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;
const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
/**
 * An open line: the fill is none, since SVG would otherwise fill the shape in black.
 */
const stroke = (d: string, color: string, width: number, more = '') =>
  path(d, 'none', `stroke="${color}" stroke-width="${width}" stroke-linecap="round" ${more}`);
const sheet = (sketch: Sketch, width: number, height: number, body: string) =>
  sketch.svg(width * 2, height * 2, `<g transform="scale(2)">${body}</g>`);
const words = (x: number, y: number, line: string, size: number, color: string, weight = 400) =>
  text(x, y, line, { size, color, weight, family: koreanFonts, anchor: 'start' });

/** By the first two letters of a code. */
const seasons = {
  WS: { signs: ['cherry-blossom', 'tulip'], hair: 'variant19' },
  WA: { signs: ['maple-leaf', 'fallen-leaf'], hair: 'variant16' },
  CS: { signs: ['bubbles', 'hyacinth'], hair: 'variant21' },
  CW: { signs: ['snowflake', 'gem-stone'], hair: 'variant15' },
} as const;
/**
 * Expects a code that starts with one of the four keys. The cast hides any other from the
 * compiler, and reading signs or hair from the result would then throw.
 */
const seasonOf = ({ code }: Look) => seasons[code.slice(0, 2) as keyof typeof seasons];

/** A face in the ring of its eighteen colours, as a consultant drapes them. The ring's radius is 100. */
function wheel(look: Look) {
  // With two of the three runs reversed, the last fashion colour meets the last red, the first red
  // meets the last pink, and the first pink closes the circle beside the first fashion colour.
  // toReversed copies, so the guide's own lists stay as they are.
  const colors = hex([...look.fashion, ...look.reds.toReversed(), ...look.pinks.toReversed()]);
  // Eighteen petals at steps of 20 degrees fill the circle, the first at -50 and the last at 290.
  // Another number of colours would leave a gap or an overlap.
  const petals = colors.map(
    (color, place) =>
      `<rect x="-15" y="-100" width="30" height="50" rx="13" fill="${color}" stroke="#fff" stroke-width="1.5" transform="rotate(${place * 20 - 50})"/>`,
  );
  // Lists of one value and probabilities of 0 leave no choice for the features named here, so a
  // look keeps its face. The library takes colours without the #, hence the bare guide values and
  // the slice on the skin, which does carry one.
  const face = createAvatar(lorelei, {
    size: 150,
    hair: [seasonOf(look).hair],
    hairColor: [look.hair[1]!],
    skinColor: [look.skin.slice(1)],
    head: ['variant01'],
    nose: ['variant01'],
    eyes: ['variant21'],
    eyebrows: ['variant05'],
    mouth: ['happy05'],
    mouthColor: [look.reds[4]!],
    glassesProbability: 0,
    beardProbability: 0,
    frecklesProbability: 0,
    earringsProbability: 0,
    hairAccessoriesProbability: 0,
  }).toString();
  // Painted from back to front: the white disc of 71 covers the inner ends of the petals, and the
  // portrait, clipped at 68, leaves a white rim of 3. The clip has a fixed id, which relies on
  // each picture holding one wheel.
  return (
    petals.join('') +
    disc(0, 0, 71, '#fff') +
    `<clipPath id="portrait">${disc(0, 0, 68, '#fff')}</clipPath>` +
    `<g clip-path="url(#portrait)">${disc(0, 0, 68, lighter(look.ground, 0.8))}${at(-75, -76, face)}</g>`
  );
}

const ground = (sketch: Sketch, look: Look, width: number, height: number) =>
  box(
    0,
    0,
    width,
    height,
    0,
    sketch.slanted([
      [0, lighter(look.ground, 0.28)],
      [1, look.ground],
    ]),
  );

/**
 * The two halos share the wheel's centre, and the larger runs past the sheet's top edge, where it
 * is cut off. The icons come from the season, the first of its signs appearing twice.
 */
function portrait(sketch: Sketch, look: Look) {
  const [first, second] = seasonOf(look).signs;
  const halo = (radius: number) => disc(180, 138, radius, '#fff', 'opacity=".12"');
  return sheet(
    sketch,
    360,
    318,
    ground(sketch, look, 360, 318) +
      halo(160) +
      halo(122) +
      at(180, 138, wheel(look), 'scale(.96)') +
      at(22, 62, drawIcon(first, 40), 'rotate(-12)') +
      at(34, 186, drawIcon(second, 30), 'rotate(-8)') +
      at(300, 164, drawIcon(first, 44), 'rotate(14)') +
      at(296, 92, drawIcon('sparkles', 24)),
  );
}

/**
 * At .54 the ring's radius is 54, which leaves a margin of 6 on each side of the 120-point square.
 */
const thumbnail = (sketch: Sketch, look: Look) =>
  sheet(sketch, 120, 120, ground(sketch, look, 120, 120) + at(60, 60, wheel(look), 'scale(.54)'));

/** The card that messengers show for a shared result. */
function shareCard(sketch: Sketch, look: Look) {
  // The text lies directly on the theme colour, so its ink is chosen from that ground.
  const ink = inkOn(look.ground);
  // The first dot reaches from 335 back to 320 with its radius of 14 and the outer half of its
  // outline, in line with the left edge of the text.
  const dots = hex(look.fashion).map((color, place) =>
    disc(335 + place * 36, 226, 14, color, 'stroke="#fff" stroke-width="2"'),
  );
  return sheet(
    sketch,
    600,
    315,
    ground(sketch, look, 600, 315) +
      disc(160, 157, 165, '#fff', 'opacity=".14"') +
      at(160, 157, wheel(look), 'scale(1.25)') +
      words(320, 96, '나의 퍼스널컬러는', 17, ink) +
      words(320, 142, look.character, 22, ink, 700) +
      words(320, 182, colorNameOf(look.code), 30, ink, 700) +
      dots.join(''),
  );
}

/** The eye and the lips lie where the report takes presses for their cosmetics. */
function makeupTip(sketch: Sketch, look: Look) {
  // Needs at least five pinks, four reds and three hair colours in the guide. The assertions only
  // quiet the compiler; a missing colour would end up as "#undefined".
  const [shadow, lip, brow] = hex([look.pinks[4]!, look.reds[3]!, look.hair[2]!]) as [string, string, string];
  // Made once and placed behind both the eye and the lips. The edge takes a little of the eye
  // shadow's colour.
  const skin = disc(
    0,
    0,
    62,
    sketch.glow([
      [0, lighter(look.skin, 0.3)],
      [1, mix(look.skin, shadow, 0.12)],
    ]),
  );
  // Used twice, as the white of the eye and as the clip that keeps the iris within it.
  const lid = 'M-38 14Q-4 -20 36 8Q2 32 -38 14z';
  // The order matters: the shadow lies lowest and fades out towards its edge, the white covers it,
  // and the lash line comes after the iris to hide the clipped rim.
  const eye =
    `<ellipse cx="2" cy="-2" rx="54" ry="30" fill="${sketch.glow([
      [0.35, shadow],
      [1, shadow, 0],
    ])}"/>` +
    stroke('M-38 -28Q4 -46 42 -28', brow, 5, 'opacity=".75"') +
    stroke('M-34 4Q-2 -26 34 -2', darker(shadow, 0.3), 1, 'opacity=".6"') +
    path(lid, '#fff') +
    `<clipPath id="lid">${path(lid, '#fff')}</clipPath>` +
    `<g clip-path="url(#lid)">${disc(0, 7, 15, `#${look.hair[1]}`)}${disc(0, 7, 7, '#1c1416')}${disc(5, 3, 3, '#fff')}</g>` +
    stroke('M-38 14Q-4 -20 36 8l9 -5', '#2a1a1c', 3.2) +
    stroke('M8 -3l4 -8M18 -1l6 -8M27 3l7 -7', '#2a1a1c', 1.6);
  // The upper lip's lower edge dips to 4 at the centre while the lower lip starts at 2, so the two
  // overlap and no skin shows between them. The dark line is then drawn along the join.
  const lips =
    path('M-44 0Q-24 -22 -9 -20Q-3 -19 0 -15Q3 -19 9 -20Q24 -22 44 0Q0 8 -44 0z', darker(lip, 0.08)) +
    path(
      'M-44 0Q-14 -3 0 2Q14 -3 44 0Q26 28 0 27Q-26 28 -44 0z',
      sketch.down([
        [0, lip],
        [1, lighter(lip, 0.18)],
      ]),
    ) +
    stroke('M-44 0Q-14 -3 0 2Q14 -3 44 0', darker(lip, 0.45), 1.6) +
    stroke('M-14 13Q-2 17 12 13', '#fff', 3.5, 'opacity=".45"');
  return sheet(sketch, 360, 170, at(100, 72, skin + eye) + at(257, 102, skin + at(0, -2, lips)));
}

function fashionTip(sketch: Sketch, look: Look) {
  // Takes the first, fourth and fifth fashion colours and skips the second and third.
  const [light, , , main, second] = hex(look.fashion) as [string, string, string, string, string];
  const seam = 'stroke="#2a1a1c" stroke-opacity=".16" stroke-linejoin="round"';
  // Painted from back to front: the skirt and its pleats, the light top over its waist, then both
  // halves of the jacket in the main colour, and the buttons last.
  return sheet(
    sketch,
    170,
    160,
    disc(92, 82, 72, lighter(look.ground, 0.82)) +
      path('M72 82h40l18 62q-38 12 -76 0z', second, seam) +
      stroke('M82 92l-7 54M92 92v56M102 92l7 54', darker(second, 0.2), 1, 'opacity=".5"') +
      stroke('M92 28v-5a5 5 0 1 0 -5 -5', '#b39a78', 2) +
      path('M80 28h24l8 60h-40z', light, seam) +
      path('M82 27l-20 7q-9 24 -13 56l11 3l9 -34l-1 35h17q4 -40 -3 -67z', main, seam) +
      path('M102 27l20 7q9 24 13 56l-11 3l-9 -34l1 35h-17q-4 -40 3 -67z', main, seam) +
      [54, 67, 80].map((y) => disc(81, y, 1.6, '#fff')).join('') +
      at(122, 104, drawIcon(seasonOf(look).signs[0], 30)),
  );
}

function hairTip(sketch: Sketch, look: Look) {
  // Each call makes its own gradient, since every lock has its own colour. The band is drawn last
  // and covers the top of the hair.
  const lock = (color: string) =>
    path(
      'M2 4h20c7 18 -5 30 3 52c-22 -4 -29 -28 -23 -52z',
      sketch.down([
        [0, color],
        [0.35, lighter(color, 0.25)],
        [1, darker(color, 0.15)],
      ]),
    ) +
    stroke('M8 10c-3 16 2 30 10 40M15 10c2 12 -2 22 3 34', '#fff', 0.7, 'opacity=".3"') +
    box(0, 2, 24, 7, 2, '#e6ddd3');
  // Locks 24 wide at steps of 32 start at 4, 36 and 68, which fits three colours on the 100-point
  // sheet; a fourth would start outside it.
  return sheet(
    sketch,
    100,
    60,
    hex(look.hair)
      .map((color, place) => at(4 + place * 32, 0, lock(color)))
      .join(''),
  );
}

const advice: [icon: string, title: string, line: string][] = [
  ['sun', '자연광 아래에서', '노란 조명은 얼굴을 웜톤으로 보이게 해요.'],
  ['lotion-bottle', '맨 얼굴, 맨 입술로', '화장을 지우면 내 피부색이 잘 드러나요.'],
  ['mobile-phone', '화면은 밝게', '블루라이트 필터는 잠시 꺼주세요.'],
  ['mirror', '입술보다 얼굴을', '좋아하는 색보다 안색이 맑아지는 색을 골라요.'],
];

/**
 * Independent of any colour, so it makes its own sketch. Cards of 72 at steps of 82 leave gaps of
 * 10, and the fourth ends at 408, above the closing line at 434. A fifth tip would need a taller
 * sheet.
 */
const notice = () =>
  sheet(
    new Sketch(),
    330,
    450,
    words(8, 44, '결과가 예상과 다른가요?', 19, '#222', 700) +
      words(8, 68, '이렇게 다시 해보면 더 정확해져요.', 13, '#767676') +
      advice
        .map(([icon, title, line], place) =>
          at(
            0,
            90 + place * 82,
            box(0, 0, 330, 72, 12, '#fff') +
              at(16, 19, drawIcon(icon, 34)) +
              words(64, 31, title, 14, '#222', 700) +
              words(64, 51, line, 12, '#666'),
          ),
        )
        .join('') +
      words(8, 434, '직접 고른 색으로 알아본 결과라 전문가의 진단과 다를 수 있어요.', 11, '#767676'),
  );

/**
 * Keyed by the part of the name after the underscore; a code without one gets the portrait. A Map
 * finds nothing for inherited names such as "constructor".
 */
const kinds = new Map(
  Object.entries({ '': portrait, s: thumbnail, fb: shareCard, makeupTip, fashionTip, hairTip }),
);

/** "WSL", "WSL_s", "WSL_hairTip", "notice" */
export function drawPersonalColorFile(file: string) {
  if (file === 'notice') return notice();
  // "WSL_hairTip" gives "WSL" and "hairTip"; anything after a second underscore is ignored.
  const [code = '', kind = ''] = file.split('_');
  const guide = guideOf(code);
  // The theme is stored by id, so the code is first traced to its colour. An unknown code, or one
  // that lacks a guide or a theme, ends in undefined before anything is drawn.
  const theme = PersonalColorTheme[personalColors.find((color) => color.code === code)?.id ?? ''];
  if (!guide || !theme) return undefined;
  // Codes that start with W get the yellower skin, all others the pinker one.
  const skin = code.startsWith('W') ? '#fde3cd' : '#fde8e4';
  // A new sketch for each picture keeps the gradients of one out of the next. An unknown kind
  // gives undefined, as an unknown code does.
  return kinds.get(kind)?.(new Sketch(), { ...guide, code, skin, ground: theme.backgroundColor });
}
