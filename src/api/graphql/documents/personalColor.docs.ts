/*
 * Fetches the settings of the personal colour test, stores a user's outcome and reads it back.
 * Storing and reading return the colour description through one fragment, so both can feed the
 * same result view.
 */
import { graphql } from '../document';

/**
 * Spread under personalColorCode in both the mutation and the query; a change here alters both
 * answers.
 */
const colorCode = graphql(`
  fragment ColorCodeParts on PersonalColorCode {
    colorCode
    colorIndex
    name
    colors
    colorDesc
    colorRecommendation
    colorContent
    colorItem
  }
`);

/**
 * PERSONAL_COLOR is a mutation despite its plain name. Its matchResult is a String, so structured
 * data must be serialised first. GET_PERSONAL_COLOR returns matchResult, which the mutation
 * doesn't, and its id may be omitted.
 */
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
  PERSONAL_COLOR: graphql(
    `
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
            ...ColorCodeParts
          }
          allCount
        }
      }
    `,
    [colorCode],
  ),
  GET_PERSONAL_COLOR: graphql(
    `
      query ($userId: ID!, $id: Int, $lang: String) {
        getPersonalColor(lang: $lang, userId: $userId, id: $id) {
          personalColorCode {
            ...ColorCodeParts
          }
          matchResult
          allCount
        }
      }
    `,
    [colorCode],
  ),
  UPDATE_USER_PERSONAL_COLOR: graphql(`
    mutation ($userId: ID!, $colorCate: Int!) {
      updateUserPersonalColor(userId: $userId, colorCate: $colorCate)
    }
  `),
};
