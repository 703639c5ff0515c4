import { soon } from './soon';

export const shopRoot = () => soon();
export const shopHome = () => soon();
export const shopContents = (kind: string, template: number) => soon(kind, template);
export const shopPastSections = () => soon();
export const shopProductDetail = (productNo: number) => soon(productNo);
export const shopProductGoods = (productNos: number[]) => soon(productNos);
export const shopGoodsProducts = (goodsKey: string) => soon(goodsKey);
export const shopProduct2Products = (productNos: number[]) => soon(productNos);
export const shopGoodsMatchCoupon = (goodsKey: string) => soon(goodsKey);
export const shopListMatchCoupon = (count?: number) => soon(count);
export const shopProductMatchCoupon = (productNos: number[]) => soon(productNos);
export const shopRequestMatchCoupon = (productNo: number, couponNo: number, score: number) =>
  soon(productNo, couponNo, score);
export const shopEncoreProduct = (productNo: number) => soon(productNo);
export const shopUserPoints = () => soon();
export const shopPointHistory = (offset: number, limit: number, reason: 'ADD' | 'SUB') =>
  soon(offset, limit, reason);
export const shopExchangePoint = (amount: number) => soon(amount);
export const shopProductPoints = (productNos: number[]) => soon(productNos);
export const shopReviewStatus = (orderNo: string, productNo: number, optionNo: number) =>
  soon(orderNo, productNo, optionNo);
export const shopListReviewStatus = (orderNos: string[]) => soon(orderNos);
export const shopOrderHistory = () => soon();
export const myShop = () => soon();
