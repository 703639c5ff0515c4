/*
 * Holds the documents for like folders, for following and blocking, and for a user's relation and
 * collection settings. `userId` is the one who asks and is filled in by the client wrappers; where
 * somebody else is concerned, that person is a separate `target`. The lists of people are read in
 * slices by `offset` and `limit`, both required.
 */
import { graphql } from '../document';

/**
 * Gives `LIST_FOLLOWING` and `LIST_FOLLOWER` the same row, so one component can show either.
 * `SUGGEST_FOLLOWINGS` spells out its own selection, which also has `profileNm`; a field added
 * here doesn't reach it.
 */
const followRow = graphql(`
  fragment FollowRowParts on FollowRow {
    user {
      userId
      nick
      major
      isFriend
    }
    partner {
      memId
      memNm
      memImg
    }
  }
`);

/**
 * `FOLLOW_USER` serves both ways through the required `direction`, so there is no second mutation
 * to keep in step. Folders are addressed by `content` and number together, except in
 * `GOODS_MOVE_LIKE_FOLDER`, which names the item by `contentId`. `UPDATE_USER_COLLECTION` passes
 * `req` through whole, so its fields are typed by the schema's `UserCollectionReq` and not listed
 * here.
 */
export const followDocuments = {
  LIST_LIKE_FOLDER: graphql(`
    query ($userId: ID!, $content: String!) {
      listFolder(userId: $userId, content: $content) {
        id
        folder
        icon
        name
        count
      }
    }
  `),
  CREATE_LIKE_FOLDER: graphql(`
    mutation ($userId: ID!, $content: String!, $name: String!) {
      createFolder(userId: $userId, content: $content, name: $name)
    }
  `),
  DELETE_LIKE_FOLDER: graphql(`
    mutation ($userId: ID!, $content: String!, $folder: Int!) {
      deleteFolder(userId: $userId, content: $content, folder: $folder)
    }
  `),
  RENAME_LIKE_FOLDER: graphql(`
    mutation ($userId: ID!, $content: String!, $folder: Int!, $name: String!) {
      renameFolder(userId: $userId, content: $content, folder: $folder, name: $name)
    }
  `),
  UPDATE_LIKE_FOLDER_ORDERS: graphql(`
    mutation ($userId: ID!, $content: String!, $orders: [Int!]!) {
      updateFolderOrder(userId: $userId, content: $content, orders: $orders)
    }
  `),
  GOODS_MOVE_LIKE_FOLDER: graphql(`
    mutation ($userId: ID!, $contentId: String!, $folder: Int!) {
      goodsMoveFolder(userId: $userId, contentId: $contentId, folder: $folder)
    }
  `),
  FOLLOW_USER: graphql(`
    mutation ($userId: ID!, $target: ID!, $direction: Boolean!) {
      followUser(userId: $userId, target: $target, direction: $direction)
    }
  `),
  UPDATE_USER_RELATION: graphql(`
    mutation ($userId: ID!, $field: String!, $param: String!) {
      updateUserRelation(userId: $userId, field: $field, param: $param)
    }
  `),
  UPDATE_USER_COLLECTION: graphql(`
    mutation ($userId: ID!, $req: UserCollectionReq) {
      updateUserCollection(userId: $userId, req: $req)
    }
  `),
  UPDATE_USER_COLLECTION_KEY: graphql(`
    mutation ($userId: ID!, $collectionKey: String!, $collectionValue: String!) {
      updateUserCollectionKey(
        userId: $userId
        collectionKey: $collectionKey
        collectionValue: $collectionValue
      )
    }
  `),
  LIST_FOLLOWING: graphql(
    `
      query ($userId: ID!, $target: ID!, $offset: Int!, $limit: Int!) {
        listFollowing(userId: $userId, target: $target, offset: $offset, limit: $limit) {
          ...FollowRowParts
        }
      }
    `,
    [followRow],
  ),
  LIST_FOLLOWER: graphql(
    `
      query ($userId: ID!, $target: ID!, $offset: Int!, $limit: Int!) {
        listFollower(userId: $userId, target: $target, offset: $offset, limit: $limit) {
          ...FollowRowParts
        }
      }
    `,
    [followRow],
  ),
  LIST_BLOCKING: graphql(`
    query ($userId: ID!, $offset: Int!, $limit: Int!) {
      listBlocking(userId: $userId, offset: $offset, limit: $limit) {
        userId
        nick
      }
    }
  `),
  SUGGEST_FOLLOWINGS: graphql(`
    query ($userId: ID!, $offset: Int!, $limit: Int!) {
      suggestFollowing(userId: $userId, offset: $offset, limit: $limit) {
        user {
          userId
          nick
          major
          profileNm
          isFriend
        }
        partner {
          memId
          memNm
          memImg
        }
      }
    }
  `),
};
