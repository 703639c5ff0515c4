/*
 * Draws Home as one recycling list of sections with floating buttons over it. Sections that can be
 * drawn are turned into heights, the heights into row positions, and from these and the scroll
 * offset it works out which rows are in sight, with nothing measured on the screen. The same
 * positions serve to focus the review card and to scroll to a section asked for through the store.
 * A section that fails while drawing is reported by its boundary and then filtered out, which
 * moves the rows below it up.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import { useScrollGestures } from '@/components/Scroll/useScrollGestures';
import { memo } from '@/platform/memo';
import { updateHomeCustom } from '@/store/actions';
import { useTabPress } from '@/store/buses/tabs';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { isNewUserIn24Hour } from '@/store/session';
import { color, unit2x, windowH } from '@/theme';
import type { HomeContentItem } from '../contents/assemble';
import type { HomeReviewHandle } from '../sections/HomeReview';
import {
  FortuneCookieButton,
  HomeDailyGoodsEventButton,
  type DailyGoodsButtonHandle,
} from './floatingButtons';
import { ListFooter } from './ListFooter';
import { isRowBetween, mergeItemPositionY } from './positions';
import { canDraw, getCombinedType, getHeight, getRenderer, type RendererContext } from './registry';
import { SectionBoundary } from './SectionBoundary';
import { useSkinResultToast } from './useSkinResultToast';

/** Where people read, below the top of the list. */
const READING_LINE = unit2x(250);
/** Time for the screen that held the link to go. */
const BEFORE_SCROLLING = 1000;

/**
 * `isTopShown` is a ref that the scroll handler writes, so the owner can read it at any time
 * without a new drawing for each change.
 */
interface HomeProps extends Pick<RendererContext, 'onChangeContent'> {
  contents: readonly HomeContentItem[];
  isTopShown: RefObject<boolean>;
  isRefreshing: boolean;
  onRefresh: () => void;
}

export function Home({
  contents: sections,
  isTopShown,
  isRefreshing,
  onRefresh,
  onChangeContent,
}: HomeProps) {
  // Holds the item objects themselves: a section that arrives later as a new object is tried
  // again, even if its type failed before.
  const [failed, setFailed] = useState<readonly HomeContentItem[]>([]);
  // Filtering comes before all measuring, since row indices, positions and visibility refer to
  // this list and not to `sections`.
  const contents = useMemo(
    () => sections.filter((item) => !failed.includes(item) && canDraw(item)),
    [sections, failed],
  );
  const list = useRef<FlashListRef<HomeContentItem>>(null);
  const homeReviewCardRef = useRef<HomeReviewHandle>(null);
  const pouch = useRef<DailyGoodsButtonHandle>(null);
  // Parallel to `contents`: heights of 50, 200 and 100 give rows at 0 to 50, 50 to 250 and 250 to
  // 350.
  const positions = useMemo(() => mergeItemPositionY(contents.map(getHeight)), [contents]);
  // Takes the first row of the type. With none, `findIndex` gives -1 and the position is
  // undefined, which `isRowBetween` answers with false.
  const positionOf = (type: unknown) => positions[contents.findIndex((item) => item.type === type)];

  // The offset at which the rows in sight last changed: scrolling in between draws nothing anew.
  const [offset, setOffset] = useState(0);
  // A row counts as soon as part of it is in the window. The upper limit is strict: a row from 0
  // to 50 is in sight at offset 49 and gone at 50.
  const visibleAt = (y: number) =>
    positions.flatMap((row, index) => (isRowBetween(row, y, y + windowH()) ? index : []));
  const isVisibleIndices = visibleAt(offset);

  // `line` is passed as both ends, so the test asks whether the card lies across this one line. At
  // offset 100 that is 100 plus the reading line.
  function onScrollCheckHomeReviewCardPosition(y: number) {
    const line = y + READING_LINE;
    homeReviewCardRef.current?.focus(isRowBetween(positionOf('HomeReview'), line, line));
  }

  // A fling asks for the button when the finger lifts and sends it away again when the momentum
  // starts, until the list rests. The handle may be null, because the button is mounted for new
  // users only.
  const hidePouch = () => pouch.current?.hide();
  const showPouch = () => pouch.current?.show();
  const gestures = useScrollGestures({
    onScrollBeginDrag: hidePouch,
    onScrollEndDrag: showPouch,
    onMomentumScrollBegin: hidePouch,
    onMomentumScrollEnd: showPouch,
    onScroll({ nativeEvent }) {
      const { y } = nativeEvent.contentOffset;
      isTopShown.current = visibleAt(y).includes(0);
      // Compares the indices as text, since `visibleAt` returns a new array on every call. Going
      // from "0,1,2" to "1,2,3" sets the offset; scrolling within "0,1,2" doesn't, which spares a
      // drawing for most scroll events.
      if (visibleAt(y).join() !== isVisibleIndices.join()) setOffset(y);
      onScrollCheckHomeReviewCardPosition(y);
    },
  });

  const scrollTo = (y: number) => list.current?.scrollToOffset({ offset: y, animated: true });
  useTabPress('Home', () => scrollTo(0));
  const wanted = useAppSelector((state) => state.home.homeCustom?.scrollTo);
  // The wish is cleared first, so that asking for the same section later is a change again and
  // starts the effect once more.
  const scrollToWanted = useEffectEvent(() => {
    dispatchStore(updateHomeCustom({ scrollTo: undefined }));
    // When no row has the wanted type, nothing scrolls, but the wish is used up all the same.
    const row = positionOf(wanted);
    if (row) setTimeout(() => scrollTo(row.top), BEFORE_SCROLLING);
  });
  // Clearing the wish runs this effect a second time with undefined; the condition ends it there.
  useEffect(() => {
    if (wanted) scrollToWanted();
  }, [wanted]);
  useSkinResultToast();

  // The index is part of the key because two sections may share a type, and equal keys would
  // confuse the list.
  return (
    <View style={styles.page}>
      <RecyclingList
        {...gestures}
        ref={list}
        data={contents}
        keyExtractor={(item, index) => `${index}_${item.type}`}
        getItemType={getCombinedType}
        renderItem={({ item, index }) => (
          <SectionBoundary item={item} onFailure={() => setFailed((items) => [...items, item])}>
            <Row
              item={item}
              isVisible={isVisibleIndices.includes(index)}
              onChangeContent={onChangeContent}
              homeReviewCardRef={homeReviewCardRef}
            />
          </SectionBoundary>
        )}
        screensAhead={6}
        showsVerticalScrollIndicator={false}
        refreshing={isRefreshing}
        onRefresh={onRefresh}
        ListFooterComponent={<ListFooter />}
      />
      <View style={styles.floating}>
        {isNewUserIn24Hour() && <HomeDailyGoodsEventButton ref={pouch} />}
        <FortuneCookieButton />
      </View>
    </View>
  );
}

/**
 * The height is fixed from the registry, so the row takes up the space that `positions` assumes,
 * whatever its contents do. Taking `isVisible` as a plain boolean lets rows whose visibility stays
 * the same keep equal props.
 */
const Row = memo(function Row({ item, ...context }: RendererContext & { item: HomeContentItem }) {
  return <View style={{ height: getHeight(item) }}>{getRenderer(item)?.(item, context)}</View>;
});

/**
 * `box-none` lets touches between the floating buttons through to the list, while the buttons
 * themselves still take theirs.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.gray_50 },
  // One above the other, where a new member gets both.
  floating: { position: 'absolute', right: 0, bottom: 0, alignItems: 'flex-end', pointerEvents: 'box-none' },
});
