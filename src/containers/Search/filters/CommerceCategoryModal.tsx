/*
 * Lets the user pick shop categories in a sheet, working on a draft apart from the applied
 * selection. Root and child checkboxes and the list in the footer all read the same draft and
 * replace it with a new selection through one callback. Nothing reaches the parent until the apply
 * button hands the draft to onApply. Each root is a dropdown over its children, with its own
 * checkbox laid on top of the header.
 */
import { useState, type ReactNode, type Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Dropdown } from '@/components/CommerceSection';
import { HeaderWithoutSafeArea } from '@/components/Header';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import type { CommerceCategoryNode } from '@/entities/product/categories';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { bd, bottomSpace, c, color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Tap } from '../parts/Tap';
import {
  getTotalProductCount,
  holds,
  holdsChildOf,
  toggleChild,
  toggleRoot,
  type Selection,
} from './categorySelection';
import { SelectedCategoryList, type SelectionProps } from './SelectedCategoryList';

interface CommerceCategoryModalProps {
  ref: Ref<SheetHandle>;
  /**
   * Undefined means not there yet: the sheet shows the missing node and has no footer, so nothing
   * can be applied. An empty list counts as arrived and shows the footer with no rows.
   */
  allCategories: readonly CommerceCategoryNode[] | undefined;
  /** In place of categories that have not come. */
  missing: ReactNode;
  /**
   * Compared by identity, so the parent should pass the same array until the selection really
   * changes; an equal but new array throws the draft away.
   */
  defaultSelectedCategories: Selection;
  /**
   * Receives the whole draft, also when it is empty, which is how a category filter is taken off.
   */
  onApply: (selection: Selection) => void;
  /**
   * Serves both the header's back button and the cancel button. Neither touches the draft, so
   * reopening the sheet shows the choices as they were left.
   */
  onCancel: () => void;
}

/** What is chosen here counts once it is applied, and is remembered until the applied list changes. */
export function CommerceCategoryModal({
  ref,
  allCategories,
  missing,
  defaultSelectedCategories: applied,
  onApply,
  onCancel,
}: CommerceCategoryModalProps) {
  // The draft remembers which applied list it began from, so a change made outside, such as a
  // category removed from the bar, can be told from a change made here.
  const [draft, setDraft] = useState({ of: applied, selection: applied });
  // Setting state while rendering makes React render again before the children are drawn, so an
  // outdated draft is never shown. The new draft carries the current list in its of field, which
  // makes the condition false on that second pass and ends the loop.
  if (draft.of !== applied) setDraft({ of: applied, selection: applied });
  const { selection } = draft;
  // Spread into the footer list and every root row, so all of them work on one draft.
  const working: SelectionProps = {
    selectedCategories: selection,
    // Stamped with the current applied list; with another value there, the next render would
    // discard the change.
    onChangeSelectedCategories: (changed) => setDraft({ of: applied, selection: changed }),
  };
  // No selection means no restriction, so the count on the button is then taken over all
  // categories, or over an empty list before they arrive.
  const total = getTotalProductCount(selection.length > 0 ? selection : (allCategories ?? []));

  return (
    <CustomModalize
      ref={ref}
      aria-label={t('categorySelect')}
      modalHeight={unit2x(500)}
      HeaderComponent={
        <View style={styles.header}>
          <HeaderWithoutSafeArea navigation={{ goBack: onCancel }} title={t('categorySelect')} />
        </View>
      }
      FooterComponent={
        allCategories && (
          <View style={styles.footer}>
            <SelectedCategoryList {...working} />
            <View style={styles.buttons}>
              <Tap onPress={onCancel} style={[styles.button, styles.cancel]}>
                <Text style={[font.baseB28, c.black3]}>{t('cancel')}</Text>
              </Tap>
              <Tap onPress={() => onApply(selection)} style={[styles.button, styles.apply]}>
                <Text style={[font.baseB28, c.white]}>
                  {t('commerce/search/category', toCommaNumber(total))}
                </Text>
              </Tap>
            </View>
          </View>
        )
      }
    >
      {allCategories
        ? allCategories.map((root) => (
            <CategoryRootDepthItem key={root.categoryId} category={root} {...working} />
          ))
        : missing}
    </CustomModalize>
  );
}

