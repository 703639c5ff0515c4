/*
 * Builds small product drawings from two colours, layering plain shapes so that overlaps hide the
 * seams. The shared box lets callers swap one product for another without new positions.
 */
import { circle, path, picture, rect, type Picture } from './draw';

/** Cosmetics as everyday shapes, each 60 × 90, standing on its lower edge. */
type Product = (body: string, cap: string) => Picture;

const shine = (x: number, y: number, height: number) => rect(x, y, 4, height, 2, '#ffffff', 'opacity=".55"');
/**
 * Both bars are centred on x 30, the middle of the box; `y` is the top of the upper one.
 */
const label = (y: number) =>
  rect(20, y, 20, 3, 1.5, '#ffffff', 'opacity=".8"') + rect(23, y + 6, 14, 2, 1, '#ffffff', 'opacity=".6"');

export const pump: Product = (body, cap) =>
  picture(
    60,
    90,
    path('M22 8h18c3 0 5 2 5 4h-12v9h-6v-9h-5z', cap),
    rect(22, 19, 16, 8, 2, cap),
    rect(13, 26, 34, 62, 9, body),
    shine(18, 33, 44),
    label(54),
  );

export const dropper: Product = (body, cap) =>
  picture(
    60,
    90,
    rect(24, 6, 12, 16, 6, '#f7f2ee'),
    rect(21, 20, 18, 12, 2, cap),
    path('M21 32h18l5 8c1 2 2 4 2 6v35c0 4-3 7-7 7H21c-4 0-7-3-7-7V46c0-2 1-4 2-6z', body),
    shine(19, 46, 32),
    label(60),
  );

/**
 * The body narrows from 32 to 24 units and meets the cap at y 70.
 */
export const tube: Product = (body, cap) =>
  picture(
    60,
    90,
    path('M14 8h32l-4 62H18z', body),
    rect(13, 5, 34, 6, 2, body),
    rect(19, 70, 22, 18, 4, cap),
    shine(21, 18, 42),
    label(36),
  );

/**
 * The body is painted after the lid and covers its lowest two units.
 */
export const jar: Product = (body, cap) =>
  picture(60, 90, rect(6, 46, 48, 14, 5, cap), rect(9, 58, 42, 30, 9, body), shine(14, 64, 16), label(70));

/**
 * Here `body` colours the stick and `cap` the case below it.
 */
export const lipstick: Product = (body, cap) =>
  picture(
    60,
    90,
    path('M22 30V18c0-5 8-11 16-13v25z', body),
    rect(20, 29, 20, 18, 2, '#f3d9a4'),
    rect(16, 46, 28, 42, 5, cap),
    shine(21, 52, 28),
  );

export const cushion: Product = (body, cap) =>
  picture(
    60,
    90,
    circle(30, 40, 24, cap),
    circle(30, 40, 19, '#eef6ff'),
    rect(6, 62, 48, 24, 12, body),
    circle(30, 74, 8, '#ffffff', 'opacity=".5"'),
  );
