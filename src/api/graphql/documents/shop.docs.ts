/*
 * Serves the shop: its landing content and deal sections, product details, links between shop
 * products and catalogue goods, match coupons, points and review status. Shop products are
 * addressed by an integer productNo, and some queries start from a string goodsKey instead, so the
 * two can't be exchanged. Deal sections and coupons come through shared fragments, which gives
 * their several entry points equal shapes. GraphQL's Int is a signed 32-bit number, so a productNo
 * above 2147483647 would be refused.
 */
import { graphql } from '../document';

/**
 * SHOP_HOME spreads this for current, next and past, so a section keeps its shape as it moves from
 * one group to another. SHOP_PAST_SECTIONS has a selection of its own without videos, and code
 * that takes sections from both must cope with that field missing.
 */
const dealSection = graphql(`
  fragment DealSectionParts on DealSection {
    section
    content
    videos
    begin
    end
    title
    image
  }
`);

/**
 * Three queries return this shape and differ in how they find coupons: by goodsKey, by user with
 * an optional count, or by a list of productNos. The coupons wrapper is part of the fragment, so
 * callers read the entries one level below the root field.
 */
const matchCoupons = graphql(`
  fragment MatchCouponParts on MatchCoupons {
    coupons {
      id
      productNo
      couponNos
      info
      pubCount
      pubLimit
      myCoupon
    }
  }
`);

/**
 * A [Int!]! list such as productNos may be empty but can't be null or contain null: [] and [5, 7]
 * pass, [5, null] fails. SHOP_PRODUCT_GOODS goes from product numbers to goods ids, and
 * SHOP_GOODS_PRODUCTS starts from a goodsKey. The name reviews changes shape: in
 * SHOP_PRODUCT_DETAIL the top one holds review objects, while the one inside goods and the one in
 * SHOP_REVIEW_STATUS are leaf values. SHOP_REQUEST_MATCH_COUPON takes a single couponNo with its
 * productNo and score. In SHOP_POINT_HISTORY, reason is required, so a caller can't leave it out
 * to skip the filter.
 */
export const shopDocuments = {
  SHOP_ROOT: graphql(`
    query ($userId: ID!) {
      shopRoot(userId: $userId) {
        meta {
          open
          url
        }
        contents {
          id
          dtype
          data
          sequence
        }
      }
    }
  `),
  SHOP_HOME: graphql(
    `
      query {
        shopHome {
          section
          current {
            ...DealSectionParts
          }
          next {
            ...DealSectionParts
          }
          past {
            ...DealSectionParts
          }
        }
      }
    `,
    [dealSection],
  ),
  SHOP_CONTENTS: graphql(`
    query ($kind: String!, $template: Int!) {
      shopContents(kind: $kind, template: $template) {
        content
      }
    }
  `),
  SHOP_PAST_SECTIONS: graphql(`
    query {
      shopPastSections {
        section
        content
        begin
        end
        title
        image
      }
    }
  `),
  SHOP_PRODUCT_DETAIL: graphql(`
    query ($userId: ID!, $productNo: Int!) {
      shopProductDetail(userId: $userId, productNo: $productNo) {
        goods {
          id
          shopId
          goodsNo
          goodsNm
          goodsCate
          flags
          reviews
          stat {
            totalReview
            pointAverage
          }
        }
        reviews {
          id
          shopId
          goodsNo
          chasu
          userId
          nickname
          userTag
          memId
          memImg
          memNm
          updateAt
          point
          text
          hashtags
          images
          video
          reviewer
          orderId
          likeMe
          likes
          colorNm
          rgbCd
          colorImg
        }
        brand {
          category
          id
          name
          engName
        }
        brandLike
      }
    }
  `),
  SHOP_PRODUCT_GOODS: graphql(`
    query ($productNos: [Int!]!) {
      shopProductGoods(productNos: $productNos) {
        productNo
        goodsId
      }
    }
  `),
  SHOP_GOODS_PRODUCTS: graphql(`
    query ($goodsKey: String!) {
      shopGoodsProducts(goodsKey: $goodsKey)
    }
  `),
  SHOP_PRODUCT_PAIRS: graphql(`
    query ($productNos: [Int!]!) {
      shopProduct2Products(productNos: $productNos) {
        productNo
        targetNo
      }
    }
  `),
  SHOP_GOODS_MATCH_COUPON: graphql(
    `
      query ($userId: ID!, $goodsKey: String!) {
        shopGoodsMatchCoupon(userId: $userId, goodsKey: $goodsKey) {
          ...MatchCouponParts
        }
      }
    `,
    [matchCoupons],
  ),
  SHOP_LIST_MATCH_COUPON: graphql(
    `
      query ($userId: ID!, $count: Int) {
        shopListMatchCoupon(userId: $userId, count: $count) {
          ...MatchCouponParts
        }
      }
    `,
    [matchCoupons],
  ),
  SHOP_PRODUCT_MATCH_COUPON: graphql(
    `
      query ($userId: ID!, $productNos: [Int!]!) {
        shopProductMatchCoupon(userId: $userId, productNos: $productNos) {
          ...MatchCouponParts
        }
      }
    `,
    [matchCoupons],
  ),
  SHOP_REQUEST_MATCH_COUPON: graphql(`
    mutation ($userId: ID!, $productNo: Int!, $couponNo: Int!, $score: Int!) {
      shopRequestMatchCoupon(userId: $userId, productNo: $productNo, couponNo: $couponNo, score: $score) {
        code
      }
    }
  `),
  SHOP_ENCORE_PRODUCT: graphql(`
    mutation ($userId: ID!, $productNo: Int!) {
      shopEncoreProduct(userId: $userId, productNo: $productNo)
    }
  `),
  SHOP_USER_POINTS: graphql(`
    query ($userId: ID!) {
      shopUserPoints(userId: $userId)
    }
  `),
  SHOP_POINT_HISTORY: graphql(`
    query ($userId: ID!, $offset: Int!, $limit: Int!, $reason: String!) {
      shopPointHistory(userId: $userId, offset: $offset, limit: $limit, reason: $reason) {
        createdAt
        point
        reason
        expireAt
      }
    }
  `),
  SHOP_EXCHANGE_POINT: graphql(`
    mutation ($userId: ID!, $amount: Int!) {
      shopExchangePoint(userId: $userId, amount: $amount)
    }
  `),
  SHOP_PRODUCT_POINTS: graphql(`
    query ($productNos: [Int!]!) {
      shopProductPoints(productNos: $productNos)
    }
  `),
  SHOP_REVIEW_STATUS: graphql(`
    query ($userId: ID!, $orderNo: String!, $productNo: Int!, $optionNo: Int!) {
      shopReviewStatus(userId: $userId, orderNo: $orderNo, productNo: $productNo, optionNo: $optionNo) {
        done
        goods {
          id
          shopId
          goodsNo
          goodsNm
        }
        reviews
      }
    }
  `),
  SHOP_LIST_REVIEW_STATUS: graphql(`
    query ($userId: ID!, $orderNos: [String!]!) {
      shopListReviewStatus(userId: $userId, orderNos: $orderNos) {
        __typename
      }
    }
  `),
  SHOP_ORDER_HISTORY: graphql(`
    query ($userId: ID!) {
      shopOrderHistory(userId: $userId) {
        __typename
      }
    }
  `),
  MY_SHOP: graphql(`
    query ($userId: ID!) {
      myShop(userId: $userId) {
        __typename
      }
    }
  `),
};
