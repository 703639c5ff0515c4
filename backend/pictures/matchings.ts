/*
 * Draws the pictures of the matching features: posters for the shortcuts, faces with marked skin
 * for answers and test photos, and a banner. Posters come from a table whose entries bring their
 * own drawing function, while answers and photos share one face and differ in the kind and number
 * of marks. Each exported drawer returns undefined for a name it does not know, so that the caller
 * can try another.
 */
import { world } from '../world';
import { personalColors } from '../world/codes/traits';
import { createRandom } from '../world/random';
import { drawFace } from './faces';
import { drawIcon } from './icons';
import { drawProduct } from './product';
import { at, disc, INK, stroke, words } from './shapes';
import { box, Sketch } from './sketch';
import { drop } from './skinTypes';

function portrait(seed: string, x: number, y: number, radius: number) {
  // The seed is also the id of the clip path, so two portraits in one picture need different
  // seeds, or both would use the first one's circle.
  const clip = `<clipPath id="${seed}"><circle cx="${radius}" cy="${radius}" r="${radius}"/></clipPath>`;
  // The larger white disc below leaves a ring 7 wide around the face.
  return (
    disc(x, y, radius + 7, '#fff') +
    at(x - radius, y - radius, `${clip}<g clip-path="url(#${seed})">${drawFace(seed, 'F', radius * 2)}</g>`)
  );
}

/**
 * Each sample is turned 30 degrees further, so twelve close the circle. They start 94 from the
 * centre, and the portrait, painted last with its ring of 107, covers their inner ends.
 */
const colorWheel = () =>
  personalColors
    .map(
      ({ sample }, place) =>
        `<g transform="translate(220 400) rotate(${place * 30})">${box(-30, -178, 60, 84, 26, sample, 'stroke="#fff" stroke-width="4"')}</g>`,
    )
    .join('') + portrait('tone', 220, 400, 100);

/**
 * The y value brings height 336 of each product to 540, whatever its scale, so that they share one
 * ground: at 0.9 the picture starts at 237.6. The largest comes last and stands in front.
 */
const shelf = (sketch: Sketch) =>
  (
    [
      [4020, -20, 0.62],
      [4010, 200, 0.68],
      [4030, 40, 0.9],
    ] as const
  )
    .map(([categoryId, x, scale]) =>
      at(
        x,
        540 - 336 * scale,
        drawProduct(sketch, world.cosmetics.where('categoryId', categoryId)[0]!),
        scale,
      ),
    )
    .join('');

type Poster = [from: string, to: string, lines: [string, string], draw: (sketch: Sketch) => string];

const posters: Record<string, Poster> = {
  personalColor: ['#ff5fc8', '#ffb199', ['나는 웜톤일까,', '쿨톤일까?'], colorWheel],
  skinMatching: [
    '#2d8dff',
    '#8fe0ff',
    ['카메라로 읽는', '내 피부타입'],
    (sketch) => at(220, 410, drop(sketch, '#6cc4ff'), 1.1) + at(310, 250, drawIcon('sparkles', 72)),
  ],
  cosmeticMatching: ['#6a5cff', '#d9b8ff', ['이 화장품,', '나한테 맞을까?'], shelf],
  camera: [
    '#a94bff',
    '#ff9ad5',
    ['나와 닮은', '뷰티 크리에이터'],
    () =>
      portrait('selfie', 150, 350, 92) +
      portrait('creator', 290, 450, 92) +
      at(290, 262, drawIcon('sparkling-heart', 72)),
  ],
};

/**
 * The recording script makes a film for each of these names, so a new poster is filmed too when it
 * next runs.
 */
export const shortcutNames = Object.keys(posters);

