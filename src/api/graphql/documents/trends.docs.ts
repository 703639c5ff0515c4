/*
 * Lists trends, shows one in detail, and handles trial applications and likes for them. Product
 * data comes from one goods fragment, reached through the trend fragment in the list and detail
 * queries and directly in the trials query.
 */
import { graphql } from '../document';

/**
 * Used at two levels, inside TrendParts and in TREND_TRIALS, so a change here reaches trend pages
 * and the trial list alike.
 */
const trendGoods = graphql(`
  fragment TrendGoodsParts on TrendGoods {
    id
    option
    name
    brandName
    optionNm
    chasuImg
    colorImg
    rgbCd
    rCount
    isReviewed
  }
`);

/**
 * Lists trendGoods itself, so the queries that spread TrendParts name just this constant. It gives
 * the list and the detail the same full record.
 */
const trendParts = graphql(
  `
    fragment TrendParts on TrendRecord {
      id
      contentType
      header {
        image
        thumbnail
        brandName
        title
      }
      body {
        content
        images
        goods {
          ...TrendGoodsParts
        }
      }
      footer {
        messages
      }
      likes
      likeMe
      commentCnt
      startTime
      endTime
      showTime
      reviewTime
      applyMe
      brandId
      recipient
      meta
      optionType
      poll {
        question
        subjective
        answer
      }
      url
    }
  `,
  [trendGoods],
);

/**
 * A TREND_TRIALS row has both id and trendId; pass trendId to TREND_DETAIL. APPLY_TREND_TRIAL
 * packs flat variables into req but leaves userId outside it. Its String! fields reject null yet
 * accept an empty string, so blank input has to be caught by the caller. A poll list may hold
 * nulls, as in [1, null, 3], while goodsOptions and subjective may not.
 */
export const trendDocuments = {
  TRENDS_LIST: graphql(
    `
      query ($userId: ID!, $page: Int!, $size: Int!, $status: String) {
        listTrends(userId: $userId, page: $page, size: $size, status: $status) {
          ...TrendParts
        }
      }
    `,
    [trendParts],
  ),
  TREND_DETAIL: graphql(
    `
      query ($userId: ID!, $trendId: Int!) {
        detailTrend(userId: $userId, trendId: $trendId) {
          ...TrendParts
        }
      }
    `,
    [trendParts],
  ),
  TREND_TRIALS: graphql(
    `
      query ($userId: ID!) {
        listTrendTrials(userId: $userId) {
          id
          trendId
          status
          contentType
          header {
            brandName
          }
          body {
            goods {
              ...TrendGoodsParts
            }
          }
          footer {
            content
            messages
          }
          goodsOption
          invoiceNo
          reviewTime
          showTime
          reviews
          url
        }
      }
    `,
    [trendGoods],
  ),
  TREND_BLOCKED_TRIAL: graphql(`
    query ($userId: ID!, $trendId: Int!) {
      blockedTrial(userId: $userId, trendId: $trendId)
    }
  `),
  APPLY_TREND_TRIAL: graphql(`
    mutation (
      $userId: ID!
      $trendId: Int!
      $deliveryName: String!
      $deliveryPhone: String!
      $deliveryPostNo: String
      $deliveryAddress: String!
      $comment: String!
      $goodsOptions: [String!]
      $subjective: [String!]
      $poll: [Int]
    ) {
      applyTrendTrial(
        userId: $userId
        req: {
          trendId: $trendId
          deliveryName: $deliveryName
          deliveryPhone: $deliveryPhone
          deliveryPostNo: $deliveryPostNo
          deliveryAddress: $deliveryAddress
          comment: $comment
          goodsOptions: $goodsOptions
          subjective: $subjective
          poll: $poll
        }
      ) {
        code
      }
    }
  `),
  LIKE_TREND: graphql(`
    mutation ($userId: ID!, $trendId: Int!, $liked: Boolean!) {
      likeTrend(userId: $userId, trendId: $trendId, liked: $liked)
    }
  `),
};
