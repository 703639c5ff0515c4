/*
 * Records likes, red dots and event views for a user, and reads back like counts and red dots; no
 * field here has a selection set, so each result must be a leaf value.
 */
import { graphql } from '../document';

/**
 * Adding and deleting a like take the same four variables, so a toggle can swap documents. For
 * items, an empty list passes but null, or a null entry, is rejected.
 */
export const likeDocuments = {
  ADD_LIKE_MUTATION: graphql(`
    mutation ($userId: ID!, $content: String!, $parent: String!, $id: Int!) {
      addLike(userId: $userId, content: $content, parent: $parent, id: $id)
    }
  `),
  DEL_LIKE_MUTATION: graphql(`
    mutation ($userId: ID!, $content: String!, $parent: String!, $id: Int!) {
      delLike(userId: $userId, content: $content, parent: $parent, id: $id)
    }
  `),
  COUNT_LIKES: graphql(`
    query ($userId: ID!, $kind: String!) {
      countLikes(userId: $userId, kind: $kind)
    }
  `),
  GET_RED_DOT: graphql(`
    query ($userId: ID!) {
      getRedDot(userId: $userId)
    }
  `),
  OFF_RED_DOT: graphql(`
    mutation ($userId: ID!, $content: String!) {
      offRedDot(userId: $userId, content: $content)
    }
  `),
  EVENT_VIEW_RECORD: graphql(`
    mutation ($userId: ID!, $content: String!, $eventType: String!, $items: [String!]!) {
      eventContentView(userId: $userId, content: $content, eventType: $eventType, items: $items)
    }
  `),
};
