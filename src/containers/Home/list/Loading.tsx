/*
 * Draws a grey outline of Home from a table of rectangles, and a cover that lays it over the whole
 * screen during the start.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScaleRect, Skeleton } from '@/components/Loading';
import { IsIOS } from '@/config/environment';
import { t } from '@/store/texts';
import { color } from '@/theme';

/**
 * Columns are x, y, corner radius, width and height. The second shape starts at 15 and is 100
 * wide, so it ends at 115, 15 before the third at 130. Position makes the key, so no two shapes
 * may share both x and y.
 */
const shapes = [
  [15, 29, 5, 330, 40],
  [15, 85, 5, 100, 20],
  [130, 85, 5, 100, 20],
  [245, 85, 5, 100, 20],
  [0, 122, 0, 360, 902],
  [15, 142, 10, 330, 244],
  [15, 406, 10, 330, 130],
  [15, 556, 10, 330, 330],
  [15, 906, 10, 330, 118],
] as const;

export const NewHomeLoader = (look: Omit<ComponentProps<typeof Skeleton>, 'children'>) => (
  <Skeleton {...look}>
    {shapes.map(([x, y, rx, width, height]) => (
      <ScaleRect key={`${x}_${y}`} x={x} y={y} rx={rx} width={width} height={height} />
    ))}
  </Skeleton>
);

/** Covers Home until it has started. */
export const Loading = () => (
  <View role="progressbar" aria-label={t('loading/label')} style={styles.cover}>
    <NewHomeLoader />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    paddingTop: IsIOS ? 20 : 0,
    overflow: 'hidden',
    backgroundColor: color.white,
  },
});
