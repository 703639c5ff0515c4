import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { color, getBottomSpaceForIPhoneX } from '@/theme';

export interface EventRowsHandle {
  /** Does nothing when there is no such row. */
  scrollToRow: (index: number) => void;
}

interface EventRowsProps<Row> {
  ref?: Ref<EventRowsHandle>;
  rows: readonly Row[];
  renderRow: (row: Row) => ReactNode;
  /** Scrolls with the rows. */
  head?: ReactNode;
}

/** The few rows of an event's page, which grow as their pictures arrive. */
export function EventRows<Row>({ ref, rows, renderRow, head }: EventRowsProps<Row>) {
  const scroller = useRef<ScrollView>(null);
  // Browsers tell when a view changes its size, but not when it is pushed down.
  const heights = useRef<number[]>([]);
  useImperativeHandle(ref, () => ({
    scrollToRow(index) {
      if (!(index in rows)) return;
      scroller.current?.scrollTo({
        y: heights.current.slice(0, index).reduce((sum, height) => sum + height, 0),
      });
    },
  }));

  return (
    <ScrollView
      ref={scroller}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.rows}
    >
      {head}
      {rows.map((row, index) => (
        <View
          key={index}
          onLayout={({ nativeEvent }) => (heights.current[index] = nativeEvent.layout.height)}
        >
          {renderRow(row)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  rows: { paddingBottom: getBottomSpaceForIPhoneX() },
});
