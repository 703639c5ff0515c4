/*
 * Words and links notifications, and builds the starting list that the first person receives. The
 * exported builders turn a post, review or person into `News`; the seeding functions gather these
 * and others as `Entry` drafts, which `seedNotifications` dates, sorts and numbers. The order of
 * the sources matters: `people[0]` is the recipient, `people[1]` the follower, and people from
 * index 8 on fill in as senders. The recipient needs at least one visible post and review.
 */
import { HOUR, MINUTE } from '../time';
import { boardKey, type Comment } from './comments';
import type { Cosmetic } from './cosmetics';
import type { Follow, Person } from './people';
import type { Post } from './posts';
import type { Review } from './reviews';
import type { Video } from './videos';

export type News = {
  /** The category that the app words and draws it by: "FL" a like of a post, "FF" a follower, "E" an event … */
  categ: string;
  note: string;
  /** Without one it is opened by its `columns`. */
  link?: Record<string, unknown>;
  columns?: Record<string, string>;
  /** How many people have done the same. */
  count?: number;
  reason?: 'likes' | 'review' | 'feeds';
  /** The emoticons and photos of a comment. */
  bbsImage?: string | null;
};

export type Notification = News & {
  id: number;
  userId: number;
  fromId?: number;
  at: number;
  isRead: boolean;
};

/**
 * Goes by `section` because a post keeps it when it moves to another room.
 */
export const postLink = ({ id, section }: Post) => ({
  link: section === 0 ? 'image_feeds' : 'feeds',
  feedId: id,
});

/** The page that shows a board of comments; that of a post depends on the post's kind. */
export function boardLink(board: string, post: Post | undefined) {
  const [category = '', bbsId = ''] = board.split('/');
  // A video's key has two parts: "161/10001_7" gives `id` 10001 and `movId` 7. Without an
  // underscore `movId` stays undefined.
  const [id, movId] = bbsId.split('_').map(Number);
  const links: Record<string, News['link']> = {
    161: { link: 'video', memId: id, movId, push: 'Y' },
    162: { link: 'eventdetail', idx: id, push: 'Y' },
    163: post ? postLink(post) : { link: 'feeds', feedId: id },
    164: { link: 'trendDetail', trendId: id, push: 'Y' },
  };
  // An unlisted category gives undefined, which adds nothing when `about` spreads it.
  return links[category];
}

export const followNews = ({ id, nickname }: Person): News => ({
  categ: 'FF',
  note: `[[${nickname}]]님이 회원님을 팔로우해요.`,
  link: { link: 'yourqiv', yourId: id },
});

/**
 * Titles may be empty strings, so `||` rather than `??` lets the note step in.
 */
export const postLikeNews = (post: Post, count: number): News => ({
  categ: 'FL',
  note: post.title || post.note,
  count,
  link: postLink(post),
});

export function reviewLikeNews({ id, cosmeticId, text }: Review, count: number): News {
  const [shopId, goodsNo] = cosmeticId.split('_').map(Number);
  return {
    categ: 'RL',
    note: text,
    count,
    reason: 'review',
    link: { link: 'product', shopId, goodsNo, cosmeticTab: 'rozozaReview', reviewId: id },
  };
}

type Sources = {
  people: Person[];
  follows: Follow[];
  reviews: Review[];
  cosmetics: Cosmetic[];
  posts: Post[];
  videos: Video[];
  comments: Comment[];
};
/** `since`: when that came to be which it tells of. */
type Entry = News & { fromId?: number; since?: number };

/** Each tells of a comment that stands on its board, and leads to it. */
function commentNews({ people, posts, comments }: Sources): Entry[] {
  const member = people[0]!;
  const shown = posts.filter(({ state, useYn }) => state === 'published' && useYn === 'Y');
  // Searches visible posts only, so a comment on a hidden or deleted post, or on another kind of
  // board, has no post here.
  const postOf = ({ board }: Comment) => shown.find(({ id }) => board === boardKey(163, id));
  const standing = comments.filter(({ useYn, text }) => useYn === 'Y' && text);
  const own = standing.filter(({ userId }) => userId === member.id);
  const others = standing.filter(({ userId }) => userId !== member.id);
  const replies = others.filter(({ parentId }) => own.some(({ id }) => id === parentId));
  const onOwnPosts = others.filter((comment) => postOf(comment)?.userId === member.id);

  // Returns a list so that a missing comment simply adds no entry. With a `deed` the note also
  // names the writer. `upIdx` is the thread's root, or the comment itself when it has none.
  const about = (comment: Comment | undefined, categ: string, deed?: string): Entry[] => {
    if (!comment) return [];
    const { id, rootId, userId, text, image, board, at } = comment;
    const nickname = people.find((person) => person.id === userId)?.nickname;
    const note = deed ? `[[${nickname}]]님이 ${deed} : ${text}` : text;
    const link = { ...boardLink(board, postOf(comment)), upIdx: rootId || id, bIdx: id };
    return [{ categ, fromId: userId, note, bbsImage: image, link, since: at }];
  };
  // This is the member's own comment, so `about` names the member as sender; the entry below
  // replaces that with the first liker. `since` stays the comment's time.
  const liked = own.find((comment) => comment.likedBy.length > 1 && postOf(comment));

  return [
    ...about(
      onOwnPosts.find(({ image }) => image?.startsWith('[["E"')),
      'FC',
    ),
    ...about(liked, 'CL').map((news): Entry => ({
      ...news,
      fromId: liked?.likedBy[0],
      count: liked?.likedBy.length,
      reason: 'likes',
    })),
    ...about(onOwnPosts[0], 'FC1', '댓글을 남겼어요'),
    ...about(replies.at(-1), 'FCR', '댓글에서 회원님을 언급했어요'),
    ...about(
      replies.find(({ board }) => board.startsWith('161/')),
      'MCR',
      '답글을 남겼어요',
    ),
    ...about(
      onOwnPosts.find((comment) => postOf(comment)?.votes.length),
      'VCR',
      '투표에 댓글을 남겼어요',
    ),
  ];
}

