import type { VariablesOf } from 'gql.tada';
import { getUserId } from '@/store/session';
import type { OneRecord } from '../oneRecord';
import { done, rowsOf, unwrap } from './answer';
import { mutateOnce, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

export type NewFeed = Omit<VariablesOf<typeof documents.PRE_FEEDS>, 'userId'>;
type FeedMedia = Omit<VariablesOf<typeof documents.END_FEEDS>, 'userId'>;
type FeedWords = Pick<NewFeed, 'hasMedia' | 'title' | 'note'>;

type Sent = { feed: { userId: number | string } };

/** An author's id may come as text. */
const toPost = <Post extends Sent>(post: Post) => ({
  ...post,
  feed: { ...post.feed, userId: Number(post.feed.userId) },
});
const toPosts = async <Post extends Sent>(request: Promise<Post[] | undefined>) =>
  (await request)?.map(toPost);
const toOne = async <Post extends Sent>(request: Promise<Post | null | undefined>) => {
  const post = await request;
  return post && toPost(post);
};

const offsetOf = (page: number, size: number) => Math.max((page - 1) * size, 0);

/** Without a room: the posts of all rooms. `commentFlag` 0: only posts that nobody has answered yet. */
export const listFeeds = (
  page: number,
  size: number,
  sort?: string,
  room?: number,
  commentFlag?: number,
  hashTag?: string,
) =>
  toPosts(
    rowsOf(
      queryWrapper(documents.FEEDS_LIST, {
        offset: offsetOf(page, size),
        limit: size,
        sort,
        room,
        commentFlag,
        hashTag,
      }),
      'listFeeds',
    ),
  );

/** The posts of one person, whose name the server leaves out. */
export async function listMyFeeds(page: number, limit: number, owner?: number, sort: string | null = null) {
  const userId = owner || getUserId();
  const records = await rowsOf(
    queryWrapper(documents.MY_FEEDS_LIST, {
      userId,
      myId: getUserId(),
      offset: offsetOf(page, limit),
      limit,
      sort,
    }),
    'myFeedsList',
  );
  return records?.map((record) => ({ ...record, feed: { ...record.feed, userId } }));
}

export const oneFeeds = (feedId: number) =>
  toOne(unwrap(queryWrapper(documents.FEEDS_ONE, { feedId }), 'oneFeeds'));

/** Null when the post was deleted; nothing when the request failed. */
export const detailFeeds = (feedId: number) =>
  toOne(unwrap(queryWrapper(documents.FEEDS_DETAIL, { feedId }), 'detailFeeds'));

export const countMyFeeds = () => unwrap(queryWrapper(documents.MY_FEEDS_COUNT), 'myFeedsCount');

/** The new post's id, under which its media are uploaded. */
export const preFeeds = (feed: NewFeed, record?: OneRecord<NewFeed>) =>
  unwrap(mutateOnce(documents.PRE_FEEDS, feed, record), 'preFeeds');

/** Above 0 when the post is complete. */
export const endFeeds = (media: FeedMedia) => unwrap(mutateOnce(documents.END_FEEDS, media), 'endFeeds');

export const modifyFeeds = (feedId: number, words: FeedWords) =>
  done(mutateWrapper(documents.MODIFY_FEEDS, { feedId, ...words }));

/** Moves the own post to a room, ends its vote, or deletes it. */
export const commandFeeds = (feedId: number, command: 'room' | 'close' | 'delete', argument?: number) =>
  done(
    (command === 'room' ? mutateWrapper : mutateOnce)(documents.COMMAND_FEEDS, { feedId, command, argument }),
  );

/** The choice -1 withdraws the vote. */
export const voteFeeds = (feedId: number, choice: number) =>
  mutateWrapper(documents.VOTE_FEEDS, { feedId, choice }, `vote on ${feedId}`);

/** The post's new count of likes; -1 when nothing changed. */
export const addLikeFeeds = async (feedId: number, section: number) =>
  (await unwrap(mutateWrapper(documents.ADD_LIKE_FEEDS, { feedId, section }), 'addLikeFeeds')) ?? -1;

export const delLikeFeeds = async (feedId: number, section: number) =>
  (await unwrap(mutateWrapper(documents.DEL_LIKE_FEEDS, { feedId, section }), 'delLikeFeeds')) ?? -1;

export async function feedsFollowContent(size?: number) {
  const suggestFeeds = await toPosts(
    rowsOf(queryWrapper(documents.FEEDS_FOLLOW_CONTENT, { size }), 'suggestFeeds'),
  );
  return suggestFeeds && { suggestFeeds };
}

export const feedsBanners = () => unwrap(queryWrapper(documents.FEEDS_BANNERS), 'feedsBanners');

export const feedsPopularContents = () =>
  unwrap(queryWrapper(documents.FEEDS_POPULAR_CONTENTS), 'feedsPopularContents');
