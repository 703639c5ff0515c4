/*
 * Holds the GraphQL texts for one user's data: relations, phone contacts, invites, coupons,
 * profile and tags. Each operation is nameless and is found by its key in `userDocuments`, while
 * the answer comes under the names of the root fields inside the text. Request functions in
 * events.ts and follows.ts repeat such a root name as a string, for example 'getCoupons' beside
 * GET_COUPONS, so a root field renamed here has to be renamed there too. The types of variables
 * and results are derived from these texts, so adding or dropping a field also changes what
 * callers may read.
 */
import { graphql } from '../document';

/**
 * A variable marked `!` must be sent; the others may be left out, as events.ts does with `term`
 * and `category`. Several root fields in one text travel as one request, as in ALL_MY_QIV.
 * USER_PROFILE takes two ids: `source` serves `isFollowing` alone, and `userId` is the person
 * shown. Selections of the same root differ, so results can't be swapped: under `userTags`,
 * USER_PROFILE has `skinType` but no `version`, ALL_MY_QIV the reverse, and USER_COLLECTION adds
 * `skinTrouble`. USER_RELATION_CORE reads `userRelation`, whereas USER_RELATION reads
 * `getRelation`.
 */
export const userDocuments = {
  UPDATE_USER_NICKNAME: graphql(`
    mutation ($userId: ID!, $nickname: String!) {
      updateUserNickname(userId: $userId, nickname: $nickname)
    }
  `),
  UPDATE_USER_PUSH_TOKEN: graphql(`
    mutation ($userId: ID!, $pushToken: String!) {
      updateUserPushToken(userId: $userId, pushToken: $pushToken)
    }
  `),
  USER_RELATION_CORE: graphql(`
    query ($userId: ID!) {
      userRelation(userId: $userId) {
        exp
        point
        following
        follower
      }
    }
  `),
  USER_RELATION: graphql(`
    query ($userId: ID!) {
      getRelation(userId: $userId) {
        exp
        point
        following
        follower
        feeds
        reviews
        note
        tags
        goods
        instagram
        tiktok
        facebook
        naver
        bg
        theme
        profile
      }
    }
  `),
  USER_REFRESHING: graphql(`
    query ($userId: ID!) {
      userRefreshing(userId: $userId) {
        day
      }
    }
  `),
  USER_CHECKING: graphql(`
    query ($userId: ID!, $lastCheck: Int!) {
      notification(userId: $userId, lastCheck: $lastCheck)
      serverTime
      redDot(userId: $userId, lastCheck: $lastCheck)
    }
  `),
  FIND_USER_WITH_PHONE: graphql(`
    query ($userId: ID!, $phoneNumbers: [String!]!) {
      findUserWithPhone(userId: $userId, phoneNumbers: $phoneNumbers) {
        userId
        nick
        tel
        cate
        partner {
          memId
          memNm
          memImg
        }
        following
      }
    }
  `),
  GET_INVITER: graphql(`
    query ($userId: ID!) {
      getInviter(userId: $userId)
    }
  `),
  GET_INVITER_INFO: graphql(`
    query ($inviteCode: String!) {
      getInviterInfo(inviteCode: $inviteCode) {
        userId
        nick
      }
    }
  `),
  SET_INVITER: graphql(`
    mutation ($userId: ID!, $inviteCode: String) {
      setInviter(userId: $userId, inviteCode: $inviteCode) {
        code
        message
      }
    }
  `),
  GET_INVITE_STATUS: graphql(`
    query ($userId: ID!) {
      getInviteStatus(userId: $userId) {
        userId
        nick
      }
    }
  `),
  GET_COUPONS: graphql(`
    query ($userId: ID!, $term: String) {
      getCoupons(userId: $userId, term: $term) {
        id
        category
        term
        sequence
        metaId
        retryCount
      }
    }
  `),
  GET_META_EVENTS: graphql(`
    query ($category: String) {
      getMetaEvents(category: $category) {
        id
        category
        term
        condition
        content
        deliveryStart
        text
        retryBegin
        retryEnd
      }
    }
  `),
  USER_PROFILE: graphql(`
    query ($userId: ID!, $source: ID!) {
      isFollowing(source: $source, userId: $userId)
      profile(userId: $userId) {
        nick
        major
        partner {
          memId
          memNm
          memImg
        }
      }
      userTags(userId: $userId) {
        gender
        birthYy
        skinType
        skinMatch
        personalColor
        eyeShape
        savedProfile
      }
      completedAchievements(userId: $userId)
      getRelation(userId: $userId) {
        following
        follower
        bg
        theme
        instagram
        tiktok
        facebook
        naver
      }
      listGoodsPick(userId: $userId, limit: 10, filter: "preview") {
        id
        title
        goods {
          shopId
          goodsNo
          chasu
          goodsNm
          colorNm
          colorType
          colorImg
          goodsChasuImg
          rgbCd
          endYn
        }
      }
    }
  `),
  ALL_MY_QIV: graphql(`
    query ($userId: ID!) {
      myFeedsCount(userId: $userId)
      myReviewCount(userId: $userId)
      profile(userId: $userId) {
        nick
        major
        partner {
          memId
          memNm
          memImg
        }
      }
      userTags(userId: $userId) {
        version
        gender
        birthYy
        skinMatch
        personalColor
        eyeShape
        savedProfile
      }
      completedAchievements(userId: $userId)
      hasPersonalColor(userId: $userId)
      listFolder(userId: $userId, content: "goods") {
        folder
        seq
        icon
        name
        count
      }
      getRelation(userId: $userId) {
        point
        following
        follower
        feeds
        reviews
        bg
        theme
        instagram
        tiktok
        facebook
        naver
      }
    }
  `),
  REMOVE_MATCHING: graphql(`
    mutation ($userId: ID!, $matching: String!, $ids: [Int!]!) {
      removeMatching(userId: $userId, matching: $matching, ids: $ids)
    }
  `),
  USER_COLLECTION: graphql(`
    query ($userId: ID!) {
      userTags(userId: $userId) {
        version
        gender
        birthYy
        skinMatch
        personalColor
        eyeShape
        skinTrouble
        savedProfile
      }
    }
  `),
};
