import { soon } from './soon';

export const listSkinMatchHistory = (limit: number) => soon(limit);
export const detailSkinMatchHistory = (id: number) => soon(id);
export const saveSkinMatch = (req: object) => soon(req);
export const saveSkinType = (skinType: number) => soon(skinType);
export const listPersonalColorHistory = (limit: number) => soon(limit);
export const getPersonalColor = (id?: number) => soon(id);
export const savePersonalColor = (result: {
  colorCode: string;
  colorIndex: number;
  colorCate: number;
  matchResult: string;
}) => soon(result);
export const personalColorMeta = () => soon();
export const updateUserPersonalColor = (colorCate: number) => soon(colorCate);
export const saveGoodsMatch = (shopId: number, goodsNo: number, skinType?: number, param?: string) =>
  soon(shopId, goodsNo, skinType, param);
export const listGoodsMatchHistory = (goodsCate: number, offset: number, limit: number) =>
  soon(goodsCate, offset, limit);
export const detailGoodsMatchHistory = (id: number) => soon(id);
export const removeMatching = (matching: 'skin' | 'personal_color' | 'face', ids: number[]) =>
  soon(matching, ids);
