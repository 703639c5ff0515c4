/*
 * Holds the documents of the community: lists and single posts, writing and changing them, votes,
 * likes and banners, and two subscriptions. The post queries build on two nested fragments, so
 * that a post has the same fields wherever it is read. Neither fragment is known to the servers by
 * name; `writeOut` replaces the spreads by the fields, also where one fragment uses the other.
 */
import { graphql } from '../document';
import { GOODS_VIEW_FRAGMENTS } from './goodsViews';

/**
 * Leaves out the author's `userId`. `FeedParts` adds it, while `MY_FEEDS_LIST` does without, since
 * its variables already name the person whose posts are listed. `goods` has no selection here and
 * is a plain value, unlike the `goods` objects beside the post in `FEEDS_DETAIL`.
 */
const postParts = graphql(`
  fragment PostParts on Feed {
    id
    categ
    title
    note
    images
    thumbnails
    imageSizes
    votes
    votesResult
    isOpen
    isModify
    useYn
    likes
    comments
    room
    section
    goods
    hashtags
    updDatm
    tag
  }
`);

/** A post as every list of the community reads it. */
const feedParts = graphql(
  `
    fragment FeedParts on FeedRecord {
      feed {
        ...PostParts
        userId
      }
      feeder {
        nick
      }
      partner {
        memNm
        memImg
      }
      likeMe
      voteMe
    }
  `,
  [postParts],
);

/**
 * Tells only that there is a new post: `__typename` carries nothing of it, so the post itself has
 * to come from a query.
 */
export const FEEDS_SUBSCRIPTION = graphql(`
  subscription {
    newFeed {
      __typename
    }
  }
`);

/**
 * A bare signal as well; it doesn't say which post the comment belongs to.
 */
export const COMMENTS_SUBSCRIPTION = graphql(`
  subscription {
    newComment {
      __typename
    }
  }
`);

/**
 * In `MY_FEEDS_LIST`, `userId` is the person whose posts are listed and `myId` the one who reads:
 * user 7 looking at user 9 sends 9 and 7. `FEEDS_DETAIL` mixes both kinds of fragment: `FeedParts`
 * is written out, but `GoodsViewFull` is in `CARRIED` and travels by name. `END_FEEDS` needs the
 * `feedId` of an existing post, whereas `PRE_FEEDS` takes none. Its `imageSizes` is a list of
 * number lists, in which neither a list nor a number may be null.
 */
export const feedDocuments = {
  FEEDS_LIST: graphql(
    `
      query (
        $userId: ID!
        $offset: Int!
        $limit: Int!
        $sort: String
        $room: Int
        $commentFlag: Int
        $hashTag: String
      ) {
        listFeeds(
          userId: $userId
          offset: $offset
          limit: $limit
          sort: $sort
          room: $room
          commentFlag: $commentFlag
          hashTag: $hashTag
        ) {
          ...FeedParts
        }
      }
    `,
    [feedParts],
  ),
  MY_FEEDS_LIST: graphql(
    `
      query ($userId: ID!, $myId: ID!, $offset: Int!, $limit: Int!, $sort: String) {
        myFeedsList(userId: $userId, myId: $myId, offset: $offset, limit: $limit, sort: $sort) {
          feed {
            ...PostParts
          }
          likeMe
          voteMe
        }
      }
    `,
    [postParts],
  ),
  FEEDS_ONE: graphql(
    `
      query ($userId: ID!, $feedId: Int!) {
        oneFeeds(userId: $userId, feedId: $feedId) {
          ...FeedParts
        }
      }
    `,
    [feedParts],
  ),
  FEEDS_DETAIL: graphql(
    `
      query ($userId: ID!, $feedId: Int!) {
        detailFeeds(userId: $userId, feedId: $feedId) {
          ...FeedParts
          nickname
          following
          goods {
            ...GoodsViewFull
          }
        }
      }
    `,
    [feedParts, GOODS_VIEW_FRAGMENTS],
  ),
  MY_FEEDS_COUNT: graphql(`
    query ($userId: ID!) {
      myFeedsCount(userId: $userId)
    }
  `),
  PRE_FEEDS: graphql(`
    mutation (
      $userId: ID!
      $hasMedia: Boolean!
      $title: String
      $note: String
      $votes: [String!]
      $room: Int
      $hashtags: [String!]
      $goods: [String!]
    ) {
      preFeeds(
        userId: $userId
        req: {
          hasMedia: $hasMedia
          title: $title
          note: $note
          votes: $votes
          room: $room
          hashtags: $hashtags
          goods: $goods
        }
      )
    }
  `),
  END_FEEDS: graphql(`
    mutation (
      $userId: ID!
      $feedId: Int!
      $thumbnails: [String!]
      $images: [String!]
      $imageSizes: [[Int!]!]
      $video: String
      $done: Int!
      $message: String
    ) {
      endFeeds(
        userId: $userId
        req: {
          feedId: $feedId
          thumbnails: $thumbnails
          images: $images
          imageSizes: $imageSizes
          video: $video
          done: $done
          message: $message
        }
      )
    }
  `),
  MODIFY_FEEDS: graphql(`
    mutation ($userId: ID!, $feedId: Int!, $hasMedia: Boolean!, $title: String, $note: String) {
      modifyFeeds(userId: $userId, feedId: $feedId, req: { hasMedia: $hasMedia, title: $title, note: $note })
    }
  `),
  COMMAND_FEEDS: graphql(`
    mutation ($userId: ID!, $feedId: Int!, $command: String!, $argument: Int) {
      commandFeeds(userId: $userId, feedId: $feedId, command: $command, argument: $argument)
    }
  `),
  VOTE_FEEDS: graphql(`
    mutation ($userId: ID!, $feedId: Int!, $choice: Int!) {
      voteFeeds(userId: $userId, feedId: $feedId, choice: $choice)
    }
  `),
  ADD_LIKE_FEEDS: graphql(`
    mutation ($userId: ID!, $feedId: Int!, $section: Int!) {
      addLikeFeeds(userId: $userId, feedId: $feedId, section: $section)
    }
  `),
  DEL_LIKE_FEEDS: graphql(`
    mutation ($userId: ID!, $feedId: Int!, $section: Int!) {
      delLikeFeeds(userId: $userId, feedId: $feedId, section: $section)
    }
  `),
  FEEDS_FOLLOW_CONTENT: graphql(
    `
      query ($userId: ID!, $size: Int) {
        suggestFeeds(userId: $userId, size: $size) {
          ...FeedParts
        }
      }
    `,
    [feedParts],
  ),
  FEEDS_BANNERS: graphql(`
    query {
      feedsBanners {
        content
      }
    }
  `),
  FEEDS_POPULAR_CONTENTS: graphql(`
    query {
      feedsPopularContents {
        content
      }
    }
  `),
};
