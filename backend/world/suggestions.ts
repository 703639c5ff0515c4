import { world } from './index';
import { createRandom } from './random';

/** Videos about skin care or about colour; each type, by its number, gets its own few of the most watched. */
export function videosFor(topic: 'skin' | 'color', type: number) {
  const isAboutSkin = (cosmeticId = '') => (world.cosmetics.get(cosmeticId)?.categoryId ?? 0) >= 4000;
  const watched = world.videos
    .filter(({ cosmeticIds }) => isAboutSkin(cosmeticIds[0]) === (topic === 'skin'))
    .sort((a, b) => b.views - a.views);
  return createRandom(type + 1).some(watched.slice(0, 16), 5);
}
