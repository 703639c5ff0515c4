/*
 * Lets the user edit the option and the tag filters of the review list as a draft, on two pages
 * that slide sideways. Taps change only the local `option` and `selection`; `apply` compares them
 * with the starting values, reports what differs and closes the sheet. The tab state decides which
 * page is in view and which one the reset button clears.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { FilterButtons } from '@/entities/review/filters/FilterButtons';
import { ReviewBeautyTypeFilter } from '@/entities/review/filters/ReviewBeautyTypeFilter';
import {
  DEFAULT_FILTER_STATE,
  getChangedReviewTagFiltersStatus,
  handleClickReviewFilterTag,
  onSelectedTagFilters,
  type ReviewTagFilterState,
  type ReviewTagGroup,
} from '@/entities/review/filters/selection';
import { outOfReach } from '@/platform/focus';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { c, color, font, isIPhoneX, unit2x } from '@/theme';
import { ReviewOptionFilter, type ReviewOptionFilterProps } from './ReviewOptionFilter';

type ReviewFilterTabName = 'option' | 'beautyType';

interface FilterModalProps extends ReviewOptionFilterProps {
  hasOption: boolean;
  initFilterTab: ReviewFilterTabName;
  /**
   * Handed on to the tag page as the group to show; null when the sheet was opened for the
   * options.
   */
  selectTagFilterTab?: ReviewTagGroup | null;
  tagFilters?: ReviewTagFilterState;
  onClickApplyButton: (selection: ReviewTagFilterState) => void;
  /**
   * Called by `apply` even if nothing changed; the two flags tell which part did.
   */
  onClosePopup: (isOptionChanged: boolean, areTagsChanged: boolean) => void;
}

/**
 * The width of one page. The slide distance, the sheet and the row of pages all build on it, so
 * they have to change together.
 */
const PAGE = unit2x(360);

/** The content of the review tab's filter sheet. Nothing counts until it is applied. */
export function NewCosmeticsReviewFilterModal(props: FilterModalProps) {
  const { currentOption, hasOption, tagFilters = DEFAULT_FILTER_STATE } = props;
  // Without options there is no option tab button, so starting there would show an empty page
  // under no selected tab.
  const [tab, setTab] = useState(hasOption ? props.initFilterTab : 'beautyType');
  // The draft option. Tapping the chosen one again sets it back to `REP_OPTION`: with option 3 in
  // use, a tap on 3 followed by apply reports `REP_OPTION` as the new choice.
  const [option, setOption] = useState(currentOption);
  // A state without a setter keeps the tags of the first render, as the base that `apply` compares
  // with.
  const [atOpening] = useState(tagFilters);
  const [selection, setSelection] = useState(tagFilters);
  // Keeps the draft in step when the option is changed from elsewhere on the page; an option
  // picked but not applied is dropped then.
  useEffect(() => setOption(currentOption), [currentOption]);

  // Both pages stay mounted side by side, and the row moves by 0 or by one page width to the left.
  // A draft on the page out of view therefore survives the switch.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(tab === 'option' ? 0 : -PAGE, { duration: 200 }) }],
  }));

  function apply() {
    const isOptionChanged = option !== currentOption;
    const areTagsChanged = getChangedReviewTagFiltersStatus(atOpening, selection);
    // Each callback fires only for its own kind of change, so applying an untouched sheet doesn't
    // alter the list.
    if (isOptionChanged) props.onChangeCosmeticOption(option);
    if (areTagsChanged) props.onClickApplyButton(selection);
    props.onClosePopup(isOptionChanged, areTagsChanged);
  }

  // `hasChoice` adds a dot that follows the draft, so it appears before anything is applied.
  const tabButton = (name: ReviewFilterTabName, title: string, hasChoice: boolean) => (
    <Pressable
      role="tab"
      aria-selected={tab === name}
      onPress={() => setTab(name)}
      style={[styles.tab, tab === name && styles.shownTab]}
    >
      <Text style={tab === name ? [font.baseB30, c.black3] : [font.baseR30, c.gray_400]}>{t(title)}</Text>
      {hasChoice && <View style={styles.dot} />}
    </Pressable>
  );

  return (
    <View style={styles.modal}>
      <View role="tablist" style={styles.tabs}>
        {hasOption && tabButton('option', 'searchText20', option !== REP_OPTION)}
        {tabButton('beautyType', 'cosmetics/review/info/title/beautyType', onSelectedTagFilters(selection))}
      </View>
      <Animated.View style={[styles.pages, slide]}>
        <View {...outOfReach(tab !== 'option')} style={styles.page}>
          <ReviewOptionFilter
            {...props}
            currentOption={option}
            onChangeCosmeticOption={(chasu) => setOption(chasu === option ? REP_OPTION : chasu)}
          />
        </View>
        <View {...outOfReach(tab === 'option')} style={styles.page}>
          <ReviewBeautyTypeFilter
            currentSelectTagFilters={selection}
            selectTagFilterTab={props.selectTagFilterTab}
            onClickTagFilters={(...tap) => setSelection(handleClickReviewFilterTag(selection, ...tap))}
          />
        </View>
      </Animated.View>
      <FilterButtons
        onReset={() => (tab === 'option' ? setOption(REP_OPTION) : setSelection(DEFAULT_FILTER_STATE))}
        onApply={apply}
      />
    </View>
  );
}

/**
 * The row is two pages wide while the sheet is one page wide, and `overflow: 'hidden'` cuts off
 * the page that isn't in view.
 */
const styles = StyleSheet.create({
  modal: { height: unit2x(isIPhoneX() ? 580 : 520), width: PAGE, overflow: 'hidden' },
  tabs: {
    flexDirection: 'row',
    gap: unit2x(24),
    height: unit2x(44),
    paddingHorizontal: unit2x(20),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  tab: { justifyContent: 'center', borderBottomWidth: unit2x(2), borderBottomColor: 'transparent' },
  shownTab: { borderBottomColor: color.black3 },
  dot: {
    position: 'absolute',
    top: unit2x(10),
    right: unit2x(-7),
    width: unit2x(4),
    height: unit2x(4),
    borderRadius: unit2x(2),
    backgroundColor: color.primary_pink,
  },
  pages: { flex: 1, flexDirection: 'row', width: 2 * PAGE },
  page: { width: PAGE },
});
