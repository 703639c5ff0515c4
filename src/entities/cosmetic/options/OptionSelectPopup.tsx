/*
 * Shows a bar that slides between three positions: out of view, folded to its title row, and
 * unfolded with the option chips. `useBarMotion` turns the two flags into one vertical offset and
 * a fade for the chips, while the bar itself stays mounted. The title, the heart and the chips
 * follow `selectedOptionId`, and presses go back to the parent through callbacks. Without options
 * the bar stays folded and speaks for the cosmetic as a whole, under `REP_OPTION`.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useRedDot } from '@/components/RedDot/useRedDot';
import { ClosableHint } from '@/components/Tooltip/ClosableHint';
import { outOfReach } from '@/platform/focus';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { bottomSpace, color, font, getHitslop, isIPhoneX, unit2x } from '@/theme';
import { LikeMotion, useLikeMotionBudget } from './LikeMotion';
import { OptionChips } from './OptionChips';
import { OptionHeart } from './OptionHeart';
import { optionNameOf, type GoodsKey, type Option } from './rules';

/**
 * Full height of the unfolded bar, including the space at the bottom of the screen. It is also the
 * distance the bar travels to hide, so style and motion must use the same value.
 */
export const OptionSelectPopupHeight = unit2x(isIPhoneX() ? 94 : 104) + bottomSpace;
/**
 * How far the bar sinks when folded, which pushes the chips below the screen edge and leaves the
 * title row visible.
 */
const FOLD = unit2x(46);
const slide = Easing.bezier(0.22, 1, 0.36, 1);
const fade = Easing.bezier(0.65, 0, 0.35, 1);

/**
 * Wraps the key of the hint's flag, so that callers share it without repeating the string.
 */
export const useOptionHint = () => useRedDot('showOption_newTooltip', false);

/**
 * Without options the cosmetic's own name is shown. With options, `REP_OPTION` means that none is
 * chosen yet and gives a general label; an unknown id gives an empty title.
 */
function getItemName(options: readonly Option[], goodsName: string, chasu: number) {
  if (options.length === 0) return goodsName;
  return chasu === REP_OPTION ? t('cosmeticsDetail/optionModal') : optionNameOf(options, chasu);
}

/**
 * Both flags are animated separately and summed in one transform, so hiding and folding can
 * overlap without one cancelling the other.
 */
function useBarMotion(isShown: boolean, isUnfolded: boolean) {
  // All values start at 0, hidden and folded, so a bar that is mounted as shown slides in from
  // below.
  const shown = useSharedValue(0);
  const unfolded = useSharedValue(0);
  const opacity = useSharedValue(0);
  useEffect(() => shown.set(withTiming(Number(isShown), { duration: 600, easing: slide })), [isShown, shown]);
  useEffect(() => {
    unfolded.set(withTiming(Number(isUnfolded), { duration: 400, easing: slide }));
    opacity.set(withTiming(Number(isUnfolded), { duration: 400, easing: fade }));
  }, [isUnfolded, unfolded, opacity]);

  // With `shown` and `unfolded` both at 1 the offset is 0. Folded, it is `FOLD`; hidden and
  // folded, it is the full height plus `FOLD`.
  return {
    moved: useAnimatedStyle(() => ({
      transform: [{ translateY: (1 - shown.get()) * OptionSelectPopupHeight + (1 - unfolded.get()) * FOLD }],
    })),
    faded: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
}

interface OptionSelectPopupProps extends GoodsKey {
  optionlist: readonly Option[];
  selectedOptionId: number;
  likeOptions: readonly number[];
  goodsName: string;
  shouldHide: boolean;
  /**
   * Asks for the unfolded state, which takes effect only when there are options.
   */
  isFullSize: boolean;
  isPlayLikeMotion?: boolean;
  showOptionColorChip: boolean;
  onClickOption: (chasu: number) => void;
  onChangeLike: (chasu: number) => void;
  onClickPopupButton: () => void;
}

/** The white bar at the foot of the dark pages: the chosen option with its heart, over the chips of all. */
export function OptionSelectPopup({
  optionlist,
  selectedOptionId,
  shouldHide,
  ...bar
}: OptionSelectPopupProps) {
  const hasOptions = optionlist.length > 0;
  const isUnfolded = bar.isFullSize && hasOptions;
  const { moved, faded } = useBarMotion(!shouldHide, isUnfolded);
  const [showsHint, setHint] = useOptionHint();
  const budget = useLikeMotionBudget();
  // With no options, likes must go to the cosmetic as a whole, whatever id the parent passes. The
  // heart is left out when options exist but none is chosen, as there is no single option to like.
  const chasu = hasOptions ? selectedOptionId : REP_OPTION;
  const isLiked = bar.likeOptions.includes(chasu);

  return (
    <Animated.View {...outOfReach(shouldHide)} style={[styles.bar, moved]}>
      <View style={styles.titleRow}>
        {hasOptions && (
          <Pressable
            role="button"
            aria-label={t('unfold')}
            hitSlop={getHitslop(10, 0, 6, 0)}
            onPress={bar.onClickPopupButton}
            style={styles.opener}
          >
            <Text style={styles.unfold}>{t('unfold')}</Text>
          </Pressable>
        )}
        <Text numberOfLines={1} style={styles.title}>
          {getItemName(optionlist, bar.goodsName, chasu)}
        </Text>
        {(!hasOptions || chasu !== REP_OPTION) && (
          <OptionHeart
            key={chasu}
            size={16}
            isOn={isLiked}
            onPress={() => {
              // Using the heart also dismisses the hint, just as closing it does.
              setHint(false);
              bar.onChangeLike(chasu);
            }}
          >
            {bar.isPlayLikeMotion && !isLiked && <LikeMotion {...budget} style={styles.motion} />}
          </OptionHeart>
        )}
      </View>
      <Animated.View {...outOfReach(!isUnfolded)} style={faded}>
        <OptionChips
          shopId={bar.shopId}
          goodsNo={bar.goodsNo}
          options={optionlist}
          selectedOptionId={selectedOptionId}
          showOptionColorChip={bar.showOptionColorChip}
          onClickOption={bar.onClickOption}
        />
      </Animated.View>
      {showsHint && !shouldHide && (
        <ClosableHint position="optionPopup" top={-32} left={12} onPress={() => setHint(false)} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: OptionSelectPopupHeight,
    paddingTop: unit2x(20),
    gap: unit2x(10),
    borderTopLeftRadius: unit2x(15),
    borderTopRightRadius: unit2x(15),
    backgroundColor: color.white,
    boxShadow: '0 -2px 10px rgba(0,0,0,0.15)',
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(6),
    height: unit2x(20),
    marginHorizontal: unit2x(14),
  },
  // Under the whole row, so that the heart is no button inside a button.
  opener: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
  title: { ...font.baseB30, color: color.black3, maxWidth: unit2x(264), pointerEvents: 'none' },
  unfold: { ...font.baseR26, color: color.gray_400 },
  motion: { top: unit2x(-5), left: unit2x(-5), width: unit2x(26), height: unit2x(26) },
});
