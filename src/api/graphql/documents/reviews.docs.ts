/*
 * Covers product reviews from reading to writing: statistics, paged lists, counts, creating,
 * changing and removing a review, likes and questionnaire answers. Lists that show whole reviews
 * spread one fragment, so their rows can be handled by the same code, while the media list picks
 * just six fields. Several list queries take flat variables and pack them into a req object inside
 * the query text, so callers pass plain values. An optional variable that is left out, such as
 * chasu, is then absent from req rather than sent as null.
 */
import { graphql } from '../document';

/** The review record that every review list of the app reads. */
const reviewDetails = graphql(`
  fragment reviewDetails on UserReview {
    id
    shopId
    goodsNo
    chasu
    userId
    nickname
    userTag
    point
    scores
    comment
    text
    thumbnails
    images
    video
    skinType
    hashtags
    orderId
    trendId
    likes
    likeCount
    likeMe
    updateAt
    reviewer
    memId
    memNm
    memImg
    agree
    useYn
  }
`);

/**
 * USER_REVIEW_DETAIL uses the same review field as USER_REVIEW_LIST, with an id and a fixed page 1
 * and limit 1, so its answer has the list's shape. The two filter variables aren't
 * interchangeable: USER_REVIEW_LIST takes a String, USER_REVIEW_FILTER_LIST a ReviewFilter object.
 * PRE_REVIEW, END_REVIEW and UPDATE_REVIEW share the NewReviewReq type, but id is required only
 * for the update. The like mutations take the same variables as those in likeDocuments yet call
 * other root fields, so choosing the wrong pair raises no variable error. REVIEW_GET_QUESTION
 * needs a category; shopId and goodsNo are optional.
 */
export const reviewDocuments = {
  REVIEW_META: graphql(`
    query ($userId: ID!, $shopId: Int!, $goodsNo: Int!) {
      reviewMeta(userId: $userId, shopId: $shopId, goodsNo: $goodsNo) {
        context
        scoreName
        myOptions
        myQuestions
        stats {
          totalReview
          totalImage
          pointAverage
          highScoreRate
          scoreRate
          optionCounts
        }
      }
    }
  `),
  USER_REVIEW_SHARED_LIST: graphql(
    `
      query ($req: UserReviewReq!, $cateIds: [Int!]) {
        reviewShared(req: $req, cateIds: $cateIds) {
          ...reviewDetails
          brandNm
        }
      }
    `,
    [reviewDetails],
  ),
  USER_REVIEW_LIST: graphql(
    `
      query (
        $userId: ID!
        $shopId: Int!
        $goodsNo: Int!
        $chasu: Int
        $page: Int!
        $limit: Int!
        $sort: String
        $filter: String
        $collection: UserInputCollection
      ) {
        review(
          req: {
            userId: $userId
            shopId: $shopId
            goodsNo: $goodsNo
            chasu: $chasu
            page: $page
            limit: $limit
            sort: $sort
            filter: $filter
            collection: $collection
          }
        ) {
          ...reviewDetails
        }
      }
    `,
    [reviewDetails],
  ),
  USER_REVIEW_FILTER_LIST: graphql(
    `
      query (
        $userId: ID!
        $shopId: Int!
        $goodsNo: Int!
        $chasu: Int
        $page: Int!
        $limit: Int!
        $sort: String
        $filter: ReviewFilter
      ) {
        reviewFilterList(
          req: {
            userId: $userId
            shopId: $shopId
            goodsNo: $goodsNo
            chasu: $chasu
            page: $page
            limit: $limit
            sort: $sort
            filter: $filter
          }
        ) {
          ...reviewDetails
        }
      }
    `,
    [reviewDetails],
  ),
  USER_REVIEW_LIST_MEDIA: graphql(`
    query (
      $userId: ID!
      $shopId: Int!
      $goodsNo: Int!
      $chasu: Int
      $page: Int!
      $limit: Int!
      $sort: String
    ) {
      reviewMedia(
        req: {
          userId: $userId
          shopId: $shopId
          goodsNo: $goodsNo
          chasu: $chasu
          page: $page
          limit: $limit
          sort: $sort
        }
      ) {
        id
        chasu
        userId
        text
        images
        video
      }
    }
  `),
  USER_REVIEW_DETAIL: graphql(
    `
      query ($userId: ID!, $shopId: Int!, $goodsNo: Int!, $id: Int!) {
        review(req: { id: $id, userId: $userId, shopId: $shopId, goodsNo: $goodsNo, page: 1, limit: 1 }) {
          ...reviewDetails
        }
      }
    `,
    [reviewDetails],
  ),
  PRE_REVIEW: graphql(`
    mutation ($req: NewReviewReq!) {
      preReview(req: $req)
    }
  `),
  END_REVIEW: graphql(`
    mutation ($req: NewReviewReq!, $id: Int, $done: Int, $shop: ShopReviewContext) {
      endReview(req: $req, id: $id, done: $done, shop: $shop)
    }
  `),
  FINISH_REVIEW_VIDEO: graphql(`
    mutation ($userId: ID!, $id: Int!) {
      finishReviewVideo(userId: $userId, id: $id)
    }
  `),
  UPDATE_REVIEW: graphql(`
    mutation ($req: NewReviewReq!, $id: Int!) {
      updateReview(req: $req, id: $id)
    }
  `),
  REMOVE_REVIEW: graphql(`
    mutation ($userId: ID!, $id: Int!) {
      removeReview(userId: $userId, id: $id)
    }
  `),
  MY_REVIEW_COUNT: graphql(`
    query ($userId: ID!) {
      myReviewCount(userId: $userId)
    }
  `),
  MY_REVIEW_LIST: graphql(
    `
      query ($userId: ID!, $page: Int!, $limit: Int!) {
        myReview(userId: $userId, page: $page, limit: $limit) {
          ...reviewDetails
        }
      }
    `,
    [reviewDetails],
  ),
  REVIEW_IMAGE_COUNT: graphql(`
    query ($shopId: Int!, $goodsNo: Int!) {
      reviewImageCount(shopId: $shopId, goodsNo: $goodsNo)
    }
  `),
  REVIEW_COUNT: graphql(`
    query ($shopId: Int!, $goodsNo: Int!, $chasu: Int) {
      reviewCount(shopId: $shopId, goodsNo: $goodsNo, chasu: $chasu)
    }
  `),
  REVIEW_ADD_LIKE_MUTATION: graphql(`
    mutation ($userId: ID!, $content: String!, $parent: String!, $id: Int!) {
      reviewAddLike(userId: $userId, content: $content, parent: $parent, id: $id)
    }
  `),
  REVIEW_DEL_LIKE_MUTATION: graphql(`
    mutation ($userId: ID!, $content: String!, $parent: String!, $id: Int!) {
      reviewDelLike(userId: $userId, content: $content, parent: $parent, id: $id)
    }
  `),
  REVIEW_GET_QUESTION: graphql(`
    query ($shopId: Int, $goodsNo: Int, $category: Int!) {
      reviewQuestions(shopId: $shopId, goodsNo: $goodsNo, category: $category) {
        id
        version
        category
        questionId
        questionType
        questionText
        context
        data
        answers
      }
    }
  `),
  REVIEW_SAVE_ANSWERS: graphql(`
    mutation ($userId: ID!, $req: ReviewAnswersReq!) {
      saveReviewAnswers(userId: $userId, req: $req)
    }
  `),
};
