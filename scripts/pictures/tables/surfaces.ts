/*
 * Draws what lies behind or over other content: fades, page backgrounds, camera frames, face
 * guides, dashed lines and loading rings. Fades go through wash, and page backgrounds through
 * scene, often with an empty list so that only the ground and its lights remain. Frames and
 * outlines are strokes without a fill, which leaves the content under them visible. Shapes are
 * computed from the width and height they are given, while the larger overlays use fixed paths.
 */
import { color } from '../../../src/theme/colors';
import { bloom, circle, gradient, path, picture, rect, stroke, white, type Pictures } from '../draw';
import { letters } from '../lettering';
import { scene } from '../scene';

/**
 * Borrowed from gradient itself, so wash accepts just what gradient does: an angle first, then the
 * colour stops.
 */
type Stops = Parameters<typeof gradient>;

/** A ground of colours that run into each other. */
const wash = (width: number, height: number, ...stops: Stops) => {
  // The definition and the paint that refers to it belong together and must end up in the same
  // picture.
  const { define, paint } = gradient(...stops);
  // The flag is added beside the usual picture fields, and only washes carry it.
  return {
    ...picture(width, height, `<defs>${define}</defs>`, rect(0, 0, width, height, 0, paint)),
    isWash: true,
  };
};
/**
 * White at no opacity rather than another clear colour, so that a fade to or from white does not
 * turn grey on the way.
 */
const hidden: [string, number] = [white, 0];
const shown: [string, number] = [white, 1];

/** Four corners around what is looked at. */
const corners = (width: number, height: number, paint: string, line = 3, arm = 22) => {
  // The corners are inset by a full line width, so half of the stroke does not fall off the
  // canvas. At 290 with a line of 3, right and bottom are 287, and the upper left arm runs from 3
  // to 25.
  const [right, bottom] = [width - line, height - line];
  return picture(
    width,
    height,
    stroke(
      `M${line} ${arm + line}V${line}H${arm + line}M${right - arm} ${line}H${right}V${arm + line}M${right} ${bottom - arm}V${bottom}H${right - arm}M${arm + line} ${bottom}H${line}V${bottom - arm}`,
      paint,
      line,
    ),
  );
};
/** An outline that shows where the face belongs. */
const faceOutline = (size: number) =>
  picture(
    size,
    size,
    `<ellipse cx="${size / 2}" cy="${size * 0.5}" rx="${size * 0.33}" ry="${size * 0.43}" fill="none" stroke="${white}" stroke-width="2.5" stroke-dasharray="9 8" stroke-linecap="round"/>`,
  );
/**
 * The line runs at .5 so that its stroke of 1 exactly fills the height of 1.
 */
const dashes = (width: number) =>
  picture(width, 1, `<path d="M0 .5H${width}" stroke="${color.gray_150}" stroke-dasharray="4 3"/>`);
const swatches = ['#ff5d8f', '#ff9f68', '#ffd166', '#7fd6a4', '#6fb7ff', '#a98bff'];
/**
 * One sixth of a colour wheel. The 6 below stands for the number of swatches, so a seventh colour
 * needs it changed.
 */
const slice = (index: number) => {
  // A point on the rim, clockwise from the top: at(0) is 8.00 0.00 and at(1) is 14.93 4.00.
  const at = (turn: number) => {
    const angle = ((turn / 6) * 2 - 0.5) * Math.PI;
    return `${(8 + 8 * Math.cos(angle)).toFixed(2)} ${(8 + 8 * Math.sin(angle)).toFixed(2)}`;
  };
  return path(`M8 8L${at(index)}A8 8 0 0 1 ${at(index + 1)}Z`, swatches[index] as string);
};
/**
 * Three quarters of a ring, clockwise from the top to the left. The gap is what makes its turning
 * visible.
 */
const spinner = (paint: string) => picture(34, 34, stroke('M17 4A13 13 0 1 1 4 17', paint, 3.5));

