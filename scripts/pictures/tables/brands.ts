/*
 * Maps picture names to service signs, payment labels and the app's own logos. The small drawing
 * functions work on a 24-unit grid and scale it to the wanted size, line widths included, and
 * `round` sets such a sign on a coloured disc. The whole table is built when the module loads,
 * fonts included, through `letters`.
 */
import { circle, ink, path, picture, pink, rect, stroke, white, type Picture, type Pictures } from '../draw';
import { letters } from '../lettering';
import { mark, wordmark } from '../logo';
import { disc } from '../shapes';

/** Signs of other services, drawn plainly so that people find the way they know. */
const bubble = (size: number, fill: string) =>
  picture(
    size,
    size,
    `<g transform="scale(${size / 24})">${path('M12 3.5c5.2 0 9.4 3.3 9.4 7.4s-4.2 7.4-9.4 7.4c-.6 0-1.2 0-1.7-.1l-3.6 2.5c-.4.3-.9-.1-.8-.6l.7-3C4.1 15.8 2.6 13.5 2.6 10.9c0-4.1 4.2-7.4 9.4-7.4z', fill)}</g>`,
  );
/**
 * `scale` is the letter size as a share of the box. Callers raise it for single letters that
 * should fill more of the space.
 */
const letter = (text: string, size: number, fill: string, scale = 0.72) =>
  picture(size, size, letters(text, size / 2, size / 2, { size: size * scale, fill, face: 'number' }));
/**
 * The frame's line reaches 0.95 beyond its rectangle, from 2.55 to 21.45, and so stays inside the
 * grid.
 */
const camera = (size: number, paint: string) =>
  picture(
    size,
    size,
    `<g transform="scale(${size / 24})">${rect(3.5, 3.5, 17, 17, 5, 'none', `stroke="${paint}" stroke-width="1.9"`)}${circle(12, 12, 4, 'none', `stroke="${paint}" stroke-width="1.9"`)}${circle(16.8, 7.2, 1.2, paint)}</g>`,
  );
/**
 * One stroke draws the stem and three quarters of a circle as the note's head; a second start at
 * the top of the stem adds the flag.
 */
const note = (size: number, paint: string) =>
  picture(
    size,
    size,
    `<g transform="scale(${size / 24})">${stroke('M13 4v11.5a3.5 3.5 0 1 1-3.5-3.5M13 4c.3 2.5 2.2 4.5 5 4.7', paint, 2.6)}</g>`,
  );
/**
 * Each arc starts where the one before it ends, so moving an end point means moving the next start
 * too. The last one also draws the bar towards the middle. Fill and line width are inherited from
 * the group.
 */
const google = (size: number) =>
  picture(
    size,
    size,
    `<g transform="scale(${size / 24})" fill="none" stroke-width="3.6"><path d="M18.2 6.6A8.2 8.2 0 0 0 5.3 7.3" stroke="#ea4335"/><path d="M5.3 7.3a8.2 8.2 0 0 0 0 9.4" stroke="#fbbc05"/><path d="M5.3 16.7a8.2 8.2 0 0 0 12.4 1.2" stroke="#34a853"/><path d="M17.7 17.9A8.2 8.2 0 0 0 20.2 12H12.2" stroke="#4285f4"/></g>`,
  );
/** A fruit with a leaf: a phone without Apple's own font has no letter for its sign. */
const apple = (size: number, fill: string) =>
  picture(
    size,
    size,
    `<g transform="scale(${size / 24})">${path('M18.2 21A15 15 0 0 0 22 11a6 6 0 0 0-10-4.5A6 6 0 0 0 2 11a15 15 0 0 0 3.8 10 3 3 0 0 0 3.6.6 5.5 5.5 0 0 1 5.2 0 3 3 0 0 0 3.6-.6z', fill)}${path('M12 5.4c-.2-2.6 1.3-4.3 3.9-4.6.2 2.6-1.3 4.3-3.9 4.6z', fill)}</g>`,
  );
/**
 * The disc centres the sign by the sign's own size: 26 on a disc of 44 leaves 9 on each side.
 */
const round = (size: number, fill: string, sign: Picture) => disc(size, fill, sign);
/**
 * The height is fixed at 20, which is why callers centre their words on y 10.
 */
const pay = (width: number, ...parts: string[]) => picture(width, 20, ...parts);

/**
 * Wordmarks scale by height alone; the width only sets the frame. At height 18 the letters start
 * at x 19.8, so a taller logo needs a wider frame as well or its end no longer fits.
 */
export const brands: Pictures = {
  icon_kakaotalk: bubble(24, '#3c1e1e'),
  icon_share_kakao: round(44, '#fde400', bubble(26, '#3c1e1e')),
  icon_facebook: letter('f', 24, white, 1),
  icon_share_facebook: round(44, '#1877f2', letter('f', 28, white, 1)),
  icon_share_fbm: round(44, '#8a5bff', bubble(26, white)),
  icon_sns_facebook: round(32, '#1877f2', letter('f', 20, white, 1)),
  icon_sns_insta: round(32, '#e1467c', camera(19, white)),
  icon_sns_blog: round(32, '#1fc15b', letter('b', 20, white, 0.9)),
  icon_google: google(24),
  icon_apple: apple(24, white),
  ic_instagram_white: camera(24, white),
  ic_naver_white: letter('N', 24, white, 0.85),
  ic_tiktok_white: note(24, white),
  ic_etc_youtube: picture(12, 9, rect(0, 0, 12, 9, 2.6, '#ff2d2d'), path('M4.8 2.6v3.8L8 4.5z', white)),
  kakaoPay: pay(
    54,
    rect(0, 0, 54, 20, 10, '#fde400'),
    letters('kakao', 27, 10, { size: 11, fill: '#3c1e1e' }),
  ),
  payco_logo: pay(54, letters('PAYCO', 27, 10, { size: 15, fill: '#fa2828', face: 'number' })),

  home_logo: wordmark(106, 18, ink),
  light_quorvel: wordmark(106, 18, white),
  logo_pink: wordmark(127, 23, pink),
  icon_logo_pink: wordmark(140, 25, pink),
  icon_logo_white: wordmark(94, 17, white),
  icon_ic_20_logo: mark(20, white),
  qivLogo: mark(30, pink),
};
