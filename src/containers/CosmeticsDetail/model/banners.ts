/*
 * Decides whether a banner shows for a cosmetic, from the JSON that its code row carries in cdNm.
 * The aim is parsed, its ids are made numbers, and one match is enough.
 */
import type { CommonCodeRow } from '@/store/constants/codes';
import { safeJsonParse } from '@/store/utils/parse';

export type BannerTarget = Record<'shopId' | 'goodsNo' | 'brandId', number>;

type Aim = Partial<Record<keyof BannerTarget, unknown>>;

/**
 * Ids may arrive as strings: "7" becomes 7, while a missing or non-numeric one becomes 0, which
 * stands for no aim.
 */
const getTargetBannerInfo = ({ shopId, goodsNo, brandId }: Aim): BannerTarget => ({
  shopId: Number(shopId) || 0,
  goodsNo: Number(goodsNo) || 0,
  brandId: Number(brandId) || 0,
});

/** A banner may aim at a brand or at one cosmetic. One that aims at nothing shows everywhere. */
export function isVisibleBanner({ cdNm }: Pick<CommonCodeRow, 'cdNm'>, cosmetic: BannerTarget) {
  const aim = safeJsonParse<Aim | string | null>(cdNm);
  if (!aim || typeof aim !== 'object') return true;
  const { shopId, goodsNo, brandId } = getTargetBannerInfo(aim);

  // Without the zero check, a banner with no brand would match a cosmetic whose brandId is 0.
  const isBrandBanner = brandId !== 0 && brandId === cosmetic.brandId;
  const isTargetCosmeticBanner = shopId === cosmetic.shopId && goodsNo === cosmetic.goodsNo;
  const isAllCosmeticBanner = !shopId && !goodsNo && !brandId;
  return isBrandBanner || isTargetCosmeticBanner || isAllCosmeticBanner;
}
