/*
 * Adds and removes likes, clears red dots, records views, and keeps the folders of liked
 * cosmetics. The folder functions that name a content type send the constant `content`, so they
 * stay with cosmetics. `addToGoodsLikeFolder` instead joins three numbers into one text: 3, 120
 * and 1 give `3_120_1`.
 */
import { getUserId } from '@/store/session';
import type { LikeKind } from '../endpoints/shapes';
import { done, unwrap } from './answer';
import { mutateOnce, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

/** The folders below hold the cosmetics that the user likes. */
const content = 'goods';

/**
 * The parameter `content` hides the constant of the same name, so here the caller decides what
 * kind of thing is liked.
 */
export const globalAddLike = (content: string, parent: string, id: number) =>
  done(mutateWrapper(documents.ADD_LIKE_MUTATION, { content, parent, id }));

export const globalDelLike = (content: string, parent: string, id: number) =>
  done(mutateWrapper(documents.DEL_LIKE_MUTATION, { content, parent, id }));

export const countLikes = (kind: LikeKind, userId: number | string) =>
  unwrap(queryWrapper(documents.COUNT_LIKES, { kind, userId }), 'countLikes');

/**
 * The name is sent as the variable `content`, again not the constant above.
 */
export const globalOffRedDot = (name: string) =>
  done(mutateWrapper(documents.OFF_RED_DOT, { content: name }, `red dot ${name}`));

export const recordContentViewItems = (
  content: 'user_product' | 'user_video',
  eventType: 'click' | 'like',
  items: string[],
) => done(mutateWrapper(documents.EVENT_VIEW_RECORD, { content, eventType, items }));

/**
 * The default is worked out at each call, so it follows a change of user; another person's id may
 * be passed to read their folders.
 */
export const listGoodsLikeFolder = (userId = getUserId()) =>
  unwrap(queryWrapper(documents.LIST_LIKE_FOLDER, { content, userId }), 'listFolder');

/** This and the next two: above 0 when done. */
export const createGoodsLikeFolder = (name: string, form: string) =>
  unwrap(
    // Who opens the form again has seen whether the folder is there.
    mutateOnce(documents.CREATE_LIKE_FOLDER, { content, name }, `folder ${name} of ${form}`),
    'createFolder',
  );

export const deleteGoodsLikeFolder = (folder: number) =>
  unwrap(mutateOnce(documents.DELETE_LIKE_FOLDER, { content, folder }), 'deleteFolder');

/**
 * The third argument holds the folder but not the new name, so two renamings of folder 4 share
 * `name of folder 4`.
 */
export const renameGoodsLikeFolder = (folder: number, name: string) =>
  unwrap(
    mutateWrapper(documents.RENAME_LIKE_FOLDER, { content, folder, name }, `name of folder ${folder}`),
    'renameFolder',
  );

/**
 * Each new order goes out under the same third argument, whatever the list holds.
 */
export const updateGoodsLikeFolderOrders = (orders: number[]) =>
  done(mutateWrapper(documents.UPDATE_LIKE_FOLDER_ORDERS, { content, orders }, 'order of folders'));

/** A number when the cosmetic was moved. */
export const addToGoodsLikeFolder = (shopId: number, goodsNo: number, chasu: number, folder: number) =>
  unwrap(
    mutateWrapper(documents.GOODS_MOVE_LIKE_FOLDER, { contentId: `${shopId}_${goodsNo}_${chasu}`, folder }),
    'goodsMoveFolder',
  );
