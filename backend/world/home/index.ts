/*
 * Gathers the home screen's first records under their tables' names; no content has been opened or
 * liked yet.
 */
import type { Cosmetic } from '../cosmetics';
import { seedBattles } from './battles';
import type { ContentView } from './contentViews';
import { seedFeatures } from './features';

export const seedHome = ({ cosmetics }: { cosmetics: Cosmetic[] }) => ({
  features: seedFeatures(cosmetics),
  contentViews: [] as ContentView[],
  battles: seedBattles(cosmetics),
});
