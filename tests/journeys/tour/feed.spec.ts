/*
 * Lists the feed screens to visit, some by route alone and others by a post looked up in the
 * sample world. Those rows say what a post must have rather than give its id, so they hold while
 * some sample post still fits.
 */
import type { Post } from '../../../backend/world/posts';
import { tour, type Hands, type Sample } from './guide';

/**
 * Takes the first post that passes the test, which also gets the id of whoever holds the phone. If
 * none passes, `feedId` is undefined and the screen is opened all the same.
 */
const post =
  (test: (post: Post, me: number) => boolean) =>
  ({ world, me }: Sample) => ({ feedId: world.posts.find((one) => test(one, me.id))?.id });

const press =
  (name: string) =>
  ({ page }: Hands) =>
    page.getByRole('button', { name, exact: true }).click();

tour([
  { route: 'Feed' },
  { route: 'Feed', name: 'writing', step: press('글쓰기') },
  { route: 'FeedMain' },
  { route: 'Showroom', name: 'short cards', params: { section: 'posts' } },
  { route: 'FeedMain', name: 'tags', step: press('해시태그') },
  { route: 'FeedFollowing' },
  { route: 'FeedFollowing', name: 'nobody', as: 'fresh member' },
  { route: 'FeedWorryCategory' },
  { route: 'FeedWorryCategory', name: 'votes', params: { tag: '꿀팁' } },
  { route: 'NewFeedDetail', params: post(({ goods }) => goods.length > 1) },
  {
    route: 'FeedDetail',
    name: 'question',
    params: post(({ room, images }) => room === 5 && images.length === 3),
  },
  {
    route: 'FeedDetail',
    name: 'own vote',
    params: post(({ votes, userId }, me) => votes.length > 0 && userId === me),
  },
  { route: 'FeedDetail', name: 'ended', params: post(({ isOpen }) => !isOpen) },
  {
    route: 'FeedDetail',
    name: 'image vote',
    params: post(({ votes, images }) => votes.length > 0 && images.length > 0),
  },
  {
    route: 'NewFeedDetail',
    name: 'photos',
    params: post(({ images }) => images.length > 1),
    // The link's name counts from one, so this is the first photo of a post that has at least two.
    step: ({ page }) => page.getByRole('link', { name: '1번째 사진' }).click(),
  },
]);
