/*
 * Holds the GraphQL queries that fill the home tab, from one combined request to small ones for a
 * single section or card. Products are read through shared fragments, and a document that spreads
 * a fragment also passes its constant in the list after the query text, because a spread without
 * its definition is invalid GraphQL. Every query needs a non-null userId.
 */
import { graphql } from '../document';
import { HOME_GOODS_VIEW_FRAGMENTS } from './goodsViews';

/**
 * GoodsView is spread twice but listed once. A query that lists homeGoods relies on it to bring
 * GoodsView along, so HOME_GOODS and HOME_USER_GOODS don't name that fragment themselves.
 */
const homeGoods = graphql(
  `
    fragment HomeGoodsParts on HomeGoods {
      context
      model
      category
      parent {
        ...GoodsView
      }
      goods {
        ...GoodsView
        efficacy
        personalColor
        reviews
        star
      }
    }
  `,
  [HOME_GOODS_VIEW_FRAGMENTS],
);

/**
 * Stands on its own instead of spreading GoodsView: it leaves out goodsBrandId and goodsCateId and
 * adds efficacy, personalColor, reviews and star. A field added to GoodsView therefore doesn't
 * reach these cards.
 */
const cardGoods = graphql(`
  fragment CardGoods on GoodsOptionView {
    shopId
    goodsNo
    chasu
    goodsNm
    goodsBrand
    goodsCate
    goodsChasuImg
    colorNm
    colorImg
    rgbCd
    efficacy
    personalColor
    reviews
    star
  }
`);

/**
 * homeContents and homeGoods are each queried both with and without kind, so the schema must keep
 * that argument optional. HOME_ALL doesn't ask for homeGoods or homeUserGoods; those need requests
 * of their own.
 */
export const homeDocuments = {
  HOME_ALL: graphql(
    `
      query ($userId: ID!) {
        homeContents(userId: $userId) {
          categ
          title
          content
          sequence
        }
        homeVideo(userId: $userId) {
          context
          model
          category
          video {
            memId
            movId
            movUrl
            movNm
            duration
          }
          creator {
            memId
            memImg
            memNm
          }
          goods {
            ...GoodsView
          }
        }
        homeReview(userId: $userId) {
          goods {
            ...GoodsView
          }
          review {
            id
            note
            hashtags
            thumbnails
            video
          }
        }
        homeSkinMatchGoods(userId: $userId) {
          category
          goods {
            ...GoodsView
            efficacy
            personalColor
            reviews
            star
          }
        }
      }
    `,
    [HOME_GOODS_VIEW_FRAGMENTS],
  ),
  HOME_CONTENT: graphql(`
    query ($userId: ID!, $kind: String!) {
      homeContents(userId: $userId, kind: $kind) {
        categ
        title
        content
        sequence
      }
    }
  `),
  HOME_GOODS: graphql(
    `
      query ($userId: ID!, $kind: String!) {
        homeGoods(userId: $userId, kind: $kind) {
          ...HomeGoodsParts
        }
      }
    `,
    [homeGoods],
  ),
  HOME_USER_GOODS: graphql(
    `
      query ($userId: ID!) {
        homeUserGoods(userId: $userId) {
          ...HomeGoodsParts
        }
      }
    `,
    [homeGoods],
  ),
  매칭2번카드: graphql(
    `
      query ($userId: ID!) {
        homeUserGoods(userId: $userId) {
          goods {
            ...CardGoods
          }
        }
      }
    `,
    [cardGoods],
  ),
  매칭5번카드: graphql(
    `
      query ($userId: ID!) {
        homeGoods(userId: $userId) {
          context
          goods {
            ...CardGoods
          }
        }
      }
    `,
    [cardGoods],
  ),
  매칭8번카드: graphql(
    `
      query ($userId: ID!) {
        homeSkinMatchGoods(userId: $userId) {
          goods {
            ...CardGoods
          }
        }
      }
    `,
    [cardGoods],
  ),
};
