/*
 * Draws the jump bar: two skip buttons, a start button and one button per chapter in a scrolling
 * row. The owner does the seeking and decides which chapter is selected; the bar reports presses
 * and keeps that chapter in view. For this it stores the measured width and left edge of each
 * chapter button in refs, indexed by the chapter's place in `seclist`. Scrolling therefore depends
 * on layout having run.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View, type ViewProps } from 'react-native';
import type { Chapter } from '@/api/endpoints/videos';
import { SecTimeJumpTooltip } from '@/components/Tooltip/SecTimeJumpTooltip';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, layout, unit, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { bookmarkOf, clickCateTimeJump } from './model';

interface TimeBookmarkProps {
  seclist: Chapter[];
  /**
   * While true no chapter is marked, whatever `selectedBookmark` says.
   */
  isStart: boolean;
  selectedBookmark?: string;
  clickHeadTimeJp: () => void;
  /**
   * The result tells whether the bar should scroll to the pressed chapter.
   */
  clickHorizonTimeJp: (chapter: Chapter) => boolean;
  forwardSec: (delta: number) => void;
}

/**
 * Seconds; passed to `forwardSec` as -10 for back and 10 for on.
 */
const SKIP = 10;

/** The bar under the player: ten seconds back and on, the start, and the chapters. */
export function TimeBookmark({ seclist, isStart, selectedBookmark, ...jumps }: TimeBookmarkProps) {
  const selectedGoods = useAppSelector((state) => state.selectedGoods);
  const list = useRef<ScrollView>(null);
  // Both lists are refs because a measurement must not cause a render. Neither includes the start
  // button, so place 0 is the first chapter.
  const categoryWidth = useRef<number[]>([]);
  const lefts = useRef<number[]>([]);
  // Stays -1 at the start and also when no chapter matches. With three chapters and the second one
  // selected it is 1.
  const chosen = isStart ? -1 : seclist.findIndex((chapter) => bookmarkOf(chapter) === selectedBookmark);

  const scrollTo = (x: number) => list.current?.scrollTo({ x, animated: true });
  function refreshScroll() {
    // Place -1 or a button not yet measured gives undefined, and the row stays where it is. A left
    // edge of 120 scrolls to `120 - unit2x(4)`, which leaves a small gap before the button.
    const left = lefts.current[chosen];
    if (left !== undefined) scrollTo(left - unit2x(4));
  }
  const onChosen = useEffectEvent(refreshScroll);
  // Follows the choice when playback or a press changes it. Going back to the start gives -1 and
  // does not scroll here; the start button does that itself.
  useEffect(() => {
    if (chosen >= 0) onChosen();
  }, [chosen]);

  const renderBookmarkButton = (chapter: Chapter, place: number) => (
    <Bookmark
      key={chapter.sepCd}
      label={chapter.sepNm}
      isOn={place === chosen}
      onLayout={({ nativeEvent }) => {
        // The position is measured inside the scrolled content, so it already includes the start
        // button and the gaps.
        categoryWidth.current[place] = nativeEvent.layout.width;
        lefts.current[place] = nativeEvent.layout.x;
        // On mounting, the effect may run before any button is measured and find nothing to scroll
        // to. The chosen button makes up for it here, also when its layout changes later.
        if (place === chosen) refreshScroll();
      }}
      onPress={() => {
        // The target is worked out from the widths and the place, and the row moves only if the
        // owner accepted the jump.
        if (jumps.clickHorizonTimeJp(chapter)) scrollTo(clickCateTimeJump(categoryWidth.current, place));
      }}
    />
  );

  return (
    <View style={styles.bar}>
      <Pressable
        role="button"
        aria-label={t('player/back')}
        style={styles.skip}
        onPress={() => jumps.forwardSec(-SKIP)}
      >
        <Image source={images.icon_backward_10s} style={styles.skipIcon} />
      </Pressable>
      <View style={styles.divider} />
      <Pressable
        role="button"
        aria-label={t('player/forward')}
        style={styles.skip}
        onPress={() => jumps.forwardSec(SKIP)}
      >
        <Image source={images.icon_forward_10s} style={styles.skipIcon} />
      </Pressable>
      <View style={layout.flex}>
        <ScrollView
          ref={list}
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.buttons}
        >
          <TimeBookmarkHeader
            isStart={isStart}
            clickHeadTimeJp={() => {
              // The row returns to its left end without waiting for `isStart` to change.
              jumps.clickHeadTimeJp();
              scrollTo(0);
            }}
          />
          {seclist.map(renderBookmarkButton)}
        </ScrollView>
        <View style={styles.shadow}>
          <Image source={images.icon_timejump_shadow} resizeMode="stretch" style={styles.shade} />
        </View>
      </View>
      {!!selectedGoods.goodsNo && (
        <SecTimeJumpTooltip key={`${selectedGoods.goodsNo}_${selectedGoods.sec}`} />
      )}
    </View>
  );
}

const TimeBookmarkHeader = ({
  isStart,
  clickHeadTimeJp,
}: Pick<TimeBookmarkProps, 'isStart' | 'clickHeadTimeJp'>) => (
  <Bookmark label={t('toStartJump')} isOn={isStart} onPress={clickHeadTimeJp} />
);

type BookmarkProps = Pick<ViewProps, 'onLayout'> & { label: string; isOn: boolean; onPress: () => void };

/**
 * The rest props carry `onPress` and, for chapters only, `onLayout`. The start button passes none,
 * as its position is not needed.
 */
const Bookmark = ({ label, isOn, ...button }: BookmarkProps) => (
  <Pressable
    role="tab"
    aria-selected={isOn}
    hitSlop={layout.hitSlop}
    style={[styles.button, isOn && styles.on]}
    {...button}
  >
    <Image source={images.icon_timeJump_on} style={styles.play} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/**
 * The bar's 54 is the button's 34 plus 10 above and below, and a radius of 17 rounds the ends
 * fully. The shadow lies over the row, so `pointerEvents: 'none'` lets touches through to the
 * buttons.
 */
const styles = StyleSheet.create({
  bar: {
    ...layout.flexRow,
    height: unit2x(54),
    paddingLeft: unit2x(6),
    overflow: 'hidden',
    backgroundColor: color.black5,
  },
  skip: { padding: unit2x(8) },
  skipIcon: { width: unit2x(24), height: unit2x(24) },
  divider: { width: 1, height: unit2x(14), backgroundColor: color.gray_700 },
  shadow: { position: 'absolute', pointerEvents: 'none' },
  shade: { width: unit2x(10), height: unit2x(54) },
  buttons: { paddingVertical: unit2x(10), paddingLeft: unit2x(8), paddingRight: unit2x(15), gap: unit(16) },
  button: {
    ...layout.flexRow,
    height: unit2x(34),
    paddingLeft: unit2x(8),
    paddingRight: unit2x(12),
    gap: unit2x(5),
    borderRadius: unit2x(17),
    borderWidth: unit2x(1),
    borderColor: color.gray_700,
    backgroundColor: color.gray_900,
  },
  on: { borderColor: color.primary_pink, backgroundColor: color.primary_pink },
  play: { width: unit2x(16), height: unit2x(16) },
  label: { ...font.baseM26, color: color.white },
});