/**
 * Keeps no selection of its own: a tap on a child or on the whole root builds a new selection from
 * the one passed in and hands it up. The checkbox is a sibling of the dropdown, not part of its
 * header, so ticking it is a press apart from unfolding.
 */
function CategoryRootDepthItem({
  category,
  selectedCategories,
  onChangeSelectedCategories,
}: SelectionProps & { category: CommerceCategoryNode }) {
  // Drives both the checkbox and the dropdown's open prop, so a root with a selected child is
  // marked and asked to be open.
  const isChosen = holdsChildOf(selectedCategories, category);
  return (
    <View>
      <Dropdown
        open={isChosen}
        header={({ isOpened }) => (
          <View style={styles.root}>
            <Text style={styles.rootName}>{category.categoryName}</Text>
            <Text style={styles.count}>{category.productCount}</Text>
            <Image
              source={isOpened ? images.ic_8_expand_more_close : images.ic_8_expand_more}
              style={styles.expand}
            />
          </View>
        )}
        body={() => (
          <View style={styles.children}>
            {category.children?.map((child) => (
              <CategoryChildItem
                key={child.categoryId}
                category={child}
                isSelected={holds(selectedCategories, child)}
                onSelectCategory={() => onChangeSelectedCategories(toggleChild(selectedCategories, child))}
              />
            ))}
          </View>
        )}
      />
      <Pressable
        role="checkbox"
        aria-label={t('search/wholeCategory', category.categoryName)}
        aria-checked={isChosen}
        hitSlop={getHitslop(10, 5, 10, 10)}
        onPress={() => onChangeSelectedCategories(toggleRoot(selectedCategories, category))}
        style={styles.whole}
      >
        <Image
          source={isChosen ? images.check_20_chk_20_on : images.check_20_unselected}
          style={styles.check}
        />
      </Pressable>
    </View>
  );
}

interface CategoryChildItemProps {
  category: CommerceCategoryNode;
  isSelected: boolean;
  onSelectCategory: () => void;
}

/**
 * Purely controlled: the pink border, the pink text and the checked state all come from
 * isSelected, so they cannot disagree.
 */
const CategoryChildItem = ({ category, isSelected, onSelectCategory }: CategoryChildItemProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isSelected}
    onPress={onSelectCategory}
    style={[styles.child, isSelected && bd.primary_pink]}
  >
    <Text style={[font.baseR26, isSelected ? c.primary_pink : c.black3]}>{category.categoryName}</Text>
    <Text style={styles.count}>{category.productCount}</Text>
  </Pressable>
);

/**
 * The root's checkbox is placed absolutely, so its numbers depend on the header. A top of 14 and a
 * size of 20 leave 14 below in a height of 48, which centres it. A left of 15 plus 20 ends at 35,
 * 10 short of the name, which starts at the padding of 45. Change these together.
 */
const styles = StyleSheet.create({
  header: { marginTop: unit2x(18), marginBottom: unit2x(10) },
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(4),
    height: unit2x(48),
    paddingLeft: unit2x(45),
    paddingRight: unit2x(15),
  },
  rootName: { ...font.baseB28, color: color.black3 },
  count: { ...font.baseR24, color: color.gray_400 },
  expand: { width: unit2x(12), height: unit2x(12), marginLeft: 'auto' },
  whole: { position: 'absolute', top: unit2x(14), left: unit2x(15) },
  check: { width: unit2x(20), height: unit2x(20) },
  children: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: unit2x(8),
    padding: unit2x(15),
    backgroundColor: color.gray_10,
  },
  child: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(2),
    height: unit2x(34),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(17),
    borderWidth: unit2x(1),
    borderColor: color.gray_100,
    backgroundColor: color.white,
  },
  footer: { borderTopWidth: 1, borderTopColor: color.gray_50, paddingBottom: bottomSpace },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(10),
  },
  button: { height: unit2x(40), borderRadius: unit2x(5), alignItems: 'center', justifyContent: 'center' },
  cancel: { width: unit2x(120), backgroundColor: color.gray_50 },
  apply: { width: unit2x(200), backgroundColor: color.primary_pink },
});
