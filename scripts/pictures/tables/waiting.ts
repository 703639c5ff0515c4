/*
 * Draws the waiting spinner: three quarters of a ring in the bloom paint.
 */
import { bloom, picture, stroke, type Pictures } from '../draw';

/**
 * Drawn for a side of 50 and scaled, stroke included.
 */
const spinner = (size: number) =>
  picture(
    size,
    size,
    `<defs>${bloom.define}</defs>`,
    `<g transform="scale(${size / 50})">${stroke('M25 6a19 19 0 1 1-19 19', bloom.paint, 5)}</g>`,
  );

export const waiting: Pictures = {
  ic_spinner: spinner(50),
};
