/*
 * Tours the detail page of a cosmetic and its version with several tabs. Each stop picks a sample
 * from the world by the trait it needs, such as having a film or no reviews, and params choose the
 * tab to open on. Steps then press what leads to a sheet or another tab.
 */
import { filmedTint, matchableToner, mostReviewed, soldTwice, unknownToAll } from '../cosmeticSamples';
import { tour, type Hands } from './guide';

/**
 * Gives back a step, so it can stand in the list or be called with the hands inside another step.
 * The last match is taken where a name occurs more than once.
 */
const press =
  (role: 'button' | 'tab' | 'checkbox', name: string | RegExp) =>
  ({ page }: Hands) =>
    page.getByRole(role, { name }).last().click();

/**
 * Waits for the dialog as well, so the stop doesn't end between the press and its opening.
 */
const opens = (name: string | RegExp) => async (hands: Hands) => {
  await press('button', name)(hands);
  await hands.page.getByRole('dialog').waitFor();
};

tour([
  { route: 'CosmeticsDetail', params: ({ world }) => filmedTint(world) },
  {
    route: 'CosmeticsDetail',
    name: 'shade',
    // The shade is added to the sample's own params, so the page opens with it already chosen.
    params: ({ world }) => ({ ...mostReviewed(world), selectedOpt: 2 }),
  },
  { route: 'CosmeticsDetail', name: 'toner', params: ({ world }) => matchableToner(world) },
  {
    route: 'CosmeticsDetail',
    name: 'ingredients',
    params: ({ world }) => ({ ...matchableToner(world), cosmeticTab: 'ingredient' }),
  },
  {
    route: 'CosmeticsDetail',
    name: 'reviews',
    params: ({ world }) => ({ ...mostReviewed(world), cosmeticTab: 'rozozaReview' }),
  },
  {
    route: 'CosmeticsDetail',
    name: 'no reviews',
    params: ({ world }) => ({ ...unknownToAll(world), cosmeticTab: 'rozozaReview' }),
  },
  {
    route: 'CosmeticsDetail',
    name: 'videos',
    params: ({ world }) => ({ ...filmedTint(world), cosmeticTab: 'youtubeReview' }),
  },
  {
    route: 'CosmeticsDetail',
    name: 'options',
    params: ({ world }) => ({ ...filmedTint(world), cosmeticTab: 'youtubeReview' }),
    step: opens('옵션'),
  },
  {
    route: 'CosmeticsDetail',
    name: 'review kinds',
    params: ({ world }) => matchableToner(world),
    step: opens(/리뷰 쓰/),
  },
  {
    route: 'CosmeticsDetail',
    name: 'products',
    params: ({ world }) => soldTwice(world),
    step: opens('구매하기'),
  },
  {
    route: 'CosmeticsDetail',
    name: 'suggestions',
    params: ({ world }) => filmedTint(world),
    async step(hands) {
      // The like comes first, because the button for the suggestions is looked for only after it.
      await press('checkbox', '좋아요')(hands);
      await opens(/함께 보면/)(hands);
    },
  },
  { route: 'CosmeticsMultiTab', params: ({ world }) => filmedTint(world) },
  {
    route: 'CosmeticsMultiTab',
    name: 'reviews',
    // This route takes its tab as `initialTab`, with other values than the `cosmeticTab` above.
    params: ({ world }) => ({ ...mostReviewed(world), initialTab: 'review' }),
  },
  {
    route: 'CosmeticsMultiTab',
    name: 'no reviews',
    params: ({ world }) => ({ ...unknownToAll(world), initialTab: 'review' }),
  },
  {
    route: 'CosmeticsMultiTab',
    name: 'pictures',
    params: ({ world }) => filmedTint(world),
    step: press('tab', '상세 정보'),
  },
]);
