/*
 * Draws a post page's placeholder on a 360-wide scale: a square panel, three icon boxes 42 apart
 * and five text bars 24 apart.
 */
import { ScaleRect, Skeleton } from '@/components/Loading';

export const FeedDetailLoader = () => (
  <Skeleton>
    <ScaleRect x={0} y={0} width={360} height={360} />
    {[15, 57, 99].map((x) => (
      <ScaleRect key={x} x={x} y={375} width={24} height={24} rx={2} />
    ))}
    {[414, 438, 462, 486].map((y) => (
      <ScaleRect key={y} x={15} y={y} width={330} height={16} rx={2} />
    ))}
    <ScaleRect x={15} y={510} width={200} height={16} rx={2} />
  </Skeleton>
);