/** The poster of a shortcut on the Matching tab, by the word of its link. */
export function drawShortcutPoster(name: string) {
  // Inherited names such as "toString" are not posters, which a plain lookup would not tell apart.
  if (!Object.hasOwn(posters, name)) return undefined;
  const [from, to, lines, draw] = posters[name]!;
  const sketch = new Sketch();
  return sketch.svg(
    440,
    700,
    box(
      0,
      0,
      440,
      700,
      0,
      sketch.down([
        [0, from],
        [1, to],
      ]),
    ) +
      disc(220, 400, 196, '#fff', 0.2) +
      lines.map((line, place) => words(220, 100 + place * 58, line, 44, '#fff')).join('') +
      draw(sketch),
  );
}

/**
 * The order of the keys counts: the photos of a test pick their kind by position.
 */
const marks = { acne: '#f2705c', spots: '#a9795c', wrinkle: '#c79a80', texture: '#b58ae0' };
type Finding = keyof typeof marks;

/** A face in a square of 400, with so many findings of one kind. */
function markedFace(finding: Finding, count: number) {
  // The seed is fixed, so a higher count adds marks to the ones that a lower count shows.
  const random = createRandom(7);
  const found = Array.from({ length: count }, (_, index) => {
    // Every third mark, from the first on, lies on the forehead; the others go to the left and
    // right cheek in turn.
    const [x, y] =
      index % 3
        ? [200 + (index % 3 === 1 ? -1 : 1) * random.whole(48, 92), random.whole(240, 290)]
        : [random.whole(150, 250), random.whole(138, 170)];
    return finding === 'wrinkle'
      ? stroke(`M${x - 18} ${y}q18 -7 36 0`, marks.wrinkle, 4)
      : disc(x, y, random.whole(4, 8), marks[finding], 0.8);
  });
  return (
    box(0, 0, 400, 400, 0, '#e9f4fc') +
    box(58, 36, 284, 400, 140, '#4a342e') +
    box(160, 320, 80, 90, 0, '#f3cdb6') +
    '<path d="M78 210Q84 120 200 92Q316 120 322 210C322 300 262 356 200 356S78 300 78 210Z" fill="#fde3d2"/>' +
    stroke('M126 212q22 16 44 0M230 212q22 16 44 0', INK, 6) +
    stroke('M178 298q22 16 44 0', '#e2767f', 8) +
    found.join('')
  );
}

/** "acne_2": the third answer to the question about acne. */
export function drawSkinAnswer(file: string) {
  // Degree d gives 2d² + d marks: none for 0, 3 for 1 and 10 for "acne_2".
  const [finding = '', degree] = file.split('_');
  return finding in marks
    ? new Sketch().svg(400, 400, markedFace(finding as Finding, Number(degree) ** 2 * 2 + Number(degree)))
    : undefined;
}

/** "sample-3/0.JPG". The photos of real tests exist only if they were uploaded. */
export function drawSkinPhoto(name: string) {
  const [, id, place] = /^sample-(\d+)\/([0-3])\./.exec(name) ?? [];
  const finding = (Object.keys(marks) as Finding[])[Number(place)];
  // Photos 0 to 2 read the score at their own position, photo 3 the one at 6.
  const score = world.skinMatches.get(Number(id))?.scores[place === '3' ? 6 : Number(place)];
  // Compared with undefined because a score of 0 is valid and gives a face without marks. A score
  // of 40 gives 10.
  return finding && score !== undefined
    ? new Sketch().svg(400, 400, at(0, 0, markedFace(finding, Math.round(score / 4))))
    : undefined;
}

export const SELFIE_BANNER = 'face_match_first.png';

export const drawSelfieBanner = (name: string) =>
  name !== SELFIE_BANNER
    ? undefined
    : new Sketch().svg(
        660,
        147,
        box(0, 0, 660, 147, 0, '#ffefff') +
          at(40, 30, drawIcon('sparkling-heart', 88)) +
          words(156, 66, '페이스매칭은 처음이시죠?', 32, '#222', 700, 'start') +
          words(156, 108, '닮은 크리에이터의 파우치를 구경해 보세요', 24, '#666', 400, 'start'),
      );
