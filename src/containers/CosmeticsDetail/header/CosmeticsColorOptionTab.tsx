/*
 * Lets the user pick a colour option in two steps: a row of groups on top and the options of the
 * chosen group below. Both choices are owned by the parent, which gets each tap through a callback
 * and passes the new selection back in. The lower row shows either colour swatches or text chips
 * and scrolls to the selected option.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/components/Pictures/Icon';
import { redDotNames } from '@/components/RedDot/names';
import { TooltipTweenView } from '@/components/Tooltip';
import { CosmeticTextOptions } from '@/entities/cosmetic/options/chips';
import { CosmeticOptionColorIcon } from '@/entities/cosmetic/options/CosmeticOptionColorIcon';
import { getIndex, type Option } from '@/entities/cosmetic/options/rules';
import { useChipInView } from '@/entities/cosmetic/options/useChipInView';
import { t } from '@/store/texts';
import { bd, c, color, font, getHitslop, layout, unit2x } from '@/theme';
import { findTargetColorOptions } from '../model/options';
import type { Detail } from '../page/useNewCosmetics';
import { fadeIn } from './fadeIn';

/**
 * selectOptionChasu is compared with each option's chasu, not with its position. It may belong to
 * a group that isn't on show, and then no chip is marked.
 */
interface ChipsProps {
  detail: Detail;
  selectOptionChasu: number;
  onClickColorChip: (chasu: number) => void;
}

/**
 * selectColorTab is likewise a group's idx and not its place in the list, so the two must not be
 * mixed up.
 */
interface ColorOptionTabProps extends ChipsProps {
  selectColorTab: number;
  onClickColorTab: (idx: number) => void;
}

/** The seasons, over the options of the chosen one. */
export function CosmeticsColorOptionTab({ selectColorTab, onClickColorTab, ...chips }: ColorOptionTabProps) {
  // Without groups nothing is drawn. With a single group there is nothing to choose between, so
  // the upper row and its hint are left out and the options stand alone.
  const groups = chips.detail.colorOptions;
  if (!groups) return null;
  // The key on Chips makes React build the lower row anew for each group. That plays the fade
  // again and drops the scroll position and the measured chips of the group before. A group that
  // can't be found gives an empty row.
  return (
    <View style={styles.block}>
      {groups.length > 1 && (
        <View>
          <ScrollView
            horizontal
            role="radiogroup"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.row}
          >
            {groups.map(({ idx, title }) => (
              <Pressable
                key={idx}
                role="radio"
                aria-checked={idx === selectColorTab}
                onPress={() => onClickColorTab(idx)}
                style={[styles.group, idx === selectColorTab && styles.chosenGroup]}
              >
                <Text style={[font.baseM26, idx === selectColorTab ? c.white : c.gray_850]}>{title}</Text>
              </Pressable>
            ))}
          </ScrollView>
          <TooltipTweenView name={redDotNames.cosmeticsPersonalColor} style={styles.hint}>
            <Icon name="cosmetics_tooltip" label={t('cosmetics/hint/personalColor')} size={[136, 33]} />
          </TooltipTweenView>
        </View>
      )}
      <Chips
        key={selectColorTab}
        {...chips}
        options={findTargetColorOptions(groups, selectColorTab)?.options ?? []}
      />
    </View>
  );
}

/**
 * Every chip reports its layout under its index, and the hook uses these measures and the row's
 * ref to bring the selected chip into view. The offset of 159 centres a swatch on a width of 360:
 * (360 - 42) / 2 = 159, where 42 is the width of the ring.
 */
function Chips({
  detail,
  options,
  selectOptionChasu,
  onClickColorChip,
}: ChipsProps & { options: readonly Option[] }) {
  const { cosmetics } = detail;
  // This holds for the whole row, so swatches and text chips are never mixed.
  const { showOptionColor } = detail.cosmeticOptionStates;
  // In the middle of the row, so that its neighbours on both sides show.
  const { row, measure } = useChipInView(getIndex(selectOptionChasu, options), {
    viewOffset: unit2x(159),
    delay: 0,
  });
  return (
    <Animated.View style={fadeIn}>
      <ScrollView
        ref={row}
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, showOptionColor && styles.swatches]}
      >
        {options.map((option, index) => {
          // It drives the mark that is seen and the state that is read aloud, so both agree. A
          // swatch has no text of its own, which is why the Pressable carries the option's name as
          // its label.
          const isSelected = option.chasu === selectOptionChasu;
          return (
            <Pressable
              key={option.chasu}
              role="radio"
              aria-label={option.colorNm}
              aria-checked={isSelected}
              hitSlop={getHitslop(10, 0, 0, 10)}
              onPress={() => onClickColorChip(option.chasu)}
              onLayout={(event) => measure(index, event)}
            >
              {showOptionColor ? (
                <View style={[styles.ring, layout.center, isSelected ? bd.gray_850 : bd.white]}>
                  <CosmeticOptionColorIcon
                    shopId={cosmetics.shopId}
                    goodsNo={cosmetics.goodsNo}
                    option={option}
                    size={36}
                  />
                </View>
              ) : (
                <CosmeticTextOptions
                  optionTitle={option.colorNm}
                  isSelectedOption={isSelected}
                  customContainerStyle={styles.text}
                />
              )}
            </Pressable>
          );
        })}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * Swatches come after row in the style array, so their gap of 13 replaces the 8 while the padding
 * stays. An unselected ring keeps a white border of the same width, so selecting it moves nothing.
 * The ring's inside is 42 - 2 × 1.4 = 39.2, which leaves 1.6 around a swatch of 36. The hint's
 * left edge adds the row's padding of 15, a group's least width of 52 and the gap of 8; change it
 * along with those.
 */
const styles = StyleSheet.create({
  block: { gap: unit2x(13), paddingTop: unit2x(20) },
  row: { gap: unit2x(8), paddingHorizontal: unit2x(15) },
  swatches: { gap: unit2x(13) },
  group: {
    height: unit2x(34),
    minWidth: unit2x(52),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: unit2x(11),
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  chosenGroup: { borderColor: color.gray_850, backgroundColor: color.gray_850 },
  // Over the first season, and outside of the row, which would cut it off.
  hint: { position: 'absolute', top: unit2x(-34), left: unit2x(15 + 52 + 8) },
  ring: { width: unit2x(42), height: unit2x(42), borderRadius: unit2x(21), borderWidth: unit2x(1.4) },
  text: { height: unit2x(34), borderRadius: unit2x(5) },
});
