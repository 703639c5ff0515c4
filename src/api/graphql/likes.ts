import { soon } from './soon';

export const globalAddLike = (content: string, parent: string, id: number) => soon(content, parent, id);
export const globalDelLike = (content: string, parent: string, id: number) => soon(content, parent, id);
export const countLikes = (kind: 'A' | 'B' | 'C' | 'D', userId: number | string) => soon(kind, userId);
export const globalOffRedDot = (name: string) => soon(name);
export const recordContentViewItems = (
  content: 'user_product' | 'user_video',
  eventType: 'click' | 'like',
  items: string[],
) => soon(content, eventType, items);
export const listGoodsLikeFolder = () => soon();
export const createGoodsLikeFolder = (name: string) => soon(name);
export const deleteGoodsLikeFolder = (folder: number) => soon(folder);
export const renameGoodsLikeFolder = (folder: number, name: string) => soon(folder, name);
export const updateGoodsLikeFolderOrders = (orders: number[]) => soon(orders);
export const addToGoodsLikeFolder = (shopId: number, goodsNo: number, chasu: number, folder: number) =>
  soon(shopId, goodsNo, chasu, folder);
