/*
 * Shows when a ranking was last made, an info button that explains it, and a button that opens a
 * sheet of sorts. The chosen sort is held by the parent: a tap in the sheet reports it through
 * handleSortType, and the new value comes back as selectedSortType to move the check mark. The
 * texts and the list of sorts are worked out anew on each render by getSortConfig. The info
 * tooltip is opened through one ref, either by a press or by the skin type hook, so both act on
 * the same instance.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { ToolTip, type ToolTipHandle } from '@/components/Tooltip';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { HOME_RANK_TYPE, SKIN_TYPE, type RankSort } from '../constants';
import { getSortConfig } from './sorts';
import { TooltipContent } from './TooltipContent';

interface SortBarProps {
  selectedMainCate: string;
  selectedSortType: RankSort;
  handleSortType: (sort: RankSort) => void;
}

/** How new a ranking is, what it is made from, and its order. The Pick has none of these. */
export const SortBar = memo(function SortBar(props: SortBarProps) {
  // The check sits in a wrapper because Bar calls hooks, which must not follow a conditional
  // return. For the Pick, Bar is not mounted at all, so its tooltip effect cannot run there.
  return props.selectedMainCate === HOME_RANK_TYPE ? null : <Bar {...props} />;
});

function Bar({ selectedMainCate, selectedSortType, handleSortType }: SortBarProps) {
  // sortText need not belong to selectedSortType: where filtering is disabled it is the text of
  // the popular sort, whatever the parent still holds. The press is disabled in that case too, so
  // the sheet cannot be opened from here.
  const { sortTypeGroup, updateText, isDisableFiltering, sortText } = getSortConfig(
    selectedMainCate,
    selectedSortType,
  );
  const tooltip = useSkinTypeTooltip(selectedMainCate);
  const sheet = useRef<SheetHandle>(null);

  return (
    <View style={styles.bar}>
      <View style={layout.flexRow}>
        <Text style={styles.updated}>{updateText}</Text>
        <ToolTip
          ref={tooltip}
          content={
            <TooltipContent selectedMainCate={selectedMainCate} onClose={() => tooltip.current?.close()} />
          }
          tooltipStyle={styles.tooltip}
        >
          <Pressable
            role="button"
            aria-label={t('rank/info')}
            hitSlop={layout.hitSlop}
            onPress={() => tooltip.current?.open()}
          >
            <Image source={images.ic_etc_info_reverse} style={styles.info} />
          </Pressable>
        </ToolTip>
      </View>
      <Pressable
        role="button"
        disabled={isDisableFiltering}
        hitSlop={getHitslop(10, 10, 10, 10)}
        onPress={() => sheet.current?.open()}
        style={layout.flexRow}
      >
        <Text style={styles.sort}>{sortText}</Text>
        {!isDisableFiltering && <Image source={images.ic_8_expand_more} style={styles.expand} />}
      </Pressable>
      <BasicModalize
        ref={sheet}
        aria-label={t('rank/sorts')}
        contents={
          <View style={styles.choices}>
            {sortTypeGroup.map(({ type, text }) => (
              <Pressable
                key={type}
                role="radio"
                aria-checked={type === selectedSortType}
                onPress={() => {
                  // The sort is reported even when it is the one already checked, and the sheet
                  // then closes without waiting for the parent to render.
                  handleSortType(type);
                  sheet.current?.close();
                }}
                style={styles.choice}
              >
                {type === selectedSortType && <Image source={images.ic_12_checkmark} style={styles.check} />}
                <Text style={styles.choiceText}>{text}</Text>
              </Pressable>
            ))}
          </View>
        }
      />
    </View>
  );
}

/** The explanation of skin types opens by itself the first time that a phone shows them. */
function useSkinTypeTooltip(rankType: string) {
  // The ref is returned for the caller to attach to its ToolTip. Effects run after refs are
  // attached, so the tooltip can already be opened when the effect below first runs.
  const tooltip = useRef<ToolTipHandle>(null);
  const [wasShown, setShown] = useRedDot<unknown>(redDotNames.skinTypeTooltip, false);
  const isDue = !wasShown && rankType === SKIN_TYPE;
  // As an effect event this calls the setShown of the latest render without being a dependency, so
  // a new function identity does not restart the timer.
  const remember = useEffectEvent(() => setShown('true'));
  useEffect(() => {
    if (!isDue) return undefined;
    tooltip.current?.open();
    // The flag is stored 100 ms after opening, not at once. If the user moves to another ranking
    // or the bar unmounts sooner, the cleanup cancels the timer, the flag stays unset and the
    // tooltip opens again next time. Once it is stored, isDue turns false and the effect does
    // nothing more.
    const timer = setTimeout(() => remember(), 100);
    return () => clearTimeout(timer);
  }, [isDue]);
  return tooltip;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: unit2x(15),
    marginVertical: unit2x(20),
  },
  updated: { ...font.baseR24, marginRight: unit2x(4), letterSpacing: -0.4, color: color.gray_400 },
  info: { width: unit2x(12), height: unit2x(12), tintColor: color.gray_400 },
  tooltip: { width: unit2x(300), borderRadius: unit2x(5), boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)' },
  sort: { ...font.baseR28, color: color.black3 },
  expand: { width: unit2x(8), height: unit2x(8), marginLeft: unit2x(4) },
  choices: { paddingBottom: unit2x(20) },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: unit2x(52),
  },
  check: { width: unit2x(12), height: unit2x(12), marginRight: unit2x(5) },
  choiceText: { ...font.baseR30, color: color.gray_800 },
});
