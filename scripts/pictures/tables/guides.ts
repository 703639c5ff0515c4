/*
 * Builds small SVG photos for a guide, in two sets. The first set goes through photo, a square
 * scene with things laid on a two-colour ground. The second goes through judged, which makes a
 * wider scene and adds a tick or a cross in the upper left corner. Things are drawn products,
 * swatches or names of emojis, each with its middle and its size.
 */
import { color } from '../../../src/theme/colors';
import { circle, line, picture, place, white, type Pictures } from '../draw';
import { dropper, jar, lipstick, pump, tube } from '../products';
import { grounds, row, scene, type Thing } from '../scene';

const { lilac, rose, mint, sea, cream } = grounds;

/**
 * A thing at 50, 50 sits in the middle, since the canvas is 100 by 100.
 */
const photo = (colours: [string, string], list: Thing[]) => scene(100, 100, list, { colours, r: 8 });
/**
 * A smear of make-up as one thick stroke. The fill has to be none, or the open curve would be
 * filled in black.
 */
const swatch = (fill: string) =>
  picture(
    60,
    20,
    `<path d="M4 12C14 2 46 18 56 7" stroke="${fill}" stroke-width="9" stroke-linecap="round" fill="none"/>`,
  );
/**
 * The 18 wide line icon is placed at 5, which centres it: 5 + 18 + 5 = 28.
 */
const sign = (good: boolean) =>
  picture(
    28,
    28,
    circle(14, 14, 14, good ? '#35c28f' : '#ff6b7a'),
    place(line(good ? 'check' : 'x', 18, white), 5, 5),
  );
/**
 * The sign goes last in the list, after the things it judges. Keep things clear of its corner,
 * about 11 to 37 both ways.
 */
const judged = (good: boolean, colours: [string, string], list: Thing[]) =>
  scene(150, 110, [...list, [sign(good), 24, 24, 26]], { colours, r: 10 });

/** Example photos for people who write a review; the second set tells good ones from bad ones. */
export const guides: Pictures = {
  img_guide_1_1: photo(rose, [[pump('#ffa9e6', color.purple), 50, 54, 46]]),
  img_guide_1_2: photo(sea, [[dropper('#a9d8ff', color.blue1), 50, 54, 46]]),
  img_guide_1_3: photo(cream, [[tube('#ffd98c', '#ff8a3d'), 50, 54, 46]]),
  img_guide_1_4: photo(cream, [
    ['raised-back-of-hand', 50, 56, 66],
    [swatch('#ff5d8f'), 48, 62, 30],
  ]),
  img_guide_1_5: photo(rose, [['woman', 50, 54, 66]]),
  img_guide_1_6: photo(lilac, [
    [swatch('#ff5d8f'), 50, 28, 64],
    [swatch('#ff9f68'), 50, 50, 64],
    [swatch('#a98bff'), 50, 72, 64],
  ]),
  img_guide_1_7: photo(mint, [
    [jar('#bfeadf', '#35c28f'), 36, 48, 44],
    ['herb', 72, 62, 34],
  ]),
  img_guide_1_8: photo(lilac, [['selfie', 50, 52, 64]]),
  img_guide_1_9: photo(sea, [
    ...row([lipstick('#ff5d8f', '#3a2a4d'), lipstick('#ff9f68', '#3a2a4d')], 54, 34, 32, 38),
  ]),
  img_guide_2_1: judged(true, rose, [[pump('#ffa9e6', color.purple), 75, 58, 54]]),
  img_guide_2_2: judged(false, ['#6b6674', '#4c4855'], [[pump('#8d7f97', '#5d5370'), 75, 58, 54]]),
  img_guide_2_3: judged(true, cream, [['woman', 78, 60, 72]]),
  img_guide_2_4: judged(false, cream, [['see-no-evil-monkey', 78, 60, 70]]),
  img_guide_2_5: judged(true, lilac, [
    [lipstick('#ff5d8f', '#3a2a4d'), 60, 58, 46],
    [swatch('#ff5d8f'), 106, 64, 46],
  ]),
  img_guide_2_6: judged(false, lilac, [['mobile-phone', 78, 58, 64]]),
};
