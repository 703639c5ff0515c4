/*
 * Collects lookups about the user, home video data, code categories, nickname and account actions,
 * and the video detail query. All but one of the operations are anonymous, and GraphQL accepts an
 * anonymous operation only when it is alone in its request, so they can't be joined into one
 * document as they stand.
 */
import { graphql } from '../document';

/**
 * POST_LOGIN_QUERY asks for two root fields in one round trip; a server may resolve query fields
 * in parallel, so neither can count on the other being done. GET_HOME_VIDEO_VAR returns the
 * segments of GET_HOME_VIDEO plus cateId and the user, and so needs a userId. GET_HOME_PREVIEW can
 * run without one. In VIDEO_DETAIL, args must be a list but may hold nulls: ["a", null] passes,
 * null alone doesn't.
 */
export const startUpDocuments = {
  FIND_USER_BY_NICKNAME: graphql(`
    query ($nickname: String!) {
      findUserByNickname(nickname: $nickname) {
        userId
        lang
      }
    }
  `),
  GET_USER_STATUS: graphql(`
    query ($userId: ID!) {
      userStatus(userId: $userId) {
        daily {
          open
          last
          days
          count
          tutorial
        }
        openTutorial
      }
    }
  `),
  GET_CODE_CATEGORIES: graphql(`
    query ($lang: String) {
      allCate(lang: $lang)
    }
  `),
  GET_HOME_VIDEO: graphql(`
    query {
      movieSegments {
        secCd
        memId
        movId
        movDesc
        segment
      }
    }
  `),
  POST_LOGIN_QUERY: graphql(`
    query ($userId: ID!) {
      fullRedDot(userId: $userId)
      getOrCreateRelation(userId: $userId) {
        exp
        point
        following
        follower
      }
    }
  `),
  GET_HOME_PREVIEW: graphql(`
    query ($userId: ID, $size: Int, $lang: String) {
      moviePreviews(userId: $userId, size: $size, lang: $lang) {
        cateId
        title
        movDesc
        model
      }
    }
  `),
  GET_HOME_VIDEO_VAR: graphql(`
    query HomeVideo($userId: ID!) {
      user(id: $userId) {
        id
        name
      }
      movieSegments {
        secCd
        memId
        movId
        cateId
        movDesc
        segment
      }
    }
  `),
  BLOCK_USER: graphql(`
    mutation ($userId: ID!, $blockId: ID!, $direction: Boolean!) {
      blockUser(userId: $userId, blockId: $blockId, direction: $direction)
    }
  `),
  UN_AUTH_PHONE: graphql(`
    mutation ($userId: ID!) {
      unAuthPhone(userId: $userId)
    }
  `),
  GEN_NICKNAME: graphql(`
    query ($hint: String) {
      genNickname(hint: $hint)
    }
  `),
  VIDEO_DETAIL: graphql(`
    query ($userId: ID!, $bcId: Int!, $movId: Int!, $args: [String]!) {
      video(req: { userId: $userId, bcId: $bcId, movId: $movId, args: $args }) {
        result
        seclist {
          sec
          sepCd
        }
        video {
          title
          url
          tag
          img
          nm
          movCnt
          me
          youcnt
        }
        goodslist {
          shopId
          goodsNo
          goodsName
          goodsAmt
          goodsBrand
          me
          sec
          OPTION_NM
        }
        movlist {
          memId
          movId
          movName
          movUrl
          movCnt
          me
          memNm
          youtubeCnt
        }
        commlist {
          comm
        }
      }
    }
  `),
};
