/*
 * Draws the thumbnail of a video and the still for one of its seconds, both found by the file
 * name. The world supplies the video, its scenes and their cosmetics, and the drawing is left to
 * the face, product and scene helpers. Names that lead to nothing still get a picture, a still
 * life.
 */
import { world } from '../world';
import { darker, lighter } from './color';
import { drawFace } from './faces';
import { drawProduct } from './product';
import { drawReviewPhoto, drawStillLife } from './scenes';
import { box, Sketch, text } from './sketch';

const [WIDTH, HEIGHT] = [640, 360];
const walls = ['#f7d9e3', '#dbe7f6', '#f6e6cf', '#dcefe3', '#e7dcf5', '#fbdcd0'];
const catchwords = ['솔직 후기', '이건 사야 해', '한 달 사용기', '직접 비교', '요즘 최애템', '재구매 확정'];

/** "sample-501/mqdefault.jpg": the creator, what she talks about, and a word that catches the eye. */
export function drawVideoThumbnail(name: string): string {
  const [key = ''] = name.split('/');
  const [video] = world.videos.where('key', key);
  if (!video) return drawStillLife(key);

  const sketch = new Sketch();
  // Wall and catchword both follow from movId, so a video keeps its look on each call. For 501,
  // 501 % 6 picks wall 3 and 250 % 6 picks word 4. Halving the number for the word lets one wall
  // meet two different words.
  const wall = walls[video.movId % walls.length]!;
  const ground = sketch.slanted([
    [0, lighter(wall, 0.4)],
    [1, darker(wall, 0.1)],
  ]);
  // A scene whose cosmetic is not found adds nothing, and the other one keeps its own place and
  // size. A negative chasu is drawn as 0.
  const products = video.scenes.slice(0, 2).flatMap(({ cosmeticId, chasu }, place) => {
    const cosmetic = world.cosmetics.get(cosmeticId);
    const at = place === 0 ? 'translate(270 20) scale(0.78)' : 'translate(440 95) scale(0.55)';
    return cosmetic ? `<g transform="${at}">${drawProduct(sketch, cosmetic, Math.max(0, chasu))}</g>` : [];
  });
  const face =
    `<clipPath id="face"><circle cx="130" cy="130" r="130"/></clipPath>` +
    `<g transform="translate(44 30)"><circle cx="130" cy="130" r="137" fill="#fff"/>` +
    `<g clip-path="url(#face)">${drawFace(String(video.memId), 'F', 260)}</g></g>`;
  const word = catchwords[Math.floor(video.movId / 2) % catchwords.length]!;
  // The products are reversed so that the first, larger one is painted last and stands in front of
  // the second.
  return sketch.svg(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, 0, ground) +
      products.toReversed().join('') +
      face +
      box(44, 268, 260, 62, 14, darker(wall, 0.68)) +
      text(174, 312, word, { size: 36, color: '#fff', family: 'QuorvelText-Bold', weight: 700, width: 230 }),
  );
}

/** "10001/501_120.jpg": the cosmetic that a video shows at that second. */
export function drawVideoStill(name: string): string {
  // "10001/501_120.jpg" splits into 10001, 501, 120 and jpg: video "10001_501" at second 120. The
  // second must match a scene's sec exactly; there is no nearest scene.
  const [memId, movId, second] = name.split(/[/_.]/);
  const scene = world.videos.get(`${memId}_${movId}`)?.scenes.find(({ sec }) => sec === Number(second));
  const cosmetic = scene && world.cosmetics.get(scene.cosmeticId);
  return cosmetic ? drawReviewPhoto(cosmetic, name) : drawStillLife(name);
}
