import type { HomeCosmetics } from '@/entities/cosmetic/homeCosmetics';
import type { CosmeticMatchingTab } from '@/entities/cosmetic/matchingCategories';
import { SUGGEST_HOME_GOODS_SLICE } from '@/entities/cosmetic/recommendations';
import type { HomeSponsored } from '@/entities/cosmetic/sponsored';
import { generateGoodsId } from '@/entities/cosmetic/wishing';
import { chunk } from '@/store/utils/lists';

type CosmeticsGroup = { categoryId: string; category: string; cosmetics: readonly HomeCosmetics[] };

/** One page a category, in the order of the chips. Sponsored cosmetics lead, in place of their ordinary twins. */
export const toSkinPages = (
  groups: readonly CosmeticsGroup[],
  tabs: readonly CosmeticMatchingTab[],
  sponsored: Partial<Record<string, readonly HomeSponsored[]>>,
) =>
  groups
    .map(({ categoryId, category, cosmetics }) => {
      const ads = sponsored[category] ?? [];
      const others = cosmetics.filter(
        ({ id }) => !ads.some(({ goodsId }) => goodsId === generateGoodsId(id)),
      );
      return {
        categoryId: Number(categoryId),
        cosmetics: [...ads, ...others].slice(0, SUGGEST_HOME_GOODS_SLICE),
        order: tabs.findIndex(({ value }) => value === Number(categoryId)),
      };
    })
    .sort((a, b) => a.order - b.order);

/** The page that a carousel is close to; none while it is half way between two. */
export const toNearPage = (progress: number) =>
  Math.abs(progress - Math.round(progress)) <= 0.3 + Number.EPSILON * 10 ? Math.round(progress) : undefined;

const ENOUGH_REVIEWS = 10;

/** Pairs of the reviews that have something to show. A few are gone through twice, so that they pair up anew. */
export function toReviewPages<Entry extends { review: Record<'thumbnails' | 'video', readonly unknown[]> }>(
  entries: readonly Entry[],
) {
  const kept = entries.filter(({ review }) => review.thumbnails.length + review.video.length > 0);
  return chunk(kept.length < ENOUGH_REVIEWS ? [...kept, ...kept].slice(0, ENOUGH_REVIEWS) : kept, 2);
}

export const textEllipsis = (text: string, max: number) =>
  text.length > max ? `${text.slice(0, max - 1)}...` : text;
