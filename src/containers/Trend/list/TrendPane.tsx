/*
 * Renders one list of trends from pages that the caller owns, together with its waiting, failed
 * and empty states. Reaching the end of the list reveals a "see more" button, and pressing that
 * button is what loads the next page. The list reports which rows are on screen; a row is told it
 * is showing when it is among them and its pane is selected. Rows rise in one after another, at a
 * pace set by the caller.
 */
import { useCallback, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { RiseIn } from '@/components/Animation/RiseIn';
import { BarButton } from '@/components/Form/BarButton';
import { Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceLongTime } from '@/store/utils/debounce';
import { c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { toCard, TrendItem } from './TrendItem';
import type { TrendPages } from './useTrendPages';

/**
 * The first row brings its own space above. Later rows get theirs from the bottom padding of the
 * row before.
 */
const getTopMargin = (index: number) => (index === 0 ? unit2x(20) : 0);

const TrendEmpty = () => (
  <View style={styles.empty}>
    <Image source={images.emo_100_shyface} style={styles.face} />
    <Text style={styles.note}>{t('empty/trend/note')}</Text>
  </View>
);

const TrendListFooter = ({ onClickMoreButton }: { onClickMoreButton: () => void }) => (
  <View style={styles.footer}>
    <BarButton look="outline" label={t('seeMore')} onPress={onClickMoreButton} />
  </View>
);

interface TrendPaneProps {
  pages: TrendPages;
  /** The other pane plays no video. */
  isSelected: boolean;
  /** Milliseconds that a row takes to enter, and that it waits for the one above. */
  duration: number;
  /**
   * Multiplied by the row's index: with 200, the row at index 3 starts to enter after 600 ms.
   */
  stagger: number;
}

export function TrendPane({ pages, isSelected, duration, stagger }: TrendPaneProps) {
  // Turned on when the list asks for more and not turned off again here; `isEnded` is what removes
  // the button after the last page.
  const [isFooterShown, setFooterShown] = useState(false);
  // Indices of the rows on screen. A null entry matches no row, since `includes` compares it with
  // a number.
  const [visibleRows, setVisibleRows] = useState<(number | null)[]>([]);
  // The empty dependency list keeps one identity for this handler across renders; it needs nothing
  // but the state setter, which React keeps stable.
  const noteVisible = useCallback(
    ({ viewableItems }: { viewableItems: { index: number | null }[] }) =>
      setVisibleRows(viewableItems.map(({ index }) => index)),
    [],
  );
  // One debounced handler is shared by all rows, so quick taps on two different rows are held back
  // together.
  const open = useDebouncedPress(
    (trendId: number) => navigation.push('TrendDetail', { trendId }),
    debounceLongTime(),
  );

  // Has to come before the length check: without data there is nothing to measure, and a failure
  // must offer a retry instead of the empty note.
  if (!pages.data) return <Waiting error={pages.hasFailed} onRetry={pages.retry} />;
  if (pages.data.length === 0) return <TrendEmpty />;
  return (
    <RecyclingList
      // The next page comes by a press alone.
      pages={{ ...pages, loadNextQuery: () => setFooterShown(true) }}
      data={pages.data}
      keyExtractor={({ id }) => String(id)}
      drawDistance={unit2x(720)}
      decelerationRate={0.993}
      showsVerticalScrollIndicator={false}
      onPull={pages.reload}
      onViewableItemsChanged={noteVisible}
      renderItem={({ item, index }) => (
        <RiseIn
          duration={duration}
          delay={index * stagger}
          style={[styles.row, { paddingTop: getTopMargin(index) }]}
        >
          <TrendItem
            {...toCard(item)}
            isShowing={isSelected && visibleRows.includes(index)}
            onClick={() => open(item.id)}
          />
        </RiseIn>
      )}
      ListFooterComponent={
        isFooterShown && !pages.isEnded ? (
          <TrendListFooter onClickMoreButton={() => void pages.loadNextQuery()} />
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingBottom: unit2x(20) },
  footer: { flexDirection: 'row', paddingHorizontal: unit2x(12), paddingBottom: unit2x(20) },
  empty: { ...layout.center, flex: 1, gap: unit2x(20) },
  face: { width: unit2x(40), height: unit2x(40) },
  note: { ...font.baseR28, ...c.gray_700, textAlign: 'center' },
});
