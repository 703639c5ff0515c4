import { soon } from './soon';

type Whole = number | string;

export const listUserReview = (
  shopId: Whole,
  goodsNo: Whole,
  chasu: Whole,
  page: Whole,
  limit: Whole,
  sort = 'new',
  filter?: string,
  collection?: object,
  userId?: number,
) => soon(shopId, goodsNo, chasu, page, limit, sort, filter, collection, userId);
export const listUserReviewDigest = (shopId: Whole, goodsNo: Whole, chasu: Whole, limit = 5) =>
  soon(shopId, goodsNo, chasu, limit);
export const listUserReviewFilter = (
  shopId: Whole,
  goodsNo: Whole,
  chasu: Whole,
  page: Whole,
  limit: Whole,
  sort = 'new',
  filter?: object,
  userId?: number,
) => soon(shopId, goodsNo, chasu, page, limit, sort, filter, userId);
export const listUserReviewMedia = (
  shopId: number,
  goodsNo: number,
  page: number,
  limit: number,
  sort = 'best',
) => soon(shopId, goodsNo, page, limit, sort);
export const listSharedReview = (cateIds: number[], page: Whole, limit: Whole, sort = 'new') =>
  soon(cateIds, page, limit, sort);
export const userReviewDetail = (shopId: number, goodsNo: number, id: number) => soon(shopId, goodsNo, id);
export const getReviewMeta = (shopId: number, goodsNo: number) => soon(shopId, goodsNo);
export const getReviewQuestions = (shopId: number, goodsNo: number, category: number) =>
  soon(shopId, goodsNo, category);
export const countMyReview = (userId?: number) => soon(userId);
export const preReview = (request: object) => soon(request);
export const endReview = (request: object, id: number, done: number, shop?: object) =>
  soon(request, id, done, shop);
export const saveReview = (request: object, shop?: object) => soon(request, shop);
export const updateReview = (request: object, id: number) => soon(request, id);
export const removeReview = (id: number) => soon(id);
export const finishReviewVideo = (id: number) => soon(id);
export const reviewAddLike = (content: string, parent: string, id: number) => soon(content, parent, id);
export const reviewDelLike = (content: string, parent: string, id: number) => soon(content, parent, id);
export const saveReviewAnswers = (req: {
  shopId: number;
  goodsNo: number;
  chasu: number;
  category: number;
  answers: { q: number; a: number[] }[];
}) => soon(req);
