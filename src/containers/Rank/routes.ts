import { PlainScreen, type Screens } from '@/components/screens';

export type RankTab = { Rank: object | undefined };

export const tab: Screens<RankTab> = { Rank: PlainScreen };
