import type { graphqlApi } from '@/api/graphql';
import type { GraphqlErrorResult } from '@/api/graphql/answer';

type Api = typeof graphqlApi;
export type Data<Request extends keyof Api> = Exclude<
  Awaited<ReturnType<Api[Request]>>,
  GraphqlErrorResult | null | undefined
>;

/** What has to be done for a quest, and how far a person has come. */
export type Quest = NonNullable<Data<'getQuestCurrent'>['questItemCurrent']>;
export type QuestProgress = NonNullable<Data<'getQuestCurrent'>['questUserCurrent']>;

export type SeasonEvent = NonNullable<Data<'getSeasonEvents'>['seasonEventsDefines']>;
export type SeasonProgress = NonNullable<Data<'getSeasonEvents'>['userSeasonEvents']>;

/** An event of a month. */
export type MetaEvent = Data<'getMetaEvents'>[number];
export type ScheduledEvent = Data<'listScheduledEvent'>['listScheduleEvents'][number];
/** One day on which a person took part in a daily event, with what they chose where there was a choice. */
export type DailyEntry = Data<'listScheduledEvent'>['dailyCheckUsers'][number] &
  Partial<Data<'listScheduledEvent'>['dailyGoodsUsers'][number]>;
