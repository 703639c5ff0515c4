import type { MissionDocument } from '@/api/endpoints/missions';

type MissionMetaDocument = NonNullable<MissionDocument['meta']>;

let defines: MissionMetaDocument['defines'] = {};
// By the name of an action: the ids under which it counts.
let idsByName = new Map<string, number[]>();

function indexActions(actions: MissionMetaDocument['actions']) {
  const index = new Map<string, number[]>();
  for (const [id, { action }] of Object.entries(actions)) {
    for (const name of action) index.set(name, [...(index.get(name) ?? []), Number.parseInt(id, 10)]);
  }
  return index;
}

/** Takes over what the server says about all missions. */
export function setMetaDocument(meta: MissionDocument['meta']): void {
  if (!meta) return;
  defines = meta.defines;
  try {
    idsByName = indexActions(meta.actions);
  } catch {
    idsByName = new Map();
  }
}

export const getActionIds = (name: string): number[] => idsByName.get(name) ?? [];

export const getMissionTags = (): string[][] => Object.values(defines).map(({ tags }) => tags);

/** The ids of the missions for new users. */
export const getNewUserMissions = (): string[] =>
  Object.entries(defines)
    .filter(([, { tags }]) => tags.includes('new'))
    .map(([id]) => id);
