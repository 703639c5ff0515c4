/*
 * Lets the person choose a rectangle of the picture, counted in the picture's own pixels. Dragging
 * and zooming both change the one `part` object, and `show` then pushes it back inside the picture
 * and moves the picture behind the frame to match. The picture has to be loaded beforehand, since
 * its natural size is read right away.
 */
import { openDialog } from '../../browser/dialog';
import { button, element } from '../../browser/element';
import type { CropFrame } from '../contract';

/** A part of a picture, in its own pixels. */
type Part = { x: number; y: number; width: number; height: number };

const MOST_ZOOM = 4;
const clamp = (value: number, most: number) => Math.min(Math.max(value, 0), most);

/** Lets the person drag and enlarge the picture behind a frame. Nothing when they leave. */
export const cropPicture = (picture: HTMLImageElement, frame: CropFrame) =>
  new Promise<Part | undefined>((resolve) => {
    const ratio = frame.width / frame.height;
    const own = { width: picture.naturalWidth, height: picture.naturalHeight };
    // The largest part of the frame's shape that fits. For 4000 x 3000 and a square frame it is
    // 3000 wide and starts at x = 500, y = 0.
    const whole = Math.min(own.width, own.height * ratio);
    const part: Part = {
      x: (own.width - whole) / 2,
      y: (own.height - whole / ratio) / 2,
      width: whole,
      height: whole / ratio,
    };

    const view = element('div', { className: frame.circle ? 'crop circle' : 'crop' }, picture);
    view.style.aspectRatio = String(ratio);
    // Otherwise the browser would start its own dragging of the image and end the pointer moves.
    picture.draggable = false;
    // Percentages of the view keep this right at any size on the screen: a part of 3000 in a width
    // of 4000 makes the picture 133% wide.
    const show = () => {
      part.x = clamp(part.x, own.width - part.width);
      part.y = clamp(part.y, own.height - part.height);
      const percent = (length: number, of: number) => `${(length / of) * 100}%`;
      picture.style.width = percent(own.width, part.width);
      picture.style.left = percent(-part.x, part.width);
      picture.style.top = percent(-part.y, part.height);
    };

    view.addEventListener('pointerdown', ({ pointerId }) => view.setPointerCapture(pointerId));
    view.addEventListener('pointermove', ({ pointerId, movementX, movementY }) => {
      // Moves also arrive from a mouse that only hovers; the capture lasts just from press to
      // release.
      if (!view.hasPointerCapture(pointerId)) return;
      const scale = part.width / view.clientWidth;
      // Dragging the picture to the right uncovers what lies to its left, hence the minus.
      part.x -= movementX * scale;
      part.y -= movementY * scale;
      show();
    });

    const zoom = element('input', {
      type: 'range',
      min: '1',
      max: String(MOST_ZOOM),
      step: '0.01',
      value: '1',
    });
    zoom.ariaLabel = '확대';
    zoom.addEventListener('input', () => {
      const width = whole / zoom.valueAsNumber;
      // Keeps the middle in place: from 3000 to 1500 wide, x moves by 750.
      part.x += (part.width - width) / 2;
      part.y += (part.height - width / ratio) / 2;
      part.width = width;
      part.height = width / ratio;
      show();
    });

    show();
    const leave = () => resolve(undefined);
    openDialog({ look: 'sheet', title: '이미지 선택', onBack: leave }, (close) => {
      // The confirm button gets `part` before any drag, yet returns the final choice, because the
      // object is changed in place.
      const end = (result?: Part) => () => {
        close();
        resolve(result);
      };
      return [view, zoom, button('확인', end(part), 'main'), button('취소', end())];
    });
  });
