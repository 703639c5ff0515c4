import { useMemo } from 'react';
import { SKIN_MATCH_POSSIBLE_CATE_CODES } from '@/store/constants/app';
import { contentCode, type CommonCodeRow } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { shuffled } from '@/store/utils/lists';

export interface CosmeticMatchingTab {
  name: string;
  /** The category. */
  value: number;
}

interface Options {
  /** In the operators' order, not the app's own. */
  sort?: boolean;
  initSelectedCateId?: number | null;
  initSelectedCateName?: string | null;
  /** Names of the categories with sponsored cosmetics: they come first. Each new list is shuffled anew. */
  filteredGoodsAd?: readonly string[];
}

function toMatchingTabs(rows: readonly CommonCodeRow[], sort: boolean, sponsored: readonly string[] = []) {
  const placeOf = ({ cdId, ord }: CommonCodeRow) =>
    sort ? (ord ?? 0) : SKIN_MATCH_POSSIBLE_CATE_CODES.indexOf(Number(cdId));
  const tabs = [...rows]
    .sort((a, b) => placeOf(a) - placeOf(b))
    .map(({ cdId, cdNm }): CosmeticMatchingTab => ({ name: cdNm, value: Number(cdId) }));
  return [
    ...shuffled(tabs.filter(({ name }) => sponsored.includes(name))),
    ...tabs.filter(({ name }) => !sponsored.includes(name)),
  ];
}

/** The categories whose cosmetics can be matched, as tabs. */
export function useCosmeticMatchingCate({
  sort = false,
  initSelectedCateId,
  initSelectedCateName,
  filteredGoodsAd,
}: Options = {}) {
  const rows = useCodeRows(contentCode.cosmeticMatchingCate);
  const tabs = useMemo(() => toMatchingTabs(rows, sort, filteredGoodsAd), [rows, sort, filteredGoodsAd]);
  const [first] = tabs;
  return {
    cosmeticMatchingTabList: tabs,
    initSelectedCategoryId: first ? (initSelectedCateId ?? first.value) : 0,
    initSelectedCateName: first ? (initSelectedCateName ?? first.name) : '',
  };
}
