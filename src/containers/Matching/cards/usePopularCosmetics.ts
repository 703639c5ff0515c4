/*
 * Deals the chips for the popular cosmetics cards, by skin type or by personal color. Each hook
 * keys its deal by the person's id and the count of code rows, so a plain re-render keeps the
 * order on screen.
 */
import { useState } from 'react';
import type { PersonalColor } from '@/entities/personalColor/usePersonalColor';
import type { SkinType } from '@/entities/skinType/useSkinType';
import { bannerCode, contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { colorChips, skinChips, type ChipRows } from './chips';

/** The chips are shuffled once, and again only for another key. */
function useDealt(key: string, deal: () => ChipRows) {
  const [dealt, setDealt] = useState(() => ({ key, groupList: deal() }));
  // Setting state during render makes React render again at once, so the old deal is not painted.
  if (dealt.key !== key) setDealt({ key, groupList: deal() });
  return dealt;
}

export function usePopularCosmeticsBySkin({ matchingInfo }: { matchingInfo?: SkinType | null }) {
  const rows = useCodeRows(contentCode.skinType);
  return useDealt(`${matchingInfo?.baseId} ${rows.length}`, () => skinChips(rows, matchingInfo));
}

export function usePopularCosmeticsByPersonalColor({
  matchingInfo,
}: {
  matchingInfo?: PersonalColor | null;
}) {
  const rows = useCodeRows(bannerCode.PersonalColor);
  return useDealt(`${matchingInfo?.id} ${rows.length}`, () => colorChips(rows, matchingInfo));
}
