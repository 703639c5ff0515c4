/*
 * Holds the documents for reading, writing and liking comments, keyed by the names under which the
 * API functions send them. Two fragments make up most of a list row. The text of a document is
 * parsed only when its definitions are first read.
 */
import { graphql } from '../document';

/**
 * The name is listed in `CARRIED`, so this goes to the server as a named fragment. Under a name
 * that isn't listed there, its fields would be written out in the query instead.
 */
const commentBase = graphql(`
  fragment commentBase on Comment {
    idx
    ord
    userId
  }
`);

/**
 * Also sent by name, in the same query as `commentBase`. Both have to stand in the fragment list
 * of `COMMENT_LIST`, or the spreads there have no definition.
 */
const commentDetails = graphql(`
  fragment commentDetails on Comment {
    ymdt
    useYn
    blockYn
    attCnt
    attList
    memNm
    memImg
    memId
  }
`);

/**
 * Variables stay flat, even where the server wants one `req` object as in `COMMENT_LIST`, because
 * the wrappers add `userId` at the top level. `idx` is an `Int` when listing but an `ID` when
 * deleting, claiming or liking, so only those take it as text.
 */
export const commentDocuments = {
  COMMENT_COUNT: graphql(`
    query ($category: Int!, $bbsId: String!) {
      countComment(category: $category, bbsId: $bbsId)
    }
  `),
  COMMENT_LIST: graphql(
    `
      query (
        $userId: ID!
        $category: Int!
        $bbsId: String
        $page: Int
        $size: Int
        $idx: Int
        $queryOption: String
      ) {
        comment(
          req: {
            userId: $userId
            category: $category
            bbsId: $bbsId
            page: $page
            size: $size
            idx: $idx
            queryOption: $queryOption
          }
        ) {
          ...commentBase
          nick
          indent
          upIdx
          orgIdx
          comm
          image
          bbsImage
          likes
          likeMe
          ...commentDetails
        }
      }
    `,
    [commentBase, commentDetails],
  ),
  COMMENT_FETCH: graphql(`
    query ($category: Int!, $bbsId: String!, $last: String) {
      fetchComment(category: $category, bbsId: $bbsId, last: $last) {
        timestamp
        updated
      }
    }
  `),
  COMMENT_ADD: graphql(`
    mutation (
      $userId: ID!
      $category: Int!
      $bbsId: String!
      $upIndex: ID
      $text: String
      $nickname: String
      $nicknames: [String!]
      $image: String
    ) {
      addComment(
        userId: $userId
        category: $category
        bbsId: $bbsId
        upIndex: $upIndex
        text: $text
        nickname: $nickname
        nicknames: $nicknames
        image: $image
      )
    }
  `),
  COMMENT_DEL: graphql(`
    mutation ($userId: ID!, $category: Int!, $idx: ID!) {
      delComment(userId: $userId, category: $category, idx: $idx)
    }
  `),
  COMMENT_CLAIM: graphql(`
    mutation ($userId: ID!, $category: Int!, $idx: ID!) {
      claimComment(userId: $userId, category: $category, idx: $idx)
    }
  `),
  HOME_COMMENT_LIST: graphql(`
    query ($ditc: Int!, $sort: String) {
      homeComment(ditc: $ditc, sort: $sort) {
        idx
        userId
        comm
        reComm
        quorvelId
        aNick
        bNick
        regDatm
        bbsId
        memNm
        memImg
        image
      }
    }
  `),
  COMMENT_ADD_LIKE: graphql(`
    mutation ($userId: ID!, $category: Int!, $idx: ID!, $params: String) {
      addLikeComment(userId: $userId, category: $category, idx: $idx, params: $params)
    }
  `),
  COMMENT_DEL_LIKE: graphql(`
    mutation ($userId: ID!, $category: Int!, $idx: ID!) {
      delLikeComment(userId: $userId, category: $category, idx: $idx)
    }
  `),
};
