/*
 * Keeps the current quest and a person's progress in module variables, and reports actions that
 * count towards it. Each new progress record also goes to the store and is announced. An action is
 * matched by name and parameter against the quest, the ids still open are sent, and the reply
 * becomes the new progress. Likes and follows arrive through an observer that is registered when
 * the module loads.
 */
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { addEventObserver } from '@/store/buses/likes';
import { dispatchStore } from '@/store/rootStore';
import { announceChange } from './changes';
import type { Quest, QuestProgress } from './types';

/** Likes and follows that count for quests, whoever announces them. */
export const StickerActionEvents: readonly string[] = [
  'like_creator',
  'like_goods',
  'like_video',
  'following',
];
export const MissionActionEvents: readonly string[] = ['following'];

let quest: Quest | null = null;
let progress: QuestProgress | null = null;

export function storeCurrentUser(record: QuestProgress | null): void {
  progress = record;
  dispatchStore({ type: 'STORE_QUESTS_USER', data: record });
  announceChange();
}

/**
 * The quest is set first, because storing the progress announces the change and listeners may read
 * both.
 */
export function storeCurrentQuest(definition: Quest | null, record: QuestProgress | null): void {
  quest = definition;
  storeCurrentUser(record);
}

export async function fetchAllQuest(): Promise<void> {
  const { questItemCurrent, questUserCurrent } = await needed(graphqlApi.getQuestCurrent());
  storeCurrentQuest(questItemCurrent, questUserCurrent);
}

export const getProgressQuests = () => progress?.progress ?? [];
export const hasQuest = () => Boolean(progress);
export const getQuestId = () => quest?.version;
export const doneQuest = () => progress?.done === 1;

/**
 * Entries are id, count and goal: a count of 3 with a goal of 3 is complete. An id without an
 * entry is still open.
 */
const isCompleted = (action: number) =>
  getProgressQuests().some(([id, count = 0, goal = 0]) => id === action && count >= goal);

export async function doClientActionIds(actionIds: number[], param: number): Promise<void> {
  const reply = await graphqlApi.applyQuestAction(actionIds, param);
  if (!reply) return;
  // Has to be compared before the reply is stored, since storing replaces `progress`.
  const turned = reply.done !== progress?.done;
  storeCurrentUser(reply);
  if (turned) dispatchStore({ type: 'SYSTEM_SET_DONE_QUESTS', data: [1] });
}

/** Counts something that a person did towards the quest. */
export async function questAction(name: string, param?: string | number | null): Promise<void> {
  if (!quest || !progress || doneQuest()) return;
  // A missing or non-numeric parameter counts as 0 and so matches just the actions that ask for 0.
  const wanted = Number(param ?? 0) || 0;
  const ids = quest.actions
    .filter(({ id, action, param: asked }) => action === name && asked === wanted && !isCompleted(id))
    .map(({ id }) => id);
  if (ids.length) await doClientActionIds(ids, wanted);
}

addEventObserver((name) => {
  if (StickerActionEvents.includes(name)) void questAction(name).catch(() => undefined);
});
