import { soon } from './soon';

export const loadHomeAll = () => soon();
export const loadHomeContent = (kind: string) => soon(kind);
export const loadHomeGoods = (kind: 'like' | 'click') => soon(kind);
export const loadHomeUserGoods = () => soon();
export const videoDetail = (
  bcId: number,
  movId: number,
  userId: number | string,
  ditc: number | string = '',
  ditcCd1: number | string = '',
  ditcCd2: number | string = '',
) => soon(bcId, movId, userId, ditc, ditcCd1, ditcCd2);
