/*
 * Serves the video page and the lists around it: chapters and cosmetics of a video, related
 * videos, other videos that show a cosmetic, and the cosmetics of a category or its direct
 * children. Opening a video also records the watch that the list of watched videos is built from.
 * The cosmetics in a video all pass through `sceneRow`, and some are then turned into the older
 * form.
 */
import { Hono } from 'hono';
import { cosmetics } from '../../src/api/endpoints/cosmetics';
import { videos, type PositionalVideoGoods, type VideoGoods } from '../../src/api/endpoints/videos';
import { folders } from '../../src/store/urls/folders';
import { contentAddress } from '../addresses';
import { answerMember } from '../answer';
import { DAY } from '../time';
import { now, world } from '../world';
import { goodsRow, relatedVideos, videoRow, videosShowing } from '../world/channels';
import { picturesOf } from '../world/derive';
import type { Person } from '../world/people';
import type { Scene } from '../world/videos';

export const videoRoutes = new Hono();

const NEW_FOR = 60 * DAY;

/**
 * Joins the row of the cosmetic for this person with the price, state and picture that the video
 * page needs. The cosmetic of a scene must exist, or reading its price throws.
 */
function sceneRow(scene: Scene, me: Person): VideoGoods {
  const row = goodsRow(scene, me);
  const { price, isDiscontinued, launchedAt } = world.cosmetics.get(scene.cosmeticId)!;
  // Being discontinued outweighs being new. A cosmetic launched 59 days ago gets N, one launched
  // exactly 60 days ago already Y. Both `endYn` and `useYn` carry this letter.
  const state = isDiscontinued ? 'D' : now() - launchedAt < NEW_FOR ? 'N' : 'Y';
  return {
    shopId: row.shopId,
    goodsNo: row.goodsNo,
    chasu: scene.chasu,
    sec: scene.sec,
    me: row.melikeCnt,
    goodsName: row.goodsNm,
    goodsBrand: row.goodsBrand,
    goodsBrandId: row.goodsBrandId,
    goodsUrl: contentAddress(folders.goods, `${row.shopId}${row.goodsNo}_0.jpg`),
    goodsAmt: price,
    endYn: state,
    useYn: state,
    GOODS_CHASU_IMG: picturesOf(world.options.get(`${scene.cosmeticId}_${scene.chasu}`)),
    OPTION_NM: row.chasuNm || null,
  };
}

/** Rows from before options and seconds were recorded still have the older form. */
const inOlderForm = (row: VideoGoods): PositionalVideoGoods => ({
  C00: row.shopId,
  C01: row.goodsNo,
  C02: row.goodsName,
  C03: row.goodsAmt,
  C04: row.goodsUrl,
  C05: row.goodsBrand,
  C06: videosShowing(`${row.shopId}_${row.goodsNo}`).length,
  C07: row.me,
});

answerMember(videoRoutes, videos.videoDetail, ({ memId, movId }, me) => {
  const video = world.videos.get(`${memId}_${movId}`);
  if (!video) return { result: false, response: [] };
  // Recorded only once the video is known to exist. The id joins person and video, so watching
  // again gives the same id, and the route that deletes a watched video builds the same key.
  world.watches.add({ id: `${me.id}_${video.id}`, userId: me.id, videoId: video.id, at: now() });

  // The row's `me` is renamed here because `me` is already the asking member; it goes back under
  // its old name in the next step.
  const { movUrl, memImg, memNm, movNm, youcnt, likecnt, me: isSaved } = videoRow(video, me);
  const row = { url: movUrl, img: memImg, nm: memNm, title: movNm, youcnt, likecnt, me: isSaved };
  const seclist = video.chapters.map(({ code, name, sec }) => ({ sepCd: code, sepNm: name, sec }));
  // A negative shade number marks a row of the older form, so one list can hold both shapes. The
  // choice comes after `sceneRow`, since the older form is made from the finished row.
  const goodslist = video.scenes
    .map((scene) => sceneRow(scene, me))
    .map((goods) => (goods.chasu < 0 ? inOlderForm(goods) : goods));
  // An unedited video has an empty `seclist` and no `goodslist` at all, rather than an empty one.
  const edited = video.isUnedited ? { seclist: [] } : { seclist, goodslist };
  return { result: true, response: [{ video: [row], ...edited }] };
});

answerMember(videoRoutes, videos.suggestVideo, ({ memId, movId, count }, me) => {
  const video = world.videos.get(`${memId}_${movId}`);
  // An unknown video gives an object without `relative`, not an empty list.
  if (!video) return {};
  return {
    relative: relatedVideos(video)
      .slice(0, count)
      .map((other) => videoRow(other, me)),
  };
});

// The video being watched is taken out before the page is cut, so it doesn't cost a place. Pages
// start at 1.
answerMember(videoRoutes, cosmetics.loadRelativeVideo, ({ shopId, goodsNo, page, size, memId, movId }) => ({
  movlist: videosShowing(`${shopId}_${goodsNo}`)
    .filter(({ video }) => video.id !== `${memId}_${movId}`)
    .slice((page - 1) * size, page * size)
    .map(({ video, scene }) => ({
      url: video.key,
      memId: video.memId,
      movId: video.movId,
      CHASU: scene.chasu,
      SEC: scene.sec,
    })),
}));

/** A theme is a category. */
answerMember(videoRoutes, cosmetics.loadRelativeGoods, ({ themeId, page, size }, me) => ({
  result: true,
  response: world.cosmetics
    .filter(({ categoryId }) =>
      [categoryId, world.categories.get(categoryId)?.parentId].includes(Number(themeId)),
    )
    .slice((page - 1) * size, page * size)
    .map(({ id, price }) => ({
      ...goodsRow({ cosmeticId: id, chasu: 0 }, me),
      movCnt: videosShowing(id).length,
      goodsAmt: `${price.toLocaleString('ko-KR')}원`,
    })),
}));
