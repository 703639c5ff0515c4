/*
 * Joins the tables of drawn pictures into one, keyed by picture name.
 */
import type { Pictures } from '../draw';
import { arrows } from './arrows';
import { brands } from './brands';
import { buttons } from './buttons';
import { emojis } from './emojis';
import { events } from './events';
import { guides } from './guides';
import { labels } from './labels';
import { marks } from './marks';
import { mascots } from './mascots';
import { matching } from './matching';
import { money } from './money';
import { profiles } from './profiles';
import { surfaces } from './surfaces';
import { tabBar } from './tabs';
import { tools } from './tools';
import { waiting } from './waiting';

/**
 * Names must be unique across the tables: with spreads, a later table silently replaces an earlier
 * entry of the same name, so tools would win over arrows.
 */
export const pictures: Pictures = {
  ...arrows,
  ...brands,
  ...buttons,
  ...emojis,
  ...events,
  ...guides,
  ...labels,
  ...marks,
  ...mascots,
  ...matching,
  ...money,
  ...profiles,
  ...surfaces,
  ...tabBar,
  ...tools,
  ...waiting,
};
