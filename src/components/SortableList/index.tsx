import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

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

export const DragHandle = Sortable.Handle;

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
  const scroller = useAnimatedRef<Animated.ScrollView>();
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
          renderItem={renderItem}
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
