import { needed } from '@/api/graphql/answer';
import { goodsVideos } from '@/api/graphql/goods';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { makeVideoStillCutImage } from '@/store/urls/media';

/** A moment at which a creator's video shows one option of a cosmetic. */
export type GoodsVideoRow = NonNullable<Awaited<ReturnType<typeof goodsVideos>>>[number];

const PAGE = 10;

export const getVideoKeyWith = (
  ...ids: [memId: number | string, movId: number | string, chasu: number | string]
) => ids.join('_');
export const getVideoKey = ({ video, chasu }: GoodsVideoRow) =>
  getVideoKeyWith(video.memId, video.movId, chasu);
export const stillOf = ({ video, sec }: GoodsVideoRow) =>
  makeVideoStillCutImage(video.memId, video.movId, sec ?? 0);

/** The videos of an option, or of all for option 0, in pages of ten. */
export function useNewCosmeticsVideo({ shopId, goodsNo }: GoodsKey, optionId: number) {
  return usePaginationQuery(
    async (page) => {
      const response = await needed(goodsVideos(shopId, goodsNo, optionId, (page - 1) * PAGE, PAGE));
      return { response, isEnd: response.length < PAGE };
    },
    { refreshDependencies: [shopId, goodsNo, optionId] },
  );
}
