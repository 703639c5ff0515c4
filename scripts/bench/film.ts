import type { Opened } from './page';

/** In points. No list leaves this much of its ground bare between two rows. */
const HOLE = 100;
/** Small pictures leave the processor to the page. */
const SCALE = 0.25;

type Frame = { data: string; sessionId: number };

/** Runs in a page: how many of the pictures have a stripe of white or light grey that high. */
async function countHoles([pictures, hole]: readonly [string[], number]) {
  let count = 0;
  for (const picture of pictures) {
    const image = await createImageBitmap(await (await fetch(`data:image/jpeg;base64,${picture}`)).blob());
    const { width, height } = image;
    const canvas = new OffscreenCanvas(width, height).getContext('2d');
    if (!canvas) throw new Error('No canvas to look at the film');
    canvas.drawImage(image, 0, 0);
    // The right edge is left out: the scroll bar and the button to the top lie there.
    const looked = Math.round(width * 0.75);
    const { data } = canvas.getImageData(0, 0, looked, height);
    let bare = 0;
    for (let y = 0; y < height && bare < hole; y += 1) {
      const line = data.subarray(y * looked * 4, (y + 1) * looked * 4);
      const ground = line[0] ?? 0;
      const isBare = ground > 235 && line.every((value, at) => at % 4 === 3 || Math.abs(value - ground) < 4);
      bare = isBare ? bare + 1 : 0;
    }
    if (bare === hole) count += 1;
  }
  return count;
}

/**
 * Films the screen until the returned function is called. The page itself can't tell where a row is missing:
 * the browser scrolls on while the page is busy, and each question would make it busier.
 */
export async function film({ page, session }: Opened) {
  const pictures: string[] = [];
  const keep = ({ data, sessionId }: Frame) => {
    pictures.push(data);
    session.send('Page.screencastFrameAck', { sessionId }).catch(() => {});
  };
  session.on('Page.screencastFrame', keep);
  await session.send('Page.startScreencast', { format: 'jpeg', quality: 90, maxWidth: 360 * SCALE });
  // A screen that stands still sends one picture and then none, which is no part of the film.
  await page.waitForTimeout(500);
  pictures.length = 0;

  return async () => {
    await session.send('Page.stopScreencast');
    session.off('Page.screencastFrame', keep);
    if (pictures.length === 0) throw new Error('The screen was not filmed');
    const darkroom = await page.context().newPage();
    const withHole = await darkroom.evaluate(countHoles, [pictures, HOLE * SCALE] as const);
    await darkroom.close();
    return { frames: pictures.length, withHole };
  };
}
