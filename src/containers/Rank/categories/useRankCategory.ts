import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { hideToast, linkPersonalColor, showToast } from '@/shared/toasts';
import { useIsShown } from '@/store/hooks/useIsShown';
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

/** The names of the selected path as analytics get them; empty where it ends earlier. */
export type TabNames = Record<'category_main' | 'category_sub_1' | 'category_sub_2', string>;

/** The names of the selected categories of the shop. */
export type SelectedSubCate = Record<'firstCategories' | 'secondCategories', string>;

const none: RankCategoryNode[] = [];

/** People who know the rankings, or are new to the app, begin with the Pick; all others with the categories. */
const firstCategory = ({ isNewUser, isShowTutorial }: RankConditions) =>
  isNewUser || isShowTutorial ? '' : CATEGORY_RANK_TYPE;

/** The category that the person looks at, and the ones beside it. */
export function useRankCategory(rankStorage: RankConditions) {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RankTab, 'Rank'>>();
  /** Another screen may ask for a category. */
  const askedCategory = String(params?.cateId ?? '');
  const codes = useRankCodes();
  const [selectedCategories, setSelected] = useState(() =>
    getSelectedCategory(askedCategory || firstCategory(rankStorage), codes),
  );

  const categoryTree = useMemo(() => createTree(codes), [codes]);
  const shoppingCategories = useMemo(() => getCommerceCategory(codes), [codes]);
  const main = findNode(categoryTree, selectedCategories.mainCategory);
  const first = findNode(main?.children ?? none, selectedCategories.firstSubCategory);
  const second = findNode(first?.children ?? none, selectedCategories.secondSubCategory);

  const mainCategoryName = main?.cateName ?? '';
  const firstSubCategoryName = first?.cateName ?? '';
  const secondSubCategoryName = second?.cateName ?? '';
  const tabNames = useMemo(
    (): TabNames => ({
      category_main: mainCategoryName,
      category_sub_1: firstSubCategoryName,
      category_sub_2: secondSubCategoryName,
    }),
    [mainCategoryName, firstSubCategoryName, secondSubCategoryName],
  );
  const selectedSubCate = useMemo(
    (): SelectedSubCate => ({
      firstCategories: shoppingCategories[selectedCategories.firstSubCategory]?.name ?? '',
      secondCategories: shoppingCategories[selectedCategories.secondSubCategory]?.name ?? '',
    }),
    [shoppingCategories, selectedCategories],
  );

  const handleSelectedCate = useCallback(
    (cateId: string) => setSelected(findCategoryIds(categoryTree, cateId)),
    [categoryTree],
  );
  const cateIdToNameAndLog = useCallback(
    (cateId: string) => logRankingClickCategoryTab(findCategoryIds(categoryTree, cateId), codes),
    [categoryTree, codes],
  );
  const pressCategory = useCallback(
    (cateId: string) => {
      handleSelectedCate(cateId);
      cateIdToNameAndLog(cateId);
    },
    [handleSelectedCate, cateIdToNameAndLog],
  );

  const logShow = useEffectEvent(() => {
    const shown = askedCategory ? getSelectedCategory(askedCategory, codes) : selectedCategories;
    if (codes.length > 0) logRankingShow(shown, codes);
  });
  const isFocused = useIsShown();
  useEffect(() => {
    if (!isFocused) return undefined;
    logShow();
    // The way to the person's colour stays until it is pressed, but not on other screens.
    return hideToast;
  }, [isFocused]);

  // It is asked for once: coming back later keeps what was chosen since.
  useEffect(() => {
    if (!askedCategory) return;
    setSelected(getSelectedCategory(askedCategory, codes));
    if (params?.isPersonalColor) {
      const result = params.id ? { id: params.id } : undefined;
      showToast(linkPersonalColor({ onPress: () => appNavigation.push('PersonalColorResult', result) }));
    }
    navigation.setParams({ cateId: null, id: null, isPersonalColor: null });
  }, [askedCategory, params, codes, navigation]);

  return {
    selectedCategories,
    categoryTree,
    subCategories: main?.children ?? none,
    secondCategories: first?.children ?? none,
    shoppingCategories,
    tabNames,
    selectedSubCate,
    handleSelectedCate,
    /** The same for a finger on a tab, which analytics hear of. */
    pressCategory,
  };
}
