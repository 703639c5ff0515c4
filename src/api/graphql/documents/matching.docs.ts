/*
 * Saves skin and product match results and reads them back as paged histories and single details.
 * The result and history fragments are shared between the saving, listing and detail operations,
 * so a record has one shape wherever it is read. A detail query returns the history row and the
 * result side by side, which is why it lists two fragments.
 */
import { graphql } from '../document';

/**
 * Used by both SAVE_GOODS_MATCH and DETAIL_GOODS_MATCH_HISTORY, so a new result and a reopened one
 * can go to the same screen code. usefulEfficacy holds a field of its own name, so the text sits
 * one level deeper. The image in suggest is chasuImg, not the goodsChasuImg of the goods views.
 */
export const GOODS_MATCH_RESULT_FRAGMENTS = graphql(`
  fragment ResultParts on GoodsMatchResult {
    id
    skinType
    totalScore
    totalSum
    goodsCateId
    extCate
    viewExtCate
    userEfficacy
    usefulEfficacy {
      usefulEfficacy
      usefulDesc
    }
    warnIngres {
      ingredId
      warnCateId
      warnType
      score
    }
    clinical
    scores {
      efficacy
      score
      tag
    }
    scoreValue {
      matching
      efficacy
      score
    }
    suggest {
      shopId
      goodsNo
      colorType
      goodsCateId
      goodsNm
      goodsBrand
      extCate
      chasu
      chasuImg
      colorImg
      rgbCd
    }
    message
  }
`);

/**
 * Shared by the list and the detail query, so a field dropped here disappears from both. It
 * carries no scores; those come with ResultParts in the detail query.
 */
export const GOODS_MATCH_HISTORY_FRAGMENTS = graphql(`
  fragment HistoryParts on GoodsMatchHistory {
    id
    version
    skinType
    status
    goodsCateId
    goodsId
    createdAt
    shopId
    goodsNo
    goodsNm
    goodsBrand
    goodsCate
    extCate
    reviews
    endYn
  }
`);

/**
 * Kept outside the map because two keys there point to this one document, and an edit reaches
 * both. GraphQL checks only that nextDate is a string, not its date format.
 */
const SAVE_SKIN_MATCH_ALARM = graphql(`
  mutation ($userId: ID!, $nextDate: String!) {
    saveSkinMatchAlarm(userId: $userId, nextDate: $nextDate)
  }
`);

/**
 * Read as content right after SAVE_SKIN_MATCH and as result in the detail query, so callers find
 * the same fields under two different names.
 */
const skinContent = graphql(`
  fragment SkinContentParts on SkinMatchContent {
    version
    skinType
    typeName
    typeMeans {
      name
      call
      mean
    }
    desc
    efficacy
    suggest
  }
`);

/**
 * Gives the list rows and the history half of the detail the same fields, answers included.
 */
const skinHistory = graphql(`
  fragment SkinHistoryParts on SkinMatchHistory {
    id
    skinType
    scores
    answers
    path
    createdAt
  }
`);

/**
 * The detail queries take id as Int!, while UPDATE_GOODS_MATCH_STATUS takes ID!. The number 12
 * fits both, but the string "12" is refused for Int, so keep the id a number. In SAVE_GOODS_MATCH,
 * skinType and param may be left out; the other four variables may not.
 */
export const matchingDocuments = {
  PERSONAL_COLOR_HISTORY: graphql(`
    query ($userId: ID!, $version: String!, $offset: Int!, $limit: Int!) {
      listPersonalColorHistory(userId: $userId, version: $version, offset: $offset, limit: $limit) {
        id
        version
        colorIndex
        colorCode
        result
        createdAt
      }
    }
  `),
  SAVE_SKIN_MATCH: graphql(
    `
      mutation ($userId: ID!, $req: SaveSkinReq!) {
        saveSkinMatch(userId: $userId, req: $req) {
          id
          version
          skinType
          content {
            ...SkinContentParts
          }
        }
      }
    `,
    [skinContent],
  ),
  SAVE_SKIN_TYPE: graphql(`
    mutation ($userId: ID!, $skinType: Int!) {
      saveSkinType(userId: $userId, skinType: $skinType)
    }
  `),
  SAVE_SKIN_MATH_ALARM: SAVE_SKIN_MATCH_ALARM,
  SKIN_MATCH_HISTORY: graphql(
    `
      query ($userId: ID!, $version: String!, $offset: Int!, $limit: Int!) {
        listSkinMatchHistory(userId: $userId, version: $version, offset: $offset, limit: $limit) {
          ...SkinHistoryParts
        }
      }
    `,
    [skinHistory],
  ),
  DETAIL_SKIN_MATCH_HISTORY: graphql(
    `
      query ($userId: ID!, $id: Int!) {
        detailSkinMatchHistory(userId: $userId, id: $id) {
          history {
            ...SkinHistoryParts
          }
          result {
            ...SkinContentParts
          }
        }
      }
    `,
    [skinContent, skinHistory],
  ),
  SAVE_GOODS_MATCH: graphql(
    `
      mutation (
        $userId: ID!
        $version: String!
        $shopId: Int!
        $goodsNo: Int!
        $skinType: Int
        $param: String
      ) {
        saveGoodsMatch(
          userId: $userId
          version: $version
          shopId: $shopId
          goodsNo: $goodsNo
          skinType: $skinType
          param: $param
        ) {
          ...ResultParts
        }
      }
    `,
    [GOODS_MATCH_RESULT_FRAGMENTS],
  ),
  GOODS_MATCH_HISTORY: graphql(
    `
      query ($userId: ID!, $version: String!, $goodsCate: Int, $offset: Int!, $limit: Int!) {
        listGoodsMatchHistory(
          userId: $userId
          version: $version
          goodsCate: $goodsCate
          offset: $offset
          limit: $limit
        ) {
          ...HistoryParts
        }
      }
    `,
    [GOODS_MATCH_HISTORY_FRAGMENTS],
  ),
  DETAIL_GOODS_MATCH_HISTORY: graphql(
    `
      query ($userId: ID!, $id: Int!) {
        detailGoodsMatchHistory(userId: $userId, id: $id) {
          history {
            ...HistoryParts
          }
          result {
            ...ResultParts
          }
        }
      }
    `,
    [GOODS_MATCH_HISTORY_FRAGMENTS, GOODS_MATCH_RESULT_FRAGMENTS],
  ),
  UPDATE_GOODS_MATCH_STATUS: graphql(`
    mutation ($userId: ID!, $id: ID!, $status: Int!) {
      updateGoodsMatchStatus(userId: $userId, id: $id, status: $status)
    }
  `),
  CAN_GOODS_MATCH: graphql(`
    query ($shopId: Int!, $goodsNo: Int!) {
      canGoodsMatch(shopId: $shopId, goodsNo: $goodsNo)
    }
  `),
  SAVE_SKIN_MATCH_ALARM,
};
