import { useEffect, useRef, type RefObject } from 'react';
import type { FlashListRef } from '@/components/PinnedList';
import type { RankCategorySelection } from './constants';

const DELAY = 500;

/** How far the list is scrolled, and from where on the sub-categories stick to its top. */
export interface ScrollPlaces {
  offset: number;
  subCategories: number;
}

/**
 * Brings a newly selected ranking into view: another main category from the very top, another sub-category
 * from where the categories stick.
 */
export function useFollowSelection<Row>(
  list: RefObject<FlashListRef<Row> | null>,
  selected: RankCategorySelection,
  places: RefObject<ScrollPlaces>,
) {
  const followed = useRef(selected);
  useEffect(() => {
    const timer = setTimeout(() => {
      const isOtherMain = followed.current.mainCategory !== selected.mainCategory;
      followed.current = selected;
      const start = isOtherMain ? 0 : places.current.subCategories;
      if (places.current.offset > start) list.current?.scrollToOffset({ offset: start, animated: true });
    }, DELAY);
    return () => clearTimeout(timer);
  }, [list, selected, places]);
}
