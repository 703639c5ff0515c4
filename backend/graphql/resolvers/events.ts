/** No event, quest or season runs in the sample world yet: the app asks for them at every start. */
const nothing = () => null;
const none = () => [];

export const eventResolvers = {
  listScheduleEvents: none,
  dailyCheckEventId: nothing,
  dailyCheckUsers: none,
  dailyGoodsEventId: nothing,
  dailyGoodsUsers: none,
  questItemCurrent: nothing,
  questUserCurrent: nothing,
  seasonEventsDefines: nothing,
  userSeasonEvents: nothing,
  userStatus: () => ({ daily: null, openTutorial: 0 }),
};
