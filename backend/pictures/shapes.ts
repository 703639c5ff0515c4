/*
 * Small helpers that return SVG fragments as strings, for larger drawings to join together.
 */
import { koreanFonts, text } from './sketch';

/**
 * The body is scaled before it is moved, so x and y aren't multiplied: at scale 2 from x = 100, a
 * point at 10 lands on 120.
 */
export const at = (x: number, y: number, body: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;
export const disc = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;
/**
 * The round caps reach half the width beyond both ends of the path.
 */
export const stroke = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;
export const words = (
  x: number,
  y: number,
  line: string,
  size: number,
  color: string,
  weight = 700,
  anchor: 'start' | 'middle' = 'middle',
) => text(x, y, line, { size, color, weight, anchor, family: koreanFonts });

export const INK = '#3a2a3d';
