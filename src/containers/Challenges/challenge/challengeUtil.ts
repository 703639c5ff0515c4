/*
 * Fetches the settings files of challenges and quests, and answers questions that bring three
 * things together: the season's definition, a person's progress and the entry in the settings
 * file. Actions are matched between them by `actionId`.
 */
import dayjs from 'dayjs';
import { downloadJson } from '@/api/files';
import type { SeasonEvent, SeasonProgress } from '@/entities/mission/types';
import { serverTime, type DateInput } from '@/store/dates';
import { getRegisteredDate } from '@/store/session/newUser';
import { getChallengeClientMetaUri, getQuestClientMetaUri } from '@/store/urls/content';
import type { ChallengeClientMeta, ChallengeItem, QuestClientMeta } from './settings';

/**
 * An id of 0 or below gives `null` without a download.
 */
export const getClientMeta = async (challengeId: number) =>
  challengeId > 0 ? downloadJson<ChallengeClientMeta[]>(getChallengeClientMetaUri(challengeId)) : null;

export const getQuestClientMeta = async (questId: number | undefined) =>
  questId ? downloadJson<QuestClientMeta[]>(getQuestClientMetaUri(questId)) : [];

/**
 * Counts calendar days, not spans of 24 hours: from the 8th at 23:00 to an end on the 10th at
 * 09:00 it is 2. After the end day it is negative.
 */
const daysUntil = ({ end }: SeasonEvent, from: DateInput = serverTime()) =>
  dayjs(end).startOf('day').diff(dayjs(from).startOf('day'), 'day');

/**
 * Takes the field first and returns the getter for it, which gives `undefined` where the entry has
 * no such item.
 */
const ofItem =
  <Field extends keyof ChallengeItem>(field: Field) =>
  (entry: ChallengeClientMeta, actionId: number) =>
    entry.definition?.items?.find((item) => item.actionId === actionId)?.[field];

/**
 * The first of an action's `params` is the count to reach.
 */
const getProgressMax = (definition: SeasonEvent | undefined, actionId: number) =>
  definition?.actions.find((action) => action.actionId === actionId)?.params[0];

/** Questions about a season, a person's progress in it and its entry in the settings file. */
export const challengeUtil = {
  /** Whether the person registered too near the end to take part. */
  isLate(definition: SeasonEvent, entry: ChallengeClientMeta) {
    // Counted from the day of registration, not from today. With a limit of 3, registering 2 days
    // before the end is in time and 1 day before is late. A limit of 0 or none makes nobody late.
    const limit = entry.definition?.registerLimitDay;
    return limit ? daysUntil(definition, getRegisteredDate()) < limit - 1 : false;
  },
  isComplete: (progress: SeasonProgress, actionId: number) => progress.done?.includes(actionId) ?? false,
  getEndTime: ({ end }: SeasonEvent) => dayjs(end).endOf('day').format('YYYY-MM-DD HH:mm:ss.SSS'),
  isTodayDDay: (definition: SeasonEvent) => daysUntil(definition) === 0,
  getRemainDays: (definition: SeasonEvent) => daysUntil(definition),
  getIconUri: ofItem('iconUri'),
  getHomeTitle: ofItem('homeTitle'),
  getHomeSubTitle: ofItem('homeSubTitle'),
  getMissionName: ofItem('missionName'),
  getButtonName: ofItem('buttonTitle'),
  getHideProgress: ofItem('hideProgress'),
  getNavigationParams: ofItem('navigation'),
  getChallengeName: ({ name }: ChallengeClientMeta) => name,
  /** The action of the very first step, while there has been no other. */
  getOnlyOneProgressMissionId(progress?: SeasonProgress) {
    // Pending `[[7, 1]]` with nothing done gives 7; a count of 2, a second pending action or
    // anything done gives `undefined`.
    if (!progress || progress.done?.length || progress.pending.length !== 1) return undefined;
    const [actionId, count] = progress.pending[0]!;
    return count === 1 ? actionId : undefined;
  },
  // A done action reports its full count from the definition, whatever `pending` holds; one found
  // in neither list gives `undefined`, not 0.
  getProgressCurrent: (progress: SeasonProgress | undefined, definition: SeasonEvent, actionId: number) =>
    progress?.done?.includes(actionId)
      ? getProgressMax(definition, actionId)
      : progress?.pending.find(([id]) => id === actionId)?.[1],
  getProgressMax,
};
