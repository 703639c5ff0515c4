import { chromium } from '@playwright/test';
// Films sample pictures into the videos of this folder. Run it when one should show something else:
//   node --import tsx backend/pictures/films/record.mts [name …]
import { writeFileSync } from 'node:fs';
import { draw } from '..';
import { folders } from '../../../src/store/urls/folders';
import { world } from '../../world';
import { shortcutNames } from '../matchings';
import { photograph } from '../photograph';
import { drawStillLife } from '../scenes';

type Film = { name: string; width: number; drawings: string[]; perScene: number; zoom: number };

/** A video that plays in the place of a poster shows that poster, so that words on top of it stay legible. */
const ofPoster = (name: string | number, folder: string, width: number): Film => ({
  name: String(name),
  width,
  drawings: [draw(`${folder}/${name}.png`)!],
  perScene: 6000,
  zoom: 0.07,
});

const films: Film[] = [
  {
    name: 'sample',
    width: 480,
    drawings: ['first', 'second', 'third'].map((name) => drawStillLife(name)),
    perScene: 2500,
    zoom: 0.18,
  },
  ...shortcutNames.map((name) => ofPoster(name, `${folders.images}/shortcut`, 440)),
  ...world.features
    .filter(({ hasVideo = false }) => hasVideo)
    .map(({ id }) => ofPoster(id, folders.homeHot, 576)),
  ...world.trends
    .filter(({ hasVideo = false }) => hasVideo)
    .map(({ id }) => ofPoster(id, folders.trends, 640)),
];

/** Runs in the page. */
async function record({ drawings, width, perScene, zoom }: Film) {
  const pictures = await Promise.all(
    drawings.map(async (src) => {
      const picture = Object.assign(new Image(), { src });
      await picture.decode();
      return picture;
    }),
  );
  const height = (width * pictures[0]!.height) / pictures[0]!.width;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });

  const recorder = new MediaRecorder(canvas.captureStream(30), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 600_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise((done) => (recorder.onstop = done));

  const context = canvas.getContext('2d')!;
  const start = performance.now();
  recorder.start();
  for (let time = 0; time < perScene * pictures.length; time = performance.now() - start) {
    // The camera comes closer and goes back, so that a repeat shows no cut.
    const more = zoom * Math.sin((Math.PI * time) / perScene) ** 2;
    const picture = pictures[Math.floor(time / perScene)]!;
    context.drawImage(
      picture,
      (-width * more) / 2,
      (-height * more) / 2,
      width * (1 + more),
      height * (1 + more),
    );
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  await stopped;

  return Array.from(new Uint8Array(await new Blob(parts).arrayBuffer()));
}

/** The recorder gives the track's length on the film's time scale, where Firefox reads it on the track's own. */
function correctLength(film: Buffer) {
  const [whole, track] = [film.indexOf('mvhd'), film.indexOf('mdhd')];
  const [scale, length] = [24, 28];
  const seconds = Number(film.readBigUInt64BE(whole + length)) / film.readUInt32BE(whole + scale);
  film.writeBigUInt64BE(BigInt(Math.round(seconds * film.readUInt32BE(track + scale))), track + length);
  return film;
}

const asPhoto = async (drawing: string) =>
  `data:image/png;base64,${(await photograph(drawing)).toString('base64')}`;

const wanted = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
for (const film of films.filter(({ name }) => !wanted.length || wanted.includes(name))) {
  const video = await page.evaluate(record, {
    ...film,
    drawings: await Promise.all(film.drawings.map(asPhoto)),
  });
  writeFileSync(new URL(`${film.name}.mp4`, import.meta.url), correctLength(Buffer.from(video)));
  console.log(`${film.name}: ${video.length} bytes`);
}
await browser.close();
