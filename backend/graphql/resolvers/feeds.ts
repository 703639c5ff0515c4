/*
 * Lists, writes and changes the posts of the feed, with their likes and votes. Reads choose posts
 * by state and by what the caller has blocked or reported, then sort, cut out a window and turn
 * each post into a record for that caller. A post with media is written in two steps: preFeeds
 * reserves it and endFeeds publishes it with its images, and until then no list shows it. Likes
 * and ballots are rows under an id joined from post and person, which allows one of each per
 * person.
 */
import { HOUR } from '../../time';
import { now, stamp, world } from '../../world';
import { countComments } from '../../world/boards';
import { nicknameOf } from '../../world/derive';
import { postLikeNews, postLink } from '../../world/notifications';
import type { Person } from '../../world/people';
import { feedBanners, QUESTION_ROOM, type Post } from '../../world/posts';
import { hasBlocked, isFollowing, partnerOf, tell } from '../../world/relations';
import { hasReported } from '../../world/reported';
import type { Resolvers } from '../resolverTypes';
import { goodsView } from './goods';

const likesOf = ({ id }: Post) => world.postLikes.where('postId', id).length;
const commentsOf = ({ id }: Post, me: Person) => countComments(163, id, me);

/**
 * Posts with votes are 'VS' with images and 'VT' without; others are 'I' with images and 'T'
 * without.
 */
function categoryOf({ votes, images }: Post) {
  if (votes.length > 0) return images.length > 0 ? 'VS' : 'VT';
  return images.length > 0 ? 'I' : 'T';
}

/**
 * An empty list becomes empty text, not '[]'.
 */
const asText = (list: unknown[]) => (list.length > 0 ? JSON.stringify(list) : '');

export function feedRecord(post: Post, me: Person) {
  const mine = `${post.id}_${me.id}`;
  const ballots = world.ballots.where('postId', post.id);
  const nick = nicknameOf(post.userId);
  // Lists travel as JSON text. Votes are counted by position: three choices with ballots 0, 0 and
  // 1 give [2,1,0]. A thumbnail's name puts TH_ after the first slash, so 12/3.jpg becomes
  // 12/TH_3.jpg.
  return {
    feed: {
      ...post,
      userId: String(post.userId),
      categ: categoryOf(post),
      images: asText(post.images),
      thumbnails: asText(post.images.map((name) => name.replace('/', '/TH_'))),
      imageSizes: asText(post.imageSizes),
      votes: asText(post.votes),
      votesResult: asText(
        post.votes.map((_, index) => ballots.filter(({ choice }) => choice === index).length),
      ),
      goods: asText(post.goods),
      hashtags: asText(post.hashtags),
      isOpen: post.isOpen ? '1' : '0',
      isModify: post.isModified ? '1' : '0',
      likes: likesOf(post),
      comments: commentsOf(post, me),
      updDatm: stamp(post.at),
    },
    feeder: { nick },
    nickname: nick,
    partner: partnerOf(post.userId),
    likeMe: world.postLikes.get(mine) ? true : null,
    voteMe: world.ballots.get(mine)?.choice ?? null,
    following: isFollowing(me.id, post.userId) || null,
    // Left as a function, so the cosmetics are looked up only when the query selects them.
    goods: () =>
      post.goods.flatMap((tag) => {
        // A tag such as 1_20_3 names shop 1, goods 20 and chasu 3. Tags whose cosmetic is not in
        // the world are skipped.
        const [shopId, goodsNo, chasu] = tag.split('_');
        const cosmetic = world.cosmetics.get(`${shopId}_${goodsNo}`);
        return cosmetic ? [goodsView({ cosmetic, chasu: Number(chasu) })] : [];
      }),
  };
}

const newestFirst = (a: Post, b: Post) => b.at - a.at;
/**
 * Likes fade with age: three likes after 24 hours give 4 / 2 = 2, while a fresh post without likes
 * has 1. The added 1 lets posts without likes still rank by age.
 */
const heat = (post: Post) => (likesOf(post) + 1) / (1 + (now() - post.at) / (24 * HOUR));
/**
 * Other words, 'follow' among them, have no entry here and fall back to the newest first.
 */
const orders: Record<string, (a: Post, b: Post) => number> = {
  pop: (a, b) => likesOf(b) - likesOf(a),
  '24h': (a, b) => heat(b) - heat(a),
};

/**
 * The block looked at is the one the reader has set against the author.
 */
const isShownTo = (me: Person, { id, useYn, userId }: Post) =>
  useYn === 'Y' && !hasBlocked(me.id, userId) && !hasReported(me.id, 'post', id);

/** What the lists show to this person, in the order "new", "24h" or "pop". */
export const visiblePosts = (me: Person, sort?: string | null) =>
  world.posts
    .filter((post) => post.state === 'published' && isShownTo(me, post))
    .toSorted(orders[sort ?? ''] ?? newestFirst);

/** What a profile shows; its owner sees the hidden ones too. */
const postsOf = (userId: number, me: Person) =>
  world.posts
    .where('userId', userId)
    .filter((post) => post.state === 'published' && (userId === me.id || isShownTo(me, post)))
    .toSorted(newestFirst);

/**
 * Reserved and deleted posts count as absent for reading, voting and liking.
 */
function published(feedId: number) {
  const post = world.posts.get(feedId);
  return post?.state === 'published' ? post : undefined;
}

/**
 * Unlike published, this also finds reserved posts, which endFeeds needs to complete them.
 */
