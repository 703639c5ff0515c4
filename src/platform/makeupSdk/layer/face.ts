import { FACE_GUIDE } from '../../camera/faceGuide';
import type { CheckResult, Quality } from './contract';
import type { Pixels } from './png';

type Oval = typeof FACE_GUIDE.face;

/** A pixel within the face guide; `at` counts pixels from the top left. */
export interface FacePoint {
  at: number;
  isLeft: boolean;
  /** Of a skin's colour, and not where the mouth belongs. */
  isSkin: boolean;
  /** Both from 0 to 255. */
  light: number;
  redness: number;
}

const holds = (oval: Oval, x: number, y: number) =>
  ((x - oval.x) / oval.across) ** 2 + ((y - oval.y) / oval.down) ** 2 <= 1;

/** Skin of any tone has much the same hue: a little red, and less blue than grey has. */
const isSkinHue = (redness: number, blueness: number) =>
  redness > 133 && redness < 177 && blueness > 77 && blueness < 127;

export function facePoints({ width, height, data }: Pixels): FacePoint[] {
  const scale = FACE_GUIDE.height / height;
  const points: FacePoint[] = [];
  for (let at = 0; at < width * height; at += 1) {
    const x = ((at % width) + 0.5 - width / 2) * scale + FACE_GUIDE.face.x;
    const y = Math.floor(at / width) * scale;
    if (!holds(FACE_GUIDE.face, x, y)) continue;
    const [red, green, blue] = [data[at * 3]!, data[at * 3 + 1]!, data[at * 3 + 2]!];
    const light = 0.299 * red + 0.587 * green + 0.114 * blue;
    const redness = 128 + 0.713 * (red - light);
    const isSkin =
      light > 60 && isSkinHue(redness, 128 + 0.564 * (blue - light)) && !holds(FACE_GUIDE.mouth, x, y);
    points.push({ at, isLeft: x < FACE_GUIDE.face.x, isSkin, light, redness });
  }
  return points;
}

export const mean = (values: number[]) =>
  values.reduce((sum, value) => sum + value, 0) / (values.length || 1);

function grade(value: number, normal: number, good: number): Quality {
  if (value >= good) return 'Good';
  return value >= normal ? 'Normal' : 'Bad';
}

/** Whether a picture is bright enough, and has skin all over the guide and alike on both of its sides. */
export function checkFace(picture: Pixels): CheckResult {
  const points = facePoints(picture);
  const skin = points.filter(({ isSkin }) => isSkin);
  const light = mean(points.map((point) => point.light));
  const left = skin.filter(({ isLeft }) => isLeft).length;
  const right = skin.length - left;
  return {
    lightingQuality: light > 245 ? 'Bad' : grade(light, 70, 110),
    faceAreaQuality: grade(skin.length / points.length, 0.4, 0.6),
    faceFrontalQuality: grade(Math.min(left, right) / Math.max(left, right, 1), 0.6, 0.8),
  };
}
