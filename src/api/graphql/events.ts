import { soon } from './soon';

export const getMetaEvents = () => soon();
export const getCoupons = () => soon();
export const listScheduledEvent = () => soon();
export const applyDailyCheckEvent = () => soon();
export const applyDailyGoodsEvent = (eventId: number, selectedGoods: string[]) =>
  soon(eventId, selectedGoods);
export const applyEventCoupon = (eventId: number, partnerUserId: string) => soon(eventId, partnerUserId);
export const checkEventCoupon = (eventMetaId: number) => soon(eventMetaId);
export const getOpenTimeEvent = () => soon();
export const getOpenAndNextTimeEvent = () => soon();
export const joinTimeEvent = (eventId: number, eventSub: number) => soon(eventId, eventSub);
export const listTimeEventHistory = () => soon();
export const applyUserSubscribe = (eventKey: string, nextMonthFlag?: boolean) =>
  soon(eventKey, nextMonthFlag);
export const getSeasonEvents = (flag = true) => soon(flag);
export const getUserSeasonEvents = () => soon();
export const actionSeasonEvents = (actions: number[]) => soon(actions);
export const getQuestCurrent = () => soon();
export const applyQuestAction = (actions: number[], param: number) => soon(actions, param);
export const userAchievements = () => soon();