function own(feedId: number, me: Person) {
  const post = world.posts.get(feedId);
  return post?.userId === me.id && post.state !== 'deleted' ? post : undefined;
}

type One = { feedId: number };
type Window = { offset: number; limit: number };

const page = (posts: Post[], { offset, limit }: Window, me: Person) =>
  posts.slice(offset, offset + limit).map((post) => feedRecord(post, me));

function one({ feedId }: One, me: Person) {
  const post = published(feedId);
  return post ? feedRecord(post, me) : null;
}

export const feedResolvers = {
  listFeeds({ sort, room, commentFlag, hashTag, ...window }, me) {
    // Each filter applies only if asked for. Without a room a post is compared with its own room
    // and passes; a commentFlag of 0 keeps only posts without comments the reader can see.
    // Filtering comes before paging, so that pages are full.
    const posts = visiblePosts(me, sort).filter(
      (post) =>
        (sort !== 'follow' || isFollowing(me.id, post.userId)) &&
        post.room === (room ?? post.room) &&
        (commentFlag !== 0 || commentsOf(post, me) === 0) &&
        (!hashTag || post.hashtags.includes(hashTag)),
    );
    return page(posts, window, me);
  },

  myFeedsList: ({ userId, ...window }, me) => page(postsOf(Number(userId), me), window, me),

  // Counts the same list that myFeedsList pages through, so the two agree for the same reader.
  myFeedsCount: ({ userId }, me) => postsOf(Number(userId), me).length,
  oneFeeds: one,
  detailFeeds: one,

  // The most liked posts of room 0, by people the caller does not follow yet; their own are left
  // out.
  suggestFeeds({ size }, me) {
    const posts = visiblePosts(me, 'pop').filter(
      ({ room, userId }) => room === 0 && userId !== me.id && !isFollowing(me.id, userId),
    );
    return page(posts, { offset: 0, limit: size ?? 20 }, me);
  },

  feedsBanners: () => [{ content: JSON.stringify(feedBanners) }],

  preFeeds({ req }, me) {
    const room = req.room ?? 0;
    // With media announced the post waits as 'reserved' and the returned id is what endFeeds
    // needs; without, it is published at once.
    return world.posts.add({
      id: world.posts.nextId(),
      userId: me.id,
      room,
      section: room === 0 ? 0 : QUESTION_ROOM,
      title: req.title ?? '',
      note: req.note ?? '',
      images: [],
      imageSizes: [],
      votes: req.votes ?? [],
      goods: req.goods ?? [],
      hashtags: req.hashtags ?? [],
      isOpen: true,
      isModified: false,
      state: req.hasMedia ? 'reserved' : 'published',
      useYn: 'Y',
      at: now(),
    }).id;
  },

  endFeeds({ req }, me) {
    if (!own(req.feedId, me)) return 0;
    // The time is set again, so the post sorts by when it was completed and not by when it was
    // reserved.
    world.posts.update(req.feedId, {
      images: req.images ?? [],
      imageSizes: req.imageSizes ?? [],
      state: 'published',
      at: now(),
    });
    return 1;
  },

  modifyFeeds({ feedId, req }, me) {
    if (!own(feedId, me)) return -1;
    // Title and note are replaced together: one that is left out becomes empty text.
    world.posts.update(feedId, { title: req.title ?? '', note: req.note ?? '', isModified: true });
    return 0;
  },

  commandFeeds({ feedId, command, argument }, me) {
    // All changes are laid out first and one is picked by the command's name, so an unknown
    // command ends in −1 without touching the post. Deleting only changes the state; the row
    // remains.
    const changes: Record<string, Partial<Post>> = {
      close: { isOpen: false },
      delete: { state: 'deleted' },
      room: { room: argument ?? 0 },
    };
    const change = changes[command];
    if (!change || !own(feedId, me)) return -1;
    world.posts.update(feedId, change);
    return null;
  },

  voteFeeds({ feedId, choice }, me) {
    const post = published(feedId);
    // Choices count from 0, so with two votes a choice of 2 is refused. A negative choice passes
    // on purpose, as it withdraws the ballot below.
    if (!post?.isOpen || choice >= post.votes.length) return -1;
    const id = `${feedId}_${me.id}`;
    // Only a first ballot is told to the author; changing one's choice is not.
    if (choice >= 0 && !world.ballots.get(id)) {
      // The new ballot is not stored yet, hence the 1 added to the count.
      const count = world.ballots.where('postId', feedId).length + 1;
      tell(post.userId, me.id, { categ: 'FV', note: post.title || post.note, count, link: postLink(post) });
    }
    if (choice < 0) world.ballots.remove(id);
    else world.ballots.add({ id, postId: feedId, userId: me.id, choice });
    return null;
  },

  addLikeFeeds({ feedId }, me) {
    const post = published(feedId);
    if (!post) return -1;
    const id = `${feedId}_${me.id}`;
    // A repeated like adds nothing and tells nobody, but still gets the present count.
    if (!world.postLikes.get(id)) {
      world.postLikes.add({ id, postId: feedId, userId: me.id });
      // Runs after the like is added, so the count in the news includes it.
      tell(post.userId, me.id, postLikeNews(post, likesOf(post)));
    }
    return likesOf(post);
  },

  delLikeFeeds({ feedId }, me) {
    const post = published(feedId);
    // Done whether or not the post is still published, so a like can be taken back from a deleted
    // post; the answer is then −1.
    world.postLikes.remove(`${feedId}_${me.id}`);
    return post ? likesOf(post) : -1;
  },
} satisfies Partial<Resolvers>;
