/*
 * Cuts the items into lines with `chunk` and draws each line as a row, with optional separators
 * between lines and between the items of a line. It holds no state: everything on screen follows
 * from the props.
 */
import { Fragment, type Key, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { chunk } from '@/store/utils/lists';

/** Given the place of what follows it. */
type Between = ((index: number) => ReactNode) | false;

interface GridProps<Item> {
  items: readonly Item[];
  lineLimit?: number;
  /** `index` counts within the line. */
  renderItem: (item: Item, index: number) => ReactNode;
  /**
   * Without it the place within the line is the key, so state inside an item stays with the place
   * when items move.
   */
  keyExtractor?: (item: Item) => Key;
  lineKeyExtractor?: (line: Item[]) => Key;
  containerStyle?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  /**
   * Called from the second line on: for the lines [a, b] and [c] it runs once, with 1.
   */
  lineSeparatorComponent?: Between;
  innerSeparatorComponent?: Between;
}

/** Lays a few items out in lines of so many. */
export const Grid = <Item,>({
  items,
  lineLimit = 1,
  renderItem,
  keyExtractor,
  lineKeyExtractor,
  containerStyle,
  lineStyle,
  lineSeparatorComponent,
  innerSeparatorComponent,
}: GridProps<Item>) => (
  <View style={containerStyle}>
    {chunk(items, lineLimit).map((line, place) => (
      <Fragment key={lineKeyExtractor?.(line) ?? place}>
        {place > 0 && lineSeparatorComponent && lineSeparatorComponent(place)}
        <View style={[styles.line, lineStyle]}>
          {line.map((item, index) => (
            <Fragment key={keyExtractor?.(item) ?? index}>
              {index > 0 && innerSeparatorComponent && innerSeparatorComponent(index)}
              <View>{renderItem(item, index)}</View>
            </Fragment>
          ))}
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row' } });
