import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { hideToast, linkPersonalColor, showToast } from '@/components/Toast';
import appNavigation from '@/store/navigation';
import type { RankConditions } from '@/store/storage/rankConditions';
import { CATEGORY_RANK_TYPE } from '../constants';
import type { RankTab } from '../routes';
import { logRankingClickCategoryTab, logRankingShow } from './logs';
import {
  createTree,
  findCategoryIds,
  findNode,
  getCommerceCategory,
  getSelectedCategory,
  type RankCategoryNode,
} from './tree';
import { useRankCodes } from './useRankCodes';

/** The names of the selected path; empty where it ends earlier. */
export interface CategoryNames {
  mainCategoryName: string;
  firstSubCategoryName: string;
  secondSubCategoryName: string;
}

const none: RankCategoryNode[] = [];

/** People who know the rankings, or are new to the app, begin with the Pick; all others with the categories. */
const firstCategory = ({ isNewUser, isShowTutorial }: RankConditions) =>
  isNewUser || isShowTutorial ? '' : CATEGORY_RANK_TYPE;

/** The category that the person looks at, and the ones beside it. */
export function useRankCategory(rankStorage: RankConditions) {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RankTab, 'Rank'>>();
  const codes = useRankCodes();
  const [selectedCategories, setSelected] = useState(() =>
    getSelectedCategory(params?.cateId ?? firstCategory(rankStorage), codes),
  );

  const categoryTree = useMemo(() => createTree(codes), [codes]);
  const shoppingCategories = useMemo(() => getCommerceCategory(codes), [codes]);
  const main = findNode(categoryTree, selectedCategories.mainCategory);
  const first = findNode(main?.children ?? none, selectedCategories.firstSubCategory);
  const second = findNode(first?.children ?? none, selectedCategories.secondSubCategory);

  const categoryNames = useMemo(
    (): CategoryNames => ({
      mainCategoryName: main?.cateName ?? '',
      firstSubCategoryName: first?.cateName ?? '',
      secondSubCategoryName: second?.cateName ?? '',
    }),
    [main, first, second],
  );

  const handleSelectedCate = useCallback(
    (cateId: string) => setSelected(findCategoryIds(categoryTree, cateId)),
    [categoryTree],
  );
  const cateIdToNameAndLog = useCallback(
    (cateId: string) => logRankingClickCategoryTab(findCategoryIds(categoryTree, cateId), codes),
    [categoryTree, codes],
  );

  const logShow = useEffectEvent(() => {
    const shown = params?.cateId ? getSelectedCategory(params.cateId, codes) : selectedCategories;
    if (codes.length > 0) logRankingShow(shown, codes);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    logShow();
    // The way to the person's colour stays until it is pressed, but not on other screens.
    return hideToast;
  }, [isFocused]);

  // Another screen asked for a category. It is asked for once: coming back later keeps what was chosen since.
  useEffect(() => {
    if (!params?.cateId) return;
    const { cateId, id, isPersonalColor } = params;
    setSelected(getSelectedCategory(String(cateId), codes));
    if (isPersonalColor) {
      const open = () => appNavigation.push('PersonalColorResult', id ? { id } : undefined);
      showToast(linkPersonalColor({ onPress: open }));
    }
    navigation.setParams({ cateId: null, id: null, isPersonalColor: null });
  }, [params, codes, navigation]);

  return {
    selectedCategories,
    categoryTree,
    subCategories: main?.children ?? none,
    secondCategories: first?.children ?? none,
    shoppingCategories,
    categoryNames,
    handleSelectedCate,
    cateIdToNameAndLog,
  };
}
