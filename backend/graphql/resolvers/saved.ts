/*
 * Keeps a person's saved cosmetics in folders and lists the goods they visited. Saved cosmetics
 * are likes of kind 'C' that carry a folder number; folder 0 is the default one, which has no
 * record of its own. Folder records and likes are found by ids that begin with the person's id, so
 * changes stay within their own things.
 */
import { world } from '../../world';
import { likesOf, newestFirst } from '../../world/derive';
import type { Resolvers } from '../resolverTypes';
import { goodsView } from './goods';

/**
 * The default folder doesn't count towards this.
 */
const MOST_FOLDERS = 29;

/**
 * The length is taken with the spaces around the name, though spaces alone are no name.
 */
const isName = (name: string) => name.trim() !== '' && name.length <= 10;

const foldersOf = (userId: number) => world.folders.where('userId', userId).toSorted((a, b) => a.seq - b.seq);

/**
 * A like without a folder number counts as being in folder 0.
 */
const inFolder = (userId: number, wanted: number) =>
  likesOf(userId, 'C').filter(({ folder = 0 }) => folder === wanted);

/**
 * A list of one or none, so that flatMap skips cosmetics that can't be found.
 */
function viewOf(cosmeticId: string, chasu = 0) {
  const cosmetic = world.cosmetics.get(cosmeticId);
  return cosmetic ? [goodsView({ cosmetic, chasu })] : [];
}

export const savedResolvers = {
  countLikes: ({ userId, kind }) => likesOf(Number(userId), kind).length,

  // The default folder leads, and seq is the place in this list, not the stored value, so gaps
  // left by deleted folders don't show.
  listFolder: ({ userId }) =>
    [{ folder: 0, name: '' }, ...foldersOf(Number(userId))].map(({ folder, name }, seq) => ({
      id: folder,
      folder,
      seq,
      name,
      count: inFolder(Number(userId), folder).length,
    })),

  /** A person's picks are their named folders. */
  listGoodsPick: ({ userId, limit }) =>
    foldersOf(Number(userId))
      .slice(0, limit ?? undefined)
      .map(({ folder, name }) => ({
        id: folder,
        title: name,
        goods: inFolder(Number(userId), folder)
          .slice(0, 3)
          .flatMap(({ id1, id2, extra }) => viewOf(`${id1}_${id2}`, extra)),
      })),

  // With folders 1 and 3 the next is 4. Once the highest folder is deleted its number is given out
  // again, so deleteFolder has to move the likes out, or they would turn up in the new folder.
  createFolder({ name }, { id: userId }) {
    const own = foldersOf(userId);
    if (!isName(name) || own.length >= MOST_FOLDERS) return 0;
    const folder = Math.max(0, ...own.map((one) => one.folder)) + 1;
    world.folders.add({ id: `${userId}_${folder}`, userId, folder, name, seq: (own.at(-1)?.seq ?? 0) + 1 });
    return folder;
  },

  renameFolder: ({ folder, name }, me) =>
    isName(name) && world.folders.update(`${me.id}_${folder}`, { name }) ? 1 : 0,

  /** What was in it goes back to the default folder. */
  deleteFolder({ folder }, me) {
    // Stops before touching any like when the person has no such folder.
    if (!world.folders.remove(`${me.id}_${folder}`)) return 0;
    for (const { id } of inFolder(me.id, folder)) world.likes.update(id, { folder: 0 });
    return 1;
  },

  // The place in the list becomes the seq: 3, 1, 2 puts folder 3 first with 0. Folders that are
  // not named keep their old seq.
  updateFolderOrder({ orders }, me) {
    orders.forEach((folder, seq) => world.folders.update(`${me.id}_${folder}`, { seq }));
    return null;
  },

  goodsMoveFolder({ contentId, folder }, me) {
    // Folder 0 must be let through separately, as no record stands for it.
    const exists = folder === 0 || world.folders.get(`${me.id}_${folder}`);
    if (exists && world.likes.update(`${me.id}_C_${contentId}`, { folder })) return 1;
    throw new Error('No such folder, or the cosmetic is not saved.');
  },

  goodsHistoryInfos: ({ offset, limit }, me) =>
    newestFirst(world.goodsVisits.where('userId', me.id))
      .slice(offset, offset + limit)
      .flatMap(({ cosmeticId }) => viewOf(cosmeticId)),
} satisfies Partial<Resolvers>;
