/*
 * Lists the emoticon groups, with their sizes and the way each lockable one is offered, and
 * derives tabs and picture sources from that list. The picker asks for the active groups and
 * passes them to toGroupTabs, which adds the locked ones. The functions that make picture sources
 * don't check group or index against the list.
 */
import { getEmoticonIconUri, getEmoticonThumbnailUri, getEmoticonUri } from '@/store/urls/content';
import { images, type PackagedImage } from '@/theme/images';

export interface EmoticonMeta {
  /**
   * The highest index as well, since the picker counts from 1.
   */
  count: number;
  /** How the group is offered while it is locked. */
  deactivation?: { condition: 'mission'; image?: PackagedImage; text: string; page: 'OnBoardingEventPage' };
}

export const emoticonMetas: ReadonlyMap<number, EmoticonMeta> = new Map<number, EmoticonMeta>([
  [1, { count: 12 }],
  [
    2,
    {
      count: 12,
      deactivation: {
        condition: 'mission',
        image: images.emoticon_deactivation_2,
        text: 'emoticon/event/deactive1',
        page: 'OnBoardingEventPage',
      },
    },
  ],
]);

export const defaultEmoticonGroup = 1;

/** The groups that are open beside the default one. */
export const getEmoticonGroups = () => [2];
export const getActiveGroups = () => [defaultEmoticonGroup, ...getEmoticonGroups()];
/**
 * Undefined for a group that isn't listed, so callers have to allow for it.
 */
export const getEmoticonMeta = (group: number) => emoticonMetas.get(group);

export const getEmoticon = (group: number, index: number) => ({ uri: getEmoticonUri(group, index) });
export const getEmoticonThumbnail = (group: number, index: number) => ({
  uri: getEmoticonThumbnailUri(group, index),
});
export const getEmoticonIcon = (group: number, isActive: boolean) => ({
  uri: getEmoticonIconUri(group, isActive),
});

export type EmoticonGroupTab = { id: number; isActive: boolean };

/** The open groups, then those that a running mission would open. */
export function toGroupTabs(active: readonly number[], hasMission: boolean): EmoticonGroupTab[] {
  // With a mission, [1] gives tab 1 active and tab 2 locked. With [1, 2], group 2 is already
  // active and is left out here, so no id appears twice, which the picker needs for its keys.
  const locked = [...emoticonMetas]
    .filter(([id, meta]) => hasMission && meta.deactivation?.condition === 'mission' && !active.includes(id))
    .map(([id]) => ({ id, isActive: false }));
  return [...active.map((id) => ({ id, isActive: true })), ...locked];
}
