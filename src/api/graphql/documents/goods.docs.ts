/*
 * Holds the documents for a product: its details, related products, videos and ingredients, and
 * the lists of viewed products and popular brands. A product is named by `shopId` and `goodsNo`
 * together. Both are `Int`, which, unlike `ID`, doesn't accept text, so a caller that has them as
 * text must convert them first. The selections are written out in place, without fragments: a
 * field that several screens need has to be added to each document.
 */
import { graphql } from '../document';

/**
 * `GOODS_DETAIL_LITE` asks the same field as `GOODS_DETAIL` with the same variables, but its
 * answer has no options, ranks or efficacy; the result type shows which of them was sent.
 * `GOODS_INGREDIENTS` reads three fields in one request, and `goodsClinical` among them is a plain
 * value without a selection. `GOODS_SUGGEST_ALL` requires `option`, while category and brand may
 * be left out. The two mutations for useful videos take identical variables, so undoing a mark
 * needs exactly what setting it did.
 */
export const goodsDocuments = {
  GOODS_DETAIL: graphql(`
    query ($userId: ID!, $shopId: Int!, $goodsNo: Int!) {
      goodsDetail(userId: $userId, shopId: $shopId, goodsNo: $goodsNo) {
        detail {
          info {
            goodsNm
            goodsBrand
            goodsBrandId
            goodsCate
            goodsCateId
            goodsDesc
            goodsImg
            goodsNote
            goodsAmt
            flags
            reviews
            rCnt
            endYn
            saleYn
            useYn
          }
          options {
            chasu
            colorNm
            useYn
            personalColor
            rgbCd
            colorImg
            goodsChasuImg
          }
          ranks {
            chasu
            rank
            cateNm
          }
        }
        likes
        efficacy
      }
    }
  `),
  GOODS_DETAIL_LITE: graphql(`
    query ($userId: ID!, $shopId: Int!, $goodsNo: Int!) {
      goodsDetail(userId: $userId, shopId: $shopId, goodsNo: $goodsNo) {
        detail {
          info {
            goodsNm
            goodsBrand
            goodsCate
          }
        }
        likes
      }
    }
  `),
  GOODS_SUGGEST_ALL: graphql(`
    query (
      $userId: ID!
      $shopId: Int!
      $goodsNo: Int!
      $option: Int!
      $cateId: Int
      $cateName: String
      $brand: String
    ) {
      suggestRelatedGoods(
        userId: $userId
        req: {
          shopId: $shopId
          goodsNo: $goodsNo
          option: $option
          cateId: $cateId
          cateName: $cateName
          brand: $brand
        }
      ) {
        shopId
        goodsNo
        chasu
        goodsNm
        goodsBrand
        goodsCate
        colorNm
        colorImg
        goodsChasuImg
        rgbCd
        personalColor
        endYn
      }
    }
  `),
  GOODS_VIDEOS: graphql(`
    query ($userId: ID!, $shopId: Int!, $goodsNo: Int!, $option: Int!, $offset: Int!, $limit: Int!) {
      goodsVideos(
        userId: $userId
        shopId: $shopId
        goodsNo: $goodsNo
        option: $option
        offset: $offset
        limit: $limit
      ) {
        chasu
        sec
        memNm
        usefulCnt
        usefulMe
        likeMe
        video {
          memId
          movId
          movNm
          movUrl
          likes
        }
      }
    }
  `),
  GOODS_INGREDIENTS: graphql(`
    query ($shopId: Int!, $goodsNo: Int!) {
      goodsIngredients(shopId: $shopId, goodsNo: $goodsNo) {
        ingredNm
        efficacyCd
        tag
      }
      goodsWarnIngredients(shopId: $shopId, goodsNo: $goodsNo) {
        cateId
        ingredient {
          ingredNm
        }
      }
      goodsClinical(shopId: $shopId, goodsNo: $goodsNo)
    }
  `),
  GOODS_HISTORY: graphql(`
    query ($userId: ID!, $offset: Int!, $limit: Int!) {
      goodsHistoryInfos(userId: $userId, offset: $offset, limit: $limit) {
        shopId
        goodsNo
        goodsNm
        goodsBrand
        goodsBrandId
      }
    }
  `),
  ADD_USEFUL_GOODS_VIDEO: graphql(`
    mutation ($userId: ID!, $memId: Int!, $movId: Int!, $option: Int!, $shopId: Int!, $goodsNo: Int!) {
      addUsefulGoodsVideo(
        userId: $userId
        req: { memId: $memId, movId: $movId, option: $option, shopId: $shopId, goodsNo: $goodsNo }
      )
    }
  `),
  DEL_USEFUL_GOODS_VIDEO: graphql(`
    mutation ($userId: ID!, $memId: Int!, $movId: Int!, $option: Int!, $shopId: Int!, $goodsNo: Int!) {
      delUsefulGoodsVideo(
        userId: $userId
        req: { memId: $memId, movId: $movId, option: $option, shopId: $shopId, goodsNo: $goodsNo }
      )
    }
  `),
  POPULAR_GOODS_BRANDS: graphql(`
    query ($limit: Int!) {
      listPopGoodsBrand(limit: $limit) {
        id
        brandNm
        brandImg
      }
    }
  `),
  NEW_USER_SUGGEST: graphql(`
    query ($productKeys: [Int!]!) {
      newUserSuggest(productKeys: $productKeys) {
        shopId
        goodsNo
        chasu
        goodsNm
        goodsBrand
        goodsBrandId
        goodsChasuImg
        colorNm
      }
    }
  `),
};
