/*
 * Serves videos in the field names that the app's different screens expect. The lists of chapters
 * and previews start from the most viewed videos, while the detail answer gathers one video with
 * its chapters, goods, related videos and comments. headOf shapes both the video itself and the
 * related ones, so a change there reaches both.
 */
import { world } from '../../world';
import { commentsOf } from '../../world/boards';
import { goodsRow, relatedVideos, videoRow } from '../../world/channels';
import type { Person } from '../../world/people';
import type { Video } from '../../world/videos';
import type { Resolvers } from '../resolverTypes';

const SHOWN = 10;
const VIDEO_BOARDS = 161;

const mostWatched = (count: number) =>
  world.videos
    .all()
    .sort((a, b) => b.views - a.views)
    .slice(0, count);

/**
 * The first cosmetic alone decides a video's category; without a match the category is undefined.
 */
const categoryOf = ({ cosmeticIds: [first = ''] }: Video) => world.cosmetics.get(first)?.categoryId;

/**
 * Keeps the whole row and repeats some of its values under shorter names, so title and movNm are
 * always equal here. movCnt counts all videos with the same memId.
 */
function headOf(video: Video, me: Person) {
  const row = videoRow(video, me);
  const movCnt = world.videos.where('memId', video.memId).length;
  return {
    ...row,
    movCnt,
    tag: video.tags.join(),
    title: row.movNm,
    url: row.movUrl,
    img: row.memImg,
    nm: row.memNm,
  };
}

export const videoResolvers = {
  /** The chapters of the most watched videos. */
  movieSegments: () =>
    mostWatched(SHOWN).flatMap((video) =>
      video.chapters.map(({ code, name }) => ({
        secCd: code,
        memId: video.memId,
        movId: video.movId,
        cateId: categoryOf(video),
        movDesc: video.title,
        segment: name,
      })),
    ),

  moviePreviews: ({ size }) =>
    mostWatched(size ?? SHOWN).map((video) => ({
      cateId: categoryOf(video),
      title: video.title,
      movDesc: video.tags.join(),
      model: 'popular',
    })),

  video({ req }, me) {
    // A video's key joins both ids with an underscore: bcId 7 and movId abc look up "7_abc".
    const video = world.videos.get(`${req.bcId}_${req.movId}`);
    if (!video) return null;
    return {
      result: true,
      video: [headOf(video, me)],
      seclist: video.chapters.map(({ code, sec }) => ({ sepCd: code, sec })),
      goodslist: video.scenes.map((scene) => {
        // Takes out the fields that go by other names in this answer; the remaining ones pass
        // through unchanged.
        const { goodsNm, chasuNm, melikeCnt, ...row } = goodsRow(scene, me);
        const goodsAmt = world.cosmetics.get(scene.cosmeticId)?.price;
        return { ...row, goodsName: goodsNm, goodsAmt, me: melikeCnt, sec: scene.sec, OPTION_NM: chasuNm };
      }),
      movlist: relatedVideos(video)
        .slice(0, SHOWN)
        .map((other) => ({ ...headOf(other, me), movName: other.title, youtubeCnt: other.views })),
      commlist: commentsOf(VIDEO_BOARDS, video.id)
        .filter(({ useYn }) => useYn === 'Y')
        .map(({ text }) => ({ comm: text })),
    };
  },
} satisfies Partial<Resolvers>;
