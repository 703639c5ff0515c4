/*
 * Reads videos, creators and cosmetics from the shared `world` and shapes them for the app,
 * changing nothing there. Likes are looked up by a key of kind, two ids and an extra number, built
 * in one place for videos and creators so that the count and the viewer's own like agree.
 */
import { countLikes, isLiked, optionsOf } from './derive';
import { stamp, world } from './index';
import type { Person } from './people';
import { creatorPicture } from './relations';
import type { Creator, Scene, Video } from './videos';

/** What the app is told of videos and channels, wherever they show. */

export const videoLike = ({ memId, movId }: Video) => ({ kind: 'A', id1: memId, id2: movId, extra: 0 });
export const creatorLike = ({ id }: Creator) => ({ kind: 'B', id1: id, id2: 0, extra: 0 });

/**
 * Undefined if no person is linked to the channel.
 */
export const ownerOfChannel = (memId: number) => world.people.where('partnerId', memId)[0];

/**
 * Codes are keyed by list and id, as in '10034_400'. A tag without a code is dropped, since the
 * empty list flattens away.
 */
export const tagsOfCreator = ({ tagIds }: Creator) =>
  tagIds.flatMap((id) => world.codes.get(`10034_${id}`)?.cdNm ?? []);

/** The videos that show a cosmetic, each with the first moment at which it does; the most watched first. */
export const videosShowing = (cosmeticId: string) =>
  world.videos
    .all()
    .flatMap((video) => {
      // One scene per video, so a video that shows the cosmetic twice is listed once.
      const scene = video.scenes.find((other) => other.cosmeticId === cosmeticId);
      return scene ? { video, scene } : [];
    })
    .sort((a, b) => b.video.views - a.video.views);

/** Videos with the same cosmetics, then the creator's others. */
export function relatedVideos(video: Video) {
  // A video that shares two cosmetics is found twice here; the `Set` below keeps its first place.
  const alike = video.cosmeticIds.flatMap(videosShowing).map((found) => found.video);
  return [...new Set([...alike, ...world.videos.where('memId', video.memId)])].filter(
    (other) => other !== video,
  );
}

export const videoRow = (video: Video, me: Person) => ({
  memId: video.memId,
  movId: video.movId,
  movNm: video.title,
  movUrl: video.key,
  memNm: world.creators.get(video.memId)?.name ?? '',
  memImg: creatorPicture(video.memId),
  duration: video.seconds,
  youcnt: video.views,
  likecnt: countLikes(videoLike(video)),
  me: Number(isLiked(me.id, videoLike(video))),
  regYmd: stamp(video.at).slice(0, 10),
});

/**
 * The cosmetic must exist, or this throws; an unknown option just leaves its fields empty. A
 * negative `chasu` stays in the row but counts as 0 in the like key.
 */
export function goodsRow({ cosmeticId, chasu }: Pick<Scene, 'cosmeticId' | 'chasu'>, me: Person) {
  const { shopId, goodsNo, name, brandId } = world.cosmetics.get(cosmeticId)!;
  const option = optionsOf(cosmeticId).find((other) => other.chasu === chasu);
  return {
    shopId,
    goodsNo,
    chasu,
    goodsNm: name,
    goodsBrand: world.brands.get(brandId)?.name ?? '',
    goodsBrandId: brandId,
    chasuNm: option?.name ?? '',
    rgbCd: option?.rgb ?? '',
    colorImg: option?.colorImage ?? '',
    chasuImg: option?.image ?? '',
    melikeCnt: Number(isLiked(me.id, { kind: 'C', id1: shopId, id2: goodsNo, extra: Math.max(0, chasu) })),
  };
}

/** The cosmetics that a creator has shown, the most often shown first. */
export function pouchOf(memId: number) {
  const videos = world.videos.where('memId', memId);
  // Later scenes overwrite earlier ones, so a cosmetic shown with options 1 and then 3 keeps 3.
  const scenes = new Map(videos.flatMap((video) => video.scenes).map((scene) => [scene.cosmeticId, scene]));
  // `count` is the number of videos and not of scenes.
  return [...scenes.values()]
    .map(({ cosmeticId, chasu }) => {
      const { categoryId } = world.cosmetics.get(cosmeticId)!;
      return {
        cosmeticId,
        chasu: Math.max(0, chasu),
        categoryId,
        topCategoryId: world.categories.get(categoryId)?.parentId ?? 0,
        count: videos.filter(({ cosmeticIds }) => cosmeticIds.includes(cosmeticId)).length,
      };
    })
    .sort((a, b) => b.count - a.count);
}
