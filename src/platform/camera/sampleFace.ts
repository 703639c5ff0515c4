import { createPen, randomFrom } from '../photos/browser/pen';
import { selfie } from '../photos/browser/views';
import type { CameraScene } from './contract';
import { FACE_GUIDE } from './faceGuide';

/** The selfie of the sample photos has its face here, and smaller than the guide wants it. */
const SELFIE = { x: 150, y: 192, zoom: 1.3 };

/** Paints the sample face over a whole canvas, with the small flaws of a real one. */
export function paintSampleFace(canvas: CanvasRenderingContext2D, { face, light, isAway }: CameraScene) {
  const { width, height } = canvas.canvas;
  const pen = createPen(canvas, randomFrom(face + 1));
  const { between, line, oval } = pen;
  pen.box(0, 0, width, height, '#cfd9e2');
  if (!isAway) {
    const scale = (height / FACE_GUIDE.height) * SELFIE.zoom;
    canvas.setTransform(scale, 0, 0, scale, width / 2 - SELFIE.x * scale, height / 2 - SELFIE.y * scale);
    selfie(pen, FACE_GUIDE.height);
    const sprinkle = (most: number, size: number, color: string) => {
      for (let left = between(2, most); left > 0; left -= 1) {
        const radius = size * between(0.6, 1.2);
        oval(150 + pen.pick([-1, 1]) * between(16, 50), between(200, 228), radius, radius, color);
      }
    };
    sprinkle(8, 1.6, 'rgba(226, 110, 105, 0.4)');
    sprinkle(26, 0.9, 'rgba(150, 110, 80, 0.35)');
    for (const x of [120, 180])
      line(`M${x - 9} 196q9 4 18 0`, `rgba(150, 105, 80, ${between(0.05, 0.3)})`, 0.7);
    canvas.resetTransform();
  }
  pen.box(0, 0, width, height, `rgba(0, 0, 0, ${1 - light})`);
}