/**
 * In gallary_round the even-odd rule cuts an oval hole into the dark cover, from 64 to 296 across
 * and 26 to 334 down. The dashed face outline of 360 runs along the edge of that hole, so move
 * both together. The repeated stop in refresh_gradient holds the white for a while before it
 * fades.
 */
export const surfaces: Pictures = {
  image_white_gradient: wash(360, 50, 90, hidden, shown),
  img_list_gradient: wash(16, 28, 0, shown, hidden),
  refresh_gradient: wash(68, 44, 0, shown, shown, hidden),
  img_gradient_appliedGiveaway: wash(270, 140, 90, hidden, shown),
  rectangle_shadow: wash(360, 164, 90, ['#000000', 0.12], ['#000000', 0]),
  icon_timejump_shadow: wash(40, 48, 0, ['#000000', 0.18], ['#000000', 0]),
  splash_bg: scene(360, 780, [], {
    colours: ['#ffffff', '#fbe9ff'],
    lights: [
      [40, 120, 160],
      [330, 640, 200],
    ],
  }),
  // Its white words stand in the middle and at the foot, beside the lights.
  skinmatching_bg: scene(360, 780, [], {
    colours: ['#4aa8ff', '#2b8df5'],
    lights: [
      [60, 160, 130],
      [340, 560, 110],
    ],
  }),
  personalColor_prologue_background: scene(360, 780, [], {
    colours: ['#4f97ff', '#7a6bff'],
    lights: [
      [-10, -20, 90],
      [370, 800, 190],
    ],
  }),
  matching_discount_home_bg: scene(360, 300, [], {
    colours: ['#e9f1ff', '#f4e9ff'],
    lights: [[320, 50, 90]],
  }),
  img_match_board_bg: scene(
    360,
    632,
    [
      ['sparkles', 300, 56, 44],
      ['party-popper', 56, 60, 40],
    ],
    { colours: ['#efe6ff', '#ffe6fb'], lights: [[60, 520, 120]] },
  ),
  applyBackgroundImage_1: scene(
    360,
    500,
    [
      ['ticket', 300, 50, 48, 14],
      ['sparkles', 52, 46, 40],
    ],
    { colours: ['#2f9dff', '#0091f7'], lights: [[30, 420, 110]] },
  ),
  applyBackgroundImage_2: scene(360, 550, [], { colours: ['#0091f7', '#0081e6'], lights: [[320, 420, 130]] }),
  applyNoticeBackgroundImage_4: picture(
    300,
    510,
    rect(0, 0, 300, 510, 16, white),
    letters('쿠폰은 이렇게 등록해요', 150, 60, { size: 18 }),
  ),

  guide_face: faceOutline(360),
  skinMatching_guide_face: faceOutline(320),
  gallary_round: picture(
    360,
    360,
    `<path fill-rule="evenodd" d="M0 0h360v360H0zM180 26c-66 0-116 66-116 154s50 154 116 154 116-66 116-154S246 26 180 26z" fill="#000000" fill-opacity=".45"/>`,
    faceOutline(360).body,
  ),
  section_paper: corners(290, 290, white),
  focus: corners(100, 100, white, 2.5, 16),
  commerceTimeBoxLine: picture(330, 52, rect(2, 2, 326, 48, 8, white)),
  bc_img_pink_rim: picture(
    104,
    104,
    `<defs>${bloom.define}</defs>`,
    `<ellipse cx="52" cy="52" rx="49" ry="50" fill="none" stroke="${bloom.paint}" stroke-width="3"/>`,
  ),
  icon_creator_bg_img: scene(360, 250, [], { colours: ['#4b2a9e', '#c23fd6'], lights: [] }),
  icon_color_gradient: picture(16, 16, ...swatches.map((_, index) => slice(index)), circle(8, 8, 2.6, white)),
  vector1: dashes(300),
  icon_rozoza_review_vote_line: picture(50, 1, rect(0, 0, 50, 1, 0, color.gray_150)),
  img_loading: spinner(white),
  blue_img_loading: spinner(color.blue1),
};
