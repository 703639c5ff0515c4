import { world } from '../world';
import { drawReviewPhoto, drawStillLife } from './scenes';

const SCENE = 800;
const THUMBNAIL = 350;

/** "3001/0.JPG", or "3001/TH_0.JPG": a cosmetic that the post tags, cut to the post's own shape. */
export function drawPostFile(name: string): string {
  const photo = name.replace('TH_', '');
  const [postId = 0, index = 0] = photo.split('/').map((part) => Number.parseInt(part, 10));
  const { goods = [], imageSizes = [] } = world.posts.get(postId) ?? {};
  const cosmetic = world.cosmetics.get(goods[index % goods.length]?.replace(/_\d+$/, '') ?? '');
  const scene = cosmetic ? drawReviewPhoto(cosmetic, photo) : drawStillLife(photo);

  const [width = SCENE, height = SCENE] = imageSizes[index] ?? [];
  const scale = photo === name ? 1 : THUMBNAIL / SCENE;
  const cut = [(SCENE - width) / 2, (SCENE - height) / 2, width, height].join(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(width * scale)}" height="${Math.round(height * scale)}" viewBox="${cut}">${scene}</svg>`;
}
