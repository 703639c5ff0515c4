import { useScrollToTop } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { FlashListRef } from '@/components/RecyclingList';
import { SCROLL_OFFSET } from '@/components/Scroll';
import type { RankCategorySelection } from './constants';

const DELAY = 500;

/** Where the list stands, and what brings it elsewhere: the top button, the tab's icon, another selection. */
export function useRankScroll<Row>(selected: RankCategorySelection) {
  const list = useRef<FlashListRef<Row>>(null);
  const offset = useRef(0);
  /** From here on the sub-categories stick to the top. */
  const subCategoriesAt = useRef(0);
  const [isVisibleButton, setVisibleButton] = useState(false);

  const handleScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    setVisibleButton(offset.current > SCROLL_OFFSET);
  }, []);
  const measureAboveSubCategories = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    subCategoriesAt.current = layout.y + layout.height;
  }, []);
  const scrollToTop = useCallback(() => list.current?.scrollToOffset({ offset: 0, animated: true }), []);
  useScrollToTop(useRef({ scrollToTop }));

  // Another main category is seen from the very top, another sub-category from where the categories stick.
  const followed = useRef(selected);
  useEffect(() => {
    const timer = setTimeout(() => {
      const isOtherMain = followed.current.mainCategory !== selected.mainCategory;
      followed.current = selected;
      const isOverSubCateOffset = offset.current > subCategoriesAt.current;
      if (isOtherMain && offset.current > 0) scrollToTop();
      else if (isOverSubCateOffset)
        list.current?.scrollToOffset({ offset: subCategoriesAt.current, animated: true });
    }, DELAY);
    return () => clearTimeout(timer);
  }, [selected, scrollToTop]);

  return { list, isVisibleButton, handleScroll, measureAboveSubCategories, scrollToTop };
}
