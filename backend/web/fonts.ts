import { Hono } from 'hono';
import { readFileSync } from 'node:fs';
import { siteAddress } from '../addresses';

const files = { 400: 'QuorvelText-Regular.ttf', 700: 'QuorvelText-Bold.ttf' };

/** CSS that gives a page the app's own font, as `QuorvelText`. */
export const appFont = () =>
  Object.entries(files)
    .map(
      ([weight, file]) =>
        `@font-face { font-family: QuorvelText; font-weight: ${weight}; src: url(${siteAddress(`fonts/${file}`)}); }`,
    )
    .join('\n  ');

export const fontRoutes = new Hono();

for (const file of Object.values(files)) {
  fontRoutes.get(`/web/fonts/${file}`, (c) =>
    c.body(new Uint8Array(readFileSync(`asset/fonts/${file}`)), 200, {
      'Content-Type': 'font/ttf',
      'Cache-Control': 'public, max-age=3600',
      // Pages that the app was handed as text have no origin.
      'Access-Control-Allow-Origin': '*',
    }),
  );
}
