import { graphql } from '../document';

export const personalColorDocuments = {
  PERSONAL_COLOR_META: graphql(`
    query {
      personalColorMeta {
        stages
        colorStepOffset
        numColorStep
        stageSelectScore
        ssGoodBadScore
        fwGoodBadScore
        seasonGoodBad
        finalScore
        finalColor
        colorCate
      }
    }
  `),
  PERSONAL_COLOR: graphql(`
    mutation ($userId: ID!, $lang: String, $colorCode: String!, $colorIndex: Int!, $matchResult: String!) {
      personalColor(
        lang: $lang
        userId: $userId
        colorCode: $colorCode
        colorIndex: $colorIndex
        matchResult: $matchResult
      ) {
        colorCode
        personalColorCode {
          colorCode
          colorIndex
          name
          colors
          colorDesc
          colorRecommendation
          colorContent
          colorItem
        }
        allCount
      }
    }
  `),
  GET_PERSONAL_COLOR: graphql(`
    query ($userId: ID!, $id: Int, $lang: String) {
      getPersonalColor(lang: $lang, userId: $userId, id: $id) {
        personalColorCode {
          colorCode
          colorIndex
          name
          colors
          colorDesc
          colorRecommendation
          colorContent
          colorItem
        }
        matchResult
        allCount
      }
    }
  `),
  UPDATE_USER_PERSONAL_COLOR: graphql(`
    mutation ($userId: ID!, $colorCate: Int!) {
      updateUserPersonalColor(userId: $userId, colorCate: $colorCate)
    }
  `),
};
