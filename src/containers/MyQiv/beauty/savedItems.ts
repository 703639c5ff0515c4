/*
 * Reads the first few saved items of each kind for the user of the session, together with how many
 * there are in all. Liked cosmetics, videos and youtubers take two independent reads, one for the
 * rows and one for the count, so either can arrive first and both are undefined until then.
 * Products get rows and total from a single answer.
 */
import type { LikeKind } from '@/api/endpoints/shapes';
import { graphqlApi } from '@/api/graphql';
import { loadLikeCosmetics, loadScrapVideos, loadZZimYoutubers, rowsOf } from '@/api/rest';
import { toCosmeticsFromLikeCosmetics } from '@/entities/cosmetic/record';
import { requestWishProducts } from '@/entities/product/lists';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { getUserId } from '@/store/session';

/**
 * The user id is asked for inside the reader, so it is the one held when the read runs.
 */
const useLikeCount = (kind: LikeKind) => useFreshRead(() => graphqlApi.countLikes(kind, getUserId())).data;

export function useZZimCosmetics() {
  const { data } = useFreshRead(() => rowsOf(loadLikeCosmetics(1, 5, getUserId())));
  return { cosmetics: data?.map(toCosmeticsFromLikeCosmetics), cosmeticsCount: useLikeCount('C') };
}

export function useZZimVideo() {
  const { data } = useFreshRead(() => rowsOf(loadScrapVideos(1, 5, getUserId())));
  return { video: data, videoCount: useLikeCount('A') };
}

export function useZZimYoutubers() {
  const { data } = useFreshRead(() => rowsOf(loadZZimYoutubers(1, 10, getUserId())));
  return { youtubers: data, youtubersCount: useLikeCount('B') };
}

export function useZZimProducts() {
  const { data, reload } = useFreshRead(
    () => requestWishProducts({ pageNumber: 1, pageSize: 5, hasTotalCount: true }),
    true,
    ['zzimProducts'],
  );
  return { wishProducts: data?.products, productCount: data?.totalCount, reload };
}
