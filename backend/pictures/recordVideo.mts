// Films three sample scenes into sampleVideo.mp4. Run it when the video should show something else:
//   node --import tsx backend/pictures/recordVideo.mts
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { drawStillLife } from './scenes';

/**
 * Data URLs carry the drawings into the blank page, which then needs no server to load them.
 */
const scenes = ['first', 'second', 'third'].map(
  (name) => `data:image/svg+xml;base64,${Buffer.from(drawStillLife(name)).toString('base64')}`,
);

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
/**
 * This function runs inside the browser and can't see the variables of this module, so the scenes
 * go in as an argument.
 */
const video = await page.evaluate(async (sources) => {
  const size = 480;
  const perScene = 2500;
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  const pictures = await Promise.all(
    sources.map(async (source) => {
      const picture = Object.assign(new Image(), { src: source });
      // Drawing a picture that isn't decoded yet would leave the canvas empty.
      await picture.decode();
      return picture;
    }),
  );

  const recorder = new MediaRecorder(canvas.captureStream(30), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 600_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  // The recorder hands over its last data before it reports the stop, so `parts` is complete once
  // this resolves.
  const stopped = new Promise((done) => (recorder.onstop = done));

  const context = canvas.getContext('2d')!;
  const start = performance.now();
  recorder.start();
  // Three scenes of 2500 ms make 7500 ms. The time is renewed before the check, so the index below
  // stays under 3.
  for (let time = 0; time < perScene * pictures.length; time = performance.now() - start) {
    // The camera comes slowly closer.
    const edge = size * (1 + ((time % perScene) / perScene) * 0.18);
    const picture = pictures[Math.floor(time / perScene)]!;
    // Negative offsets keep the growing picture centred. At 6000 ms the third scene is 1000 ms
    // old: the edge is 480 * 1.072 = 514.56 and the offset -17.28.
    context.drawImage(picture, (size - edge) / 2, (size - edge) / 2, edge, edge);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  await stopped;

  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  // The result travels back to Node as plain data, so the bytes become an ordinary array.
  return Array.from(bytes);
}, scenes);
await browser.close();

writeFileSync(new URL('sampleVideo.mp4', import.meta.url), Buffer.from(video));
console.log(`${video.length} bytes`);
