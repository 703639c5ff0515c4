import { useQuery } from '@tanstack/react-query';
import type { LikeKind } from '@/api/endpoints/shapes';
import { graphqlApi } from '@/api/graphql';
import { loadLikeCosmetics, loadScrapVideos, loadZZimYoutubers, rowsOf } from '@/api/rest';
import { toCosmeticsFromLikeCosmetics } from '@/entities/cosmetic/record';
import { requestWishProducts } from '@/entities/product/lists';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { getUserId } from '@/store/session';

const useLikeCount = (kind: LikeKind, isFocused: boolean) =>
  useFreshRead(() => graphqlApi.countLikes(kind, getUserId()), isFocused).data;

export function useZZimCosmetics(isFocused: boolean) {
  const { data } = useFreshRead(() => rowsOf(loadLikeCosmetics(1, 5, getUserId())), isFocused);
  return { cosmetics: data?.map(toCosmeticsFromLikeCosmetics), cosmeticsCount: useLikeCount('C', isFocused) };
}

export function useZZimVideo(isFocused: boolean) {
  const { data } = useFreshRead(() => rowsOf(loadScrapVideos(1, 5, getUserId())), isFocused);
  return { video: data, videoCount: useLikeCount('A', isFocused) };
}

export function useZZimYoutubers(isFocused: boolean) {
  const { data } = useFreshRead(() => rowsOf(loadZZimYoutubers(1, 10, getUserId())), isFocused);
  return { youtubers: data, youtubersCount: useLikeCount('B', isFocused) };
}

export function useZZimProducts(isFocused: boolean) {
  const { data, refetch } = useQuery({
    queryKey: ['zzimProducts'],
    queryFn: async () => {
      const page = await requestWishProducts({ pageNumber: 1, pageSize: 5, hasTotalCount: true });
      if (!page) throw new Error('The wishes could not be read');
      return page;
    },
    enabled: isFocused,
    staleTime: 0,
    retry: false,
  });
  return { wishProducts: data?.products, productCount: data?.totalCount, reload: refetch };
}
