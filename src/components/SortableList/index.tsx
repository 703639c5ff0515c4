/*
 * Draws rows that can be put in a new order by finger, by keys or by a screen reader. Each row is
 * wrapped in a context that tells the `DragHandle` inside it where the row stands and how to move
 * it. Both ways end in `onDragEnd` with the full list in its new order. That order isn't stored
 * here, so the caller has to keep it and pass it back as `data`.
 */
import { createContext, use, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { slider } from '../slider';

interface SortableListProps<Row> {
  data: Row[];
  keyExtractor: (row: Row) => string;
  /** A row is dragged by the `DragHandle` in it. */
  renderItem: (info: { item: Row; index: number }) => ReactNode;
  /** Gets the rows in their new order. */
  onDragEnd: (rows: Row[]) => void;
  rowGap?: number;
  ListHeaderComponent?: ReactNode;
  ListEmptyComponent?: ReactNode;
  ListFooterComponent?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const LONG_PRESS = 250;

/**
 * The default serves a handle that is drawn outside a `SortableList`: it has no places to go to,
 * and moving it does nothing.
 */
const RowPlace = createContext({ place: 0, count: 0, moveTo: (_place: number) => {} });

interface DragHandleProps {
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fingers drag it, arrow keys and screen readers move its row by one place. */
export function DragHandle({ label, style, children }: DragHandleProps) {
  const { place, count, moveTo } = use(RowPlace);
  const isMovedBy = slider({
    label,
    value: place + 1,
    least: 1,
    most: count,
    isDownward: true,
    // The slider counts from 1 and the list from 0. The first of three rows has the value 1; a
    // step to 2 calls `moveTo(1)`, the second place.
    onChange: (next) => moveTo(next - 1),
  });
  return (
    <Sortable.Handle>
      <View {...isMovedBy} style={style}>
        {children}
      </View>
    </Sortable.Handle>
  );
}

/** A short list that fingers put in order. It draws all its rows. */
export function SortableList<Row>({
  data,
  keyExtractor,
  renderItem,
  onDragEnd,
  rowGap,
  ListHeaderComponent,
  ListEmptyComponent,
  ListFooterComponent,
  contentContainerStyle,
}: SortableListProps<Row>) {
  // Shared by the scroll view and the grid, so that the grid can scroll the list when a row is
  // dragged towards its edge.
  const scroller = useAnimatedRef<Animated.ScrollView>();
  // `place` is the index that the row has afterwards, since it is taken out before it is put back.
  // Moving A in [A, B, C] to 2 leaves [B, C], and A goes in after both: [B, C, A]. Rows are told
  // apart by identity, so one object must not stand in `data` twice.
  function move(row: Row, place: number) {
    const others = data.filter((other) => other !== row);
    onDragEnd([...others.slice(0, place), row, ...others.slice(place)]);
  }
  return (
    <Animated.ScrollView
      ref={scroller}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentContainerStyle}
    >
      {ListHeaderComponent}
      {data.length === 0 ? (
        ListEmptyComponent
      ) : (
        <Sortable.Grid
          columns={1}
          data={data}
          keyExtractor={keyExtractor}
          renderItem={(info) => (
            <RowPlace
              value={{ place: info.index, count: data.length, moveTo: (place) => move(info.item, place) }}
            >
              {renderItem(info)}
            </RowPlace>
          )}
          rowGap={rowGap}
          customHandle
          dragActivationDelay={LONG_PRESS}
          overDrag="vertical"
          activeItemScale={1.02}
          inactiveItemOpacity={1}
          scrollableRef={scroller}
          onDragEnd={(drag) => onDragEnd(drag.data)}
        />
      )}
      {ListFooterComponent}
    </Animated.ScrollView>
  );
}
