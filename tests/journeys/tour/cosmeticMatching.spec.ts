/*
 * Tours cosmetic matching from its home and search through the questions to the result, the guide
 * and the history. Stops as a fresh member show the state without a skin type or earlier matches,
 * while the result stops open a match already stored for the person on tour. Steps wait for late
 * content or for fading to end, so that a stop is complete when its step returns.
 */
import type { Locator } from '@playwright/test';
import { expect } from '../fixture';
import { tour, type Hands, type Sample } from './guide';
import { press } from './guide/steps';

const toner = { shopId: 10, goodsNo: 10004 };
const missing = { cosmetic: { ...toner, brandName: '새벽단', goodsName: '흑효모 퍼스트 토너' } };
/**
 * The id stays undefined for somebody without a match, so these stops need a member who has one.
 */
const stored = ({ world, me }: Sample) => ({ id: world.goodsMatches.where('userId', me.id)[0]?.id });

/** Waits until something that fades in has done so. */
const fadedIn = (shown: Locator) =>
  expect
    .poll(() => shown.evaluate((view) => view.closest<HTMLElement>('[style*="opacity"]')?.style.opacity), {
      timeout: 10_000,
    })
    .toBe('1');

/**
 * The result carries one of three verdicts depending on its score, so any of them will do. The
 * anchors keep longer sentences with the same words out.
 */
const settled = ({ page }: Hands) => fadedIn(page.getByText(/^(잘 맞아요|딱 좋아요|찰떡궁합)$/));
const homeShows = ({ page }: Hands) => page.getByText('매칭할인 알아보기').waitFor();

tour([
  { route: 'CosmeticMatching', step: homeShows },
  { route: 'CosmeticMatching', name: 'without a skin type', as: 'fresh member', step: homeShows },
  {
    route: 'PopularityBrand',
    params: ({ world }) => ({ brands: world.brands.all().map(({ id, name }) => ({ id, brandNm: name })) }),
  },
  {
    route: 'MatchingSearch',
    name: 'recent',
    storage: { search_cosmetic_history: ['어성초', '수분 크림', '무이로'] },
  },
  {
    route: 'MatchingSearch',
    name: 'found',
    params: { keyword: '토너' },
    step: ({ page }) => page.getByText('매칭', { exact: true }).first().waitFor(),
  },
  { route: 'GoingCosmeticMatching', name: 'offer', as: 'fresh member', params: toner },
  {
    route: 'GoingCosmeticMatching',
    name: 'question',
    as: 'fresh member',
    params: toner,
    step: press('다음에 할게요'),
  },
  { route: 'CosmeticMatchingResult', params: stored, step: settled },
  { route: 'CosmeticMatchingResult', name: 'ingredients', params: stored, step: press('전성분 보기') },
  { route: 'CosmeticMatchingResult', name: 'warnings', params: stored, step: press(/^주의 성분/) },
  {
    route: 'CosmeticMatchingResult',
    name: 'coupon',
    params: stored,
    step: async ({ phone, page }) => {
      await phone.go('GoingCosmeticMatching', toner);
      // A trial click waits until the button can be pressed, but leaves the cart as it is.
      await page.getByRole('button', { name: '장바구니 담기' }).click({ trial: true });
    },
  },
  {
    route: 'GoingCosmeticMatching',
    name: 'veiled result',
    as: 'fresh member',
    params: toner,
    // The offer has to be declined before the question about the skin appears, and its answer
    // leads to the result.
    step: async (hands) => {
      await press('다음에 할게요')(hands);
      await press('건성')(hands);
      await hands.phone.shows('CosmeticMatchingResult');
    },
  },
  { route: 'CosmeticMatchingGuide' },
  { route: 'CosmeticsMatchingMissing', params: missing },
  {
    route: 'CosmeticsMatchingMissing',
    name: 'contact',
    params: missing,
    step: press('알림 받을 번호 바꾸기'),
  },
  { route: 'MatchedCosmeticHistory' },
  { route: 'MatchedCosmeticHistory', name: 'empty', as: 'fresh member' },
]);