/** One of each kind, and more than a page. */
function activities(sources: Sources): Entry[] {
  const { people, follows, reviews, posts } = sources;
  const member = people[0]!;
  const friend = people[1]!;
  const others = people.slice(8).filter(({ nickname, useYn }) => nickname && useYn === 'Y');
  // Wraps round the list, so 25 among 20 people picks index 5. The list must not be empty, or this
  // yields undefined.
  const other = (index: number) => others[index % others.length]!;
  const own = posts.filter(
    ({ userId, state, useYn }) => userId === member.id && state === 'published' && useYn === 'Y',
  );
  const post = own[0]!;
  const vote = own.find(({ votes }) => votes.length) ?? post;
  const written = reviews.filter(({ userId, useYn }) => userId === member.id && useYn === 'Y');
  const invited = (categ: string) => ({ categ, note: '', link: { link: 'invite' } });
  const postLiked = (liked: Post, count: number) => ({ ...postLikeNews(liked, count), since: liked.at });
  const reviewLiked = (liked: Review) => ({ ...reviewLikeNews(liked, 1), since: liked.at });
  const follow = follows.find(
    ({ followerId, followeeId }) => followerId === friend.id && followeeId === member.id,
  );

  const kinds: Entry[] = [
    { ...followNews(friend), fromId: friend.id, since: follow?.at },
    postLiked(post, 3),
    reviewLiked(written[0]!),
    { categ: 'FV', note: vote.title || vote.note, count: 12, link: postLink(vote), since: vote.at },
    ...commentNews(sources),
    {
      categ: 'REVIEW',
      fromId: other(11).id,
      note: `[[${other(11).nickname}]]님이 회원님의 리뷰를 읽고 제품을 찜했어요.`,
      link: reviewLiked(written[0]!).link,
      since: written[0]!.at,
    },
    { categ: 'Q', fromId: 0, note: '문의하신 내용에 답변이 달렸어요. 이메일을 확인해 주세요.' },
    ...['IF', 'IM', 'IS', 'IO', 'ICP', 'IC', 'IN'].map(invited),
  ];
  // Reviews and posts take turns, and halving the index moves both lists on together: 4 and 5 each
  // give place 2, which wraps to 0 in a list of two.
  const likes = Array.from({ length: 36 }, (_, index) =>
    index % 2
      ? postLiked(own[(index >> 1) % own.length]!, 1)
      : reviewLiked(written[(index >> 1) % written.length]!),
  );
  // The entry is spread last so that its own sender wins, even the 0 of an answered inquiry; the
  // rest get a rotating one.
  return [...kinds, ...likes].map((entry, index) => ({ fromId: other(index).id, ...entry }));
}

function benefits({ cosmetics, videos }: Sources): Entry[] {
  const [C03 = '', C04 = ''] = videos[0]!.id.split('_');
  const { shopId, goodsNo, name } = cosmetics[3]!;
  return [
    {
      categ: 'D',
      note: '찜한 제품이 할인 중이에요. 스토어에서 가격을 확인해 보세요.',
      link: { link: 'commerceHome' },
    },
    {
      categ: 'GD',
      note: `요즘 리뷰가 늘고 있는 ${name}, 만나 보세요.`,
      reason: 'review',
      link: { link: 'product', shopId, goodsNo },
    },
    { categ: 'E', note: '친구를 초대하면 둘 다 쿠폰을 받아요!', link: { link: 'invite' } },
    { categ: 'MV', note: '내 톤에 맞는 새 메이크업 영상이 올라왔어요.', columns: { C03, C04 } },
    { categ: 'R', note: '이번 주 랭킹이 새로 나왔어요.', link: { link: 'rank' } },
  ];
}

/** News of the long-time member: what others did with their things, and what the house tells everyone. */
export function seedNotifications(sources: Sources, start: number): Notification[] {
  // Entries are spaced `hours` apart, starting an hour before `start`, but move up if that would
  // precede what they tell of. With 9 hours, index 2 falls 19 hours back; if its `since` is 5
  // hours back, it lands two minutes after that, capped at `start`. Such moves upset the order, so
  // sorting must come before `isRead`, which leaves the newest `unread` entries unread.
  const dated = (entries: Entry[], hours: number, unread: number) =>
    entries
      .map(({ since = 0, ...entry }, index) => ({
        ...entry,
        at: Math.max(start - (index * hours + 1) * HOUR, Math.min(since + index * MINUTE, start)),
      }))
      .sort((a, b) => b.at - a.at)
      .map((entry, index) => ({ ...entry, isRead: index >= unread }));
  // Ids run on through both lists, activities first, so they follow the newest-first order only
  // within each list.
  return [...dated(activities(sources), 9, 2), ...dated(benefits(sources), 30, 1)].map((entry, index) => ({
    id: 7001 + index,
    userId: sources.people[0]!.id,
    ...entry,
  }));
}
