/*
 * Lists tour rows for saved cosmetics, products, brands, folders, recent views and the member's
 * own writing. Rows that show editing share `tickOne`; the MyWrite rows share `own`, which builds
 * the profile from whichever account the row uses.
 */
import { tour } from './guide';
import type { Hands } from './guide/row';

/**
 * The edit button comes first, then the first checkbox on the page gets ticked.
 */
async function tickOne({ page }: Hands) {
  await page.getByRole('button', { name: '편집' }).click();
  await page.getByRole('checkbox').first().click();
}

/**
 * The member's intro is passed as `major`, and `partner` is an explicit null.
 */
const own = ({ me }: Hands) => ({ userProfile: { nick: me.nickname, major: me.intro, partner: null } });

tour([
  { route: 'MyPouch' },
  { route: 'MyPouch', name: 'empty', as: 'fresh member' },
  { route: 'MyPouch', name: 'products', params: { tab: 'products' }, step: tickOne },
  { route: 'MyPouch', name: 'videos', params: { tab: 'video' } },
  {
    route: 'ZZimCosmetics',
    // One item is ticked before the folder button is pressed, so the move has something selected.
    async step(hands) {
      await tickOne(hands);
      await hands.page.getByRole('button', { name: '폴더 이동' }).click();
    },
  },
  { route: 'YourZZim', params: { yourId: 1002, targetUserNickName: '초코라떼한잔' } },
  { route: 'ZZimProducts' },
  { route: 'ZZimBrands', step: tickOne },
  { route: 'ZZimYoutubers' },
  { route: 'ZZimFolder' },
  { route: 'CreateFolder' },
  { route: 'EditFolderName', params: { folder: 1, name: '인생템', folders: 3 } },
  { route: 'Recent' },
  { route: 'Recent', name: 'products', params: { tab: 1 } },
  { route: 'Recent', name: 'videos', params: { tab: 2 } },
  { route: 'MyWrite', params: own },
  { route: 'MyWrite', name: 'empty', as: 'fresh member', params: own },
]);
