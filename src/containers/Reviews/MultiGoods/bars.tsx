/*
 * Two bars for a list of reviews: one at the top for sorting and the photo filter, and one at the
 * bottom for choosing a product option. SortingBar keeps no state and hands both presses to its
 * parent. OptionBar keeps just whether its sheet is open, while the current option comes from the
 * parent and changes go back through onChangeCosmeticOption.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { bottomSpace, c, color, font, layout, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import { SlideAnimator } from '@/components/Animation/animators';
import { SlideUp } from '@/components/Sheet';
import {
  ReviewOptionFilter,
  type ReviewOptionFilterProps,
} from '@/entities/review/filters/ReviewOptionFilter';

interface SortingBarProps {
  /**
   * While this is undefined the label is blank, but the sort button can still be pressed.
   */
  sortText?: string;
  onClickSort: () => void;
  isSelectedMediaFilter: boolean;
  onClickMediaFilter: () => void;
}

/**
 * The media filter is a controlled checkbox: the icon and the checked state follow
 * isSelectedMediaFilter, so nothing changes on screen until the parent passes a new value.
 */
export const SortingBar = ({
  sortText,
  onClickSort,
  isSelectedMediaFilter,
  onClickMediaFilter,
}: SortingBarProps) => (
  <View style={styles.sorting}>
    <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClickSort} style={styles.control}>
      <Text style={[font.baseR26, c.white]}>{sortText}</Text>
      <Image source={images.ic_8_expand_more_dark} style={styles.arrow} />
    </Pressable>
    <Pressable
      role="checkbox"
      aria-checked={isSelectedMediaFilter}
      hitSlop={layout.hitSlop}
      onPress={onClickMediaFilter}
      style={styles.control}
    >
      <Image
        source={isSelectedMediaFilter ? images.ic_12_checkmark_pink : images.ic_12_checkmark_gray}
        style={styles.check}
      />
      <Text style={[font.baseR26, c.white]}>{t('multiGoodsReviews/photoOnly')}</Text>
    </Pressable>
  </View>
);

/**
 * Includes the space at the bottom edge of the screen, which the bar's style takes back as
 * padding. The label and button are thus centred in the upper unit2x(58), clear of that edge.
 */
export const OPTION_BAR_HEIGHT = unit2x(58) + bottomSpace;

/** Names the option whose reviews show, and opens the choice. Choosing it again shows all options. */
export function OptionBar({ isVisible, ...filter }: ReviewOptionFilterProps & { isVisible: boolean }) {
  // The sheet is mounted only while this is true, and it stands beside the sliding bar, not inside
  // it. Hiding the bar through isVisible therefore does not close an open sheet.
  const [isOpen, setOpen] = useState(false);
  // Undefined when no option matches, as with 0 for all options if the list has no such entry. The
  // bar then shows the general label.
  const name = filter.optionList.find(({ chasu }) => chasu === filter.currentOption)?.colorNm;
  return (
    <>
      <SlideAnimator isVisible={isVisible} style={styles.bottom}>
        <Pressable role="button" onPress={() => setOpen(true)} style={styles.options}>
          <Text numberOfLines={1} style={[font.baseB30, c.black3, layout.flex]}>
            {name ?? t('cosmeticsDetail/optionModal')}
          </Text>
          <Text style={[font.baseR26, c.gray_400]}>{t('unfold')}</Text>
        </Pressable>
      </SlideAnimator>
      {isOpen && (
        <SlideUp onClose={() => setOpen(false)} containerStyle={{ maxHeight: vh(70) }}>
          <ReviewOptionFilter
            {...filter}
            onChangeCosmeticOption={(chasu) => {
              // This handler comes after the spread so that it replaces the parent's own. With
              // option 3 current, tapping 3 reports 0 and tapping 5 reports 5. The sheet closes in
              // both cases.
              filter.onChangeCosmeticOption(chasu === filter.currentOption ? 0 : chasu);
              setOpen(false);
            }}
          />
        </SlideUp>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sorting: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: unit2x(34),
    marginTop: unit2x(6),
    paddingHorizontal: unit2x(15),
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  arrow: { width: unit2x(8), height: unit2x(8) },
  check: { width: unit2x(12), height: unit2x(12) },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  options: {
    flexDirection: 'row',
    alignItems: 'center',
    height: OPTION_BAR_HEIGHT,
    paddingBottom: bottomSpace,
    paddingHorizontal: unit2x(14),
    borderTopLeftRadius: unit2x(15),
    borderTopRightRadius: unit2x(15),
    backgroundColor: color.white,
  },
});
