/*
 * Turns a seed into the SVG of a portrait. The seed's MD5 digest steers what DiceBear picks from
 * the lists, and the gender decides which hair list it picks from. The lists are thus part of the
 * result: adding, dropping or moving an entry can change the face of a seed that is already in
 * use.
 */
import { createAvatar } from '@dicebear/core';
import * as lorelei from '@dicebear/lorelei';
import { createHash } from 'node:crypto';

/**
 * Hex digits without a number sign, as DiceBear takes them.
 */
const grounds = ['fde2e4', 'e2ece9', 'dfe7fd', 'fff1e6', 'f0efeb', 'eae4f2', 'e8f3d6', 'fde8c9'];
const hairColors = ['2b1f1f', '3d2a26', '54382f', '7a5240', '1d1a1f'];

/**
 * The const type parameter keeps '04' a literal, so the result is typed 'variant04' and fits the
 * unions of DiceBear's options, which a plain string would not.
 */
const variants = <const Name extends string>(...names: Name[]) =>
  names.map((name) => `variant${name}` as const);

const women = variants(
  '13',
  '15',
  '16',
  '17',
  '18',
  '19',
  '21',
  '23',
  '24',
  '26',
  '30',
  '31',
  '33',
  '35',
  '38',
  '40',
  '42',
  '46',
  '48',
);
const men = variants('04', '06', '07', '08', '11', '12', '43');

/** A friendly face, always the same for the same seed. */
export const drawFace = (seed: string, gender: 'F' | 'M' = 'F', size = 250): string =>
  createAvatar(lorelei, {
    // Neighbouring numbers would give twins.
    seed: createHash('md5').update(seed).digest('hex'),
    size,
    backgroundColor: grounds,
    hair: gender === 'M' ? men : women,
    hairColor: hairColors,
    skinColor: ['fdeadf', 'f9dcc9', 'fff3ea'],
    eyes: variants('04', '09', '14', '16', '18', '19', '21', '24'),
    eyebrows: variants('01', '04', '05', '07', '09', '10'),
    mouth: ['happy01', 'happy02', 'happy04', 'happy05', 'happy06', 'happy14'],
    glassesProbability: 12,
    glasses: variants('01', '02', '03'),
    beardProbability: 0,
  }).toString();

/** The picture of people who chose none. */
export const drawNobody = (size = 250): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="${size}" height="${size}">` +
  `<rect width="100" height="100" fill="#eceaf0"/><circle cx="50" cy="40" r="17" fill="#fff"/>` +
  `<path d="M16 100c0-24 15-36 34-36s34 12 34 36z" fill="#fff"/></svg>`;
