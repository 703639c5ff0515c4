/*
 * Visits the screens for writing a post: the photo picker and the steps after it, the editor, and
 * the forms, both empty and filled from a post.
 */
import { tour, type Hands, type Sample } from './guide';

const before = ({ page }: Hands) =>
  page.evaluate(() => window.device.permission('READ_MEDIA_IMAGES', 'granted'));

/**
 * Without a post of one's own in that room the id is 0, not undefined, so the screen still gets a
 * number.
 */
const ownPost = ({ world, me }: Sample, room: number) =>
  world.posts.find((post) => post.userId === me.id && post.room === room)?.id ?? 0;

/** The later steps are reached only through the first. */
const goOn =
  (...routes: string[]) =>
  async ({ page, phone }: Hands) => {
    // The photos and the ratio are chosen even when no route is given. With two routes 다음 is
    // pressed twice, and each screen must show before the next press, since the button has the
    // same name every time.
    for (const name of ['사진 1', '사진 2']) await page.getByRole('checkbox', { name, exact: true }).click();
    await page.getByRole('radio', { name: '3:4' }).click();
    for (const route of routes) {
      await page.getByRole('button', { name: '다음' }).click();
      await phone.shows(route);
    }
  };

tour([
  { route: 'FeedWriterImage', before, step: goOn() },
  { route: 'FeedWriterImage', name: 'cosmetics', before, step: goOn('FeedWriterCosmetic') },
  { route: 'FeedWriterImage', name: 'text', before, step: goOn('FeedWriterCosmetic', 'FeedWriterText') },
  { route: 'FeedEditor', params: (sample) => ({ feedId: ownPost(sample, 0) }) },
  { route: 'FeedGeneralForm' },
  { route: 'FeedGeneralForm', name: 'editing', params: (sample) => ({ idForModifying: ownPost(sample, 5) }) },
  { route: 'FeedVoteForm', step: ({ page }) => page.getByRole('button', { name: '항목 추가' }).click() },
  {
    route: 'FeedVoteForm',
    name: 'photos',
    step: ({ page }) => page.getByRole('tab', { name: '사진 투표' }).click(),
  },
  { route: 'Showroom', name: 'versus', params: { section: 'versusForm' } },
]);
