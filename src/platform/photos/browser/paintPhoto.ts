/*
 * Paints the sample photo of a number, which picks the scene by its remainder and seeds the random
 * numbers. The selfie stands in the list twice, so it is recognised by its function, not by its
 * position.
 */
import { toJpeg } from './jpeg';
import { createPen, randomFrom, type Scene } from './pen';
import { bottles, coffee, flowers, palette, swatches } from './tables';
import { city, mountains, sea, selfie } from './views';

const scenes: Scene[] = [selfie, bottles, coffee, sea, swatches, flowers, selfie, palette, mountains, city];
const wideScenes = new Set([sea, mountains]);

const sceneOf = (place: number) => scenes[place % scenes.length] as Scene;

export const isSelfie = (place: number) => sceneOf(place) === selfie;

/** The sample photo of this number, always the same. */
export async function paintPhoto(place: number) {
  const scene = sceneOf(place);
  const [width, height] = wideScenes.has(scene) ? [720, 540] : [540, 720];
  // Scenes are 300 wide: 720 x 540 gives a scale of 2.4 and a height of 225, 540 x 720 gives 1.8
  // and 400.
  const scale = width / 300;
  const paint = (canvas: CanvasRenderingContext2D) => {
    canvas.scale(scale, scale);
    scene(createPen(canvas, randomFrom(place + 1)), height / scale);
  };
  return { width, height, blob: await toJpeg(width, height, paint) };
}
