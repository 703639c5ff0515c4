/*
 * Lists tour rows for the ranking page. The first visit passes no stored conditions; the other
 * rows share `storage`, whose flags are all true.
 */
import { tour, type Hands } from './guide';

const storage = {
  rankConditions: {
    isPressNewTab: true,
    isPressSkinTypeTab: true,
    isShowTutorial: true,
    isShowMotionExample: true,
  },
};

/**
 * `exact` keeps a tab whose longer name merely contains this one from matching.
 */
const choose =
  (name: string) =>
  ({ page }: Hands) =>
    page.getByRole('tab', { name, exact: true }).click();

tour([
  { route: 'Rank', name: 'first visit' },
  { route: 'Rank', name: 'pick', storage },
  { route: 'Rank', name: 'categories', storage, step: choose('카테고리') },
  { route: 'Rank', name: 'skin types', storage, step: choose('피부타입') },
  { route: 'Rank', name: 'without results', as: 'fresh member', storage, step: choose('퍼스널컬러') },
]);
