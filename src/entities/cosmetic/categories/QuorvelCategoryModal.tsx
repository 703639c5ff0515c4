/*
 * Shows top categories as tabs in a sheet's header and the sub-categories of the chosen tab as
 * radio buttons. The tab looked at is local state, while the selected sub-category belongs to the
 * owner, so browsing tabs changes no search. Opening through the ref first returns to the tab of
 * the current selection. A press on a sub-category reports it to the owner, which passes the new
 * selection back in.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { RadioMark } from '@/components/Choices';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { c, color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { getScrollIndex, useLoadSearchCategories, type SearchCategoryEntry } from './entries';

const FIRST_CATEGORY = '1000';
const INSET = unit2x(20);

interface QuorvelCategoryModalProps {
  ref?: Ref<SheetHandle>;
  selectedSubCategory: SearchCategoryEntry | undefined;
  /** Given nothing when the selected one was pressed again. */
  onSelectCategory: (category: SearchCategoryEntry | undefined) => void;
}

/** The sheet in which one sub-category of cosmetics is picked. Its owner closes it. */
export function QuorvelCategoryModal({
  ref,
  selectedSubCategory,
  onSelectCategory,
}: QuorvelCategoryModalProps) {
  const categories = useLoadSearchCategories();
  const tops = categories.filter(({ depth }) => depth === 0);
  const [lookedAt, setLookedAt] = useState<string>();
  // The tab chosen by hand comes first, then the parent of the selection, then the first tab, and
  // the constant while no categories are loaded. With "1002" selected and no tab chosen, the
  // parent is "1000".
  const topId = lookedAt ?? selectedSubCategory?.parentId ?? tops[0]?.categoryId ?? FIRST_CATEGORY;
  // Falls back to 0 when the id is not found, so a tab is marked; with no tabs at all the lookup
  // below gives undefined.
  const topIndex = getScrollIndex(tops, topId);
  const isSingleColumn = tops[topIndex]?.isSingleColumn;

  const sheet = useRef<SheetHandle>(null);
  // Has no dependency list, so the handle is renewed on each render and `open` reads the current
  // selection and tabs. The tab is reset before the sheet opens, which drops a tab left over from
  // earlier browsing.
  useImperativeHandle(ref, () => ({
    open() {
      setLookedAt(selectedSubCategory?.parentId ?? tops[0]?.categoryId);
      sheet.current?.open();
    },
    close: () => sheet.current?.close(),
  }));

  const isSelected = ({ categoryId }: SearchCategoryEntry) => categoryId === selectedSubCategory?.categoryId;
  // Pressing the selected one again clears the choice, which ordinary radio buttons do not allow.
  const pick = useDebouncedPress((category: SearchCategoryEntry) =>
    onSelectCategory(isSelected(category) ? undefined : category),
  );

  return (
    <CustomModalize
      ref={sheet}
      aria-label={t('searchText9')}
      modalHeight={unit2x(331)}
      HeaderComponent={<TopCategories tops={tops} index={topIndex} onChoose={setLookedAt} />}
    >
      <View role="radiogroup" style={styles.body}>
        {categories
          .filter(({ parentId, depth }) => parentId === topId && depth !== 0)
          .map((category) => (
            <Pressable
              key={category.categoryId}
              role="radio"
              aria-checked={isSelected(category)}
              onPress={() => pick(category)}
              style={[styles.sub, isSingleColumn && styles.wide]}
            >
              <RadioMark isOn={isSelected(category)} />
              <Text style={styles.name}>{category.categoryName}</Text>
            </Pressable>
          ))}
      </View>
    </CustomModalize>
  );
}

interface TopCategoriesProps {
  tops: SearchCategoryEntry[];
  index: number;
  onChoose: (id: string) => void;
}

function TopCategories({ tops, index, onChoose }: TopCategoriesProps) {
  const bar = useRef<ScrollView>(null);
  const choose = useDebouncedPress(onChoose);
  // The left edge of each tab by its position, filled in as the tabs are laid out. The update
  // builds on the previous record because several layouts can report before the next render, and a
  // plain copy would lose some.
  const [lefts, setLefts] = useState<Record<number, number>>({});
  const left = lefts[index];
  // Waits until the chosen tab has been measured, then scrolls it to the inset from the left. The
  // first tab starts at the inset because of the bar's padding, so it scrolls to 0.
  useEffect(() => {
    if (left !== undefined) bar.current?.scrollTo({ x: left - INSET });
  }, [left]);

  return (
    <View style={styles.head}>
      <ScrollView
        ref={bar}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tops}
      >
        {tops.map(({ categoryId, categoryName }, place) => (
          <Pressable
            key={categoryId}
            role="tab"
            aria-selected={place === index}
            onPress={() => choose(categoryId)}
            onLayout={({ nativeEvent: { layout } }) => setLefts((known) => ({ ...known, [place]: layout.x }))}
            style={[styles.top, place === index && styles.chosenTop]}
          >
            <Text style={[font.baseB28, place === index ? c.black3 : c.gray3]}>{categoryName}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Two normal columns need 150 + 15 + 150 = 315 units inside the padding; a `wide` one takes 310,
 * which leaves no room for a second beside it at that width.
 */
const styles = StyleSheet.create({
  head: { marginTop: unit2x(24), borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  tops: { paddingHorizontal: INSET, columnGap: unit2x(24) },
  top: {
    height: unit2x(44),
    justifyContent: 'center',
    borderBottomWidth: unit2x(3),
    borderBottomColor: 'transparent',
  },
  chosenTop: { borderBottomColor: color.black3 },
  body: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: unit2x(15),
    rowGap: unit2x(18),
    padding: INSET,
    paddingBottom: getBottomSpaceForIPhoneX(unit2x(30)),
  },
  sub: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(10), width: unit2x(150) },
  wide: { width: unit2x(310) },
  name: { ...font.baseR28, flex: 1, color: color.black3 },
});
