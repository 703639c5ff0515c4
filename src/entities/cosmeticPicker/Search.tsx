/*
 * Lets the user find cosmetics by keyword and category and pick them. What is typed lives here,
 * while the question asked and its pages come from `usePickerSearch`. A press on a row either
 * toggles the cosmetic at once or opens a sheet with its shades, and both ways end in the parent's
 * add and delete handlers, which own the selection.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, Text, View, type TextInput } from 'react-native';
import { OpacityAnimator, ScaleAnimator } from '@/components/Animation';
import { SearchBox } from '@/components/Form';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import { TopButton } from '@/components/Scroll';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { keyboard } from '@/platform/keyboard';
import { useAfter } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { CategorySelector } from '../cosmetic/categories/CategorySelector';
import { toCosmeticId } from '../cosmetic/identity';
import type { LegacyCosmetics } from '../cosmetic/record';
import { CosmeticsRowWithOptionText } from './CosmeticsRowWithOptionText';
import { OptionPopup } from './OptionPopup';
import { withShade } from './options';
import { SelectedContents } from './SelectedContents';
import { isSameGoods } from './selection';
import { usePickerSearch } from './usePickerSearch';
import type { PickerTabProps } from './useSelection';

/** The field waits for the page to slide in. */
const FOCUS_DELAY = 500;
/**
 * Scrolled further than this, the list shows the button back to the top.
 */
const FAR_DOWN = unit2x(200);

export function Search({
  selectedCosmetics,
  selectedContents,
  onAddItem,
  onDeleteItem,
  unselectedItem,
  selectedTabIndex,
}: PickerTabProps & { selectedTabIndex: number }) {
  const field = useRef<TextInput>(null);
  const list = useRef<FlashListRef<LegacyCosmetics>>(null);
  const sheet = useRef<SheetHandle>(null);
  // The text in the field, which may differ from `search.keyword`, the one last asked for.
  const [text, setText] = useState('');
  // The row whose shades the sheet shows. It is cleared only once the sheet has closed, so the
  // content stays in place while it slides away.
  const [opened, setOpened] = useState<LegacyCosmetics>();
  const [isFarDown, setFarDown] = useState(false);
  const { search, pages, ask } = usePickerSearch();
  // The list jumps to the top first, without animation, so that new results aren't met halfway
  // down. `changes` names only what differs, the keyword or the category.
  function askAnew(changes: Parameters<typeof ask>[0]) {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    ask(changes);
  }

  // Focus is tied to the tab at index 0, so the keyboard isn't raised over another one.
  useAfter(FOCUS_DELAY, () => field.current?.focus(), selectedTabIndex === 0);

  const submit = useDebouncedPress((keyword: string) => askAnew({ keyword }));

  // A row with `optionText` opens the sheet even when it is selected, because the press doesn't
  // tell which shade is meant. Any other row is toggled directly.
  const press = useCallback(
    (row: LegacyCosmetics, isSelected: boolean) => {
      keyboard.dismiss();
      if (row.optionText) {
        setOpened(row);
        sheet.current?.open();
      } else if (isSelected) onDeleteItem(row.id);
      else onAddItem({ type: 'Cosmetics', contents: row }, 'search');
    },
    [onAddItem, onDeleteItem],
  );

  // The picked shade is merged into the row, so the selection gets a record of that shade and not
  // of the cosmetic in general.
  const handleAddOption = (row: LegacyCosmetics, option: Parameters<typeof withShade>[1]) =>
    onAddItem({ type: 'Cosmetics', contents: withShade(row, option) }, 'search');

  // Rows are compared by `isSameGoods`, not by the full id as in the shade sheet, and their keys
  // leave out the shade too: one row stands for the cosmetic. Blank input is never submitted.
  // Before the first search the list gets no pages, category selector or empty text, so nothing
  // claims that there are no results.
  return (
    <View style={layout.flex}>
      <SearchBox
        ref={field}
        value={text}
        placeholder={t('searchPopup/searchPlaceHolder')}
        onChangeText={setText}
        onSubmitEditing={(typed) => typed.trim() && submit(typed)}
        onClear={() => {
          // Only the field is emptied; the last results stay, as no new question is asked.
          setText('');
          field.current?.focus();
        }}
        style={styles.field}
      />
      <SelectedContents selectedContents={selectedContents} unselectedItem={unselectedItem} />
      <RecyclingList
        ref={list}
        pages={search && pages}
        data={pages.data}
        extraData={selectedCosmetics}
        keyExtractor={({ id }) => `${id.shopId}_${id.goodsNo}`}
        renderItem={({ item }) => (
          <OpacityAnimator initialPlay duration={500}>
            <CosmeticsRowWithOptionText
              cosmetics={item}
              isSelected={selectedCosmetics.some((id) => isSameGoods(id, item.id))}
              onClickAdd={press}
            />
          </OpacityAnimator>
        )}
        above={[
          <View key="category" style={search && styles.category}>
            {search && (
              <CategorySelector
                selectedCategory={search.category}
                onChangeSelectedCategory={(category) => {
                  // Puts back the keyword last asked for, dropping typing that wasn't submitted,
                  // so that the field agrees with the results the new category gives.
                  setText(search.keyword);
                  askAnew({ category });
                }}
              />
            )}
          </View>,
        ]}
        ListEmptyComponent={search && <Text style={styles.empty}>{t('search/emptyResult')}</Text>}
        onEndReachedThreshold={0.2}
        onScroll={({ nativeEvent }) => setFarDown(nativeEvent.contentOffset.y > FAR_DOWN)}
        onMomentumScrollBegin={keyboard.dismiss}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottomSpace }}
      />
      <ScaleAnimator isVisible={isFarDown} duration={100} style={styles.toTop}>
        <TopButton
          withMargin={false}
          onScrollToTop={(offset) => list.current?.scrollToOffset({ offset, animated: true })}
        />
      </ScaleAnimator>
      <CustomModalize ref={sheet} aria-label={t('searchPopup/options')} onClosed={() => setOpened(undefined)}>
        {opened && (
          <OptionPopup
            shopId={opened.id.shopId}
            goodsNo={opened.id.goodsNo}
            selectedCosmetics={selectedCosmetics}
            onAddOption={(option) => handleAddOption(opened, option)}
            onDeleteOption={({ chasu }) => onDeleteItem(toCosmeticId({ ...opened.id, chasu }))}
          />
        )}
      </CustomModalize>
    </View>
  );
}

/**
 * `toTop` is positioned absolutely, so the button floats over the list and takes no room from it.
 */
const styles = StyleSheet.create({
  field: { marginHorizontal: unit2x(15), marginTop: unit2x(4) },
  category: {
    alignItems: 'flex-end',
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(14),
    paddingBottom: unit2x(6),
  },
  empty: { ...font.baseR28, paddingTop: unit2x(80), textAlign: 'center', color: color.gray_400 },
  toTop: { position: 'absolute', right: unit2x(15), bottom: unit2x(15) },
});
