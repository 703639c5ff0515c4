/*
 * Draws the picture files of posts. The post's number and the picture's index come from the file
 * name, the post then yields a cosmetic and a shape, and a square scene is cut to that shape.
 * Without a cosmetic it becomes a still life.
 */
import { world } from '../world';
import { photoNotes } from '../world/postTexts';
import { drawReviewPhoto, drawStillLife } from './scenes';

const SCENE = 800;
const THUMBNAIL = 350;

/** What people write about, though they may not tag it. */
function findSubject(note: string) {
  // The note must equal a known text exactly; otherwise both ids stay undefined and no cosmetic is
  // found.
  const category = photoNotes.find(([, text]) => text === note)?.[0];
  const categoryId = world.categories.find(({ name }) => name === category)?.id;
  return world.cosmetics.find((cosmetic) => cosmetic.categoryId === categoryId);
}

/** "3001/0.JPG", or "3001/TH_0.JPG": a cosmetic that the post tags, cut to the post's own shape. */
export function drawPostFile(name: string): string {
  // Thumbnail and full picture share this name, which seeds the scene, so both show the same one.
  const photo = name.replace('TH_', '');
  const [postId = 0, index = 0] = photo.split('/').map((part) => Number.parseInt(part, 10));
  const { goods = [], imageSizes = [], note = '' } = world.posts.get(postId) ?? {};
  // More pictures than tags start over: with 2 tags, index 3 takes tag 1. Without tags the index
  // is NaN and the note decides.
  const cosmetic =
    world.cosmetics.get(goods[index % goods.length]?.replace(/_\d+$/, '') ?? '') ?? findSubject(note);
  const scene = cosmetic ? drawReviewPhoto(cosmetic, photo) : drawStillLife(photo);

  const [width = SCENE, height = SCENE] = imageSizes[index] ?? [];
  const scale = photo === name ? 1 : THUMBNAIL / SCENE;
  // The cut is centred: 600 by 800 gives "100 0 600 800". A thumbnail keeps this view box and
  // shrinks just the outer size, by 350 / 800 = 0.4375.
  const cut = [(SCENE - width) / 2, (SCENE - height) / 2, width, height].join(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(width * scale)}" height="${Math.round(height * scale)}" viewBox="${cut}">${scene}</svg>`;
}
