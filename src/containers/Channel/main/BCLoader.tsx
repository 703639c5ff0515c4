/*
 * Draws the placeholder that the channel page shows while it loads: a circle and a table of
 * rectangles.
 */
import { ScaleCircle, ScaleRect, Skeleton } from '@/components/Loading';

/**
 * Laid out on a width of 360: the last small box starts at 332 and is cut to 28. `x` and `y` form
 * the React key, so two shapes must not share a corner.
 */
const shapes: [x: number, y: number, width: number, height: number, radius: number][] = [
  [70, 208, 220, 24, 5],
  [130, 236, 100, 18, 5],
  [100, 274, 70, 40, 5],
  [190, 274, 70, 40, 5],
  [12, 334, 164, 36, 5],
  [184, 334, 164, 36, 5],
  [0, 390, 360, 12, 0],
  [70, 409, 60, 24, 5],
  [230, 409, 60, 24, 5],
  [0, 442, 360, 1, 0],
  [12, 455, 70, 40, 5],
  [92, 455, 70, 40, 5],
  [172, 455, 70, 40, 5],
  [252, 455, 70, 40, 5],
  [332, 455, 28, 40, 5],
  [0, 507, 360, 200, 0],
  [12, 719, 214, 18, 0],
  [12, 739, 100, 18, 5],
];

export const BCLoader = () => (
  <Skeleton backgroundColor="#dddddd" foregroundColor="#f3f3f3">
    <ScaleCircle cx={180} cy={113} r={45} />
    {shapes.map(([x, y, width, height, rx]) => (
      <ScaleRect key={`${x}_${y}`} {...{ x, y, width, height, rx }} />
    ))}
  </Skeleton>
);
