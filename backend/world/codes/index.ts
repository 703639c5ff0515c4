/*
 * Joins the code lists of four families into one flat array, where each row's `group` tells its
 * list.
 */
import { bannerCodes } from './banners';
import { contentCodes } from './contents';
import { rankCodes } from './ranks';
import type { CodeRow } from './rows';
import { traitCodes } from './traits';

export const seedCodes = (): CodeRow[] => [
  ...traitCodes(),
  ...rankCodes(),
  ...contentCodes(),
  ...bannerCodes(),
];
