/*
 * Grey shapes in place of the standalone shopping page while it loads: a box, five steps with
 * count and label, and five menu bars.
 */
import { ScaleRect, Skeleton } from '@/components/Loading/Skeleton';

const STEPS = [19, 87, 155, 223, 291];
/**
 * The widths also serve as React keys, so no two may be equal. The bars start at 236 and follow
 * every 36 units, the last at 380.
 */
const BARS = [160, 224, 205, 182, 138];

export const MyShoppingLoader = () => (
  <Skeleton backgroundColor="#dbdbdb" foregroundColor="#f3f3f3">
    <ScaleRect x={12} y={20} width={336} height={100} rx={5} />
    {STEPS.flatMap((x) => [
      <ScaleRect key={`count${x}`} x={x} y={140} width={50} height={40} rx={5} />,
      <ScaleRect key={`label${x}`} x={x} y={188} width={50} height={18} rx={5} />,
    ])}
    {BARS.map((width, index) => (
      <ScaleRect key={width} x={12} y={236 + index * 36} width={width} height={18} rx={5} />
    ))}
  </Skeleton>
);
