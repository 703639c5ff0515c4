import { type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedTopButton } from '@/components/Header';
import { Waiting } from '@/components/Page';
import { RecyclingList, type ListPages } from '@/components/RecyclingList';
import { useTopButton } from '@/components/Scroll';
import { useIsDrawn } from '@/store/hooks/timing';
import { layout, unit2x, vh } from '@/theme';
import { RenderListFooter, ZZIM_EDIT_BUTTON_HEIGHT } from './ZZimEditButton';

interface SavedListProps<Row> {
  list: ListPages & { data: Row[] | null; hasFailed: boolean };
  keyOf: (row: Row) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  columns?: number;
  header?: ReactNode;
  empty?: ReactNode;
  /** Stands until the first page is there; a spinner, if there is none. */
  skeleton?: ReactNode;
  editMode?: boolean;
  /** How far down the way back to the top shows. */
  topButtonAfter?: number;
}

/** What the saved and the recently viewed lists share: waiting, paging, and the way back to the top. */
export function SavedList<Row>({
  list,
  keyOf,
  renderRow,
  columns = 1,
  header,
  empty,
  skeleton,
  editMode = false,
  topButtonAfter = vh(60),
}: SavedListProps<Row>) {
  const top = useTopButton<Row>(topButtonAfter);
  const isDrawn = useIsDrawn();
  // In place of the footer then: it must be seen, and pressed, above the bar as well.
  const isPageMissing = list.isError || list.isNextDataFetching;

  if (!list.data) {
    if (skeleton && !list.hasFailed) return <View style={styles.clipped}>{skeleton}</View>;
    return <Waiting error={list.hasFailed} onRetry={list.retry} />;
  }
  if (!isDrawn) return null;
  return (
    <View style={layout.flex}>
      <RecyclingList
        {...top.list}
        pages={list}
        data={list.data}
        numColumns={columns}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <View style={columns > 1 && { marginLeft: unit2x(15 - ((index % columns) * 15) / columns) }}>
            {renderRow(item, index)}
          </View>
        )}
        above={[
          <View key="header" style={header ? styles.header : styles.gap}>
            {header}
          </View>,
        ]}
        ListEmptyComponent={<View style={styles.empty}>{empty}</View>}
        ListFooterComponent={<RenderListFooter editable={editMode} />}
        contentContainerStyle={{ paddingBottom: editMode && isPageMissing ? ZZIM_EDIT_BUTTON_HEIGHT : 0 }}
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
      />
      <AnimatedTopButton
        {...top.button}
        customButtonContainerStyle={editMode ? styles.aboveBar : styles.aboveEdge}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { flex: 1, overflow: 'hidden' },
  header: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(20) },
  gap: { height: unit2x(21) },
  empty: { height: vh(55) },
  aboveEdge: { bottom: unit2x(35) },
  aboveBar: { bottom: ZZIM_EDIT_BUTTON_HEIGHT + unit2x(20) },
});
