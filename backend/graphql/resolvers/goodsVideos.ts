/*
 * Lists the videos that show a cosmetic and keeps the marks by which people call such a scene
 * useful. A mark belongs to a person and to a scene key, which is built from the video, the
 * cosmetic and the shade number.
 */
import { world } from '../../world';
import { countLikes, isLiked } from '../../world/derive';
import type { Person } from '../../world/people';
import { sceneKeyOf, usefulMark } from '../../world/usefulMarks';
import type { Resolvers } from '../resolverTypes';
import type { GoodsKey } from './cosmetics';

type Marked = { req: GoodsKey & { memId: number; movId: number; option: number } };

/**
 * Adding stores this mark and removing needs only its id, so both build it from the same request.
 */
const markOf = ({ req }: Marked, me: Person) =>
  usefulMark(me.id, sceneKeyOf(`${req.memId}_${req.movId}`, `${req.shopId}_${req.goodsNo}`, req.option));

export const goodsVideoResolvers = {
  /** Each video at the first moment at which it shows the cosmetic, the most viewed first. */
  goodsVideos({ shopId, goodsNo, option, offset, limit }, me) {
    const cosmeticId = `${shopId}_${goodsNo}`;
    return world.videos
      .all()
      .flatMap((video) => {
        // An option of 0 accepts any shade. A video without a fitting scene drops out through the
        // empty array.
        const scene = video.scenes.find(
          (one) => one.cosmeticId === cosmeticId && (!option || one.chasu === option),
        );
        return scene ? { video, scene } : [];
      })
      .sort((a, b) => b.video.views - a.video.views)
      .slice(offset, offset + limit)
      .map(({ video: { id, memId, movId, title, key }, scene: { chasu, sec } }) => {
        const marks = world.usefulMarks.where('sceneKey', sceneKeyOf(id, cosmeticId, chasu));
        // The like is on the whole video, whereas the marks are on one scene of it.
        const like = { kind: 'A', id1: memId, id2: movId, extra: 0 };
        return {
          chasu: Math.max(0, chasu),
          sec,
          memNm: world.creators.get(memId)?.name ?? '',
          usefulCnt: marks.length,
          usefulMe: marks.some(({ userId }) => userId === me.id) || null,
          likeMe: isLiked(me.id, like) || null,
          video: { memId, movId, movNm: title, movUrl: key, likes: countLikes(like) },
        };
      });
  },

  addUsefulGoodsVideo(marked, me) {
    // Only adding demands a known video; removing gives true whether or not there was a mark.
    if (!world.videos.get(`${marked.req.memId}_${marked.req.movId}`)) return false;
    world.usefulMarks.add(markOf(marked, me));
    return true;
  },

  delUsefulGoodsVideo(marked, me) {
    world.usefulMarks.remove(markOf(marked, me).id);
    return true;
  },
} satisfies Partial<Resolvers>;
