/*
 * Answers the lists of a member's page: liked cosmetics, brands, creators and videos, and the
 * videos watched. Each list starts from likes or watches and looks up the thing behind each entry;
 * what no longer exists becomes an empty array, which `flatMap` drops. `loadProfile` picks the
 * list by its data type, and `sharePage` cuts it afterwards, so dropped entries don't shorten a
 * page.
 */
import { Hono } from 'hono';
import {
  likes,
  type SentCosmeticRow,
  type SavedBrandRow,
  type SavedCreatorRow,
  type SavedVideoRow,
} from '../../src/api/endpoints/likes';
import { profile, type ProfileRow } from '../../src/api/endpoints/profile';
import { answerMember } from '../answer';
import { world } from '../world';
import { tagsOfCreator } from '../world/channels';
import { likesOf, newestFirst, picturesOf } from '../world/derive';
import type { Person } from '../world/people';
import { creatorPicture } from '../world/relations';
import { foundBrandRow } from './brands';
import { sharePage } from './goodsRows';
import { ownProfileRow } from './profile';

export const savedRoutes = new Hono();

/**
 * Stands for "whatever the folder" and applies when the request names none. Folder 0 is a real
 * choice: it holds the likes without a folder.
 */
const ALL_FOLDERS = 99_999;

/** One row a shade. */
const likedCosmetics = (userId: number, wanted = ALL_FOLDERS) =>
  likesOf(userId, 'C').flatMap(({ id1, id2, extra, folder = 0 }): SentCosmeticRow | [] => {
    const cosmetic = world.cosmetics.get(`${id1}_${id2}`);
    if (!cosmetic || (wanted !== ALL_FOLDERS && wanted !== folder)) return [];
    // A shade that isn't found leaves its fields undefined, but the cosmetic keeps its row.
    const option = world.options.get(`${cosmetic.id}_${extra}`);
    return {
      C01: id1,
      C02: id2,
      C03: cosmetic.name,
      C05: world.brands.get(cosmetic.brandId)?.name,
      goodsBrandId: cosmetic.brandId,
      chasu: option?.chasu,
      chasuNm: option?.name,
      rgbCd: option?.rgb,
      colorImg: option?.colorImage,
      goodsChasuImg: picturesOf(option),
    };
  });

const likedBrands = (userId: number) =>
  likesOf(userId, 'D').flatMap(({ id1 }): SavedBrandRow | [] => {
    const brand = world.brands.get(id1);
    if (!brand) return [];
    // The brand row of the search is reused without a person, and its `C03` goes out as `rCnt`.
    const { C03, C04 } = foundBrandRow(brand, undefined);
    return { C00: brand.id, C01: brand.name, C04, rCnt: C03 };
  });

const likedCreators = (userId: number) =>
  likesOf(userId, 'B').flatMap(({ id1 }): SavedCreatorRow | [] => {
    const creator = world.creators.get(id1);
    if (!creator) return [];
    // `relNo` is the id of the account linked to this creator, or an empty string if there is
    // none.
    return {
      C01: id1,
      C02: creatorPicture(id1),
      C03: creator.name,
      note: tagsOfCreator(creator).join(','),
      relNo: String(world.people.where('partnerId', id1)[0]?.id ?? ''),
    };
  });

/**
 * Returns a bare row or an empty array, so callers must use `flatMap`; with `map` a missing video
 * would leave an empty array in the list.
 */
function videoRow(videoId: string): SavedVideoRow | [] {
  const video = world.videos.get(videoId);
  if (!video) return [];
  const { memId, movId, title, key, views } = video;
  return {
    C01: memId,
    C02: movId,
    C03: title,
    C06: key,
    C07: world.creators.get(memId)?.name ?? '',
    C08: views,
  };
}

const likedVideos = (userId: number) =>
  likesOf(userId, 'A').flatMap(({ id1, id2 }) => videoRow(`${id1}_${id2}`));

const watchedVideos = (userId: number) =>
  newestFirst(world.watches.where('userId', userId)).flatMap(({ videoId }) => videoRow(videoId));

/** By data type. What somebody watched is theirs alone to see. */
const lists: Record<string, (userId: number, me: Person, folder: number) => ProfileRow[]> = {
  // Each list is called with the same three arguments. Creators and brands take just the first,
  // and only the cosmetics look at the folder.
  C: (userId, _, folder) => likedCosmetics(userId, folder),
  // Uses the asking member and disregards the requested `userId`.
  D: (_, me) => watchedVideos(me.id),
  E: likedCreators,
  F: likedBrands,
};

answerMember(savedRoutes, profile.loadProfile, ({ userId, dataType, pageNo, count, folder }, me) => {
  if (dataType === '0') return { result: true, response: [ownProfileRow(me)] };
  // An unknown data type has no list, which gives `result` false and no rows. An empty list is
  // still a success.
  const rows = lists[dataType]?.(userId, me, Number(folder ?? ALL_FOLDERS));
  return { result: !!rows, response: rows && sharePage(rows, { p1: pageNo, p2: count }) };
});

answerMember(savedRoutes, likes.loadScrapVideos, ({ userId, page, size }) => ({
  result: true,
  response: sharePage(likedVideos(userId), { p1: page, p2: size }),
}));

// The key starts with the member's own id, so nobody can remove another's entry. It has to match
// the id under which the video detail route records a watch.
answerMember(savedRoutes, likes.deleteRecentVideo, ({ memId, movId }, me) => ({
  result: world.watches.remove(`${me.id}_${memId}_${movId}`),
}));
