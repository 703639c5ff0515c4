/*
 * Lists tour rows for search, brands and the search popup. Keywords decide what a row finds, and
 * '없는말' serves the rows named 'nothing'. `type` stops at the suggestions while `pick` submits the
 * keyword, and `choose` switches tabs.
 */
import { tour, type Hands, type Sample } from './guide';

/**
 * The name must match in full, and if several tabs carry it the first is clicked.
 */
const choose =
  (name: string) =>
  ({ page }: Hands) =>
    page.getByRole('tab', { name, exact: true }).first().click();

/**
 * Takes the hands and the name together, unlike `choose`, so it is called inside a longer step and
 * cannot be given as a step itself.
 */
const press = ({ page }: Hands, name: string) => page.getByRole('button', { name, exact: true }).click();

const type =
  (text: string, shown: string) =>
  async ({ page }: Hands) => {
    // `fill` replaces the text and sends no Enter, which leaves the page at its suggestions.
    await page.getByRole('searchbox').fill(text);
    // Hidden copies of the text are filtered out before `first()`. The other way round, the wait
    // could hang on a hidden first match.
    await page.getByText(shown, { exact: true }).filter({ visible: true }).first().waitFor();
  };

/**
 * Enter submits the keyword here, and the first checkbox that appears is ticked; the click waits
 * for it.
 */
async function pick({ page }: Hands, keyword: string) {
  await page.getByRole('searchbox').fill(keyword);
  await page.keyboard.press('Enter');
  await page.getByRole('checkbox').first().click();
}

/**
 * Picks the first brand with fewer than two products: none or one qualifies, two does not. The
 * world must hold such a brand, or reading its `id` throws.
 */
const brandWithoutShop = ({ world }: Sample) => ({
  brandNo: world.brands.find(({ id }) => world.products.where('brandId', id).length < 2)!.id,
});

tour([
  { route: 'Search', name: 'home', storage: { history: ['틴트', '어성초 토너', '무이로'] } },
  { route: 'Search', name: 'suggestions', step: type('톤', '톤업크림') },
  { route: 'Search', name: 'all', params: { searchText: '틴트' } },
  { route: 'Search', name: 'shopping', params: { searchText: '토너' }, step: choose('쇼핑') },
  {
    route: 'Search',
    name: 'shop categories',
    params: { searchText: '기획' },
    // The order matters: the shopping tab first, then its category button, then the checkbox that
    // the button brings within reach.
    async step(hands) {
      await choose('쇼핑')(hands);
      await press(hands, '카테고리');
      await hands.page.getByRole('checkbox', { name: '스킨케어 전체' }).click();
    },
  },
  { route: 'Search', name: 'cosmetics', params: { searchText: '코랄 봄' }, step: choose('화장품') },
  {
    route: 'Search',
    name: 'cosmetic categories',
    params: { searchText: '어성초' },
    // Stops once the category button is pressed, with no category ticked.
    async step(hands) {
      await choose('화장품')(hands);
      await press(hands, '카테고리');
    },
  },
  { route: 'Search', name: 'videos', params: { searchText: '틴트' }, step: choose('영상') },
  { route: 'Search', name: 'nothing', params: { searchText: '없는말' }, step: choose('화장품') },
  { route: 'SearchCreator', params: { keyword: '토너' } },
  { route: 'SearchBrand', params: { keyword: '크림' } },
  { route: 'SearchBrand', name: 'nothing', params: { keyword: '없는말' } },
  { route: 'ProductRequest', params: { keyword: '없는말' } },
  { route: 'Brand', name: 'shop', params: { brandNo: 301 } },
  { route: 'Brand', name: 'cosmetics', params: { brandNo: 301 }, step: choose('화장품') },
  { route: 'Brand', name: 'without shop', params: brandWithoutShop },
  { route: 'SearchBrandWithRecommendations' },
  { route: 'SearchBrandWithRecommendations', name: 'typed', step: type('뜰', '유채뜰') },
  { route: 'BrandProducts', params: { brandName: '무이로' } },
  { route: 'BrandProducts', name: 'nothing to match', params: { brandName: '손끝공방' } },
  { route: 'SearchPopup', name: 'found', step: (hands) => pick(hands, '토너') },
  { route: 'SearchPopup', name: 'shades', step: (hands) => pick(hands, '틴트') },
  { route: 'SearchPopup', name: 'saved', step: choose('내 찜') },
]);
