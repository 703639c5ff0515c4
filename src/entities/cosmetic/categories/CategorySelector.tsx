/*
 * Pairs a button showing the chosen category with the sheet that changes it. The owner holds the
 * choice; here there is only a ref, through which the button opens the sheet and a pick closes it.
 */
import { useRef } from 'react';
import { ExpandDownButton } from '@/components/Choices';
import type { SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import type { SearchCategoryEntry } from './entries';
import { QuorvelCategoryModal } from './QuorvelCategoryModal';

interface CategorySelectorProps {
  selectedCategory: SearchCategoryEntry | undefined;
  onChangeSelectedCategory: (category: SearchCategoryEntry | undefined) => void;
}

/** Narrows a search to one kind of cosmetics. */
export function CategorySelector({ selectedCategory, onChangeSelectedCategory }: CategorySelectorProps) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <ExpandDownButton
        label={selectedCategory?.categoryName ?? t('searchText9')}
        onToggle={() => sheet.current?.open()}
      />
      <QuorvelCategoryModal
        ref={sheet}
        selectedSubCategory={selectedCategory}
        onSelectCategory={(category) => {
          // The sheet does not close itself on a pick, so without this it would stay open over the
          // changed search.
          sheet.current?.close();
          onChangeSelectedCategory(category);
        }}
      />
    </>
  );
}
