import type { Pictures } from '../draw';
import { arrows } from './arrows';
import { brands } from './brands';
import { buttons } from './buttons';
import { emojis } from './emojis';
import { labels } from './labels';
import { marks } from './marks';
import { mascots } from './mascots';
import { profiles } from './profiles';
import { tabBar } from './tabs';
import { tools } from './tools';
import { waiting } from './waiting';

import { events } from './events';
import { matching } from './matching';
import { money } from './money';
import { surfaces } from './surfaces';
export const pictures: Pictures = {
  ...arrows,
  ...brands,
  ...buttons,
  ...emojis,
  ...labels,
  ...marks,
  ...mascots,
  ...profiles,
  ...tabBar,
  ...tools,
  ...events,
  ...matching,
  ...money,
  ...surfaces,
  ...waiting,
};
