import type { CommonCodeRow } from '@/store/constants/codes';
import { safeJsonParse } from '@/store/utils/parse';

export type BannerTarget = Record<'shopId' | 'goodsNo' | 'brandId', number>;

/** A banner may aim at a brand or at one cosmetic. One that aims at nothing shows everywhere. */
export function isVisibleBanner({ cdNm }: Pick<CommonCodeRow, 'cdNm'>, cosmetic: BannerTarget) {
  const aim = safeJsonParse<Partial<Record<keyof BannerTarget, unknown>> | string | null>(cdNm);
  if (!aim || typeof aim !== 'object') return true;
  const [shopId, goodsNo, brandId] = [aim.shopId, aim.goodsNo, aim.brandId].map((id) => Number(id) || 0);

  const isBrandBanner = brandId !== 0 && brandId === cosmetic.brandId;
  const isTargetCosmeticBanner = shopId === cosmetic.shopId && goodsNo === cosmetic.goodsNo;
  const isAllCosmeticBanner = !shopId && !goodsNo && !brandId;
  return isBrandBanner || isTargetCosmeticBanner || isAllCosmeticBanner;
}
