/*
 * Lists tour rows for the personal colour test, its results and its history. The two rows built on
 * `camera` skip the intro, get camera access and wait for the panel before they touch it. Result
 * rows find their test through `latest`, and two of them scroll to a section further down.
 */
import { expect } from '../fixture';
import { allowCamera, judge, pickBy } from '../personalColorSteps';
import { tour, type Hands, type Sample } from './guide';
import { press } from './guide/steps';

/**
 * Takes the last test that the world returns for this account. An account without tests gets an
 * undefined `id` rather than an error.
 */
const latest = ({ world, me }: Sample) => ({ id: world.colorTests.where('userId', me.id).at(-1)?.id });

const camera = {
  route: 'PersonalColor',
  params: { skipIntro: true },
  before: ({ page }: Hands) => allowCamera(page),
} as const;

async function panelIsIn({ page }: Hands) {
  // Climbs two parents from the button to the element whose opacity is checked, so an extra
  // wrapper in the markup would break this. Being present is not enough: the layer must be fully
  // opaque, within fifteen seconds.
  const layer = page.getByRole('button', { name: '컬러 선택 가이드' }).locator('../..');
  await expect(layer).toHaveCSS('opacity', '1', { timeout: 15_000 });
}

const scrollTo =
  (name: string) =>
  async ({ page }: Hands) => {
    // The heading is scrolled to just once, so the ranking link is awaited first; content that
    // came in above it later would push it away.
    await page.getByRole('link', { name: /랭킹 더 보기/ }).waitFor();
    await page.getByRole('heading', { name }).evaluate((title) => {
      // Leaves 60 pixels above the heading, which would otherwise end flush with the top edge.
      title.style.scrollMargin = '60px';
      title.scrollIntoView();
    });
  };

tour([
  { route: 'PersonalColor' },
  { route: 'PersonalColor', name: 'first time', as: 'fresh member' },
  {
    ...camera,
    name: 'tone',
    step: async (hands) => {
      await panelIsIn(hands);
      await press('컬러 선택 가이드')(hands);
    },
  },
  {
    ...camera,
    name: 'season',
    step: async (hands) => {
      await panelIsIn(hands);
      await pickBy(hands.page, 15, () => true);
      await judge(hands.page, 2, () => true);
    },
  },
  { route: 'PersonalColorError' },
  { route: 'PersonalColorResult', params: latest },
  { route: 'PersonalColorResult', name: 'autumn', as: 'friend', params: latest },
  {
    route: 'PersonalColorResult',
    name: 'further: creators',
    params: latest,
    step: scrollTo('이런 컬러도 잘 어울려요'),
  },
  { route: 'PersonalColorResult', name: 'further: videos', params: latest, step: scrollTo('추천 영상') },
  { route: 'PersonalColorHistory' },
  { route: 'PersonalColorHistory', name: 'editing', step: press('기록 편집') },
  { route: 'PersonalColorHistory', name: 'empty', as: 'fresh member' },
  { route: 'PersonalColorSelect' },
]);
