/*
 * Makes the press handler of a product card. It opens the detail screen at once and then reads the
 * product's details for the click event, so the person doesn't wait for that request. The event is
 * logged after the reply, and also when the request failed.
 */
import { useCallback } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import type { Product } from '@/entities/product/product';
import navigation from '@/store/navigation';
import type { SelectedSubCate } from '../categories/useRankCategory';

/** Opens a product of a ranking; `type` tells analytics in which one it was pressed. */
export const useOpenProduct = (
  type: 'rankHome' | 'shopping',
  { firstCategories, secondCategories }: SelectedSubCate,
) =>
  useCallback(
    async ({ productId, name, originalPrice, isMatchingDiscount }: Product, rankNumber: number) => {
      navigation.push('ProductDetail', { productId });
      // Only the event needs it.
      const detail = await graphqlApi.shopProductDetail(productId).catch(() => undefined);
      // A product may have no cosmetic linked to it. Spreading undefined adds nothing, so the
      // event then has no `goods_id` or `goods_name` keys.
      const cosmetic = detail?.goods?.[0];
      logEvent('Ranking_click_item', {
        category_product_1: firstCategories,
        category_product_2: secondCategories,
        product_id: productId,
        product_name: name,
        price: originalPrice,
        is_match_discount: isMatchingDiscount,
        ...(cosmetic && { goods_id: cosmetic.id, goods_name: cosmetic.goodsNm }),
        rank: rankNumber,
        type,
        contents: 'product',
      });
    },
    [type, firstCategories, secondCategories],
  );
