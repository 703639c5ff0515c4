/*
 * Lists tour rows for writing, reading and browsing reviews. Params mostly come from functions
 * that look up a suitable review or unreviewed goods in the row's world, so they follow the seeded
 * data. Steps then bring a form to the wanted state: a slider faded in, a library opened, answers
 * chosen or a menu item pressed.
 */
import { expect } from '../fixture';
import { ownOpenReview, richReview, TINT, TONER, unreviewed } from '../reviewSamples';
import { tour, type Hands } from './guide';
import type { Sample } from './guide/row';

const tint = ({ world }: Sample) => unreviewed(world, TINT);
/**
 * `TONER` is used twice, to find the unreviewed goods and as their `goodsCategoryId`, so the two
 * cannot drift apart.
 */
const questions = ({ world }: Sample) => ({ ...unreviewed(world, TONER), goodsCategoryId: TONER });

const allowPhotos = ({ page }: Hands) =>
  page.evaluate(() => {
    window.device.permission('READ_MEDIA_IMAGES', 'granted');
    window.device.permission('READ_MEDIA_VIDEO', 'granted');
  });

/**
 * Ends with the photo guide dialog open. A caller that wants what lies behind it has to go back
 * first.
 */
async function openLibrary({ page }: Hands) {
  await page.getByRole('button', { name: '사진·영상 올리기' }).click();
  await page.getByRole('dialog', { name: '사진 가이드' }).waitFor();
}

tour([
  {
    route: 'MediaReview',
    params: tint,
    // Several wrappers with an inline opacity may contain the slider. Outer elements come first in
    // document order, so `last()` takes the innermost of nested ones, and the step waits until it
    // is fully opaque.
    step: ({ page }) =>
      expect(page.locator('[style*=opacity]', { has: page.getByRole('slider') }).last()).toHaveCSS(
        'opacity',
        '1',
      ),
  },
  {
    route: 'MediaReview',
    name: 'options',
    params: tint,
    step: ({ page }) => page.getByRole('slider').click(),
  },
  { route: 'MediaReview', name: 'photo guide', params: tint, before: allowPhotos, step: openLibrary },
  {
    route: 'MediaReview',
    name: 'library',
    params: tint,
    before: allowPhotos,
    // Going back leaves the guide that `openLibrary` ended on. `nth` counts from zero, so the
    // second photo is ticked.
    async step(hands) {
      await openLibrary(hands);
      await hands.phone.back();
      await hands.page.getByRole('checkbox', { name: '사진' }).nth(1).click();
    },
  },
  {
    route: 'MultipleChoiceReview',
    params: questions,
    async step({ page }) {
      // The groups are answered one after another, each with its last choice. The patterns need to
      // match just part of a group's name.
      for (const group of [/만족/, /촉촉함/, /제형/])
        await page.getByRole('group', { name: group }).getByRole('radio').last().click();
      await page.getByRole('checkbox', { name: '겨울' }).click();
    },
  },
  { route: 'MultipleChoiceReview', name: 'without a profile', as: 'fresh member', params: questions },
  { route: 'ReviewInputPage', params: (sample) => ({ ...tint(sample), option: 1 }) },
  {
    route: 'UserTagInput',
    // Nothing is pressed. A ratio of 1 asks for the whole 1996 choice inside the viewport, so one
    // cut off at the edge does not pass.
    step: ({ page }) => expect(page.getByRole('radio', { name: '1996' })).toBeInViewport({ ratio: 1 }),
  },
  { route: 'ReviewFeed' },
  { route: 'Showroom', name: 'review cards', params: { section: 'reviews' } },
  {
    route: 'RozozaDetail',
    params: {
      item: {
        USER_ID: 1002,
        NICK: '초코라떼한잔',
        YMD: '2024-05-02',
        ANS_NOTE: '영상보다 실물이 더 맑아요.',
      },
    },
  },
  { route: 'RozozaReviewDetail', params: ({ world }) => richReview(world) },
  {
    route: 'RozozaReviewDetail',
    name: 'changed',
    params: ({ world }) => ownOpenReview(world),
    // Starts on the review and finishes on ModifyReview, a different screen from the row's
    // `route`. Waiting for it keeps the step from ending at the menu press.
    async step({ page, phone }) {
      await page.getByRole('button', { name: '리뷰 메뉴' }).click();
      await page.getByRole('menuitem', { name: '수정하기' }).click();
      await phone.shows('ModifyReview');
    },
  },
  {
    route: 'ReviewMediaDetail',
    // `initItem` is the same object as the second entry, not a copy, so the review needs at least
    // two images; with one it would be undefined. `as const` keeps the type as the literal
    // 'image'.
    params({ world }) {
      const reviewUploadFiles = richReview(world).images.map((image) => ({ type: 'image' as const, image }));
      return { reviewUploadFiles, initItem: reviewUploadFiles[1] };
    },
  },
  {
    route: 'ReviewImagePages',
    // Every picture becomes an item that repeats the review's ids and adds its own address: an
    // image `a.jpg` gets a `uri` ending in `/content/reviews/a.jpg`. The first item is the one to
    // start on.
    params(sample) {
      const { shopId, goodsNo, id, images } = richReview(sample.world);
      const items = images.map((image) => ({
        shopId,
        goodsNo,
        id,
        uri: `${sample.backend.url}/content/reviews/${image}`,
      }));
      return { items, initItem: items[0] };
    },
  },
  {
    route: 'MultiGoodsReviews',
    // Two goods here, a tint and a toner; the filter row below gets by with the tint.
    params: (sample) => ({ cosmeticsIds: [tint(sample), unreviewed(sample.world, TONER)] }),
  },
  {
    route: 'MultiGoodsReviews',
    name: 'filter',
    params: (sample) => ({ cosmeticsIds: [tint(sample)] }),
    step: ({ page }) => page.getByRole('button', { name: '피부타입' }).click(),
  },
]);
